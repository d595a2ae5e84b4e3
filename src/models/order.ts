import type { Amount, Flag, Id } from './common'
import type { Edition } from '@/config/edition'
import { parseList } from '@/utils/json'

export interface SpecValue { spec_name: string, spec_value: string }

export interface OrderSkuLine {
  sku_id: Id
  name: string
  goods_image: string
  spec_list: SpecValue[]
  unit_name: string
  num: number
  /** the quantity bought, from which deliveries are subtracted */
  purchase_num: number
  purchase_price: Amount
  /** bargain discount of the line and the number of pieces that it covers */
  knife_amount?: number
  knife_num?: number
}

/** One shipment of an order. */
export interface OrderDelivery {
  ship_time: string
  logi_id?: Id
  logi_name: string
  ship_no: string
  remark?: string
  /** JSON text: `DeliveryItem[]` */
  item_json: string
}

export interface DeliveryItem extends SpecValue {
  sku_id: Id
  num: number
  goods_name: string
  imgs: string
  price: Amount
  /** the quantity left out of this delivery */
  unNum: number
  unit_name: string
}

/** Body of a delivery. */
export interface Delivery {
  ship_no: string
  logi_name: string
  remark?: string
  /** JSON text: `DeliveryItem[]` */
  delivery_json_str: string
}

/** What list rows and the whole order have in common. */
export interface OrderBase {
  sn: string
  order_id: Id
  order_status: string
  order_status_text: string
  order_kind?: string
  payment_type?: string
  member_id: Id
  member_name?: string
  member_face?: string
  order_delivery_list?: OrderDelivery[]
  /** Unix seconds */
  create_time: number
}

/** A row of the order lists. */
export interface OrderRow extends OrderBase {
  order_amount: Amount
  shipping_amount?: Amount
  is_after_sale?: Flag
  cancel_reason?: string
  sku_list: { name: string, num: number, price: Amount, goods_image?: string }[]
}

/** The whole order. */
export interface OrderRecord extends OrderBase {
  ship_status_text?: string
  after_sale?: Flag
  ship_name: string
  ship_mobile: string
  ship_province: string
  ship_province_id?: Id
  ship_city: string
  ship_city_id?: Id
  ship_county: string
  ship_county_id?: Id
  ship_town?: string
  ship_addr: string
  receive_time?: string
  remark?: string
  /** the amount received; points in a point order */
  order_price: Amount
  goods_original_total_price?: Amount
  shipping_price?: Amount
  coupon_price?: Amount
  full_minus?: Amount
  knife_amount?: number
  customer_rebate?: Amount
  return_of_commission?: Amount
  /** amounts by the name of their payment */
  payment_amount?: Record<string, Amount>
  payment_method_name?: string
  order_sku_list: OrderSkuLine[]
  gift_list?: { gift_img: string, gift_name: string, gift_price: Amount }[]
  /** JSON text; its first entry tells a point order by `isRedeem` and `redeemRule` */
  goods_json?: string
  items_json?: unknown
  /** area of the plot served, in mu */
  goods_size?: number
  /** Unix seconds */
  ship_time?: number
  cancel_reason?: string
  /** of a service order, JSON text: `order_detail` holds the applicant's `CategoryParamGroup[]` as JSON text once more */
  order_data?: string
  /** the loan or policy made of it */
  credit_order_dto?: Partial<CreditOrder> | null
}

export interface CreditOrder {
  order_id: Id
  credit_member_id: Id
  money: Amount
  credit_repayment_mode_id: Id
  credit_repayment_mode_name: string
  /** Unix seconds */
  create_dt: number
  /** JSON text: `CategoryParamGroup[]` */
  credit_data_json: string
}

export interface ConsigneeUpdate {
  ship_name: string
  ship_mobile: string
  region: object
  receive_time: string
  ship_addr: string
  remark?: string
  address_longitude: string
  address_latitude: string
}

export interface ExpressTrack { name: string, courier_num: string, data: unknown }

export interface CreditRepaymentMode { credit_repayment_mode_id: Id, credit_repayment_mode_name: string }

export interface ComplaintRecord {
  complain_id: Id
  complain_topic: string
  content: string
  status: string
  /** Unix seconds */
  create_time: number
  /** the buyer's pictures, joined by commas */
  images?: string
  order_sn: string
  order_time?: number
  order_price?: Amount
  shipping_price?: Amount
  goods_id: Id
  sku_id?: Id
  goods_name: string
  goods_image: string
  goods_price?: Amount
  num?: number
  category?: string
  seller_id?: Id
  seller_name?: string
  member_id?: Id
  member_name?: string
  ship_name?: string
  ship_addr?: string
  ship_mobile?: string
  ship_no?: string
  appeal_content?: string
  /** joined by commas */
  appeal_images?: string
  appeal_time?: number
  arbitration_result?: string
  communication_list?: { owner: string, create_time: number, content: string }[]
}

/** `show_status` 0: still ahead. */
export interface ComplaintFlowStep { text: string, show_status: number }

export interface GoodsComment {
  comment_id: Id
  goods_id: Id
  goods_name: string
  goods_img: string
  content: string
  grade: string
  comments_type: string
  reply_status: Flag
  /** Unix seconds */
  create_time: number
  member_name: string
  category?: string
  member_shop_score?: { description_score: number, service_score: number, delivery_score: number }
  reply?: { content: string, create_time: number }
}

/** States of a record. The tabs of edition vek ask for them as well. */
export const OrderState = {
  New: 'NEW',
  WaitConfirm: 'WAIT_CONFIRM',
  Confirmed: 'CONFIRM',
  Paid: 'PAID_OFF',
  WaitShipped: 'WAIT_SHIPPED',
  Shipped: 'SHIPPED',
  Received: 'ROG',
  Complete: 'COMPLETE',
  Cancelled: 'CANCELLED',
  WaitAccept: 'WAIT_ACCEPT',
  Accepting: 'ACCEPTING',
  Refused: 'REFUSE',
  AcceptFailed: 'ACCEPT_FAIL',
} as const

/** Groups of states, asked for under the same key as the states. */
export const OrderFilter = {
  All: 'ALL',
  WaitPay: 'WAIT_PAY',
  WaitShip: 'WAIT_SHIP',
  WaitReceive: 'WAIT_ROG',
  Complete: 'COMPLETE',
  Cancelled: 'CANCELLED',
} as const

export const OrderKind = { Normal: 'NORMAL', Insurance: 'INSURANCE', Loan: 'LOAN', FieldService: 'GZFS_SERVICE' } as const

/** What the shop's order list shows: which tabs, and which kind of orders. */
export interface OrderBook {
  title: string
  /** insurance and loan shops accept orders instead of shipping them */
  service: boolean
  kind?: { order_kind: string, order_type: string }
  tabs: { name: string, status: string, counted?: boolean }[]
}

const zemoOrders: OrderBook = {
  title: '订单',
  service: false,
  tabs: [
    { name: '待付款', status: OrderFilter.WaitPay, counted: true },
    { name: '待发货', status: OrderFilter.WaitShip, counted: true },
    { name: '已发货', status: OrderFilter.WaitReceive },
    { name: '已完成', status: OrderFilter.Complete },
    { name: '已取消', status: OrderFilter.Cancelled },
  ],
}

const vekOrders: OrderBook = {
  title: '订单',
  service: false,
  kind: { order_kind: OrderKind.Normal, order_type: 'NORMAL' },
  tabs: [
    { name: '待确认', status: OrderState.WaitConfirm, counted: true },
    { name: '待付款', status: OrderState.Confirmed, counted: true },
    { name: '待发货', status: OrderState.WaitShipped, counted: true },
    { name: '已发货', status: OrderState.Shipped },
    { name: '已完成', status: OrderState.Complete },
    { name: '已取消', status: OrderState.Cancelled },
  ],
}

const serviceOrders = (order_kind: string): OrderBook => ({
  title: '服务订单',
  service: true,
  kind: { order_kind, order_type: 'SERVICE' },
  tabs: [
    { name: '待受理', status: OrderState.WaitAccept, counted: true },
    { name: '受理中', status: OrderState.Accepting, counted: true },
    { name: '已完成', status: OrderState.Complete },
    { name: '已取消', status: OrderState.Cancelled },
    { name: '已拒绝', status: OrderState.Refused },
  ],
})

/** Sale business types of shops that sell services; the shop's first type decides. */
const serviceKinds: Record<string, string> = { 4: OrderKind.Insurance, 5: OrderKind.Loan }

export function orderBook(edition: Edition, saleTypes: unknown[]): OrderBook {
  if (edition === 'zemo')
    return zemoOrders
  const [first] = saleTypes as { sale_business_type_id?: Id }[]
  const kind = serviceKinds[first?.sale_business_type_id ?? '']
  return kind ? serviceOrders(kind) : vekOrders
}

type Shown = Partial<Pick<OrderBase, 'order_status_text'>> & { order_delivery_list?: unknown[] | null }

/** The state as merchants read it. The back end has no word for a partly shipped order. */
export function statusText({ order_status_text: text = '', order_delivery_list }: Shown) {
  if (text === '新订单')
    return '待确认'
  return text === '待发货' && order_delivery_list?.length ? '部分发货' : text
}

export const pieces = ({ sku_list }: Pick<OrderRow, 'sku_list'>) => (sku_list ?? []).reduce((sum, line) => sum + Number(line.num), 0)

/** Rows don't tell the state by its code in every list, so their text decides. The inventory service ships by itself. */
export const canShipRow = (row: Shown & { is_after_sale?: Flag }, inventoryOpen: boolean) =>
  !inventoryOpen && Number(row.is_after_sale) !== 1 && ['待发货', '部分发货'].includes(statusText(row))

export const canShip = (order: Pick<OrderRecord, 'order_status' | 'after_sale'>, inventoryOpen: boolean) =>
  !inventoryOpen && Number(order.after_sale) !== 1 && order.order_status === OrderState.Paid

/** Once a part is on its way, the address stands. */
export const canChangeConsignee = (order: Shown) => statusText(order) === '待发货'

/** Before the price stands there is no payment to tell of. */
export const isPriced = ({ order_status }: Pick<OrderBase, 'order_status'>) =>
  !([OrderState.New, OrderState.Confirmed, OrderState.WaitConfirm] as string[]).includes(order_status)

export const specification = (line?: { spec_list?: SpecValue[] | null }) => (line?.spec_list ?? []).map(spec => spec.spec_value).join(',')

/** Paid with points: `order_price` is a number of points then. */
export function isPointOrder({ items_json, goods_json }: Pick<OrderRecord, 'items_json' | 'goods_json'>) {
  if (!items_json || !goods_json)
    return false
  const [first] = parseList<{ isRedeem?: number, redeemRule?: number }>(goods_json.replace(/\s/g, ''))
  return first?.isRedeem === 1 && first.redeemRule === 0
}

/** What a merchant can do with an order from its row, in the order of the buttons. */
export const RowAction = {
  Details: '详情',
  Take: '接单',
  Decline: '不接单',
  Freight: '设置运费',
  Offline: '线下交易',
  Online: '线上交易',
  Discount: '订单优惠',
  Collect: '确认收款',
  Ship: '发货',
} as const
export type RowAction = typeof RowAction[keyof typeof RowAction]

type ActingRow = Pick<OrderRow, 'order_status' | 'order_kind' | 'payment_type' | 'is_after_sale'> & Shown

export function rowActions(row: ActingRow, edition: Edition, inventoryOpen: boolean): RowAction[] {
  const vek = edition === 'vek'
  const field = vek && row.order_kind === OrderKind.FieldService
  const goods = !field
  const at = (state: string) => row.order_status === state
  const shown: Record<RowAction, boolean> = {
    详情: true,
    接单: field && at(OrderState.WaitConfirm),
    不接单: field && at(OrderState.WaitConfirm),
    设置运费: goods && at(OrderState.New),
    线下交易: vek && goods && at(OrderState.WaitConfirm),
    线上交易: vek && goods && at(OrderState.WaitConfirm),
    订单优惠: goods && at(OrderState.Confirmed),
    确认收款: vek && goods && at(OrderState.Received) && row.payment_type === 'COD',
    发货: canShipRow(row, inventoryOpen),
  }
  return Object.values(RowAction).filter(action => shown[action])
}
