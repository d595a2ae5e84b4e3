/*
 * Reads and edits the enterprise's own SKUs and reads those of cloud warehouses. The two groups
 * have separate endpoints and separate row types, `ScmSku` and `CloudSku`, so an id from one list
 * belongs with the detail call of the same group. Categories are only listed here.
 */
import type { Flag, Id, ListQuery } from '@/models/common'
import type { CloudSku, ScmSku, ScmSkuCategory } from '@/models/sku'
import type { ApiResult, PageOfList } from '@/utils/answer'
import { path } from '@/utils/path'
import { get, post } from '@/utils/request'

export const addSku = (body: object) =>
  post<ApiResult>('seller/scm/base/sku/addSku', { body, token: true, json: true })

export const cloudQuerySkuListByPage = (query?: object) =>
  get<PageOfList<CloudSku>>('seller/scm/shareWarehouse/skuInfo/queryShareWarehouseListByPage', { query, token: true })

export const delSku = (skuId: Id) =>
  post<ApiResult>(path`seller/scm/base/sku/delSkuInfoForZemo/${skuId}`, { token: true, json: true })

export const getCloudSku = (skuId: Id) =>
  get<ApiResult<CloudSku>>(path`seller/scm/shareWarehouse/skuInfo/getSku/${skuId}`, { token: true })

export const getSku = (skuId: Id) =>
  get<ApiResult<ScmSku>>(path`seller/scm/base/sku/getSku/${skuId}`, { token: true })

/**
 * A POST in spite of its name: the criteria are sent as a JSON body instead of a query.
 */
export const getSkuUnitNumber = (body: object) =>
  post<ApiResult>('seller/scm/base/sku/getSkuUnitNumber', { body, token: true, json: true })

/**
 * Typed as a plain array without paging. Both filters are optional, and `isTree` is a `Flag` like
 * the 0 and 1 used elsewhere, not a boolean.
 */
export const querySkuCategoryList = (query?: { isTree?: Flag, skuCategoryName?: string }) =>
  get<ApiResult<ScmSkuCategory[]>>('seller/scm/base/skuCategory/querySkuCategoryList', { query, token: true })

export const querySkuListByPage = (query: ListQuery) =>
  get<PageOfList<ScmSku>>('seller/scm/base/sku/querySkuListByPage', { query, token: true })

/** Sets the displayed stock of a shop without the inventory service. */
export const skuAddstore = (body: { sku_id: Id, fake_stock_amount: number }) =>
  post<ApiResult>('seller/scm/base/sku/updateFakeStockAmount', { body, token: true, json: true })

/**
 * Answers with `CloudSku` rows as `cloudQuerySkuListByPage` does, but from another endpoint and
 * with a required `ListQuery`.
 */
export const skuInfoQuerySkuListByPage = (query: ListQuery) =>
  get<PageOfList<CloudSku>>('seller/scm/shareWarehouse/skuInfo/querySkuListByPage', { query, token: true })

export const updateSku = (body: object) =>
  post<ApiResult>('seller/scm/base/sku/updateSku', { body, token: true, json: true })

/**
 * A second name for the same function, so a change to `getCloudSku` affects the importers of both.
 */
export { getCloudSku as skuInfoGetSku }
