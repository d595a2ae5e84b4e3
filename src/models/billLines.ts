import type { BillSkuLine, WarehouseBill } from './bill'
import type { ScmSkuUnit } from './sku'
import { times } from '@/utils/money'
import { skuPictures } from './sku'

type Counter = { [K in keyof BillSkuLine]-?: NonNullable<BillSkuLine[K]> extends number ? K : never }[keyof BillSkuLine]

/* Each kind of document counts under names of its own. */
const counters = {
  total: ['total_amount', 'amount'],
  done: ['received_amount', 'out_num', 'take_back_num', 'sent_amount', 'stock_out_amount'],
  open: ['uncollected_amount', 'not_out_num', 'uncollected_num', 'unbilled_amount', 'un_billed_amount'],
} as const

export type Figure = keyof typeof counters

/** Headings with what stands under them: `{ 总数: 'total', 已收: 'done', 未收: 'open' }`. */
export type Figures = Record<string, Figure>

/** A goods line carries 0 for the counters of other kinds of document. */
export const lineFigure = (line: BillSkuLine, figure: Figure) => counters[figure].map(name => line[name]).find(Boolean) ?? 0

/** A row of a list carries its own counters only, and 0 is a count. */
export const billFigure = (bill: WarehouseBill, figure: Figure) =>
  counters[figure].map(name => bill[name]).find(count => count !== undefined && count !== null) ?? (figure === 'total' ? 0 : '')

export const pictureOf = (line: BillSkuLine) => skuPictures(line)[0] ?? ''

/** One line of a document that goods are received or shipped by. */
export interface Check { line: BillSkuLine, chosen: boolean, amount: number, open: number }

/** `counter` is what is still open in this kind of document. What is done already can't be booked once more. */
export function checksOf(lines: BillSkuLine[], counter: Counter): Check[] {
  return lines.map((line) => {
    const open = Math.max(0, Number(line[counter] ?? 0))
    return { line, open, amount: open, chosen: open > 0 }
  })
}

/** What the back end books: both totals are the quantity now handled. */
export const booked = (checks: Check[]) =>
  checks.filter(check => check.chosen).map(({ line, amount }): BillSkuLine => ({ ...line, amount, total_amount: amount }))

export type OpenCounter = Counter

/* What a line costs in another unit: sales go by the sale price alone, purchases and exchanges by the unit's own price if it has one. */
export const salePriceIn = (line: BillSkuLine, unit: ScmSkuUnit) => times(line.sale_price, unit.rel_num || 1)
export const ownPriceIn = (line: BillSkuLine, unit: ScmSkuUnit) =>
  unit.price || times(line.sale_price || line.unit_list?.find(one => Number(one.is_main) === 1)?.price, unit.rel_num || 1)

/** The goods that were picked join a document's lines: those it has already give way to what was picked. */
export function withPicked(lines: BillSkuLine[], picked: BillSkuLine[]) {
  const isSame = (one: BillSkuLine) => (other: BillSkuLine) => String(one.sku_id) === String(other.sku_id)
  return [...lines.map(line => picked.find(isSame(line)) ?? line), ...picked.filter(one => !lines.some(isSame(one)))]
}
