import type { Id } from '@/models/common'
import type { ApiResult, PageOfList } from '@/utils/answer'
import { path } from '@/utils/path'
import { get, post } from '@/utils/request'

export const addExchangeBill = (body: object) =>
  post<ApiResult>('seller/scm/sale/saleExchangeBill/addExchangeBill', { body, token: true, json: true })

export const delExchangeBill = (billId: Id) =>
  post<ApiResult>(path`seller/scm/sale/saleExchangeBill/delExchangeBill/${billId}`, { token: true })

export const getExchangeBill = (billId: Id) =>
  get<ApiResult>(path`seller/scm/sale/saleExchangeBill/getExchangeBill/${billId}`, { token: true })

export const getRegionInfo = (address: string) =>
  get<ApiResult>(path`regions/getRegion/${address}`, { json: true })

export const queryExchangeBillListByPage = (query?: object) =>
  get<PageOfList<unknown>>('seller/scm/sale/saleExchangeBill/queryExchangeBillListByPage', { query, token: true })

export const updateExchangeBill = (body: object) =>
  post<ApiResult>('seller/scm/sale/saleExchangeBill/updateExchangeBill', { body, token: true, json: true })
