import type { ApiResult } from '@/utils/answer'
import { get } from '@/utils/request'

export { updateObjectRule } from './goodsApi'

export const esAsOrderAccountList = (query?: object) =>
  get<ApiResult>('seller/trade/asOrderAccount/esAsOrderAccountList', { query, token: true })

export const getObjectRule = (query?: object) =>
  get<ApiResult>('seller/objectRule/getObjectRule', { query, token: true })

export const queryRuleDefInfoListByBo = (query?: object) =>
  get<ApiResult>('seller/ruleDefInfo/getRuleDef', { query, token: true })
