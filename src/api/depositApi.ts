import { md5 } from '@/utils/digest'
import { path } from '@/utils/path'
import { get, post } from '@/utils/request'

export { queryMyBankAccountList } from './bankAccountApi'

export const getBalancePay = (kind: 'TRADE' | 'ORDER', sn: string, body: { sn: string, trade_type: string, password: string }) =>
  post(path`seller/account/balance/pay/${kind}/${sn}`, { body: { ...body, password: md5(body.password) }, token: true })

export const getDepositBalance = () =>
  get('seller/account/balance', { token: true })
