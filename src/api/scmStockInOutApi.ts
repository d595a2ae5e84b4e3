/*
 * Gathers the calls for goods waiting to enter or leave a warehouse because of purchases,
 * transfers, returns or exchanges. A list gives the waiting bills, a detail call reads one, and a
 * post then books the movement. The detail calls all answer with `WarehouseBill` but use different
 * endpoints, so the caller must pick the one that fits the kind of bill. Some confirmations and
 * the purchase list come from other modules, partly under new names.
 */
import type { WarehouseBill } from '@/models/bill'
import type { Flag, Id, ListQuery } from '@/models/common'
import type { ApiResult, PageOfList } from '@/utils/answer'
import { path } from '@/utils/path'
import { get, post } from '@/utils/request'

export { confirmLibrary as dbstockOut } from './scmMarketOutApi'
export { queryPurchaseBillListByPage } from './scmPurchaseApi'
export { confirmInventory as stockNewIn } from './workbenchApi'

/** `is_show` 1 reads the bill for the goods check, 0 for its details. */
interface WaitingBill { billId: Id, is_show: Flag }

export const addStockInBillByPurchaseBill = (body: object) =>
  post<ApiResult>('seller/scm/warehouse/addStockInBillByPurchaseBill', { body, token: true, json: true })

/**
 * The fields go into `query`, although this is a POST; moving them to `body` would change the
 * request.
 */
export const confirmReceipt = (query: object) =>
  post<ApiResult>('seller/scm/returnExchangeBill/returnExchangeBill/confirmReceipt', { query, token: true, json: true })

/**
 * Both values become path segments, in this order: bill 12 with `is_show` 1 ends in `/12/1` and is
 * read for the goods check.
 */
export const getExchangeBillWaitStockInDetail = ({ billId, is_show }: WaitingBill) =>
  get<ApiResult<WarehouseBill>>(path`seller/scm/returnExchangeBill/returnExchangeBill/getExchangeBillWaitStockIn/${billId}/${is_show}`, { token: true, json: true })

export const getInStockInBill = (billId: Id) =>
  get<ApiResult<WarehouseBill>>(path`seller/scm/inventoryInfo/requisitionBill/getStockInBill/${billId}`, { token: true, json: true })

/**
 * Differs from `getInStockInBill` only in its endpoint; both take a bare id and declare the same
 * answer type.
 */
export const getNewInStockInBill = (billId: Id) =>
  get<ApiResult<WarehouseBill>>(path`seller/scm/requisitionBill/requisitionStockInBill/getStockInBill/${billId}`, { token: true, json: true })

export const getReturnBillWaitStockInDetail = ({ billId, is_show }: WaitingBill) =>
  get<ApiResult<WarehouseBill>>(path`seller/scm/returnExchangeBill/returnExchangeBill/getReturnBillWaitStockIn/${billId}/${is_show}`, { token: true, json: true })

/**
 * Reads a purchase bill's details. The flag is spelled `isShow` here, so a `WaitingBill` does not
 * fit, though the path has the same order of id and flag.
 */
export const getStockInBillInfo = ({ billId, isShow }: { billId: Id, isShow: Flag }) =>
  get<ApiResult<WarehouseBill>>(path`seller/scm/purchase/purchaseBill/getPurchaseDetailInfo/${billId}/${isShow}`, { token: true })

export const getStockOutBill = (billId: Id) =>
  get<ApiResult<WarehouseBill>>(path`seller/scm/base/requisitionBill/getStockOutBill/${billId}`, { token: true, json: true })

/**
 * Uses the `requisitionStockOutBill` group, as the list of transfers waiting to leave does,
 * whereas `getStockOutBill` reads from another group.
 */
export const getStockOutBillDetails = (billId: Id) =>
  get<ApiResult<WarehouseBill>>(path`seller/scm/requisitionBill/requisitionStockOutBill/getStockOutBill/${billId}`, { token: true, json: true })

/** Transfers waiting to enter. */
export const queryStockInBillListByPage = (query: ListQuery) =>
  get<PageOfList<WarehouseBill>>('seller/scm/requisitionBill/requisitionStockInBill/queryStockInBillListByPage', { query, token: true })

/** Transfers waiting to leave. */
export const queryStockOutBillListByPage = (query: ListQuery) =>
  get<PageOfList<WarehouseBill>>('seller/scm/requisitionBill/requisitionStockOutBill/queryStockOutBillListByPageA', { query, token: true })

/**
 * `bill_id` is used twice: `{ bill_id: 7 }` posts to `stockIn/7` and the whole body, id included,
 * is still sent. Other fields are accepted unchecked.
 */
export const stockIn = (body: { bill_id: Id, [field: string]: unknown }) =>
  post<ApiResult>(path`seller/scm/inventoryInfo/requisitionBill/stockIn/${body.bill_id}`, { body, token: true, json: true })

/**
 * In contrast to `stockIn`, no id is taken out of the body for the path, and the type does not
 * demand one.
 */
export const stockOut = (body: object) =>
  post<ApiResult>('seller/scm/inventoryInfo/requisitionBill/stockOut', { body, token: true, json: true })
