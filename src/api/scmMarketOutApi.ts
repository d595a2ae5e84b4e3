import type { HomeBillCounts, StockConfirmation, WarehouseBill } from '@/models/bill'
import type { Id, ListQuery } from '@/models/common'
import type { ApiResult, PageOfList } from '@/utils/answer'
import { path } from '@/utils/path'
import { get, post } from '@/utils/request'

/** Confirms that the goods of a stock-out bill left the warehouse. */
export const confirmLibrary = (body: StockConfirmation) =>
  post<ApiResult>('seller/scm/stock/stockOut/stockOutBill/confirmLibrary', { body, token: true, json: true })

/** Makes a stock-out bill of another warehouse for the sales order. */
export const createStockOutBill = (body: object) =>
  post<ApiResult>('seller/scm/sale/saleBill/createStockOutBill', { body, token: true, json: true })

export const getHomePageBillCount = () =>
  get<ApiResult<HomeBillCounts>>('seller/scm/base/bill/getHomePageBillCount', { token: true })

/** One stock-out bill. */
export const getSaleBillDetailInfo = (stockOutBillId: Id) =>
  get<ApiResult<WarehouseBill>>(path`seller/scm/stock/stockOut/stockOutBill/getStockOutBillInfo/${stockOutBillId}`, { token: true })

/** The stock-out bills of sales orders. */
export const querySaleBillListByPage = (query: ListQuery) =>
  get<PageOfList<WarehouseBill>>('seller/scm/stock/stockOut/stockOutBill/queryStockOutBillListByPage', { query, token: true })
