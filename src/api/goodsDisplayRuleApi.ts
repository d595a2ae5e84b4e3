import type { ApiResult } from '@/utils/answer'
import { get, post } from '@/utils/request'

export const queryByMerchantsId = (query?: object) =>
  get<ApiResult>('seller/goods/objectRule/getObjectRule', { query, token: true })

export const updateByRuleId = (body: object) =>
  post<ApiResult>('seller/goods/objectRule/updateObjectRule', { body, token: true })
