import type { DeliveryItem, OrderDelivery, OrderRecord, OrderSkuLine } from './order'
import { parseList } from '@/utils/json'

/** The goods of one shipment. */
export const shippedItems = ({ item_json }: Pick<OrderDelivery, 'item_json'>) => parseList<DeliveryItem>(item_json)

type Shippable = Pick<OrderRecord, 'order_sku_list' | 'order_delivery_list'>

/** Lines that a shipped item may belong to: the same goods in the same unit, or, when the unit is gone, the same goods. */
function linesOf(item: DeliveryItem, lines: OrderSkuLine[]) {
  const same = lines.filter(line => String(line.sku_id) === String(item.sku_id))
  const inUnit = same.filter(line => line.unit_name === item.unit_name)
  return inUnit.length ? inUnit : same
}

/**
 * What is left to ship of each line. Shipments name goods, not lines: where several lines
 * hold the same goods in the same unit, the first lines are served first.
 */
export function leftToShip({ order_sku_list: lines, order_delivery_list }: Shippable): number[] {
  const left = new Map(lines.map(line => [line, Number(line.purchase_num)]))
  for (const item of (order_delivery_list ?? []).flatMap(shippedItems)) {
    let shipped = Number(item.num) || 0
    for (const line of linesOf(item, lines)) {
      const taken = Math.min(shipped, left.get(line)!)
      left.set(line, left.get(line)! - taken)
      shipped -= taken
    }
  }
  return [...left.values()]
}

/** A line as the merchant ships it; the delivery form reads it from storage. */
export interface ShippingLine extends OrderSkuLine {
  checked: boolean
  /** left to ship */
  ship_num: number
  /** to ship now */
  shipments_num: number
  /** the order's number, on the first line only */
  sn?: string
}

/** Lines with something left to ship. All of it is proposed; of an untouched order, what the lines count. */
export function shippingLines(order: Shippable): ShippingLine[] {
  const left = leftToShip(order)
  const untouched = !order.order_delivery_list?.length
  return order.order_sku_list
    .map((line, index) => ({ ...line, checked: true, ship_num: left[index], shipments_num: untouched ? Math.min(line.num, left[index]) : left[index] }))
    .filter(line => line.ship_num > 0)
}

/** Where a parcel has been. Carriers word it as they like: a text, or entries that hold a time and a text. */
export function trackSteps(data: unknown): { text: string, time?: string }[] {
  if (!data)
    return []
  if (!Array.isArray(data))
    return [{ text: typeof data === 'object' ? JSON.stringify(data) : String(data) }]
  return data.map((entry: unknown) => {
    const texts = entry && typeof entry === 'object' ? Object.values(entry).filter(Boolean).map(String) : [String(entry)]
    const time = texts.find(text => /^\d{4}-\d\d-\d\d/.test(text))
    return { text: texts.filter(text => text !== time).join(' '), time }
  })
}

export function deliveryItem(line: ShippingLine): DeliveryItem {
  const [spec] = line.spec_list ?? []
  return {
    sku_id: line.sku_id,
    num: line.shipments_num,
    goods_name: line.name,
    imgs: line.goods_image,
    price: line.purchase_price,
    unNum: line.num - line.shipments_num,
    unit_name: line.unit_name,
    spec_name: spec?.spec_name ?? '',
    spec_value: spec?.spec_value ?? '',
  }
}
