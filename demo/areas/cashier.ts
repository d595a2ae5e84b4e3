/*
 * Plays the cashier for orders with a wallet balance and a set of paid order numbers. Paying
 * checks the password, then the balance, and only then takes the amount and records the number.
 * The amount due and the payment state are both derived from that set, so they change together.
 */
import type { Area, Call } from '../demo'
import { createHash } from 'node:crypto'
import { ok, part, Refusal } from '../demo'
import { orderBySn } from './orders'

/** The payment password of every demo account. */
const payPassword = createHash('md5').update('123456').digest('hex')
/**
 * Paid numbers are kept here, and the order itself is not changed by a payment.
 */
const wallet = part(() => ({ balance: 128700, paid: new Set<string>() }))

/** What a member pays an order with: amounts, ways, and what became of it. */
export const cashier: Area = ({ get, post, put, demo }) => {
  // A paid or unknown order owes 0, so paying the same number again takes nothing more from the
  // balance.
  const due = (sn: string) => wallet(demo).paid.has(sn) ? 0 : Number(orderBySn(demo, sn)?.order_price ?? 0)
  const state = ({ params }: Call) => wallet(demo).paid.has(params.sn) ? 'SUCCESS' : 'WAIT'

  get('trade/cashier', ({ input }) => ({ need_pay_price: due(input.order_sn ?? input.trade_sn) }))
  get('trade/cashier/plugins/{type}', () => [{ plugin_id: 'weixinPayPlugin' }, { plugin_id: 'alipayDirectPlugin' }])
  get('trade/cashier/{sn}/accounts', () => ok({
    isHavePayPassword: 1,
    walletList: [{ account_id: 1, account_type_id: 1, account_type_name: '钱包余额', account_balance: wallet(demo).balance, is_default: 1 }],
    creditList: [{ account_id: 2, account_balance: 20000 }],
  }))
  get('trade/cashier/{kind}/{sn}/state', state)
  get('trade/cashier/order/{sn}/state/{tx_sn}', state)
  get('trade/cashier/{kind}/{sn}/left-time', () => 1800)
  put('trade/checkout/address/{id}', () => ok())

  get('seller/account/balance', () => wallet(demo).balance)
  post('seller/account/balance/pay/{kind}/{sn}', ({ params, input }) => {
    // The client has to send the MD5 hex digest in lower case, not the password as typed.
    if (input.password !== payPassword)
      throw new Refusal(500, '支付密码错误', 511)
    const amount = due(params.sn)
    if (amount > wallet(demo).balance)
      throw new Refusal(500, '余额不足')
    wallet(demo).balance -= amount
    wallet(demo).paid.add(params.sn)
    return { need_pay: 0 }
  })

  get('promotions/assemble/{activity}/goods/{goods}/skus', () => [])
  get('seller/members/coupons', () => ({ data: [], page_no: 1, page_size: 10, data_total: 0 }))
  post('buyer/im/unread-num', () => ok(0))
}
