import type { Id } from '@/models/common'
import type { ApiResult, PageOfList } from '@/utils/answer'
import { path } from '@/utils/path'
import { get, post } from '@/utils/request'

export { queryPurchaseBillListByPage } from './scmPurchaseApi'
export { queryStockOutBillListByPage as queryStockOutBillListByPageA } from './scmStockInOutApi'

export const addDeliveryBillBySaleBill = (body: object) =>
  post<ApiResult>('seller/scm/stockoutin/stockout/addDeliveryBillBySaleBill', { body, token: true, json: true })

export const getStockOutBillInfo = (billId: Id) =>
  get<ApiResult>(path`seller/scm/shareWarehouse/stockOutBill/getStockOutBillHistory/${billId}`, { token: true })

export const queryStockOutBillListByPage = (query?: object) =>
  get<PageOfList<unknown>>('seller/scm/shareWarehouse/stockOutBill/queryStockOutBillHistoryListByPage', { query, token: true })

export const updateDeliveryBillBySaleBill = (body: object) =>
  post<ApiResult>('seller/scm/stock/stockOut/stockOutBill/updateDeliveryBill', { body, token: true, json: true })
