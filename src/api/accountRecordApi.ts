import type { Id } from '@/models/common'
import type { ApiResult, PageOfList } from '@/utils/answer'
import { path } from '@/utils/path'
import { get } from '@/utils/request'

export { queryAccountRecordListByPage as queryRecord } from './bankAccountApi'

export const printerNew = (billTypeId: Id, billId: Id) =>
  get<ApiResult>(path`seller/scm/warehousebilltypeprinttpl/printer_new/${billTypeId}/${billId}`, { token: true })

export const queryOrderSplitDetail = (query?: object) =>
  get<PageOfList<unknown>>('seller/trade/orders/queryOrderSplitDetail', { query, token: true })
