import type { Id } from '@/models/common'
import type { ApiResult, PageOfList } from '@/utils/answer'
import { path } from '@/utils/path'
import { get, post } from '@/utils/request'

export const approvalAccountRepayment = (body: object) =>
  post<ApiResult>('seller/accountRepayment/approvalAccountRepayment', { body, token: true, json: true })

export const queryAccountBillListByPage = (query?: object) =>
  get<ApiResult>('seller/accountBill/queryAccountBillListByPage', { query, token: true })

export const queryAccountRepaymentListByPage = (query?: object) =>
  get<PageOfList<unknown>>('seller/accountRepayment/queryAccountRepaymentListByPage', { query, token: true })

export const queryShopMemberCreditPeriodList = (query?: object) =>
  get<PageOfList<unknown>>('seller/shopMemberCreditPeriod/queryShopMemberCreditPeriodListByPage', { query, token: true })

export const tShopMemberCreditPeriod = (memberId: Id) =>
  get<ApiResult>(path`seller/shopMemberCreditPeriod/getShopMemberCreditPeriod/${memberId}`, { token: true })

export const updateMemberCreditPeriod = (body: object) =>
  post<ApiResult>('seller/shopMemberCreditPeriod/updateShopMemberCreditPeriod', { body, token: true, json: true })
