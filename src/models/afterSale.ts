import type { Amount, Id } from './common'

export interface AfterSaleGoodsLine {
  goods_id: Id
  sku_id: Id
  goods_name: string
  goods_image: string
  price: Amount
  return_num: number
  /** JSON text: `SpecValue[]`; may be empty */
  spec_json?: string | null
  unit_name?: string
}

/** An after-sales service: the detail, and with fewer fields the rows of the lists. */
export interface AfterSaleService {
  /** the service's number in the detail; list rows name it `service_sn` */
  sn: string
  service_sn: string
  order_sn: string
  service_type: string
  service_type_text: string
  service_status: string
  service_status_text: string
  member_name?: string
  member_face?: string
  mobile?: string
  reason?: string
  problem_desc?: string
  images?: { img: string }[]
  goods_list: AfterSaleGoodsLine[]
  refund_info?: { refund_price: Amount, agree_price?: Amount, refund_way?: string }
  /** the buyer's address */
  change_info?: { ship_name: string, ship_mobile: string, province: string, city: string, county: string, ship_addr: string }
  /** name, phone and address in one line */
  return_addr?: string
  return_addr_id?: Id
  express_info?: { courier_company: string, courier_number: string }
  logs?: { log_detail: string, operator: string, log_time: number }[]
  allowable?: { allow_put_in_store: boolean, allow_seller_refund: boolean }
  order_payment_type?: string
  /** Unix seconds */
  create_time: number
}

/** A row of the refund list. Its `sn` is its own number. */
export interface RefundRecord extends AfterSaleService {
  refund_status: string
  refund_status_text: string
}

export interface AfterSaleAuditForm {
  audit_status: 'PASS' | 'REFUSE'
  audit_remark?: string
  refund_price?: Amount
  return_addr?: string
  addr_type?: 1 | 2
  addr_id?: Id
}

export interface AfterSalePutInStock {
  service_sn: string
  remark?: string
  storage_list: { goods_id: Id, sku_id: Id, return_num: number, storage_num: number }[]
}
