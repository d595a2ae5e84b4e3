import type { Amount, Flag, Id } from './common'

export interface CustomerAddress {
  ship_address_name?: string
  name?: string
  mobile?: string
  province: string
  province_id?: Id
  city: string
  city_id?: Id
  county: string
  county_id?: Id
  town?: string
  town_id?: Id
  addr: string
}

/** A customer of the shop. */
export interface ShopMember {
  member_id: Id
  uname?: string
  nickname?: string
  full_name?: string
  mobile?: string
  member_face?: string
  clerk_id?: Id
  clerk_name?: string
  member_grade_id?: Id
  member_grade_name?: string
  member_label_id?: Id
  member_label_name?: string
  login_count?: number
  is_credit_period?: Flag
  credit_amount?: Amount
  repayment_day?: number | string
  isGateways?: Flag | boolean
  is_open_rebate?: Flag
  shipping_address?: string
  addrId?: Id
  bill?: unknown
  member_address_list?: CustomerAddress[]
}

export interface MemberGrade { member_grade_id: Id, member_grade_name: string, update_time?: number, member_count?: number }
export interface MemberLabel { member_label_id: Id, member_label_name: string }
/** `create_party_id`: the owner. `db_state` "0" deletes the label. */
export interface MemberLabelForm { member_label_name: string, create_party_id: Id, db_state: '0' | '1' }

/** A verified identity of a customer. */
export interface MemberIdentity {
  /** 1 individual business, 2 enterprise, none for a person */
  enterpriseTypeId?: number
  fullName?: string
  mobile?: string
  legalName?: string
  enterpriseName?: string
  businessAddress?: string
  /** JSON text with the pictures */
  iden_record?: string
}

export interface MobileCheck {
  /** 1: known to the platform */
  is_register: Flag
  /** 1: already a customer of the shop */
  is_exist?: Flag
  member?: Pick<ShopMember, 'full_name' | 'nickname' | 'uname'>
  member_address?: CustomerAddress
}

/** An application for customer credit. */
export interface ShopMemberCredit {
  shop_member_credit_record_id: Id
  full_name?: string
  nickname?: string
  uname?: string
  mobile: string
  create_dt: string
  /** 1 waiting, 2 passed, 3 refused */
  approve_state_id: number
  approve_state_name: string
  clerk_name?: string
  member_grade_name?: string
  member_label_name?: string
  iden_state_id?: number
  login_count?: number
  member_address_province?: string
  member_address_city?: string
  member_address_county?: string
  member_address_addr?: string
  is_my_approve?: Flag
  approve_member_list?: { clerk_name: string, approve_state_id: number, approve_dt?: string, approve_desc?: string }[]
  /** JSON text: `isCreditPeriod`, `creditAmount`, `repaymentDay` */
  member_json?: string
}
