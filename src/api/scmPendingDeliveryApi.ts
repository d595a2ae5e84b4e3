import type { Id } from '@/models/common'
import type { ApiResult, PageOfList } from '@/utils/answer'
import { path } from '@/utils/path'
import { get, post } from '@/utils/request'

export { confirmLibrary as confirmNewsDeliveryStock } from './scmMarketOutApi'

export const confirmDeliveryStock = (body: object) =>
  post<ApiResult>('seller/scm/shareWarehouse/stockOutBill/confirmDeliveryStock', { body, token: true, json: true })

export const createStockOutBillHandMovement = (body: object) =>
  post<ApiResult>('seller/scm/sale/saleBill/createStockOutBillHandMovement', { body, token: true, json: true })

export const getStockOutBill = (billId: Id) =>
  get<ApiResult>(path`seller/scm/shareWarehouse/stockOutBill/getStockOutBill/${billId}`, { token: true })

export const qeuryStockOutBillListByPage = (query?: object) =>
  get<PageOfList<unknown>>('seller/scm/shareWarehouse/stockOutBill/queryStockOutBillListByPage', { query, token: true })
