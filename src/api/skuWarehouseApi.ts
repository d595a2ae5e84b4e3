import type { ApiResult, PageOfRecords } from '@/utils/answer'
import { get, post } from '@/utils/request'

export const checkSkuInfos = (query?: object) =>
  get<PageOfRecords<unknown>>('seller/goods/sku-infos', { query, token: true, json: true })

export const getAllWarehouses = (query?: object) =>
  get<PageOfRecords<unknown>>('seller/goods/sku-warehouses/all', { query, token: true, json: true })

export const getCategoriesDetail = (query?: object) =>
  get<ApiResult>('seller/goods/sku-infos', { query, token: true })

export const getCategoriesList = (query?: object) =>
  get<ApiResult>('goods/sku-categories/list', { query, token: true })

export const getOneWarehouses = (query?: object) =>
  get<PageOfRecords<unknown>>('seller/goods/sku-warehouses/self', { query, token: true, json: true })

export const getSkuUnits = (query?: object) =>
  get<PageOfRecords<unknown>>('seller/goods/sku-units', { query, token: true, json: true })

export const setAllWarehouses = (body: object) =>
  post<ApiResult>('seller/goods/sku-warehouses/allot', { body, token: true, json: true })

export const setDefaultWarehouses = (query: object) =>
  post<ApiResult>('seller/goods/sku-warehouses/default', { query, token: true, json: true })

export const skuCategories = (query?: object) =>
  get<ApiResult>('goods/sku-categories/childs', { query, token: true, json: true })

export const synchronization = () =>
  post<ApiResult>('seller/goods/sku-infos/sync', { token: true, json: true })

export { getSkuUnits as getinventory }
