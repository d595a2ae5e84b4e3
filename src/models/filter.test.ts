/*
 * Checks how the fields of a filter turn taps, days and amounts into query values, and when they
 * count as filtering. The two groups of chips differ in one point: `house` offers '' among its
 * options, `grade` does not. That decides whether a second tap takes a single choice back.
 */
import type { FilterField } from './filter'
import { expect, it } from 'vitest'
import { broken, cleared, dayOf, daysAs, isFiltered, tapped } from './filter'

const house = { label: '仓库类型', chips: 'warehouseTypeId', options: [['', '全部'], ['2', '云仓'], ['1', '自有仓库']] } as const
const grade = { label: '客户等级', chips: 'grade', options: [[7, '金牌'], [8, '银牌']] } as const
const states = { ...grade, many: true }

it.each([
  ['another choice replaces the first', house, '2', '1', '1'],
  ['a group with "全部" always has a choice', house, '2', '2', '2'],
  ['a group without it gives the choice back', grade, '7', 7, ''],
  ['several choices add up', states, [7], 8, [7, 8]],
  ['and leave one by one', states, ['7', 8], 7, [8]],
  ['a first of several', states, undefined, 7, [7]],
])('%s', (_, field, before, value, after) => {
  expect(tapped(field, { [field.chips]: before }, value)).toEqual(after)
})

it('clears its own fields only, and knows whether any row is held back', () => {
  const fields: FilterField[] = [{ ...house, start: 3 }, states, { dates: ['beginDt', 'endDt'] }, { pick: 'name', sets: ['path'], choose: () => {} }]
  const empty = cleared(fields)
  expect(empty).toEqual({ warehouseTypeId: 3, grade: [], beginDt: '', endDt: '', name: '', path: '' })
  // A missing key counts as its start value, and `keywords` belongs to none of the fields, so
  // nothing is held back.
  expect(isFiltered(fields, { keywords: '茶' })).toBe(false)
  // The number 3 and the text '3' are the same choice, because values are compared as text.
  expect(isFiltered(fields, { ...empty, warehouseTypeId: '3' })).toBe(false)
  expect(isFiltered(fields, { ...empty, path: '0|1|' })).toBe(true)
})

it('sends a range in seconds up to the last second of its last day', () => {
  const field = { dates: ['start_time', 'end_time'], seconds: true } as const
  const sent = daysAs(field, '2024-02-03', '2024-02-03')
  // From 00:00:00 to 23:59:59 of one day: 24 * 3600 - 1 = 86399.
  expect(Number(sent.end_time) - Number(sent.start_time)).toBe(86399)
  expect([dayOf(field, sent.start_time), dayOf(field, sent.end_time)]).toEqual(['2024-02-03', '2024-02-03'])
  // An empty day stays '' and skips the conversion to seconds.
  expect(daysAs(field, '', '')).toEqual({ start_time: '', end_time: '' })
})

it('refuses a price range upside down, compared as amounts', () => {
  const fields: FilterField[] = [{ range: ['startPrice', 'endPrice'], wrong: '最低价格不能大于最高价格' }]
  // Compared as texts, '9' would be above '10' and this range would be refused.
  expect(broken(fields, { startPrice: '9', endPrice: '10' })).toBe('')
  expect(broken(fields, { startPrice: '10', endPrice: '9' })).toBe('最低价格不能大于最高价格')
  // An open end sets no limit, so there is nothing to compare.
  expect(broken(fields, { startPrice: '10', endPrice: '' })).toBe('')
})
