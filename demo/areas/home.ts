/*
 * Answers the requests of the seller's home page and account with demo figures for the calling
 * member's shop. Turnover, order and refund sums come from steady, a number generator seeded with
 * the shop and in some reports the period too, and are scaled by daysOf, so asking again gives the
 * same amounts while the day count is unchanged. The counts by order state and of after-sales
 * requests are read from live records instead, so they follow changes made to those. owesDeposit
 * switches three answers together: the bond flag, the wallet list and the member's state id.
 */
import type { Area, Call } from '../demo'
import dayjs from 'dayjs'
import { ok } from '../demo'
import { shops } from '../members'
import { afterSales } from './afterSales'
import { findOrders } from './orders'
import { openingAdverts } from './shopOpening'

/** The member who has just opened a shop owes the deposit still. */
const owesDeposit = ({ member }: Pick<Call, 'member'>) => member.uid === 7

/** Figures that look the same at every visit and differ from shop to shop. */
function steady(seed: string) {
  let state = [...seed].reduce((hash, letter) => (hash * 31 + letter.charCodeAt(0)) >>> 0, 7)
  return () => {
    // The product stays below 2 ** 53, so it is still an exact integer when >>> 0 cuts it to 32
    // bits. Each call moves the state on, so the order of calls decides which figure gets which
    // number, from 0 up to but not including 1.
    state = (state * 1664525 + 1013904223) >>> 0
    return state / 2 ** 32
  }
}

const cents = (value: number) => value.toFixed(2)

/** How many days a period covers, today included. */
function daysOf(period = 'TODAY') {
  const [start, end] = period.split('_')
  // A custom range arrives as two eight-digit days joined by "_". Both ends count: days that lie 6
  // apart give 7, and a reversed range still gives 1.
  if (/^\d{8}$/.test(start))
    return Math.max(1, dayjs(end).diff(dayjs(start), 'day') + 1)
  // day() is 0 on Sunday, which || 7 turns into the last day of a week that starts on Monday. A
  // name missing from the table counts as one day.
  return { TODAY: 1, THIS_WEEK: dayjs().day() || 7, LAST_WEEK: 7, THIS_MONTH: dayjs().date(), LAST_MONTH: 30, THIS_YEAR: 200, LAST_YEAR: 365 }[period] ?? 1
}

function points(period = 'TODAY') {
  const [start] = period.split('_')
  if (period === 'TODAY')
    return Array.from({ length: 24 }, (_, hour) => hour)
  if (period.endsWith('_WEEK'))
    return [1, 2, 3, 4, 5, 6, 7]
  if (period.endsWith('_YEAR'))
    return Array.from({ length: 12 }, (_, month) => `${month + 1}月`)
  // Only months and custom ranges get this far. LAST_MONTH starts one month back, and the labels
  // then run day by day for daysOf(period) days.
  const from = /^\d{8}$/.test(start) ? dayjs(start) : dayjs().startOf('month').subtract(period === 'LAST_MONTH' ? 1 : 0, 'month')
  return Array.from({ length: daysOf(period) }, (_, index) => from.add(index, 'day').format('YYYY-MM-DD'))
}

const categories = ['新鲜水果', '时令蔬菜', '粮油副食', '农资化肥', '种子种苗', '茶叶冲饮', '农业机械及配件租赁服务', '其他']

export const home: Area = ({ get, post, demo }) => {
  get('/seller/shops', (call) => {
    // A member whose shop is not in the list is shown the first one.
    const shop = shops.find(one => one.shop_id === call.member.shop_id) ?? shops[0]
    return {
      ...shop,
      shop_logo: '',
      is_pay_bond: owesDeposit(call) ? 0 : 1,
      enterprise_info: call.member.enterprise,
      link_name: call.member.nickname,
      link_phone: call.member.mobile,
    }
  })
  get('/seller/shops/shop-notice-logs/unread/all', () => ok(3))
  get('/member/salebusinesscostitem/getShopSaleBusinessCostSet/{id}', () => ok({ objectSaleBusinessCostSetVOS: [{ sale_business_type_id: 1, rule_param: '{"type":1}' }] }))
  // rule_param is JSON text inside the answer, so the reader has to parse it separately.
  const rule = (fields: object) => ok({ rule_param: JSON.stringify(fields), money_total: 0 })
  get('/seller/member/objectSaleBusinessCostSet/getObjectSaleBusinessCostSet/8/1', () => rule({ type: 2, money: 2000 }))
  get('/seller/member/objectSaleBusinessCostSet/getObjectSaleBusinessCostSet/8/2', () => rule({ type: 2, money: 98.5, month: 12 }))
  get('/advert/queryAdvertByCode', () => ok(openingAdverts), { open: true })

  get('/seller/trade/home/homepageRevenueStatisticsShopMessage', ({ member, input }) => {
    const next = steady(`${member.shop_id}${input.start}${input.end}`)
    // Without its hyphens the range has the form that daysOf recognises.
    const days = daysOf(`${input.start}_${input.end}`.replace(/-/g, ''))
    // A draw of 0.5 over 7 days gives (1800 + 2100) * 7 = 27300, of which 22386.00 is net income
    // and 4914.00 falls to the account period.
    const sales = (1800 + next() * 4200) * days
    return ok({ salesStatisticsIncomeMoney: cents(sales), netIncome: cents(sales * 0.82), accountPeriodNetIncome: cents(sales * 0.18), salesStatisticsReturnMoney: cents(sales * 0.07) })
  })
  get('/seller/trade/home/marketing-brief-reports', ({ member, input }) => {
    // The seed leaves the period out, so the daily rate is the same for all periods and longer
    // ones show proportionally more. The letter keeps this series apart from the refunds below.
    const count = Math.round((6 + steady(`${member.shop_id}b`)() * 20) * daysOf(input.stat_time))
    return ok({ order_count: count, order_price: cents(count * 186.4) })
  })
  get('/seller/trade/home/refund-order', ({ member, input }) => {
    const count = Math.round(steady(`${member.shop_id}r`)() * 2 * daysOf(input.stat_time))
    return ok({ order_count: count, order_amount: cents(count * 92.5) })
  })
  get('/seller/trade/home/sale-goods', ({ member, input }) => {
    const next = steady(`${member.shop_id}${input.stat_time}`)
    return ok(categories.map((category_name, index) => ({ category_name, category_amount: cents((900 - index * 100) * (0.6 + next()) * daysOf(input.stat_time)) })))
  })
  get('/seller/trade/home/business-income-trend', ({ member, input }) => {
    const next = steady(`${member.shop_id}${input.stat_time}`)
    return ok(points(input.stat_time).map((period) => {
      // buyers sleep at night
      const awake = typeof period === 'number' && input.stat_time === 'TODAY' ? Math.max(0, Math.sin((period - 6) / 17 * Math.PI)) : 1
      // The day's curve is 0 up to 6 o'clock, peaks between 14 and 15 and is back to about 0 at
      // 23. Weekdays are numbers as well, hence the check for TODAY above; without it days 1 to 6
      // would be empty.
      const order_count = Math.round((4 + next() * 10) * awake)
      return { period, order_count, order_amount: cents(order_count * (80 + next() * 160)) }
    }))
  })
  get('/seller/trade/home/complete-order', ({ member }) => {
    // WAIT_PAY, WAIT_SHIP and WAIT_ROG are group names that findOrders expands, while COMPLETE
    // stands for itself. No order_kind is passed, so insurance and loan orders are not counted.
    const count = (order_status: string) => findOrders(demo, member.shop_id, { order_status }).length
    return ok({ new: count('WAIT_PAY'), paid_off: count('WAIT_SHIP'), shipped: count('WAIT_ROG'), complete: count('COMPLETE') })
  })
  get('/seller/trade/home/homepageOrderMessage', ({ member }) => ok({
    apply: afterSales(demo).filter(one => one.shop_id === member.shop_id && one.service_status === 'APPLY').length,
    commentNum: 12,
  }))
  get('/seller/scm/base/bill/getHomePageBillCount', () => ok({ saleStockOutBill: 6, stockOutBillHistoryCount: 4, purchaseBillCount: 128, returnBillCount: 0, exchangeBillCount: 2 }))

  post('/seller/account/getMyAccountInfo', call => ok({
    walletList: owesDeposit(call) ? [] : [{ account_id: 9001, account_type_id: 14, account_balance: '128650.35', freezing_account_balance: '3200.00', is_authentication: 1, is_default: 1 }],
    shopCreditAccount: [{ account_id: 9002, micropay_limit: '50000', account_balance: '46200' }],
    isHavePayPassword: 1,
  }))
  post('/members/getMemberIdenStateId', call => owesDeposit(call) ? 1 : 3)
}
