/*
 * Works out what the card of a supply-chain document shows: the other party, the colour of its
 * source, and a button label that depends on the warehouse. The functions only read the bill they
 * are given.
 */
import type { WarehouseBill } from './bill'
import { PrintType } from '@/utils/print'

/** What a pending stock document comes from. */
export const OrderType = { Purchase: 1, Return: 2, Exchange: 3, Transfer: 4 } as const

export const isCloud = (bill: WarehouseBill) => bill.is_share_warehouse === 1

/** An own warehouse handles its documents itself: a button for those only. */
export const whenOwn = (label: string) => (bill: WarehouseBill) => bill.warehouse_type_id === 1 || bill.is_share_warehouse === 0 ? label : ''

export const partyOf = (bill: WarehouseBill) => bill.supplier_name || bill.customer_name || bill.enterprise_name || ''

const sourceColors: Record<number, string> = {
  [OrderType.Purchase]: '#1ecea0',
  [OrderType.Return]: '#f59b22',
  [OrderType.Exchange]: '#d8001b',
  [OrderType.Transfer]: '#7f7f7f',
}

export function sourceColor({ source_bill_type_id: source, order_type_id: type }: WarehouseBill) {
  // The source bill type is tested first and outranks the order type; a missing or unlisted order
  // type ends in the purchase colour, '#1ecea0'.
  if (source === PrintType.Transfer)
    return '#ff9239'
  if (source === PrintType.Purchase)
    return '#41dc94'
  return sourceColors[type ?? 0] ?? sourceColors[OrderType.Purchase]
}
