import type { Amount, Flag, Id } from './common'
import type { SpecValue } from './order'
import type { WalletAccount } from './wallet'

/** A line that is put into the cart. */
export interface CartAddLine {
  sku_id: Id
  num: number
  unit_id?: Id
  rel_unit_id?: Id
  goods_name?: string
  /** JSON text of the SKU */
  goods_json?: string
  is_free_freight?: Flag
  /** 1: the server cart has the SKU already */
  is_car_goods?: Flag
  /** ticked on the cart page */
  checked?: Flag | boolean
  /** on lines that raise a quantity of the server cart */
  buyNum?: number
}

export interface CartPromotion { promotion_id: Id, promotion_type: string, promotion_name: string, title: string, is_check: Flag }

export interface CartSkuLine {
  sku_id: Id
  unit_id?: Id
  seller_id: Id
  goods_id: Id
  name: string
  goods_image: string
  spec_list?: SpecValue[]
  num: number
  purchase_price: Amount
  checked: Flag
  /** 1: can no longer be bought */
  invalid: Flag
  error_message?: string
  is_free_freight?: Flag
  promotion_tags?: string[]
  single_list?: CartPromotion[]
}

export interface CartSellerGroup {
  seller_id: Id
  seller_name: string
  checked: Flag
  shop_detail?: { self_operated: Flag }
  price?: { goods_price: Amount }
  /** an empty `goods_list` covers all goods of the seller */
  full_discount?: { full_money: Amount, minus_value: Amount, goods_list: { sku_id: Id }[] } | null
  sku_list: CartSkuLine[]
}

export interface TradeCart { cart_list: CartSellerGroup[], total_price: { cash_back: Amount } }

export const linesOf = (cart: TradeCart) => cart.cart_list.flatMap(shop => shop.sku_list)

/** What a member can pay an order with. */
export interface CashierAccounts {
  isHavePayPassword: Flag | boolean
  walletList: WalletAccount[]
  creditList?: { account_id: Id, account_balance: Amount }[]
}
