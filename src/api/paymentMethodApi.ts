import type { ShopPaymentMethod } from '@/models/shop'
import type { AccountRepaymentForm } from '@/models/wallet'
import type { ApiResult } from '@/utils/answer'
import { get, post, put } from '@/utils/request'

export const addAccountRepayment = (body: AccountRepaymentForm) =>
  post<ApiResult>('seller/accountRepayment/addAccountRepayment', { body, token: true, json: true })

export const changeClientList = (query: object) =>
  put<ApiResult>('seller/shops/payment-methods/shop-members', { query, token: true, json: true })

export const changeSET = (body: ShopPaymentMethod) =>
  post<ApiResult>('seller/shops/payment-methods', { body, token: true })

export const clientList = (query?: object) =>
  get<ApiResult>('seller/member/shopMember', { query, token: true })

export const getSet = (query?: object) =>
  get<ApiResult<ShopPaymentMethod[]>>('seller/shops/payment-methods', { query, token: true })
