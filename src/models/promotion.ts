import type { Amount, Flag, Id } from './common'
import type { SkuListRow } from './goods'

export interface ExcludedRegion { id: Id, local_name: string, region_path?: string }

export interface BargainStep { rule_def_id: number, rule_invits: number | string, rule_amount: Amount, rule_def_name?: string }

/** `rule_def_id` 1 is the rule of the activity, 2 that of one SKU. */
export interface BargainRule {
  rule_def_id: number
  goods_id: Id
  goods_name: string
  spec_value_name: string
  unit_name: string
  sku_id: Id
  is_default: number
  is_limit_rule_nums: number | string
  rule_nums: number | string
  is_party: number | boolean
  reductions: number | string
  total_limit_nums?: number | string
  rule_invits: number | string
  total_invits: number | string
  rule_amount: Amount
  total_amount: Amount
  not_party_regions: ExcludedRegion[]
  sku_rule_param_list: BargainStep[]
}

/** An activity in which buyers invite others to cut a price. */
export interface BargainActivity {
  /** empty for a new one */
  activity_id: Id
  activity_title: string
  activity_abstract: string
  activity_begin_dt: string
  activity_end_dt: string
  /** when claims that were not used are released */
  activity_release_dt: string
  push_time: string
  push_type: number
  /** 1 save, 2 publish */
  type?: number
  /** hours that one participation stays open */
  lose_hour: number | string
  activity_state_id?: number
  rule_params: BargainRule[]
}
export interface ActivityGoods { goods_id: Id, goods_name: string, thumbnail: string, sku_num: number, sn: string, category_name: string }
export interface BargainParticipant { activity_player_name: string, activity_player_state_name: string, player_take_dt: string }
export interface BargainCounts { total: number, running_total: number, complete_total: number, uncomplete_total: number, used_total: number, un_use_total: number }

/** A full-reduction offer. Times are Unix seconds. */
export interface FullDiscount {
  title: string
  start_time: number
  end_time: number
  description: string
  /** the end first */
  take_effect_time?: [number, number]
  html?: string
  full_money: Amount
  is_discount: Flag
  discount_value?: number | string
  is_full_minus: Flag
  minus_value?: Amount
  is_free_ship: Flag
  is_send_gift: Flag
  is_send_bonus: Flag
  is_send_point?: Flag
  gift_id?: Id
  bonus_id?: Id
  /** 1 all goods, 2 those of `goods_list` */
  range_type: number
  goods_list: Partial<SkuListRow>[]
}
/** As the back end keeps it. */
export interface FullDiscountRecord extends FullDiscount {
  fd_id: Id
  start_status?: number
  status?: number
  isUpdate?: number
}

export interface FullDiscountGift { gift_id: Id, gift_name: string, gift_price: Amount, actual_store: number | string, gift_img: string }

export interface CouponForm {
  title: string
  coupon_price: Amount
  coupon_threshold_price: Amount
  /** Unix seconds */
  start_time: number
  end_time: number
  create_num: number | string
  /** for one member; 0: no limit */
  limit_num: number | string
  /** "ACTIVITY_GIVE": made for a full-reduction offer */
  type?: string
}
export interface CouponRecord extends CouponForm {
  coupon_id: Id
  received_num: number
  used_num?: number
  /** 1 running, 2 not yet started, else ended */
  start_status?: number
  /** 0: may still be changed */
  isUpdate?: number
}
