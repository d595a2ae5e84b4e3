/*
 * Pins the rules of after-sales work: which page a row opens, what the merchant may do, how
 * returned goods add up, and how specification and address texts are read. The functions get plain
 * objects, cast where a test needs only a few fields. The tests share no state that changes, so
 * their order does not matter.
 */
import type { AfterSaleGoodsLine, AfterSaleService } from './afterSale'
import { describe, expect, it } from 'vitest'
import { addressOfWarehouse, allowed, detailRoute, preferredAddress, returned, specText, splitAddress, wholeAddress } from './afterSale'

// The list matters as much as the row: a passed return opens the follow-up page from the orders,
// but from the after-sales list only once it is in stock.
describe('which page a row opens', () => {
  const audit = 'order-module/order-details/order_details_return'
  const followUp = 'order-module/order-details/cancellation-order-details'
  it.each([
    ['ORDER_CANCEL', 'PASS', followUp, audit],
    ['ORDER_CANCEL', 'STOCK_IN', followUp, followUp],
    ['RETURN_GOODS', 'PASS', followUp, audit],
    ['RETURN_GOODS', 'STOCK_IN', audit, followUp],
    ['RETURN_GOODS', 'APPLY', audit, audit],
    ['CHANGE_GOODS', 'PASS', audit, audit],
  ] as const)('%s in %s', (service_type, service_status, fromOrders, fromAfterSales) => {
    expect(detailRoute('orders', { service_type, service_status })).toBe(fromOrders)
    expect(detailRoute('afterSales', { service_type, service_status })).toBe(fromAfterSales)
  })
})

describe('what the merchant may do', () => {
  // `more` is spread last, so it overrides the defaults; one empty goods line is enough because
  // `allowed` looks only at the list's length.
  const service = (more: Partial<AfterSaleService>) => ({ service_type: 'RETURN_GOODS', service_status: 'PASS', goods_list: [{}], order_payment_type: 'ONLINE', ...more }) as AfterSaleService

  it('answers a request once', () => {
    expect(allowed(service({ service_status: 'APPLY' }), false).audit).toEqual({ amount: true, address: true })
    expect(allowed(service({}), false).audit).toBeUndefined()
  })

  it('puts goods in stock here unless a warehouse takes them; a cancelled order never left', () => {
    const allowable = { allow_put_in_store: true, allow_seller_refund: false }
    expect(allowed(service({ allowable }), false).stockIn).toBe(true)
    expect(allowed(service({ allowable }), true).stockIn).toBe(false)
    expect(allowed(service({ allowable, service_type: 'ORDER_CANCEL' }), true).stockIn).toBe(true)
  })

  it('refunds only what was paid online', () => {
    const allowable = { allow_put_in_store: false, allow_seller_refund: true }
    expect(allowed(service({ allowable }), false).refund).toBe(true)
    expect(allowed(service({ allowable, order_payment_type: 'COD' }), false).refund).toBe(false)
  })
})

it('reckons every returned piece', () => {
  const line = (price: string | number, return_num: number) => ({ price, return_num }) as AfterSaleGoodsLine
  // 30 + 5.10 + 0.30 = 35.4 for 3 + 1 + 3 pieces. The text price must count as a number, and 0.1 ×
  // 3 must not leave a floating-point remainder.
  expect(returned({ goods_list: [line(10, 3), line('5.10', 1), line(0.1, 3)] })).toEqual({ count: 7, amount: 35.4 })
})

// The text `null` parses but is no array, while `{broken` fails to parse; both must end as an
// empty text.
it.each([
  ['[{"spec_name":"颜色","spec_value":"红"},{"spec_name":null,"spec_value":"5kg"}]', '颜色:红,5kg'],
  ['null', ''],
  [null, ''],
  ['{broken', ''],
])('words the specification %s', (spec_json, text) => {
  expect(specText({ spec_json })).toBe(text)
})

describe('return addresses', () => {
  const [first, usual, set] = [[1, 0], [2, 1], [3, 0]].map(([id, is_default]) => addressOfWarehouse({
    warehouse_id: id,
    warehouse_name: '一号仓',
    warehouse_province: '云南省',
    warehouse_city: '昆明市',
    warehouse_county: '呈贡区',
    warehouse_address: '云南省昆明市呈贡区新城路 9 号',
    is_default: is_default as 0 | 1,
  }))

  it('takes the one set for the request, else the default one, else the first', () => {
    // The id is the text '3' against the number 3: both are compared as strings.
    expect(preferredAddress([first, usual, set], '3')).toBe(set)
    // No address has id 9, so the choice falls to the default one.
    expect(preferredAddress([first, usual, set], 9)).toBe(usual)
    expect(preferredAddress([first, set])).toBe(first)
    expect(preferredAddress([])).toBeUndefined()
  })

  it('names the region of a warehouse once', () => {
    expect(first.addr).toBe('新城路 9 号')
    expect(wholeAddress(first)).toBe('云南省昆明市呈贡区新城路 9 号')
  })

  it('reads the parts of the text that the buyer gets', () => {
    // Labels are cut in this order, with full-width colons; the comma after each part and the
    // outer spaces go.
    expect(splitAddress('收货人： 王芳， 联系方式： 13800000000 地址： 云南省昆明市 ')).toEqual({ name: '王芳', mobile: '13800000000', addr: '云南省昆明市' })
    expect(splitAddress('收货人：王芳')).toEqual({ name: '王芳', mobile: '', addr: '' })
    expect(splitAddress()).toEqual({ name: '', mobile: '', addr: '' })
  })
})
