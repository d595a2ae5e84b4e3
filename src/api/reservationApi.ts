import type { Id, ListQuery } from '@/models/common'
import type { StockInReservation, StockInReservationRow, StockReturnReservation, StockReturnReservationRow } from '@/models/warehouse'
import type { ApiResult, PageOfList } from '@/utils/answer'
import { path } from '@/utils/path'
import { get, post } from '@/utils/request'

export const addStockInReservationBill = (body: object) =>
  post<ApiResult>('seller/scm/keeper/stockOutReservationBill/addStockInReservationBill', { body, token: true, json: true })

export const addStockReturnReservationBill = (body: object) =>
  post<ApiResult>('seller/keeper/scm/stockReturnReservationBill/addStockReturnReservationBill', { body, token: true, json: true })

export const delStockInReservationBill = (stockInReservationBillId: Id) =>
  post<ApiResult>(path`seller/scm/keeper/stockOutReservationBill/delStockInReservationBill/${stockInReservationBillId}`, { token: true })

export const delStockReturnReservationBill = (returnReservationBillId: Id) =>
  post<ApiResult>(path`seller/keeper/scm/stockReturnReservationBill/delStockReturnReservationBill/${returnReservationBillId}`, { token: true })

export const getStockReturnReservationBill = (returnReservationBillId: Id) =>
  get<ApiResult<StockReturnReservation>>(path`seller/keeper/scm/stockReturnReservationBill/getStockReturnReservationBill/${returnReservationBillId}`, { token: true })

export const queryStockInReservationBillListByPage = (query: ListQuery) =>
  get<PageOfList<StockInReservationRow>>('seller/scm/keeper/stockOutReservationBill/queryStockInReservationBillListByPage', { query, token: true })

export const queryStockInReservationBillSinger = (stockInReservationBillId: Id) =>
  get<ApiResult<StockInReservation>>(path`seller/scm/keeper/stockOutReservationBill/getStockInReservationBill/${stockInReservationBillId}`, { token: true })

export const queryStockReturnReservationBillListByPage = (query: ListQuery) =>
  get<PageOfList<StockReturnReservationRow>>('seller/keeper/scm/stockReturnReservationBill/queryStockReturnReservationBillListByPage', { query, token: true })

export const shareWarehouseListByMine = (query?: object) =>
  get<ApiResult>('seller/scm/base/warehouse/shareWarehouseListByMine', { query, token: true })

export const updateStockInReservationBill = (body: object) =>
  post<ApiResult>('seller/scm/keeper/stockOutReservationBill/updateStockInReservationBill', { body, token: true, json: true })

/** Cancels a reservation. */
export const updateStockInReservationBillState = (stockInReservationBillId: Id) =>
  post<ApiResult>(path`seller/scm/keeper/stockOutReservationBill/updateStockInReservationBillState/${stockInReservationBillId}`, { token: true })

export const updateStockReturnReservationBill = (body: object) =>
  post<ApiResult>('seller/keeper/scm/stockReturnReservationBill/updateStockReturnReservationBill', { body, token: true, json: true })

/** Cancels a reservation. */
export const updateStockReturnReservationBillState = (returnReservationBillId: Id) =>
  post<ApiResult>(path`seller/keeper/scm/stockReturnReservationBill/updateStockReturnReservationBillState/${returnReservationBillId}`, { token: true })
