/*
 * Checks the quick menu for an account's mode and permitted codes, the key of a custom period, the
 * labels of trend points and the step reached in opening a shop.
 */
import { expect, it } from 'vitest'
import { Mode } from './account'
import { customPeriod, openingStep, quickCodesOf, quickMenu, trendLabel } from './home'

const catalogue = [
  ['autoRefundSetting', 'goods', 'orderAfter', 'purchase', 'orderNews'],
  ['logistics', 'Invoicemanagement', 'sendGoods', 'orderReturn', 'commodityUnit', 'goodsType'],
].map((codes, group) => ({ menu_type_id: group, menu_type_name: '', menus: codes.map(code => ({ id: code, code, title: code })) }))
const all = catalogue.flatMap(group => group.menus.map(menu => menu.code))

// The expected menus follow an order of their own, not the catalogue's. 'goodsType' is permitted
// in both modes but expected only for `Mode.Enterprise`, and 'storeMangement' is dropped since no
// catalogue entry has that code.
it.each([
  ['everything', Mode.Shop, all, ['commodityUnit', 'logistics', 'goods', 'orderNews', 'Invoicemanagement', 'orderReturn', 'orderAfter', 'autoRefundSetting']],
  ['a part', Mode.Shop, ['orderAfter', 'autoRefundSetting', 'logistics'], ['logistics', 'orderAfter', 'autoRefundSetting']],
  ['nothing', Mode.Shop, [], []],
  ['what the catalogue lacks', Mode.Enterprise, [...all, 'storeMangement'], ['goodsType', 'commodityUnit', 'sendGoods', 'purchase']],
])('the quick menu of an account that may open %s', (_, mode, codes, shown) => {
  expect(quickMenu(catalogue, quickCodesOf(mode, codes)).map(menu => menu.code)).toEqual(shown)
})

it('two ranges of days never look the same to the server', () => {
  // Without leading zeros both days would read 2024111; two digits each for month and day keep
  // them apart.
  expect(customPeriod('2024-1-11', '2024-11-1').stat_time).toBe('20240111_20241101')
})

// Weekdays count from 1 for Sunday to 7 for Saturday, as number or text. Dates lose their year,
// and '3月' stays as it is.
it.each([
  ['TODAY', 9, '9:00'],
  ['THIS_WEEK', 1, '周日'],
  ['LAST_WEEK', '7', '周六'],
  ['THIS_MONTH', '2024-01-05', '01/05'],
  ['20240101_20240131', '2024-01-05', '01/05'],
  ['LAST_YEAR', '3月', '3月'],
])('a point of %s', (stat_time, period, label) => {
  expect(trendLabel(stat_time, period)).toBe(label)
})

it('a shop is verified, then pays, then is open', () => {
  // The first argument decides first: when it is false the step is 1, even if the second is true.
  expect([openingStep(false, true), openingStep(true, false), openingStep(true, true)]).toEqual([1, 2, 3])
})
