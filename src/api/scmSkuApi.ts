import type { Id } from '@/models/common'
import type { ApiResult, PageOfList } from '@/utils/answer'
import { path } from '@/utils/path'
import { get, post } from '@/utils/request'

export const addSku = (body: object) =>
  post<ApiResult>('seller/scm/base/sku/addSku', { body, token: true, json: true })

export const cloudQuerySkuListByPage = (query?: object) =>
  get<PageOfList<unknown>>('seller/scm/shareWarehouse/skuInfo/queryShareWarehouseListByPage', { query, token: true })

export const delSku = (skuId: Id) =>
  post<ApiResult>(path`seller/scm/base/sku/delSkuInfoForZemo/${skuId}`, { token: true, json: true })

export const getCloudSku = (skuId: Id) =>
  get<ApiResult>(path`seller/scm/shareWarehouse/skuInfo/getSku/${skuId}`, { token: true })

export const getSku = (skuId: Id) =>
  get<ApiResult>(path`seller/scm/base/sku/getSku/${skuId}`, { token: true })

export const getSkuUnitNumber = (body: object) =>
  post<ApiResult>('seller/scm/base/sku/getSkuUnitNumber', { body, token: true, json: true })

export const querySkuCategoryList = (query?: object) =>
  get<ApiResult>('seller/scm/base/skuCategory/querySkuCategoryList', { query, token: true })

export const querySkuListByPage = (query?: object) =>
  get<PageOfList<unknown>>('seller/scm/base/sku/querySkuListByPage', { query, token: true })

export const skuAddstore = (body: object) =>
  post<ApiResult>('seller/scm/base/sku/updateFakeStockAmount', { body, token: true, json: true })

export const skuInfoQuerySkuListByPage = (query?: object) =>
  get<PageOfList<unknown>>('seller/scm/shareWarehouse/skuInfo/querySkuListByPage', { query, token: true })

export const updateSku = (body: object) =>
  post<ApiResult>('seller/scm/base/sku/updateSku', { body, token: true, json: true })

export { getCloudSku as skuInfoGetSku }
