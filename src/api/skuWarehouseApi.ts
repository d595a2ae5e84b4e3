/*
 * Reads SKUs with their units and warehouses, and assigns warehouses to them. The paged reads
 * answer with `PageOfRecords`, and the chosen ids then go to the allotment or default call.
 * Results are not kept, so an assignment shows only after the warehouses are read again.
 */
import type { Id, PageQuery } from '@/models/common'
import type { SkuInfo, SkuUnit, SkuWarehouse } from '@/models/sku'
import type { ApiResult, PageOfRecords } from '@/utils/answer'
import { get, post } from '@/utils/request'

export const checkSkuInfos = (query: PageQuery) =>
  get<PageOfRecords<SkuInfo>>('seller/goods/sku-infos', { query, token: true, json: true })

/** Every warehouse, those of the SKU marked. */
export const getAllWarehouses = (query: PageQuery) =>
  get<PageOfRecords<SkuWarehouse>>('seller/goods/sku-warehouses/all', { query, token: true, json: true })

/**
 * Uses the same endpoint as `checkSkuInfos`, but needs no page and leaves the answer's content
 * untyped.
 */
export const getCategoriesDetail = (query?: object) =>
  get<ApiResult>('seller/goods/sku-infos', { query, token: true })

export const getCategoriesList = (query?: object) =>
  get<ApiResult>('goods/sku-categories/list', { query, token: true })

/** The warehouses of the SKU. */
export const getOneWarehouses = (query: PageQuery) =>
  get<PageOfRecords<SkuWarehouse>>('seller/goods/sku-warehouses/self', { query, token: true, json: true })

export const getSkuUnits = (query: PageQuery) =>
  get<PageOfRecords<SkuUnit>>('seller/goods/sku-units', { query, token: true, json: true })

export const setAllWarehouses = (body: object) =>
  post<ApiResult>('seller/goods/sku-warehouses/allot', { body, token: true, json: true })

/**
 * Both ids are sent as query fields although this is a POST; `setAllWarehouses` next to it uses a
 * JSON body.
 */
export const setDefaultWarehouses = (query: { sku_id: Id, warehouse_id: Id }) =>
  post<ApiResult>('seller/goods/sku-warehouses/default', { query, token: true, json: true })

/** The top level without a query. */
export const skuCategories = (query?: object) =>
  get<ApiResult<{ sku_category_id: Id, sku_category_name: string }[]>>('goods/sku-categories/childs', { query, token: true, json: true })

/**
 * Takes no arguments, so the caller cannot limit the synchronization to certain SKUs.
 */
export const synchronization = () =>
  post<ApiResult>('seller/goods/sku-infos/sync', { token: true, json: true })

/**
 * The same function under a second name; both return `SkuUnit` rows.
 */
export { getSkuUnits as getinventory }
