import dayjs from 'dayjs'

type Time = number | string | null | undefined

/** Letter groups of our formats, given as the dayjs token of the same part. */
function formatted(time: dayjs.Dayjs, format: string, tokens: Record<string, string>) {
  return format.replace(/y+|M+|d+|h+|H+|m+|s+/g, (group) => {
    const token = tokens[group[0]]
    return time.format(group.length === 1 ? token[0] : token)
  })
}

/** Unix seconds of a local date text: "2024-02-03", with or without " 09:05" or " 09:05:00". */
export const dateToUnix = (text: string) => dayjs(text.replace(/\//g, '-')).unix()

/** The last second of a day: the end of a filter's range. */
export const endOfDay = (text: string) => dayjs(text).endOf('day').unix()

/** MM is the month and mm the minute. Callers pass "000000000" for a missing time. */
export function unixToDate(seconds: Time, format = 'yyyy-MM-dd hh:mm:ss') {
  return Number(seconds) > 1 ? formatted(dayjs.unix(Number(seconds)), format, { y: 'YYYY', M: 'MM', d: 'DD', h: 'HH', H: 'HH', m: 'mm', s: 'ss' }) : ''
}

/** The other reading, which older formats use: mm is the month and MM the minute. Takes seconds or milliseconds. */
export function timeFormat(time?: Time, format = 'yyyy-mm-dd') {
  const number = Number(time) || Date.now()
  return formatted(dayjs(number < 1e11 ? number * 1000 : number), format, { y: 'YYYY', m: 'MM', d: 'DD', h: 'HH', H: 'HH', M: 'mm', s: 'ss' })
}

export const getNowFormatDate = () => dayjs().format('YYYY-MM-DD HH:mm:ss')

/** "3分钟前"; older than a month as a date. */
export function timeFrom(time: Time) {
  const number = Number(time)
  const seconds = Math.max(0, Date.now() / 1000 - (number < 1e11 ? number : number / 1000))
  if (seconds < 60)
    return '刚刚'
  if (seconds < 3600)
    return `${Math.floor(seconds / 60)}分钟前`
  if (seconds < 86400)
    return `${Math.floor(seconds / 3600)}小时前`
  return seconds < 30 * 86400 ? `${Math.floor(seconds / 86400)}天前` : timeFormat(time)
}
