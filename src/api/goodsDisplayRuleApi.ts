import type { ObjectRule, ObjectRuleForm, RuleAddress } from '@/models/goods'
import type { ApiResult } from '@/utils/answer'
import { get, post } from '@/utils/request'

export const queryByMerchantsId = (query: RuleAddress) =>
  get<ApiResult<ObjectRule | null>>('seller/goods/objectRule/getObjectRule', { query, token: true })

export const updateByRuleId = (body: ObjectRuleForm) =>
  post<ApiResult>('seller/goods/objectRule/updateObjectRule', { body, token: true })
