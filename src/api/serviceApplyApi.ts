import type { Id } from '@/models/common'
import type { ApiResult } from '@/utils/answer'
import { path } from '@/utils/path'
import { get, post } from '@/utils/request'

export const addDowCenterApplyRecord = (body: object) =>
  post<ApiResult>('seller/member/dowCenterApplyRecord/addDowCenterApplyRecord', { body, token: true, json: true })

export const addMemberAsk = (body: object) =>
  post<ApiResult>('seller/member/memberAsk/addMemberAsk', { body, json: true })

export const getDowCenterApplyRecord = (id: Id) =>
  get<ApiResult>(path`seller/member/dowCenterApplyRecord/getDowCenterApplyRecord/${id}`, { json: true })

export const queryAdvertListByPage = (query?: object) =>
  get<ApiResult>('advert/queryAdvertByCode', { query })

export const querySaleBusinessTypeList = () =>
  get<ApiResult>('seller/member/saleBusinessType/querySaleBusinessTypeList', { json: true })
