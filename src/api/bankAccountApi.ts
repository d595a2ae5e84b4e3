import type { ApiResult, PageOfList } from '@/utils/answer'
import { get, post } from '@/utils/request'

export const accountCashOut = (body: object) =>
  post<ApiResult>('seller/account/accountCashOut', { body, token: true, json: true })

export const addBankAccount = (body: object) =>
  post<ApiResult>('seller/bankAccount/addBankAccount', { body, token: true })

export const bindingConfirm = (body: object) =>
  post<ApiResult>('seller/bankAccount/bindingConfirm', { body, token: true })

export const delBankAccount = (body: object) =>
  post<ApiResult>('seller/bankAccount/delBankAccount', { body, token: true })

export const queryAccountRecordListByPage = (query?: object) =>
  get<PageOfList<unknown>>('seller/accountRecord/queryAccountRecordListByPage', { query, token: true })

export const queryBankInfo = (query?: object) =>
  get<ApiResult>('seller/bankAccount/getBankCardBin', { query, token: true })

export const queryBankList = (query?: object) =>
  get<PageOfList<unknown>>('seller/bankAccount/queryBankList', { query, token: true })

export const queryMyBankAccountList = (query?: object) =>
  get<ApiResult>('seller/bankAccount/queryMyBankAccountList', { query, token: true })

/** Takes every card in its new order. */
export const updateBankAccountSort = (accounts: object[]) =>
  post('seller/bankAccount/updateBankAccountSort', { body: accounts, token: true, json: true })
