import type { Id, PageQuery } from '@/models/common'
import type { ReceiptConfig, ReceiptIssue, ReceiptRequest } from '@/models/shop'
import type { LogisticsCompany } from '@/models/warehouse'
import type { ApiResult, PageOfData } from '@/utils/answer'
import { path, withQuery } from '@/utils/path'
import { get, post, put } from '@/utils/request'

export { getshopsInfo as queryInvoiceSettingsInfo } from './shopAccountApi'

export const approval = (query: { history_id: Id, approval_status: Id, approval_content?: string }) =>
  put<ApiResult>('seller/members/receipts/approval', { query, token: true })

export const checkfiles = (historyId: Id) =>
  get<ApiResult<{ elec_file: string }[]>>(path`seller/members/receipts/${historyId}/files`, { token: true })

export const disable = (id: Id) =>
  post<ApiResult>(path`seller/shops/receipt-configs/disable/${id}`, { token: true })

export const enable = (id: Id) =>
  post<ApiResult>(path`seller/shops/receipt-configs/enable/${id}`, { token: true })

export const files = (body: object) =>
  post<ApiResult>('seller/members/receipts/upload/files', { body, token: true })

export const getHistoryReceiptDetail = (historyId: Id) =>
  get<ApiResult>(path`seller/members/receipts/${historyId}`, { token: true })

export const getHistoryReceiptList = (query: PageQuery) =>
  get<PageOfData<ReceiptRequest>>('seller/members/receipts', { query, token: true })

export const issue = (body: ReceiptIssue) =>
  put<ApiResult>('seller/members/receipts/issue', { body, token: true })

export const queryExpressList = () =>
  get<LogisticsCompany[]>('seller/shops/logi-companies', { token: true })

export const receiptConfigs = (query?: object) =>
  get<ApiResult<ReceiptConfig[]>>('seller/shops/receipt-configs', { query, token: true })

export const saveInvoiceSettings = (body: object) =>
  put<ApiResult>('seller/shops/receipt', { body, token: true })

export const shipTemplate = (id: Id, shipTemplateId: Id) =>
  post<ApiResult>(path`seller/shops/receipt-configs/ship-template/${id}?ship_template_id=${shipTemplateId}`, { token: true })

/** The fields travel in the query alone. */
export const submitExpressInfo = (receipt: { history_id: Id, [field: string]: unknown }) =>
  post<ApiResult>(withQuery(path`seller/members/receipts/${receipt.history_id}/logi`, receipt), { token: true })

export const updateShopReceiptConfig = (body: object) =>
  post<ApiResult>('seller/shops/receipt-configs/updateShopReceiptConfig', { body, token: true, json: true })

export { files as submitExpressOrdinaryInfo }
