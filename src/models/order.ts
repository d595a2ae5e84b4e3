import type { Amount, Flag, Id } from './common'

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
