/*
 * Lists, adds, changes and removes a shop's brands. `brandList` reads a page from the v2 goods
 * path, while the three changing calls post JSON to the `seller/brand` endpoints.
 */
import type { Id, ListQuery } from '@/models/common'
import type { BrandForm, BrandRecord } from '@/models/goods'
import type { ApiResult, PageOfList } from '@/utils/answer'
import { get, post } from '@/utils/request'

export const addBrand = (body: BrandForm) =>
  post<ApiResult>('seller/brand/addEsBrand', { body, token: true, json: true })

export const brandList = (query: ListQuery) =>
  get<PageOfList<BrandRecord>>('seller/goods/brands/v2', { query, token: true, json: true })

/**
 * Takes the form of `addBrand` plus `brand_id`, which tells the brand to change.
 */
export const changeBrand = (body: BrandForm & { brand_id: Id }) =>
  post<ApiResult>('seller/brand/updateEsBrand', { body, token: true, json: true })

export const removeBrand = (body: { brand_id: Id }) =>
  post<ApiResult>('seller/brand/delEsBrand', { body, token: true, json: true })
