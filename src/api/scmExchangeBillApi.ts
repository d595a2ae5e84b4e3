import type { WarehouseBill } from '@/models/bill'
import type { Id, ListQuery } from '@/models/common'
import type { GeoResult } from '@/models/region'
import type { ApiResult, PageOfList } from '@/utils/answer'
import { path } from '@/utils/path'
import { get, post } from '@/utils/request'

export const addExchangeBill = (body: object) =>
  post<ApiResult>('seller/scm/sale/saleExchangeBill/addExchangeBill', { body, token: true, json: true })

export const delExchangeBill = (billId: Id) =>
  post<ApiResult>(path`seller/scm/sale/saleExchangeBill/delExchangeBill/${billId}`, { token: true })

export const getExchangeBill = (billId: Id) =>
  get<ApiResult<WarehouseBill>>(path`seller/scm/sale/saleExchangeBill/getExchangeBill/${billId}`, { token: true })

/** Finds an address without the access token. */
export const getRegionInfo = (address: string) =>
  get<ApiResult<GeoResult>>(path`regions/getRegion/${address}`, { json: true })

export const queryExchangeBillListByPage = (query: ListQuery) =>
  get<PageOfList<WarehouseBill>>('seller/scm/sale/saleExchangeBill/queryExchangeBillListByPage', { query, token: true })

export const updateExchangeBill = (body: object) =>
  post<ApiResult>('seller/scm/sale/saleExchangeBill/updateExchangeBill', { body, token: true, json: true })
