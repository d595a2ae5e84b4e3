/*
 * Creates, reads, lists, changes and deletes a seller's coupons on one path,
 * `seller/promotion/coupons`. The HTTP method picks the action, and calls on a single coupon
 * append its id.
 */
import type { Id, PageQuery } from '@/models/common'
import type { CouponForm, CouponRecord } from '@/models/promotion'
import type { ApiResult, PageOfData } from '@/utils/answer'
import { path } from '@/utils/path'
import { del, get, post, put } from '@/utils/request'

export const addCoupons = (body: CouponForm) =>
  post<ApiResult>('seller/promotion/coupons', { body, token: true })

export const deleteCoupons = (couponId: Id, query?: object) =>
  del<ApiResult>(path`seller/promotion/coupons/${couponId}`, { query, token: true })

/**
 * Typed as the bare record, with no `ApiResult` around it.
 */
export const getCouponDetails = (couponId: Id, query?: object) =>
  get<CouponRecord>(path`seller/promotion/coupons/${couponId}`, { query, token: true })

export const getCouponsList = (query: PageQuery) =>
  get<PageOfData<CouponRecord>>('seller/promotion/coupons', { query, token: true })

/**
 * The `couponId` argument goes into the path and decides which coupon the form is written to.
 */
export const modifyCoupons = (couponId: Id, body: CouponForm) =>
  put<ApiResult>(path`seller/promotion/coupons/${couponId}`, { body, token: true })
