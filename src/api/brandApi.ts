import type { ApiResult, PageOfList } from '@/utils/answer'
import { get, post } from '@/utils/request'

export const addBrand = (body: object) =>
  post<ApiResult>('seller/brand/addEsBrand', { body, token: true, json: true })

export const brandList = (query?: object) =>
  get<PageOfList<unknown>>('seller/goods/brands/v2', { query, token: true, json: true })

export const changeBrand = (body: object) =>
  post<ApiResult>('seller/brand/updateEsBrand', { body, token: true, json: true })

export const removeBrand = (body: object) =>
  post<ApiResult>('seller/brand/delEsBrand', { body, token: true, json: true })
