/*
 * Wraps the calls for shared-warehouse stock-out bills: a page of bills is listed, one is read by
 * its id, and a post confirms the delivery. Each function only builds a request and hands back
 * what `get` or `post` returns, so no state is kept between calls.
 */
import type { StockAllotment, WarehouseBill } from '@/models/bill'
import type { Id, ListQuery } from '@/models/common'
import type { ApiResult, PageOfList } from '@/utils/answer'
import { path } from '@/utils/path'
import { get, post } from '@/utils/request'

export { confirmLibrary as confirmNewsDeliveryStock } from './scmMarketOutApi'

export const confirmDeliveryStock = (body: object) =>
  post<ApiResult>('seller/scm/shareWarehouse/stockOutBill/confirmDeliveryStock', { body, token: true, json: true })

/**
 * Goes to the sale-bill endpoints, not the stock-out ones used by its neighbours, with a body
 * typed as `StockAllotment`.
 */
export const createStockOutBillHandMovement = (body: StockAllotment) =>
  post<ApiResult>('seller/scm/sale/saleBill/createStockOutBillHandMovement', { body, token: true, json: true })

export const getStockOutBill = (billId: Id) =>
  get<ApiResult<WarehouseBill>>(path`seller/scm/shareWarehouse/stockOutBill/getStockOutBill/${billId}`, { token: true })

export const qeuryStockOutBillListByPage = (query: ListQuery) =>
  get<PageOfList<WarehouseBill>>('seller/scm/shareWarehouse/stockOutBill/queryStockOutBillListByPage', { query, token: true })
