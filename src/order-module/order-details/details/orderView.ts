/*
 * Turns one order record into the labelled rows and titled blocks of its details page, and a
 * shipment into goods rows. The exported functions are independent of each other, keep no state
 * and leave the order untouched, so a view can call them in whatever order it likes. The small
 * helpers at the top format money, time and units for them. Whether the order was paid in points
 * is asked in several places and must be answered alike, as it switches prices, sums and payment
 * rows together.
 */
import type { Block, GoodsRow, InfoRow } from '@/components/afterSale/views'
import type { Amount } from '@/models/common'
import type { OrderDelivery, OrderRecord } from '@/models/order'
import { isVek } from '@/config/env'
import { isPointOrder, isPriced, OrderKind, OrderState, specification } from '@/models/order'
import { shippedItems } from '@/models/shipment'
import { timeFormat } from '@/utils/dates'
import { compare, yuan } from '@/utils/money'

/* What the details of an order show, as rows that a view only draws. */

const given = (amount?: Amount | null) => amount === undefined || amount === null || amount === '' ? '0.00' : amount
const price = (amount?: Amount | null) => `￥${yuan(amount)}`
/**
 * The minus stands before the currency sign, so callers pass the deduction as a positive amount.
 */
const off = (amount?: Amount | null) => `-${price(amount)}`
/**
 * A missing time and 0 both give an empty text, so an order not yet shipped shows no date.
 */
const moment = (time?: number) => time ? timeFormat(time, 'yyyy-mm-dd hh:MM:ss') : ''
/**
 * The slash comes with the unit: "袋" gives "/袋", no name gives nothing.
 */
const unit = (name?: string) => name ? `/${name}` : ''

/**
 * Both conditions count: outside isVek even a point order is shown in yuan.
 */
const paidInPoints = (order: OrderRecord) => isVek && isPointOrder(order)

export function goodsOf(order: OrderRecord): GoodsRow[] {
  const points = paidInPoints(order)
  // The note appears only for a discount above zero: with knife_num 3 it begins "含3个商品". In an
  // order paid in points each line costs 0 here, as the points are shown once, among the sums.
  return order.order_sku_list.map(line => ({
    image: line.goods_image,
    name: line.name,
    note: compare(line.knife_amount, 0) > 0 ? `含${line.knife_num}个商品，优惠${yuan(line.knife_amount)}元` : undefined,
    spec: `规格：${specification(line)}${unit(line.unit_name)}`,
    price: points ? 0 : line.purchase_price,
    num: line.num,
  }))
}

/**
 * The order of the array is the order on the page, and the spread conditions add a row or nothing.
 * order_price has two readings: with 500 in a points order the row "-500积分" appears and the amount
 * received is "￥0.00"; otherwise order_price itself is the amount received.
 */
export function sumsOf(order: OrderRecord): InfoRow[] {
  const points = paidInPoints(order)
  return [
    { label: '商品金额', value: price(order.goods_original_total_price) },
    { label: '运费', value: price(order.shipping_price) },
    { label: '优惠券抵扣：', value: off(order.coupon_price) },
    { label: '满减满赠：', value: off(order.full_minus) },
    ...points ? [{ label: '积分抵扣：', value: `-${order.order_price || 0}积分` }] : [],
    ...compare(order.knife_amount, 0) > 0 ? [{ label: '活动优惠：', value: `-￥${yuan(order.knife_amount)}` }] : [],
    { label: '实收金额', value: points ? '￥0.00' : price(order.order_price), tone: 'main' },
  ]
}

export function consigneeOf(order: OrderRecord): InfoRow[] {
  // Missing parts are dropped first, so they leave no double spaces. The address is shown with
  // spaces between its parts but copied without them, which is why its row carries a text of its
  // own in `copy`.
  const address = [order.ship_province, order.ship_city, order.ship_county, order.ship_town, order.ship_addr].filter(Boolean)
  return [
    { label: '收货人：', value: order.ship_name },
    { label: '联系电话：', value: order.ship_mobile, copy: true },
    { label: '收货地址：', value: address.join(' '), copy: address.join('') },
  ]
}

/** How the order was paid: the first of its payments. */
function paymentOf(order: OrderRecord): [name: string, amount: Amount] | undefined {
  // Points take order_price as their amount, "0.00" when it is missing. Otherwise the key of the
  // first entry is the name of the payment and its value the amount; an empty or missing
  // payment_amount gives undefined, which blocksOf has to allow for.
  return paidInPoints(order) ? ['积分抵扣', given(order.order_price)] : Object.entries(order.payment_amount ?? {})[0]
}

export function blocksOf(order: OrderRecord): Block[] {
  // When undefined, the row for the way of payment has no value and the payment block, if the
  // order is priced, has no rows.
  const payment = paymentOf(order)
  // Field service shows the same ship_time as a service time, with the area before it, instead of
  // as a shipping time.
  const fieldService = isVek && order.order_kind === OrderKind.FieldService
  // One rebate above zero is enough to open the block, and then both rows are shown, whatever the
  // other one is.
  const rebates = compare(order.customer_rebate, 0) > 0 || compare(order.return_of_commission, 0) > 0
  return [
    { title: '发票信息', rows: [{ label: '发票类型' }] },
    {
      title: '订单信息',
      rows: [
        { label: '订单状态', value: order.ship_status_text },
        { label: '订单编号：', value: order.sn, copy: true },
        ...isPriced(order) ? [{ label: '付款方式：', value: payment?.[0] }] : [],
        { label: '付款渠道：', value: order.payment_method_name },
        { label: '下单时间：', value: moment(order.create_time) },
        ...fieldService
          ? [{ label: '块地面积：', value: `${order.goods_size ?? ''}亩` }, { label: '服务时间：', value: moment(order.ship_time) }]
          : [{ label: '发货时间：', value: moment(order.ship_time) }],
        { label: '订单备注', value: order.remark },
      ],
    },
    ...rebates
      ? [{ title: '返利返佣', rows: [{ label: '客户返利：', value: off(order.customer_rebate) }, { label: '业务员返佣：', value: off(order.return_of_commission) }] }]
      : [],
    ...isPriced(order)
      ? [{ title: '支付及扣款', rows: payment ? [{ label: `${payment[0]}：`, value: paidInPoints(order) ? `-${payment[1]}积分` : off(payment[1]) }] : [] }]
      : [],
  ]
}

/** Shipments have a tab of their own as soon as there may be one. */
export function hasShipments({ ship_status_text, order_status, order_delivery_list }: OrderRecord) {
  // Matters only while the status text is exactly "未发货": then the order must be in one of these
  // two states and already have a delivery. Any other text shows the tab by itself.
  const waiting = order_status === OrderState.WaitShipped || order_status === OrderState.Paid
  return ship_status_text !== '未发货' || (waiting && Boolean(order_delivery_list?.length))
}

/** The goods of a shipment; what it doesn't tell comes from the order's line. */
export function shipmentGoods(delivery: OrderDelivery, order: OrderRecord): GoodsRow[] {
  // Picture, name and unit prefer the shipped item and fall back on the order's line. The
  // specification goes the other way round: the line's first, then the item's spec_value.
  return shippedItems(delivery).map((item) => {
    // Ids are compared as text, so 12 and "12" match. Without a match `line` is undefined and the
    // item has to do alone.
    const line = order.order_sku_list.find(one => String(one.sku_id) === String(item.sku_id))
    return {
      image: item.imgs || line?.goods_image,
      name: item.goods_name || line?.name || '',
      spec: `规格：${specification(line) || item.spec_value || ''}${unit(item.unit_name || line?.unit_name)}`,
      num: item.num,
    }
  })
}
