import type { Id } from '@/models/common'
import type { ObjectRule, RuleAddress } from '@/models/goods'
import type { RefundReason } from '@/models/shop'
import type { ApiResult } from '@/utils/answer'
import { get } from '@/utils/request'

export { updateObjectRule } from './goodsApi'

export const esAsOrderAccountList = (query: { type: number }) =>
  get<ApiResult<RefundReason[]>>('seller/trade/asOrderAccount/esAsOrderAccountList', { query, token: true })

export const getObjectRule = (query: RuleAddress) =>
  get<ApiResult<ObjectRule | null>>('seller/objectRule/getObjectRule', { query, token: true })

export const queryRuleDefInfoListByBo = (query: { ruleDefId: Id }) =>
  get<ApiResult<{ rule_def_param: string }>>('seller/ruleDefInfo/getRuleDef', { query, token: true })
