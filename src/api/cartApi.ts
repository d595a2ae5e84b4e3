/*
 * Drives a purchase from the cart to the payment. Lines are added, counted, ticked and removed
 * under `trade/carts`, or `buyNow` prepares a separate order; `setAddressId` sets the checkout
 * address. The cashier calls then give the amount due and the ways to pay, `initiatePay` starts
 * the payment, and `getPayState` or `checkIsPay` reads its outcome. Trades and single orders share
 * the cashier paths, but the kind is lower case for `getPayState` and upper case for
 * `getCancelLeftTime`.
 */
import type { CartAddLine, CashierAccounts, TradeCart } from '@/models/cart'
import type { Amount, Flag, Id } from '@/models/common'
import type { PayRequest, PayResult } from '@/models/wallet'
import type { ApiResult } from '@/utils/answer'
import { path } from '@/utils/path'
import { del, get, post, put } from '@/utils/request'

/**
 * Puts to the path that `addToCart` posts to, with the SKU, count and promotion beside the lines.
 * `num` becomes 1 when it is left out.
 */
export const addToCart2 = (cart_sku_list: CartAddLine[], sku_id?: Id, num = 1, activity_id?: Id, promotion_type?: string) =>
  put<ApiResult>('trade/carts', { body: { cart_sku_list, sku_id, num, activity_id, promotion_type }, token: true, json: true })

/** Rejects with the body code 511 when the payment password is wrong. */
export const initiatePay = (body: PayRequest) =>
  post<PayResult>('seller/payment/pay', { body, token: true, json: true })

/**
 * Takes cart lines, so several SKUs can change in one request; `updateSkuNum` handles a single SKU
 * by its id.
 */
export const updateSkuNums = (cart_sku_list: CartAddLine[]) =>
  put<ApiResult>('trade/carts/sku', { body: { cart_sku_list }, token: true, json: true })

export const addToCart = (cart_sku_list: CartAddLine[]) =>
  post<ApiResult>('trade/carts', { body: { cart_sku_list }, token: true, json: true })

/** Prepares an order of its own, beside the cart, for the checkout. */
export const buyNow = (cart_sku_list: CartAddLine[], sku_id: Id, num: number) =>
  post<ApiResult>('trade/carts/buy-now', { body: { cart_sku_list, sku_id, num }, token: true, json: true })

export const getCarts = (filter?: 'all') =>
  get<TradeCart>('trade/carts', { query: { filter }, token: true })

export const updateSkuNum = (skuId: Id, num: number) =>
  put<ApiResult>(path`trade/carts/sku/${skuId}`, { body: { num }, token: true })

/**
 * Ticking works at three levels with the same body: one SKU here, the lines of one seller in
 * `updateSellerChecked`, and the whole cart in `checkAll`.
 */
export const updateSkuChecked = (skuId: Id, checked: Flag) =>
  put<ApiResult>(path`trade/carts/sku/${skuId}/checked`, { body: { checked }, token: true })

export const updateSellerChecked = (sellerId: Id, checked: Flag) =>
  put<ApiResult>(path`trade/carts/seller/${sellerId}/checked`, { body: { checked }, token: true })

export const checkAll = (checked: Flag) =>
  put<ApiResult>('trade/carts/checked', { body: { checked }, token: true })

/**
 * Accepts one id or an array; either fills the same place in the path, so removing several SKUs is
 * still one request.
 */
export const deleteSkuItem = (skuIds: Id | Id[]) =>
  del<ApiResult>(path`trade/carts/sku/${skuIds}`, { token: true })

/**
 * Chooses the promotion for one SKU in the cart; `cleanPromotion` takes it away again.
 */
export const changeActivity = (body: { seller_id: Id, sku_id: Id, promotion_id: Id, promotion_type: string }) =>
  put<ApiResult>('trade/carts/promotion', { body, token: true })

export const cleanPromotion = (skuId: Id) =>
  del<ApiResult>(path`trade/carts/sku/${skuId}/promotion`, { token: true })

export const setAddressId = (addressId: Id) =>
  put<ApiResult>(path`trade/checkout/address/${addressId}`, { token: true })

/**
 * Pass `trade_sn` for a whole trade or `order_sn` for a single order.
 */
export const getCashierData = (query: { trade_sn: string } | { order_sn: string }) =>
  get<{ need_pay_price: Amount }>('trade/cashier', { query, token: true })

export const getPaymentList = (clientType: string) =>
  get<{ plugin_id: string }[]>(path`trade/cashier/plugins/${clientType}`, { token: true })

/** What the member can pay this order with. */
export const getMyAccountInfo = (sn: string) =>
  get<ApiResult<CashierAccounts>>(path`trade/cashier/${sn}/accounts`, { token: true })

/** "SUCCESS", "FAIL", "CLOSE" or a state on the way there, in any letter case. */
export const getPayState = (kind: 'trade' | 'order', sn: string) =>
  get<string>(path`trade/cashier/${kind}/${sn}/state`, { token: true })

/**
 * Extends the order path of `getPayState` with `txSn`: order A1 and `txSn` T9 give
 * `trade/cashier/order/A1/state/T9`.
 */
export const checkIsPay = (orderSn: string, txSn: string) =>
  get<string>(path`trade/cashier/order/${orderSn}/state/${txSn}`, { token: true })

/** The time left before the unpaid order is cancelled. */
export const getCancelLeftTime = (kind: 'TRADE' | 'ORDER', sn: string) =>
  get<number | string>(path`trade/cashier/${kind}/${sn}/left-time`, { token: true })
