import type { Id } from '@/models/common'
import type { ApiResult, PageOfData } from '@/utils/answer'
import { path } from '@/utils/path'
import { del, get, post, put } from '@/utils/request'

export const addCoupons = (body: object) =>
  post<ApiResult>('seller/promotion/coupons', { body, token: true })

export const deleteCoupons = (couponId: Id, query?: object) =>
  del<ApiResult>(path`seller/promotion/coupons/${couponId}`, { query, token: true })

export const getCouponDetails = (couponId: Id, query?: object) =>
  get(path`seller/promotion/coupons/${couponId}`, { query, token: true })

export const getCouponsList = (query?: object) =>
  get<PageOfData<unknown>>('seller/promotion/coupons', { query, token: true })

export const modifyCoupons = (couponId: Id, body: object) =>
  put<ApiResult>(path`seller/promotion/coupons/${couponId}`, { body, token: true })
