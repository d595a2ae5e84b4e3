/*
 * Checks how fee rules, stored as JSON text, are turned into the sentences and waiver flags shown
 * to a shop. Small builders wrap plain rule objects into the costs, offers and categories that the
 * functions read, so each case states just the rule fields that matter to it.
 */
import type { SaleBusinessOffer } from './shop'
import { expect, it } from 'vitest'
import { commission, deposit, openingNotice, serviceFee, usualRates } from './shopFees'

const cost = (rule: object) => ({ rule_param: JSON.stringify(rule) })
/**
 * A rule that is not given becomes an empty object, which still parses as a rule.
 */
const offer = (rules: { service?: object, earnest?: object }) =>
  ({ saleBusinessTypeVOS: [], service: cost(rules.service ?? {}), earnest: cost(rules.earnest ?? {}) }) as SaleBusinessOffer
const category = (rule: object) => ({ sale_business_type_id: 1, sale_business_type_name: '农资', sale_business_type_cost_set_vos: [cost(rule)] })

// Type 2 is charged and type 1 is waived, yet the sum is worded for both. Plain multiplication of
// 19.9 by 3 would show 59.699999999999996.
it.each([
  [{ type: 2, money: 100, month: 12 }, { text: '100元/月 x12个月 = 1200元', waived: false }],
  [{ type: 1, money: 30, month: 12 }, { text: '30元/月 x12个月 = 360元', waived: true }],
  [{ type: 2, money: 19.9, month: 3 }, { text: '19.9元/月 x3个月 = 59.7元', waived: false }],
])('words the service fee of %o', (service, fee) => {
  expect(serviceFee(offer({ service }))).toEqual(fee)
})

// The first two moments lie one second before and one second after the end. An end that is no date
// cannot be passed, so that waiver lasts, and without a moment the end is not looked at.
it.each([
  [{ type: 1, endTime: '2024-06-30 23:59:59' }, '2024-06-30T23:59:58', true],
  [{ type: 1, endTime: '2024-06-30 23:59:59' }, '2024-07-01T00:00:00', false],
  [{ type: 1, endTime: '长期' }, '2024-07-01T00:00:00', true],
  [{ type: 1 }, '2024-07-01T00:00:00', true],
  [{ type: 2, endTime: '2099-01-01' }, '2024-07-01T00:00:00', false],
  [{ type: 1, endTime: '2024-06-30 23:59:59' }, undefined, true],
])('waives the deposit of %o at %s: %s', (rule, at, waived) => {
  expect(deposit(offer({ earnest: { money: 1000, ...rule } }), at ? new Date(at) : undefined)).toEqual({ text: '1000元', waived })
})

it('words the commission of a category, and of the chosen one only', () => {
  // The same ranges serve both types, which shows that a free category ignores them.
  const intervalCharge = [{ min: 0, max: 100, percentage: 5 }, { min: 100, max: 500, percentage: 3 }]
  expect(commission(category({ type: 2, intervalCharge }))).toEqual(['0-100，收费比例5%', '100-500，收费比例3%'])
  expect(commission(category({ type: 1, intervalCharge }))).toEqual(['免费'])
  expect(commission({ sale_business_type_id: 2, sale_business_type_name: '果蔬' })).toEqual(['0%'])
  expect(commission()).toEqual(['0%'])
})

const waiver = { type: 1, startTime: '2024-01-01', endTime: '2024-06-30', month: 3 }

// With 400.1 paid of 1000.3, the rest of 600.2 is worded with two decimals. Without a paid amount
// the whole deposit is named. Only a waived deposit together with a free service counts as free.
it.each([
  [{ ...waiver }, undefined, { type: 1 }, true, ['因平台鼓励商家入驻平台，2024-01-01至2024-06-30入驻免保证金3月，开始时间为入驻完成时间', '服务费：当前免费']],
  [{ type: 2, money: '1000.3' }, '400.1', { type: 1 }, false, ['您已缴纳保证金400.1元，还需缴纳600.20元', '服务费：当前免费']],
  [{ type: 2, money: 1000 }, undefined, { type: 2, money: 19.9, month: 3 }, false, ['缴纳保证金：1000元', '服务费：每月19.9元 x 每3个月缴纳1次 = 59.7元']],
])('tells a new shop what it owes: %o', (bond, money_total, fee, free, lines) => {
  expect(openingNotice({ ...cost(bond), money_total }, cost(fee))).toEqual({ free, lines })
})

it('words the platform\'s usual rates', () => {
  const range = (min: number, max: number, percentage: number) => ({ min, max, percentage })
  // Here the rule text holds a bare list of ranges, not an object; commas join them and the last
  // one ends the clause.
  expect(usualRates(cost([range(0, 100, 1), range(100, 500, 0.6)]))).toBe('0-100元收取1%手续费,100-500元收取0.6%手续费；')
  expect(usualRates()).toBe('')
})
