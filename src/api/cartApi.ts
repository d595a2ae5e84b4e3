import type { Id } from '@/models/common'
import { path } from '@/utils/path'
import { del, get, post, put } from '@/utils/request'

export const addToCart2 = (cart_sku_list: object[], sku_id?: Id, num = 1, activity_id?: Id, promotion_type?: string) =>
  put('trade/carts', { body: { cart_sku_list, sku_id, num, activity_id, promotion_type }, token: true, json: true })

export const initiatePay = (body: object) =>
  post('seller/payment/pay', { body, token: true, json: true })

export const updateSkuNums = (cart_sku_list: object[]) =>
  put('trade/carts/sku', { body: { cart_sku_list }, token: true, json: true })

export const addToCart = (cart_sku_list: object[]) =>
  post('trade/carts', { body: { cart_sku_list }, token: true, json: true })

export const buyNow = (cart_sku_list: object[], sku_id: Id, num: number) =>
  post('trade/carts/buy-now', { body: { cart_sku_list, sku_id, num }, token: true, json: true })

export const getCarts = (filter?: 'all') =>
  get('trade/carts', { query: { filter }, token: true })

export const updateSkuNum = (skuId: Id, num: number) =>
  put(path`trade/carts/sku/${skuId}`, { body: { num }, token: true })

export const updateSkuChecked = (skuId: Id, checked: 0 | 1) =>
  put(path`trade/carts/sku/${skuId}/checked`, { body: { checked }, token: true })

export const updateSellerChecked = (sellerId: Id, checked: 0 | 1) =>
  put(path`trade/carts/seller/${sellerId}/checked`, { body: { checked }, token: true })

export const checkAll = (checked: 0 | 1) =>
  put('trade/carts/checked', { body: { checked }, token: true })

export const deleteSkuItem = (skuIds: Id | Id[]) =>
  del(path`trade/carts/sku/${skuIds}`, { token: true })

export const changeActivity = (body: { seller_id: Id, sku_id: Id, promotion_id: Id, promotion_type: string }) =>
  put('trade/carts/promotion', { body, token: true })

export const cleanPromotion = (skuId: Id) =>
  del(path`trade/carts/sku/${skuId}/promotion`, { token: true })

export const setAddressId = (addressId: Id) =>
  put(path`trade/checkout/address/${addressId}`, { token: true })

export const getCashierData = (query: { trade_sn: string } | { order_sn: string }) =>
  get('trade/cashier', { query, token: true })

export const getPaymentList = (clientType: string) =>
  get(path`trade/cashier/plugins/${clientType}`, { token: true })

export const getMyAccountInfo = (sn: string) =>
  get(path`trade/cashier/${sn}/accounts`, { token: true })

export const getPayState = (kind: 'trade' | 'order', sn: string) =>
  get<string>(path`trade/cashier/${kind}/${sn}/state`, { token: true })

export const checkIsPay = (orderSn: string, txSn: string) =>
  get<string>(path`trade/cashier/order/${orderSn}/state/${txSn}`, { token: true })

export const getCancelLeftTime = (kind: 'TRADE' | 'ORDER', sn: string) =>
  get(path`trade/cashier/${kind}/${sn}/left-time`, { token: true })
