import type { Id } from '@/models/common'
import type { ApiResult, PageOfList } from '@/utils/answer'
import { path } from '@/utils/path'
import { get, post } from '@/utils/request'

export const confirmLibrary = (body: object) =>
  post<ApiResult>('seller/scm/stock/stockOut/stockOutBill/confirmLibrary', { body, token: true, json: true })

export const createStockOutBill = (body: object) =>
  post<ApiResult>('seller/scm/sale/saleBill/createStockOutBill', { body, token: true, json: true })

export const getHomePageBillCount = () =>
  get<ApiResult>('seller/scm/base/bill/getHomePageBillCount', { token: true })

export const getSaleBillDetailInfo = (stockOutBillId: Id) =>
  get<ApiResult>(path`seller/scm/stock/stockOut/stockOutBill/getStockOutBillInfo/${stockOutBillId}`, { token: true })

export const querySaleBillListByPage = (query?: object) =>
  get<PageOfList<unknown>>('seller/scm/stock/stockOut/stockOutBill/queryStockOutBillListByPage', { query, token: true })
