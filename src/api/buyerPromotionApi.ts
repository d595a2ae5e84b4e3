/*
 * Reads promotions from the buyer's side: coupons, full-discount activities and the SKUs of one
 * group-buying activity. `getAssembleSkuList` takes the goods id first, although the activity id
 * comes first in its path.
 */
import type { Id } from '@/models/common'
import type { BuyerSku } from '@/models/goods'
import type { ApiResult } from '@/utils/answer'
import { path } from '@/utils/path'
import { get } from '@/utils/request'

export const getAllCoupons = (query?: object) =>
  get<ApiResult>('promotions/coupons/all', { query, token: true })

export const getFullCutActivityList = (query?: object) =>
  get<ApiResult>('promotion/full-discounts', { query, token: true })

/** SKUs at the prices of a group-buying activity. */
export const getAssembleSkuList = (goodsId: Id, activityId: Id) =>
  get<BuyerSku[]>(path`promotions/assemble/${activityId}/goods/${goodsId}/skus`, { token: true })
