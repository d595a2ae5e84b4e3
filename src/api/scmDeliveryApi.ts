import type { WarehouseBill } from '@/models/bill'
import type { Id, ListQuery } from '@/models/common'
import type { ApiResult, PageOfList } from '@/utils/answer'
import { path } from '@/utils/path'
import { get, post } from '@/utils/request'

export { queryPurchaseBillListByPage } from './scmPurchaseApi'
export { queryStockOutBillListByPage as queryStockOutBillListByPageA } from './scmStockInOutApi'

export const addDeliveryBillBySaleBill = (body: object) =>
  post<ApiResult>('seller/scm/stockoutin/stockout/addDeliveryBillBySaleBill', { body, token: true, json: true })

/** One delivery bill. */
export const getStockOutBillInfo = (billId: Id) =>
  get<ApiResult<WarehouseBill>>(path`seller/scm/shareWarehouse/stockOutBill/getStockOutBillHistory/${billId}`, { token: true })

/** Delivery bills; `typeId` picks the set: 1 the keeper's history, 2 the enterprise's, 3 those waiting. */
export const queryStockOutBillListByPage = (query: ListQuery) =>
  get<PageOfList<WarehouseBill>>('seller/scm/shareWarehouse/stockOutBill/queryStockOutBillHistoryListByPage', { query, token: true })

export const updateDeliveryBillBySaleBill = (body: object) =>
  post<ApiResult>('seller/scm/stock/stockOut/stockOutBill/updateDeliveryBill', { body, token: true, json: true })
