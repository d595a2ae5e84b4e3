/*
 * Serves purchasing: purchase bills and SKU categories are listed, read, added, changed and
 * deleted here, and a few calls read the enterprise or switch the shop. Each function turns its
 * arguments into one request and returns the helper's answer untouched. Helpers owned by the
 * requisition, SKU and supplier modules are re-exported, one of them under another name, so a
 * change there reaches the importers of this module too.
 */
import type { EnterpriseInfo, Tokens } from '@/models/account'
import type { WarehouseBill } from '@/models/bill'
import type { Id, ListQuery } from '@/models/common'
import type { DowCenterApplyRecord } from '@/models/shop'
import type { ScmSkuCategory } from '@/models/sku'
import type { ApiResult, PageOfList } from '@/utils/answer'
import { path } from '@/utils/path'
import { get, post } from '@/utils/request'

export { generateBillCode as getBillNo } from './scmRequisitionApi'
export { querySkuCategoryList } from './scmSkuApi'
export { addSupplier } from './supplierApi'

export const addPurchaseBill = (body: object) =>
  post<ApiResult>('seller/scm/purchase/purchaseBill/addPurchaseBill', { body, token: true, json: true })

export const addSkuCategory = (body: object) =>
  post<ApiResult>('seller/scm/base/skuCategory/addSkuCategory', { body, token: true, json: true })

/** Deletes a purchase bill. */
export const delSaleBill = (billId: Id) =>
  post<ApiResult>(path`seller/scm/purchase/purchaseBill/delPurchaseBill/${billId}`, { token: true })

/** Takes one category id or several. */
export const delSkuCategory = (ids: Id | Id[]) =>
  post<ApiResult>(path`seller/scm/base/skuCategory/delSkuCategory/${ids}`, { token: true, json: true })

export const enterprises = (query?: { shop_name?: string }) =>
  get<ApiResult<EnterpriseInfo>>('seller/members/enterprises', { query, token: true })

/**
 * Sends no shop id in spite of the name; the token is the one thing in the request that can tell
 * the server which shop is meant.
 */
export const getDowCenterApplyRecordByShopId = () =>
  get<ApiResult<DowCenterApplyRecord>>('seller/member/dowCenterApplyRecord/getDowCenterApplyRecordByShopId', { token: true })

/**
 * The id travels as a query field here, so callers pass `{ billId: 12 }` and not a bare 12 as for
 * `delSaleBill`.
 */
export const getPurchaseBillInfo = (query: { billId: Id }) =>
  get<ApiResult<WarehouseBill>>('seller/scm/purchase/purchaseBill/getPurchaseBillInfo', { query, token: true })

export const getPurchaseBilllInfoByPage = (query?: object) =>
  get<ApiResult>('seller/scm/purchaseBill/getPurchaseBillInfo', { query, token: true })

export const getSkuCategory = (skuCategoryId: Id) =>
  get<ApiResult<ScmSkuCategory>>(path`seller/scm/base/skuCategory/getSkuCategoryInfo/${skuCategoryId}`, { token: true })

export const queryPurchaseBillListByPage = (query: ListQuery) =>
  get<PageOfList<WarehouseBill>>('seller/scm/purchase/purchaseBill/queryPurchaseBillListByPage', { query, token: true })

/**
 * The answer is typed as `Tokens`, and nothing is stored here: the caller has to keep them for its
 * later requests.
 */
export const switchShop = (shopId: Id) =>
  post<ApiResult<Tokens>>(path`seller/members/switch-shop/${shopId}`, { token: true })

/**
 * The path has no slot for an id, so whatever identifies the category must be inside `body`, and
 * the type `object` does not catch its absence.
 */
export const updateSkuCategory = (body: object) =>
  post<ApiResult>('seller/scm/base/skuCategory/updateSkuCategory', { body, token: true, json: true })

/** Saves a purchase bill. */
export const updateSupplier = (body: object) =>
  post<ApiResult>('seller/scm/purchase/purchaseBill/updatePurchaseBill', { body, token: true, json: true })
