/*
 * Lists the shared warehouse's stock-in history by page and reads one entry by its id. The list
 * uses the `get` shorthand, while the single read calls `ajax` with its own option names,
 * `needToken` and `isMock`.
 */
import type { WarehouseBill } from '@/models/bill'
import type { Id, ListQuery } from '@/models/common'
import type { ApiResult, PageOfList } from '@/utils/answer'
import { path } from '@/utils/path'
import { ajax, get } from '@/utils/request'

/** Answered by the mock service alone. */
export const getStockInBillSistory = (billId: Id) =>
  ajax<ApiResult>({ url: path`seller/scm/shareWarehouse/stockInBill/getStockInBillSistory/${billId}`, needToken: true, isMock: true })

export const queryStockInBillSistoryListByPage = (query: ListQuery) =>
  get<PageOfList<WarehouseBill>>('seller/scm/shareWarehouse/stockInBill/queryStockInBillHistoryListByPage', { query, token: true })
