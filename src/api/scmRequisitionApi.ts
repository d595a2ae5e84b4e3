/*
 * Handles requisition bills from creation to deletion, and asks the server for bill codes. A bill
 * is listed by page, then read, changed or deleted by separate requests that share no state.
 */
import type { WarehouseBill } from '@/models/bill'
import type { Id, ListQuery } from '@/models/common'
import type { ApiResult, PageOfList } from '@/utils/answer'
import { path } from '@/utils/path'
import { get, post } from '@/utils/request'

export const addRequisitionBill = (body: object) =>
  post<ApiResult>('seller/scm/requisitionBill/requisitionBill/addRequisitionBill', { body, token: true, json: true })

export const delRequisitionBill = (billId: Id) =>
  post<ApiResult>(path`seller/scm/requisitionBill/requisitionBill/delRequisitionBill/${billId}`, { token: true, json: true })

/**
 * The code comes back as a bare string for the given bill type, and nothing here ties it to a
 * bill. The purchase module re-exports this function as `getBillNo`.
 */
export const generateBillCode = (query: { billTypeId: Id }) =>
  get<ApiResult<string>>('seller/scm/base/bill/generateBillCode', { query, token: true })

export const getRequisitionBill = (billId: Id) =>
  get<ApiResult<WarehouseBill>>(path`seller/scm/requisitionBill/requisitionBill/getRequisitionBillInfo/${billId}`, { token: true })

export const queryRequisitionBillListByPage = (query: ListQuery) =>
  get<PageOfList<WarehouseBill>>('seller/scm/requisitionBill/requisitionBill/queryRequisitionBillListByPage', { query, token: true })

/**
 * Unlike reading and deleting, the path carries no id, so the bill must be identified inside
 * `body`.
 */
export const updataRequisitionBill = (body: object) =>
  post<ApiResult>('seller/scm/requisitionBill/requisitionBill/updateRequisitionBill', { body, token: true, json: true })
