/*
 * Reads a seller's balance and pays a trade or an order from it. Callers pass the password as
 * typed, because `getBalancePay` applies MD5 itself.
 */
import type { Amount } from '@/models/common'
import { md5 } from '@/utils/digest'
import { path } from '@/utils/path'
import { get, post } from '@/utils/request'

export { queryMyBankAccountList } from './bankAccountApi'

/**
 * The digest must stay after the spread of `body`, or the typed password would overwrite it.
 */
export const getBalancePay = (kind: 'TRADE' | 'ORDER', sn: string, body: { sn: string, trade_type: string, password: string }) =>
  post<{ need_pay: Amount }>(path`seller/account/balance/pay/${kind}/${sn}`, {
    body: { ...body, password: md5(body.password) },
    token: true,
  })

export const getDepositBalance = () =>
  get<Amount>('seller/account/balance', { token: true })
