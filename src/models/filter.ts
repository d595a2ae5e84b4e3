import type { Amount } from '@/utils/money'
import { dateToUnix, endOfDay, unixToDate } from '@/utils/dates'
import { compare } from '@/utils/money'

/** A list's filter, as its query sends it. */
export type Filter = Record<string, unknown>

type Value = string | number
export type Choice = readonly [value: Value, label: string]

interface Chips {
  chips: string
  options: readonly Choice[]
  /** the choice in force until another one is tapped; '' when missing */
  start?: Value
  /** the query gets a list */
  many?: boolean
}
interface Days {
  /** as "2024-02-03" */
  dates: readonly [from: string, to: string]
  /** as Unix time, from the first day's start to the last day's end */
  seconds?: boolean
}
interface Text { text: string, placeholder?: string, max?: number }
interface Range {
  range: readonly [from: string, to: string]
  hints?: readonly [string, string]
  /** told when the first amount is above the second */
  wrong?: string
}
interface Pick {
  /** the text shown; a tap lets the page choose and `put` whatever the choice sets */
  pick: string
  sets?: readonly string[]
  placeholder?: string
  choose: (put: (values: Filter) => void, draft: Filter) => void
}

/** Drawn by the page, in the drawer's slot. */
interface Own { own: string }

/** One group of a filter drawer. The key that is set tells its kind and names the query's fields. */
export type FilterField = { label?: string } & (Chips | Days | Text | Range | Pick | Own)

function startOf(field: FilterField): Filter {
  if ('chips' in field)
    return { [field.chips]: field.many ? [] : field.start ?? '' }
  const keys = 'dates' in field ? field.dates : 'range' in field ? field.range : 'text' in field ? [field.text] : 'own' in field ? [field.own] : [field.pick, ...field.sets ?? []]
  return Object.fromEntries(keys.map(key => [key, '']))
}

/** What the fields are before anybody has chosen; the rest of the query is not theirs. */
export const cleared = (fields: readonly FilterField[]): Filter => Object.assign({}, ...fields.map(startOf))

const same = (one: unknown, other: unknown) => String(one ?? '') === String(other ?? '')

/** Does the filter hold back any row? */
export const isFiltered = (fields: readonly FilterField[], filter: Filter) =>
  Object.entries(cleared(fields)).some(([key, start]) => !same(filter[key] ?? start, start))

export function isOn(field: Chips, filter: Filter, value: Value) {
  const current = filter[field.chips]
  return Array.isArray(current) ? current.some(one => same(one, value)) : same(current ?? field.start, value)
}

/** A second tap takes a choice back, unless the group always has one ("全部"). */
export function tapped(field: Chips, filter: Filter, value: Value) {
  const on = isOn(field, filter, value)
  if (field.many) {
    const chosen = (filter[field.chips] ?? []) as Value[]
    return on ? chosen.filter(one => !same(one, value)) : [...chosen, value]
  }
  const start = field.start ?? ''
  return on && !field.options.some(([other]) => same(other, start)) ? start : value
}

export const dayOf = (field: Days, value: unknown) => field.seconds ? unixToDate(value as number, 'yyyy-MM-dd') : String(value ?? '')

export function daysAs(field: Days, from: string, to: string): Filter {
  const [first, last] = field.dates
  const asSent = (day: string, seconds: (day: string) => number) => day && field.seconds ? seconds(day) : day
  return { [first]: asSent(from, dateToUnix), [last]: asSent(to, endOfDay) }
}

/** What keeps a draft from being applied. */
export function broken(fields: readonly FilterField[], filter: Filter) {
  const wrong = fields.find((field) => {
    const [from, to] = 'range' in field ? field.range.map(key => filter[key] as Amount) : []
    return from && to && compare(from, to) > 0
  })
  return wrong && 'range' in wrong ? wrong.wrong ?? '最低值不能大于最高值' : ''
}
