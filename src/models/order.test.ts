/*
 * Pins down how an order's state, edition and goods decide what a merchant reads and may do. The
 * cases call the pure functions of the order model with only the fields that these look at, so no
 * request is made.
 */
import { expect, it } from 'vitest'
import { isPointOrder, orderBook, rowActions, statusText } from './order'

it('tells a partly shipped order and a new one in words of their own', () => {
  expect(statusText({ order_status_text: '待发货', order_delivery_list: [] })).toBe('待发货')
  // One delivery of any content is enough, since only the length of the list counts.
  expect(statusText({ order_status_text: '待发货', order_delivery_list: [{}] })).toBe('部分发货')
  expect(statusText({ order_status_text: '新订单' })).toBe('待确认')
})

it('gives each shop the tabs of what it sells', () => {
  const of = (edition: 'zemo' | 'vek', ...types: (number | string)[]) => {
    // Ids come as numbers and as text because the lookup is by object key, where 4 and '4' are the
    // same.
    const { kind, tabs } = orderBook(edition, types.map(sale_business_type_id => ({ sale_business_type_id })))
    return [kind?.order_kind, tabs[0].name]
  }
  expect(of('zemo', 4)).toEqual([undefined, '待付款'])
  expect(of('vek')).toEqual(['NORMAL', '待确认'])
  // The first type decides, so a 4 in second place changes nothing.
  expect(of('vek', 1, 4)).toEqual(['NORMAL', '待确认'])
  expect(of('vek', '4')).toEqual(['INSURANCE', '待受理'])
  expect(of('vek', 5)).toEqual(['LOAN', '待受理'])
})

it('finds a point order by the first of its goods', () => {
  expect(isPointOrder({ items_json: '[]', goods_json: ' [ { "isRedeem" : 1, "redeemRule": 0 } ]' })).toBe(true)
  expect(isPointOrder({ items_json: '[]', goods_json: '[{"isRedeem":1,"redeemRule":2}]' })).toBe(false)
  // Without `items_json` the answer is false before the goods are parsed.
  expect(isPointOrder({ goods_json: '[{"isRedeem":1,"redeemRule":0}]' })).toBe(false)
})

it.each([
  ['zemo', { order_status: 'NEW' }, '详情 设置运费'],
  ['zemo', { order_status: 'CONFIRM' }, '详情 订单优惠'],
  ['zemo', { order_status: 'WAIT_CONFIRM' }, '详情'],
  ['zemo', { order_status: 'PAID_OFF', order_status_text: '待发货' }, '详情 发货'],
  ['zemo', { order_status: 'PAID_OFF', order_status_text: '待发货', is_after_sale: 1 }, '详情'],
  ['vek', { order_status: 'WAIT_CONFIRM' }, '详情 线下交易 线上交易'],
  ['vek', { order_status: 'WAIT_CONFIRM', order_kind: 'GZFS_SERVICE' }, '详情 接单 不接单'],
  ['vek', { order_status: 'ROG', payment_type: 'COD' }, '详情 确认收款'],
  ['vek', { order_status: 'ROG', payment_type: 'ONLINE' }, '详情'],
] as const)('in edition %s a row %o offers %s', (edition, row, actions) => {
  // Joining the actions checks the order of the buttons along with their presence.
  expect(rowActions(row, edition, false).join(' ')).toBe(actions)
})

it('never offers to ship what the inventory service ships', () => {
  // The same row offers 发货 in the table above, where the last argument is false.
  expect(rowActions({ order_status: 'PAID_OFF', order_status_text: '待发货' }, 'zemo', true)).toEqual(['详情'])
})
