/*
 * Serves buying on credit: the credit period a shop grants a member, the account bills, and the
 * repayments waiting for or past approval. `queryAccountRepaymentListByPage` lists the repayments
 * that `approvalAccountRepayment` decides on by their id. The two changing calls post JSON; the
 * rest are reads.
 */
import type { Id, ListQuery } from '@/models/common'
import type { AccountRepayment, CreditPeriod, CreditPeriodForm } from '@/models/wallet'
import type { ApiResult, PageOfList } from '@/utils/answer'
import { path } from '@/utils/path'
import { get, post } from '@/utils/request'

/**
 * The decision travels as a number in `approval_state_id`; the remark in `approval_content` may be
 * left out.
 */
export const approvalAccountRepayment = (body: { account_repayment_id: Id, approval_state_id: number, approval_content?: string }) =>
  post<ApiResult>('seller/accountRepayment/approvalAccountRepayment', { body, token: true, json: true })

export const queryAccountBillListByPage = (query?: object) =>
  get<ApiResult>('seller/accountBill/queryAccountBillListByPage', { query, token: true })

export const queryAccountRepaymentListByPage = (query: ListQuery) =>
  get<PageOfList<AccountRepayment>>('seller/accountRepayment/queryAccountRepaymentListByPage', { query, token: true })

export const queryShopMemberCreditPeriodList = (query: ListQuery) =>
  get<PageOfList<CreditPeriod>>('seller/shopMemberCreditPeriod/queryShopMemberCreditPeriodListByPage', { query, token: true })

/**
 * Reads the credit period of one member, where `queryShopMemberCreditPeriodList` pages through
 * those of the shop.
 */
export const tShopMemberCreditPeriod = (memberId: Id) =>
  get<ApiResult<CreditPeriod>>(path`seller/shopMemberCreditPeriod/getShopMemberCreditPeriod/${memberId}`, { token: true })

export const updateMemberCreditPeriod = (body: CreditPeriodForm) =>
  post<ApiResult>('seller/shopMemberCreditPeriod/updateShopMemberCreditPeriod', { body, token: true, json: true })
