import type { Amount, Flag, Id } from './common'

export interface ShopInfo {
  shop_id: Id
  shop_name: string
  shop_logo: string
  shop_province?: string
  shop_city?: string
  shop_county?: string
  shop_region?: Id
  shop_add?: string
  link_name?: string
  link_phone?: string
  /** 1: the deposit is paid */
  is_pay_bond?: Flag
  enterprise_info?: { enterprise_id: Id, enterprise_name: string }
  shop_description_credit?: number
  shop_service_credit?: number
  shop_delivery_credit?: number
}

/** `rule_param`: JSON text of a fee rule. `money_total`: what the shop has paid of its deposit. */
export interface CostRule { rule_param: string, sale_business_cost_item_id?: Id, money_total?: Amount }

export interface SaleBusinessType {
  sale_business_type_id: Id
  sale_business_type_name: string
  sale_business_type_cost_set_vos?: CostRule[]
}

/** The business types on offer, with the service fee and the deposit. */
export interface SaleBusinessOffer { saleBusinessTypeVOS: SaleBusinessType[], service: CostRule, earnest: CostRule }

/** The business types of a shop with their costs. */
export interface ShopSaleBusinessCosts {
  objectSaleBusinessCostSetVOS: (CostRule & { sale_business_type_id: Id })[]
  earnest?: CostRule
  service?: CostRule
}

/** `credentials_type_id`: 2 business licence, 3 qualification, 4 identity card. `credentials_pic_ids` is the picture's address. */
export interface CredentialPicture { credentials_type_id: number, credentials_pic_ids: string }

/** An application to open a shop. */
export interface DowCenterApplyRecord {
  shop_name: string
  shop_log?: string
  shop_logo_pic_id?: string
  /** 1 individual business, 2 enterprise, 3 person */
  shop_dow_center_type_id?: number
  shop_dow_center_type_name: string
  full_name: string
  mobile: string
  longitude?: string
  latitude?: string
  province_id?: Id
  province?: string
  city_id?: Id
  city?: string
  county_id?: Id
  county?: string
  town_id?: Id
  town?: string
  address?: string
  apply_reason?: string
  /** JSON text: `user` and `company` as read from the pictures */
  apply_json_str: string
  enterprise_credentials_vos?: CredentialPicture[]
  credentials_type_list?: CredentialPicture[]
  member_id?: Id
  sale_business_type_id?: Id
  sale_business_type_list?: unknown[]
  invite_code?: string
}

export interface AdvertRecord { file_url: string, picture_url?: string, operation_type?: string, operation_param?: string }

/** Where an application to open a shop stands. */
export const ApplyState = { Review: 1, Passed: 2, Refused: 3 } as const

/** Where a mobile number stands: with a shop, applying for one, or new. */
export interface MobileShop {
  is_clerk?: Flag
  dow_center_apply_record_by_phone_vo?: {
    /** `ApplyState`; empty without an application */
    dow_center_apply_state_id?: number | null
    dow_center_apply_record_id?: Id
    audit_state_reason?: string
    have_shop?: Flag
    member_id?: Id
  }
}

/** The new member; `object_type_id` 3: invited by a salesman. */
export interface RegisteredMember {
  uid?: Id
  member_id?: Id
  object_type_id?: number
  invite_member_name?: string
  invite_shop_name?: string
  shop_id?: Id | null
  access_token?: string
  refresh_token?: string
}

export interface ShopNotice {
  id: Id
  title: string
  notice_content: string
  /** Unix seconds */
  send_time: number
  is_read: Flag
}

export interface ShopSlide {
  /** 0 for a new slide */
  silde_id: Id
  silde_name: string
  silde_url: string
  img: string
  client_type: string
  operation_type: string
  operation_param?: string
}

export interface SupplierRecord {
  supplier_id: Id
  supplier_name: string
  phone: string
  /** 1 person, 2 individual business, 3 enterprise */
  supplier_type_id: Id
  contact_person?: string
  address?: string
  memo?: string
}

/** A buyer's request for an invoice. */
export interface ReceiptRequest {
  history_id: Id
  receipt_type: string
  receipt_title_type: number
  receipt_title: string
  tax_no?: string
  reg_tel?: string
  reg_addr?: string
  bank_name?: string
  bank_account?: string
  member_email?: string
  uname: string
  order_sn: string
  create_time: number | string
  order_price: Amount
  /** JSON text of the order's goods lines */
  goods_json: string
  freight?: Amount
  detail_addr?: string
  province?: string
  province_id?: Id
  city?: string
  city_id?: Id
  county?: string
  county_id?: Id
  /** 1: issued */
  status: Flag
  /** 1 waiting, 2 approved, 3 refused */
  approval_status: number
  receipt_no?: string
  logi_code?: string
  files?: string
}
export interface ReceiptIssue {
  history_id: Id
  receipt_no: string
  files?: string
  detail_addr?: string
  logi_name?: string
  logi_code?: string
}
export interface ReceiptConfig { receipt_type: string, enabled: Flag, ship_template_id?: Id, ship_template_name?: string }

export interface ShopPaymentMethod { payment_method_id: Id, enabled: Flag }

export interface LimitSaleAreaSetting { is_limit_sale_area: Flag, is_custom: Flag, custom_str: string }
/** `type` 1: nothing is sold there; 0: all but the chosen goods. */
export interface LimitSaleArea {
  limit_sale_area_id: Id
  type: Flag
  is_enable: Flag
  limit_sale_area_string: string
  goods_num: number
  goods_selector_sku_vos?: { thumbnail: string, goods_name: string, specs?: string, price: Amount, category_name: string }[]
  /** the cities; when missing they are in `shop_limit_sale_area_vos` */
  goods_limit_sale_area_vos?: { city_id: Id }[] | null
  shop_limit_sale_area_vos?: { city_id: Id }[]
}
export interface LimitSaleAreaForm { shop_id: Id, type: Flag, is_enable: Flag, good_ids: unknown, city_ids: unknown }

/** A reason for an after-sales refund. */
export interface RefundReason { es_as_order_account_id: Id, content: string, id: Id }
