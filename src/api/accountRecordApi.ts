/*
 * Calls for printing a bill and for listing split orders, with the account record query passed on
 * from the bank account module under a shorter name.
 */
import type { Id, ListQuery } from '@/models/common'
import type { OrderSplitRecord } from '@/models/wallet'
import type { ApiResult, PageOfList } from '@/utils/answer'
import { path } from '@/utils/path'
import { get } from '@/utils/request'

export { queryAccountRecordListByPage as queryRecord } from './bankAccountApi'

/** Prints a bill on the printer of its type. */
export const printerNew = (billTypeId: Id, billId: Id) =>
  get<ApiResult>(path`seller/scm/warehousebilltypeprinttpl/printer_new/${billTypeId}/${billId}`, { token: true })

/**
 * The answer is typed as the page itself, without the `ApiResult` wrapper that the print call has.
 */
export const queryOrderSplitDetail = (query: ListQuery) =>
  get<PageOfList<OrderSplitRecord>>('seller/trade/orders/queryOrderSplitDetail', { query, token: true })
