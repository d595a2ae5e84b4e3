/*
 * Maintains the shop's own goods categories, while the list itself comes from the goods module.
 * Nothing is refreshed after a change, so callers have to load the list again.
 */
import type { Id } from '@/models/common'
import type { ApiResult } from '@/utils/answer'
import { path } from '@/utils/path'
import { del, post, put } from '@/utils/request'

export { getGoodsCategoryList } from './goodsApi'

export const addGoodsCategory = (body: object) =>
  post<ApiResult>('seller/shops/cats', { body, token: true })

export const deleteGoodsCategory = (shopCatId: Id) =>
  del<ApiResult>(path`seller/shops/cats/${shopCatId}`, { token: true })

/**
 * Sorts several categories in one request: `[{ shop_cat_id: 4, sort: 1 }, { shop_cat_id: 9, sort:
 * 2 }]` sets both positions. The list is sent as JSON, unlike the other bodies here.
 */
export const editSort = (body: { shop_cat_id: Id, sort: number }[]) =>
  post<ApiResult>('seller/shops/cats/editSort', { body, token: true, json: true })

export const updateGoodsCategory = (shopCatId: Id, body: object) =>
  put<ApiResult>(path`seller/shops/cats/${shopCatId}`, { body, token: true })
