/*
 * Covers receipt of stock into a shared warehouse: bills are listed by page, one is read by its
 * id, and a post confirms the receipt. Nothing is cached here, so a bill read before the
 * confirmation has to be read again to see its new state.
 */
import type { WarehouseBill } from '@/models/bill'
import type { Id, ListQuery } from '@/models/common'
import type { ApiResult, PageOfList } from '@/utils/answer'
import { path } from '@/utils/path'
import { get, post } from '@/utils/request'

export const confirmReceiptStock = (body: object) =>
  post<ApiResult>('seller/scm/shareWarehouse/stockInBill/confirmReceiptStock', { body, token: true, json: true })

export const getStockInBill = (billId: Id) =>
  get<ApiResult<WarehouseBill>>(path`seller/scm/shareWarehouse/stockInBill/getStockInBill/${billId}`, { token: true })

export const qeuryStockInBillListByPage = (query: ListQuery) =>
  get<PageOfList<WarehouseBill>>('seller/scm/shareWarehouse/stockInBill/queryStockInBillListByPage', { query, token: true })
