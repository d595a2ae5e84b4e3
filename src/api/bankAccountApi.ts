/*
 * Covers a seller's bank cards and account money: looking up banks, binding, listing, sorting and
 * removing cards, cashing out and paging through account records. Binding takes two calls with the
 * same form type, `addBankAccount` first and `bindingConfirm` once the SMS code has arrived. Every
 * call sets `token`.
 */
import type { Amount, Id, ListQuery } from '@/models/common'
import type { AccountRecord, Bank, BankAccount, BankCardForm } from '@/models/wallet'
import type { ApiResult, PageOfList } from '@/utils/answer'
import { get, post } from '@/utils/request'

/**
 * Names both ends of the cash-out: `account_id` is the account that gives the money,
 * `bank_account_id` the bank card that receives it.
 */
export const accountCashOut = (body: { account_id: Id, bank_account_id: Id, money: Amount }) =>
  post<ApiResult>('seller/account/accountCashOut', { body, token: true, json: true })

/** Has an SMS code sent, with which `bindingConfirm` binds the card. */
export const addBankAccount = (body: BankCardForm) =>
  post<ApiResult<{ bank_account_id: Id }>>('seller/bankAccount/addBankAccount', { body, token: true })

export const bindingConfirm = (body: BankCardForm) =>
  post<ApiResult>('seller/bankAccount/bindingConfirm', { body, token: true })

/**
 * The key is `bankAccountId` in camel case here, while `accountCashOut` spells it
 * `bank_account_id`.
 */
export const delBankAccount = (body: { bankAccountId: Id }) =>
  post<ApiResult>('seller/bankAccount/delBankAccount', { body, token: true })

export const queryAccountRecordListByPage = (query: ListQuery) =>
  get<PageOfList<AccountRecord>>('seller/accountRecord/queryAccountRecordListByPage', { query, token: true })

/** The bank of a card number. */
export const queryBankInfo = (query: { bank_account_no: string }) =>
  get<ApiResult<Bank>>('seller/bankAccount/getBankCardBin', { query, token: true })

export const queryBankList = (query: ListQuery) =>
  get<PageOfList<Bank>>('seller/bankAccount/queryBankList', { query, token: true })

/**
 * Both filters are optional; without a query the list is asked for unfiltered.
 */
export const queryMyBankAccountList = (query?: { accountTypeId?: Id, isDefault?: number }) =>
  get<ApiResult<BankAccount[]>>('seller/bankAccount/queryMyBankAccountList', { query, token: true })

/** Takes every card in its new order. */
export const updateBankAccountSort = (accounts: BankAccount[]) =>
  post<ApiResult>('seller/bankAccount/updateBankAccountSort', { body: accounts, token: true, json: true })
