import type { Amount, Flag, Id } from './common'

export interface GoodsSpecValue {
  spec_id: Id
  spec_name: string
  spec_value_id: Id
  spec_value: string
  /** picture addresses joined by commas */
  spec_image?: string
  thumbnail?: string
  spec_type?: number
}

/** One sales unit of a SKU; it equals `rel_num` of the unit `rel_unit_id`. */
export interface GoodsSkuUnit {
  unit_id: Id
  unit_name: string
  rel_num?: number
  rel_unit_id?: Id
  rel_unit_name?: string
  is_main?: Flag
  is_use?: Flag
  price?: Amount
  scribing_price?: Amount
  agency_sale_price?: Amount
  cost?: Amount
  weight?: number | string
  sn?: string
  quantity?: number
  min_limit?: number | string
  max_limit?: number | string
  product_sku_id?: Id
  product_sku_name?: string
  goods_sku_id?: Id
  sort?: number
  point?: number
  earnest_price?: Amount
  retainage_price?: Amount
}

export interface SkuAreaPrice { province_id: Id, city_id: Id, city_name: string, unit_id: Id, unit_name: string, unit_names: string, price: Amount }
export interface SkuMemberPrice { member_id: Id, member_name: string, unit_id: Id, unit_name: string, unit_names: string, price: Amount, discount: number | string, min_purchase_num: number | string }
export interface SkuPromotionPrice { goods_sku_id?: Id, goods_id?: Id, spec_value_name: string, unit_id: Id, unit_name: string, price: Amount }

export interface GoodsSkuRecord {
  /** missing until the SKU is saved */
  sku_id?: Id
  spec_list: GoodsSpecValue[]
  spec_value_id?: string
  spec_ids?: string
  spec_value_name?: string
  price: Amount
  goods_name?: string
  product_sku_id?: Id
  product_sku_name?: string
  goods_sku_unit_list?: GoodsSkuUnit[]
  sku_unit_list?: GoodsSkuUnit[]
  goods_sku_area_price_list?: SkuAreaPrice[]
  goods_sku_member_price_list?: SkuMemberPrice[]
  goods_sku_promotion_price?: SkuPromotionPrice[]
  is_promotion?: number | string
  sort?: number
  point?: number
  earnest_price?: Amount
  retainage_price?: Amount
}

/** A SKU as buyers see it. */
export interface BuyerSku {
  sku_id: Id
  goods_id?: Id
  goods_name: string
  thumbnail: string
  seller_id: Id
  seller_name: string
  price?: Amount
  quantity?: number
  enable_quantity?: number
  rel_num?: number
  rel_unit_id?: Id
  rel_unit_name?: string
  spec_list?: GoodsSpecValue[]
  goods_sku_unit_list: (GoodsSkuUnit & { goods_name?: string, is_free_freight?: Flag })[]
  goods_sku_member_price_list?: SkuMemberPrice[]
}

/** Goods as the list, the detail and the editors carry them. */
export interface GoodsRecord {
  goods_id: Id
  goods_name: string
  sn?: string
  goods_type?: string
  market_enable?: Flag
  is_draft?: Flag
  /** 0 waiting, 2 passed, 3 refused */
  is_auth?: number
  under_message?: string
  agency_sale_is_audit?: number
  thumbnail?: string
  sku_num?: number
  category_id?: Id
  category_name?: string
  shop_cat_id?: Id
  shop_cat_name?: string
  brand_id?: Id
  brand_name?: string
  tag_goods_list?: { tag_id: Id }[]
  goods_tag_list?: { tag_name: string }[]
  goods_params_list?: CategoryParam[]
  param_list?: CategoryParamGroup[]
  goods_gallery_list?: { original: string, img_id?: Id, thumbnail?: string }[]
  goods_video?: string
  price?: Amount
  min_price?: Amount
  max_price?: Amount
  is_multi_unit?: Flag
  goods_unit_list?: GoodsSkuUnit[]
  sku_list?: GoodsSkuRecord[]
  is_promotion?: number
  goods_transfee_charge?: number
  template_id?: Id
  template_name?: string
  goods_delivery_time_type?: number
  goods_delivery_time_days?: number | string
  is_openly?: Flag
  goods_member_list?: { member_id: Id, full_name?: string, uname?: string }[]
  /** HTML */
  mobile_intro?: string
  /** HTML */
  intro?: string
  quantity?: number
  buy_count?: number
  comment_num?: number
  seller_name?: string
}

export interface CategoryParam {
  param_id: Id
  param_name: string
  param_type: number
  required?: Flag
  option_list?: string[]
  param_value?: unknown
}
export interface CategoryParamGroup { group_id?: Id, group_name: string, params: CategoryParam[] }

export interface CategorySpec { spec_id: Id, spec_name: string, value_list: { spec_value_id: Id, spec_value: string }[] }

/** A platform category's state for the shop; any other value: never applied for. */
export const CategoryState = { InUse: 0, Applying: 1, Refused: 3 } as const
const categoryStates: Record<number, string> = { 0: '使用中', 1: '申请中', 3: '已拒绝' }
export const categoryStateText = (state?: number | null) => categoryStates[state ?? -1] ?? '未申请'

/** Platform category. */
export interface GoodsCategory {
  category_id: Id
  name: string
  category_path?: string
  goods_type?: string
  shop_category_state_id?: number
  children?: GoodsCategory[] | null
}

/** The shop's own goods category, two levels deep. */
export interface ShopCategory {
  shop_cat_id: Id
  shop_cat_pid?: Id
  shop_cat_name: string
  cat_path?: string
  sort?: number
  image_url?: string
  disable?: number
  children?: ShopCategory[] | null
}

export interface GoodsUnit { unit_id: Id, unit_name: string }
export interface GoodsTag { tag_id: Id, tag_name: string }

export interface BrandRecord {
  brand_id: Id
  name: string
  logo?: string
  certificate_type_id?: Id
  certificate?: string
  approve_state_id?: number
}

export interface BrandForm { name: string, logo: string, certificate_type_id: Id, certificate: string, shop_id: Id }

export interface ShopParam {
  shop_params_id: Id
  shop_params_name: string
  shop_params_code?: string
  is_open?: number
  create_dt?: string
}

/** Where a rule setting belongs: a shop or goods. */
export interface RuleAddress { objectTypeId: Id, objectId: Id, ruleDefId: Id }

/** `rule_param` is JSON text whose keys depend on the rule. */
export interface ObjectRule { rule_id?: Id, object_type_id?: Id, rule_param?: string }

/** `ruleParam` is JSON text. A rule that exists is named by `ruleId` for shops, by `rule_id` for goods. */
export interface ObjectRuleForm extends RuleAddress { ruleParam: string, ruleId?: Id, rule_id?: Id }

/** A SKU row of the goods selectors. */
export interface SkuListRow {
  sku_id: Id
  goods_id: Id
  goods_name: string
  thumbnail: string
  /** JSON text of the specification list */
  specs?: string | null
  price: Amount
  category_name: string
}

/** How other shops may sell goods; `agency_sale_is_audit` 2: their sales are audited. */
export interface AgencySaleSetting { agency_sale_is_audit: number, agency_sale_goods_sku_vos: GoodsSkuRecord[] }

/** Goods that other shops may sell. */
export interface AgencySaleGoods {
  goods_id: Id
  goods_name: string
  thumbnail: string
  category_name: string
  sku_number: number
  shop_name: string
  price?: Amount
  is_authorization?: number
  apply_state?: number | null
  is_agency_sale?: Flag
  is_auth?: number
}

/** A shop's application to sell goods of another. */
export interface GoodsSupplierApply {
  goods_supplier_apply_id: Id
  /** 1 waiting, 2 approved, 3 refused */
  goods_supplier_apply_state_id: number
  goods_id: Id
  goods_name: string
  thumbnail: string
  sku_number: number
  price: Amount
  category_name: string
  shop_name: string
  apply_person_name: string
  create_dt: string
  is_auth?: number
  audit_idea?: string
}
