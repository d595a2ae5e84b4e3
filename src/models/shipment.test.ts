/*
 * Checks how shipments reduce what is left of an order's lines, first with fixed cases and then
 * with random series. The random test goes full circle: the proposed lines become delivery items,
 * these are stored as JSON text in a shipment, and the next proposal is worked out from all
 * shipments so far.
 */
import type { DeliveryItem, OrderSkuLine } from './order'
import { describe, expect, it } from 'vitest'
import { deliveryItem, leftToShip, shippingLines } from './shipment'

const line = (sku_id: number | string, purchase_num: number, unit_name = '袋') =>
  ({ sku_id, purchase_num, num: purchase_num, unit_name, name: `货品${sku_id}`, goods_image: '', purchase_price: 10, spec_list: [] }) as OrderSkuLine

const shipment = (...items: Partial<DeliveryItem>[]) => ({ ship_time: '', logi_name: '', ship_no: '', item_json: JSON.stringify(items) })

describe('what is left to ship', () => {
  // Each case holds a title, the order's lines, its shipments and what is left per line, in line
  // order. With lines of 3 and 4 and a shipment of 5, the first line takes 3 and the second 2,
  // which leaves 0 and 2.
  const cases: [string, OrderSkuLine[], ReturnType<typeof shipment>[], number[]][] = [
    ['everything before the first shipment', [line(1, 5), line(2, 3)], [], [5, 3]],
    ['shipments of one line add up', [line(1, 5), line(2, 3)], [shipment({ sku_id: 1, num: 2, unit_name: '袋' }), shipment({ sku_id: '1', num: 1, unit_name: '袋' })], [2, 3]],
    ['two lines of the same goods share a shipment in order', [line(1, 3), line(1, 4)], [shipment({ sku_id: 1, num: 5, unit_name: '袋' })], [0, 2]],
    ['boxes and bags of the same goods are counted apart', [line(1, 3, '箱'), line(1, 4)], [shipment({ sku_id: 1, num: 2, unit_name: '袋' })], [3, 2]],
    ['a unit that the order no longer names still counts', [line(1, 3)], [shipment({ sku_id: 1, num: 2, unit_name: '包' })], [1]],
    ['never below 0, and goods of no line are passed over', [line(1, 3)], [shipment({ sku_id: 1, num: 9, unit_name: '袋' }, { sku_id: 7, num: 1 })], [0]],
    ['a shipment with broken goods text counts as none', [line(1, 3)], [{ ...shipment(), item_json: '[{' }], [3]],
  ]
  it.each(cases)('%s', (_, order_sku_list, order_delivery_list, left) => {
    expect(leftToShip({ order_sku_list, order_delivery_list })).toEqual(left)
  })

  it('any series of shipments ends with every line shipped exactly once', () => {
    let seed = 7
    const random = (below: number) => (seed = seed * 48271 % 2147483647) % below
    for (let round = 0; round < 100; round++) {
      // With three goods and two units, up to five lines can repeat the same goods and unit, so
      // the sharing between lines is exercised too.
      const order_sku_list = Array.from({ length: 1 + random(5) }, () => line(1 + random(3), 1 + random(6), random(2) ? '袋' : '箱'))
      const order = { order_sku_list, order_delivery_list: [] as ReturnType<typeof shipment>[] }
      const bought = order_sku_list.reduce((sum, one) => sum + one.purchase_num, 0)
      let shipped = 0
      // The proposal is worked out anew after each shipment, and the loop ends once no line has
      // anything left. A round that picks no line adds an empty shipment and changes nothing.
      for (let lines = shippingLines(order); lines.length; lines = shippingLines(order)) {
        // The number lies between 1 and what is left, so no shipment exceeds its line.
        const chosen = lines.filter(() => random(3)).map(one => ({ ...one, shipments_num: 1 + random(one.ship_num) }))
        order.order_delivery_list.push(shipment(...chosen.map(deliveryItem)))
        shipped += chosen.reduce((sum, one) => sum + one.shipments_num, 0)
        const left = leftToShip(order)
        expect(Math.min(...left)).toBeGreaterThanOrEqual(0)
        // The sum is compared, not the single lines: shipping 2 from the second of two equal lines
        // of 3 and 4 is booked on the first, leaving 1 and 4.
        expect(left.reduce((sum, one) => sum + one, 0) + shipped).toBe(bought)
      }
      expect(shipped).toBe(bought)
    }
  })
})
