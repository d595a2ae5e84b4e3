import type { Id } from '@/models/common'
import type { ApiResult, PageOfData } from '@/utils/answer'
import { path } from '@/utils/path'
import { get, put } from '@/utils/request'

export const arbitrationProcess = (id: Id) =>
  put<ApiResult>(path`seller/trade/order-complains/${id}/to-arbitration`, { token: true })

export const getComplainDetail = (id: Id) =>
  get(path`seller/trade/order-complains/${id}`, { token: true })

export const getComplainList = (query?: object) =>
  get<PageOfData<unknown>>('seller/trade/order-complains', { query, token: true })

export const getComplaintFlow = (id: Id) =>
  get(path`seller/trade/order-complains/${id}/flow`, { token: true })

export const initiationSession = (id: Id, query: object) =>
  put<ApiResult>(path`seller/trade/order-complains/${id}/communication`, { query, token: true })

export const submitAppeal = (id: Id, query: object) =>
  put<ApiResult>(path`seller/trade/order-complains/${id}/appeal`, { query, token: true })
