/*
 * Checks how document lines are counted, booked, priced and merged, though each kind of document
 * names its counters differently. One table of kinds drives the same goods check for all of them,
 * from open quantity through `checksOf` to what `booked` returns.
 */
import type { BillSkuLine, WarehouseBill } from './bill'
import type { OpenCounter } from './billLines'
import { describe, expect, it } from 'vitest'
import { billFigure, booked, checksOf, lineFigure, ownPriceIn, salePriceIn, withPicked } from './billLines'

const line = (counts: Partial<BillSkuLine>) => ({ sku_id: 1, sku_name: '复合肥', amount: 5, total_amount: 5, ...counts }) as BillSkuLine

/** How five pieces are counted while they are handled. */
const kinds: [string, OpenCounter, keyof BillSkuLine][] = [
  ['purchase and pending orders', 'uncollected_amount', 'received_amount'],
  ['returns and exchanges', 'uncollected_num', 'take_back_num'],
  ['transfers', 'not_out_num', 'out_num'],
  ['sales', 'unbilled_amount', 'sent_amount'],
]

describe.each(kinds)('the goods check of %s', (_, open, done) => {
  it.each([
    ['untouched', 0, 5],
    ['part done', 3, 2],
    ['done', 5, 0],
  ])('%s', (_, handled, left) => {
    // Computed keys put the counts under the names of the kind being tested, such as `not_out_num:
    // 2, out_num: 3`.
    const counted = line({ [open]: left, [done]: handled })
    const checks = checksOf([counted], open)
    expect(checks).toMatchObject([{ amount: left, open: left, chosen: left > 0 }])
    // A fully handled line is not chosen, so nothing of it is booked.
    expect(booked(checks)).toEqual(left ? [{ ...counted, amount: left, total_amount: left }] : [])
    expect([lineFigure(counted, 'total'), lineFigure(counted, 'done'), lineFigure(counted, 'open')]).toEqual([5, handled, left])
  })
})

it('takes the counter of a list row that is there, 0 included', () => {
  const bill = { received_amount: null, out_num: 0, sent_amount: 7 } as unknown as WarehouseBill
  // The null is skipped and the 0 of `out_num` is taken before `sent_amount` is reached; with no
  // counter at all, open is '' but total is 0.
  expect([billFigure(bill, 'done'), billFigure(bill, 'open'), billFigure(bill, 'total')]).toEqual([0, '', 0])
})

it('prices a line in another unit', () => {
  const main = { unit_id: 1, unit_name: '袋', is_main: 1, price: 3 } as const
  const box = { unit_id: 2, unit_name: '件', rel_num: 12 }
  const unit_list = [main, box]
  expect([salePriceIn(line({ sale_price: 2.1 }), box), salePriceIn(line({ sale_price: 2.1 }), main)]).toEqual([25.2, 2.1])
  // 2.1 × 12 = 25.2; without a sale price the main unit's 3 × 12 = 36; a box price of 30 beats
  // both.
  expect([ownPriceIn(line({ unit_list, sale_price: 2.1 }), box), ownPriceIn(line({ unit_list }), box), ownPriceIn(line({ unit_list }), { ...box, price: 30 })]).toEqual([25.2, 36, 30])
})

it('takes picked goods into a document once, at the place they had', () => {
  // The picked '1' matches the rice's 1 as text, so it takes the first place; wheat is new and
  // goes last.
  const [rice, corn, picked, wheat] = [line({ sku_id: 1 }), line({ sku_id: 2 }), line({ sku_id: '1', amount: 9 }), line({ sku_id: 3 })]
  expect(withPicked([rice, corn], [wheat, picked])).toEqual([picked, corn, wheat])
})
