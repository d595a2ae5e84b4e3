/*
 * Runs two parallel sets of calls, one for sale bills and one for sale return bills, each able to
 * list, read, add, update and delete. Both kinds are read as `WarehouseBill`, so the type alone
 * does not tell them apart; the function called decides it.
 */
import type { WarehouseBill } from '@/models/bill'
import type { Id, ListQuery } from '@/models/common'
import type { ApiResult, PageOfList } from '@/utils/answer'
import { path } from '@/utils/path'
import { get, post } from '@/utils/request'

export const addReturnBill = (body: object) =>
  post<ApiResult>('seller/scm/sale/saleReturnBill/addReturnBill', { body, token: true, json: true })

export const addSaleBill = (body: object) =>
  post<ApiResult>('seller/scm/sale/saleBill/addSaleBill', { body, token: true, json: true })

export const delReturnBill = (billId: Id) =>
  post<ApiResult>(path`seller/scm/refund/saleReturnBill/delReturnBill/${billId}`, { token: true })

/**
 * The purchase module exports the same name for deleting purchase bills, so the import path
 * decides which kind of bill is lost.
 */
export const delSaleBill = (billId: Id) =>
  post<ApiResult>(path`seller/scm/sale/saleBill/delSaleBill/${billId}`, { token: true })

export const getReturnBill = (billId: Id) =>
  get<ApiResult<WarehouseBill>>(path`seller/scm/sale/saleReturnBill/getReturnBill/${billId}`, { token: true })

export const getSaleBillDetailInfo = (billId: Id) =>
  get<ApiResult<WarehouseBill>>(path`seller/scm/sale/saleBill/getSaleBillInfo/${billId}`, { token: true })

export const queryReturnBillListByPage = (query: ListQuery) =>
  get<PageOfList<WarehouseBill>>('seller/scm/sale/saleReturnBill/queryReturnBillListByPage', { query, token: true })

export const querySaleBillListByPage = (query: ListQuery) =>
  get<PageOfList<WarehouseBill>>('seller/scm/sale/saleBill/querySaleBillListByPage', { query, token: true })

export const updateReturnBill = (body: object) =>
  post<ApiResult>('seller/scm/sale/saleReturnBill/updateReturnBill', { body, token: true, json: true })

/**
 * The bill's id has to be part of `body`, since the path ends at the action name; the compiler
 * accepts an object without it.
 */
export const updateSaleBill = (body: object) =>
  post<ApiResult>('seller/scm/sale/saleBill/updateSaleBill', { body, token: true, json: true })
