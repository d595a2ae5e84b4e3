import dayjs from 'dayjs'

/**
 * A document's time: "2024-02-03 9:05". `bill_dt` is milliseconds in the details and a
 * date-time text in the lists; a text is shown as it came.
 */
export function unixToNewDate(time?: number | string | null) {
  if (!time)
    return ''
  return Number.isNaN(Number(time)) ? String(time) : dayjs(Number(time)).format('YYYY-MM-DD H:mm')
}
