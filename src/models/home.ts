/*
 * Supplies the merchant's home tab with counters of waiting work, a quick menu, periods for the
 * figures and the step that an opening shop has reached. Each counter carries its own async
 * `count`, so nothing is requested until a caller runs it, and `countersOf` picks the list by mode
 * and edition. `quickCodesOf` narrows the tile codes to the permitted ones, and `quickMenu` turns
 * such codes into catalogue entries. A period's `stat_time` is also what `trendLabel` reads to
 * name the points.
 */
import type { WorkbenchMenu, WorkbenchMenuGroup } from './staff'
import dayjs from 'dayjs'
import { getAccessData, getAfterSale, getOrderListSler } from '@/api/order'
import { getHomePageBillCount } from '@/api/scmMarketOutApi'
import { isVek } from '@/config/env'
import { Mode } from './account'
import { ServiceStatus } from './afterSale'
import { OrderFilter } from './order'

/* What waits for the merchant */

export interface Counter {
  text: string
  count: () => Promise<number>
  page: string
  /** the tab that the page opens on */
  tab?: number
}

/** Counters that come in one answer share its request. */
function shared<T>(ask: () => Promise<T>) {
  let asking: Promise<T> | undefined
  // The promise is kept only while it is pending: calls made meanwhile get the same one. `finally`
  // clears it on success and on failure, so the next call asks anew and an error is never served
  // twice from here.
  return () => asking ??= ask().finally(() => asking = undefined)
}

const bills = shared(async () => (await getHomePageBillCount()).data)
const reviews = shared(async () => (await getAccessData()).data)
/**
 * One row per page is enough, because only the total is read.
 */
const orders = (order_status: string) => async () => (await getOrderListSler({ page_no: 1, page_size: 1, order_status })).data_total
/**
 * The states travel as one comma-joined text, so several states cost a single request.
 */
const afterSales = (...states: string[]) => async () => (await getAfterSale({ page_no: 1, page_size: 1, service_status: states.join(',') })).data_total

const orderTab = 'pages/newsOrder/orderNews'
const { Pass, StockIn, Manual, RefundFail, FullCourier, Refunding } = ServiceStatus
const afterSaleList = 'pages/newsOrder/orderAfter'

const toPay: Counter = { text: '待付款', count: orders(OrderFilter.WaitPay), page: orderTab, tab: 0 }
const toShip: Counter = { text: '待发货', count: orders(OrderFilter.WaitShip), page: orderTab, tab: 1 }
const toReview: Counter = { text: '售后审核', count: async () => (await reviews())?.apply, page: afterSaleList, tab: 0 }
const inProgress: Counter = { text: '售后中', count: afterSales(Pass, StockIn, Manual, RefundFail, FullCourier), page: afterSaleList, tab: 1 }
const refunding: Counter = { text: '售后退款', count: afterSales(Refunding), page: afterSaleList, tab: 2 }
const toReply: Counter = { text: '评价待回复', count: async () => (await reviews())?.commentNum, page: 'workbench_module/evaluationManagement/evaluationManagement' }

const ofShop = isVek ? [toPay, toShip, toReview, refunding, toReply] : [toPay, toShip, toReview, inProgress, refunding]
/**
 * All five read the same answer through `bills`, so counting them together sends one request.
 */
const ofEnterprise: Counter[] = [
  { text: '销售待出库', count: async () => (await bills())?.saleStockOutBill, page: 'scm_module/marketOutBound/marketOutList' },
  { text: '销售待发货', count: async () => (await bills())?.stockOutBillHistoryCount, page: 'scm_module/sendGoods/index' },
  { text: '采购待入库', count: async () => (await bills())?.purchaseBillCount, page: 'scm_module/stockPending/stock_pending' },
  { text: '退货待入库', count: async () => (await bills())?.returnBillCount, page: 'scm_module/returnWarehouse/returnWarehouse' },
  { text: '调拨待出库', count: async () => (await bills())?.exchangeBillCount, page: 'scm_module/allotDelivery/allotDelivery' },
]

/** The second edition has no supply chain to count. */
export const countersOf = (mode: Mode) => mode === Mode.Enterprise && !isVek ? ofEnterprise : ofShop

/* Quick menu */

/** In the order of the tiles. */
const quickCodes: Record<Mode, string[]> = {
  [Mode.Shop]: ['commodityUnit', 'logistics', 'goods', 'orderNews', 'Invoicemanagement', 'orderReturn', 'orderAfter', 'autoRefundSetting'],
  [Mode.Enterprise]: ['storeMangement', 'goodsType', 'commodityUnit', 'graduateManagement', 'sendGoods', 'market_outbound', 'stock_pending', 'purchase'],
}

/** What this mode puts on the home tab and the account may open. */
export const quickCodesOf = (mode: Mode, permitted: string[]) => quickCodes[mode].filter(code => permitted.includes(code))

export function quickMenu(catalogue: WorkbenchMenuGroup[], codes: string[]): WorkbenchMenu[] {
  const entries = catalogue.flatMap(group => group.menus ?? [])
  // Walking the codes, not the catalogue, keeps the order of the tiles. A code without an entry
  // yields an empty list, which `flatMap` drops; of entries with the same code the first wins.
  return codes.flatMap(code => entries.find(entry => entry.code === code) ?? [])
}

/* Periods of the figures */

export interface Period {
  label: string
  stat_time: string
  /** the days, where the label doesn't say them; "2024-03-05" */
  days?: [string, string]
}

/**
 * Without a date dayjs takes the current moment, so `day()` is today in local time.
 */
const day = (date?: string) => dayjs(date).format('YYYY-MM-DD')

/**
 * A function, so that an app left open past midnight gets the new date at the next call.
 */
export const today = (): Period => ({ label: '今天', stat_time: 'TODAY', days: [day(), day()] })

/** `value` is how a choice is kept in storage. */
export const presets = [
  { value: 1, label: '今天', stat_time: 'TODAY' },
  { value: 3, label: '本周', stat_time: 'THIS_WEEK' },
  { value: 4, label: '上周', stat_time: 'LAST_WEEK' },
  { value: 5, label: '本月', stat_time: 'THIS_MONTH' },
  { value: 6, label: '上月', stat_time: 'LAST_MONTH' },
  { value: 7, label: '本年', stat_time: 'THIS_YEAR' },
  { value: 8, label: '上年', stat_time: 'LAST_YEAR' },
]

export function customPeriod(start: string, end: string): Period {
  const days: [string, string] = [day(start), day(end)]
  // 2024-03-05 to 2024-03-09 becomes "20240305_20240309".
  return { label: '自定义', stat_time: days.map(text => text.replace(/-/g, '')).join('_'), days }
}

/**
 * Days count from 1 for Sunday to 7 for Saturday; the empty entry fills index 0.
 */
const weekDays = ['', '周日', '周一', '周二', '周三', '周四', '周五', '周六']

/** The name of one point on the trend line: an hour, a day of the week, a date or a month. */
export function trendLabel(stat_time: string, period: number | string) {
  if (stat_time === 'TODAY')
    return `${period}:00`
  if (stat_time.endsWith('_WEEK'))
    return weekDays[Number(period)] ?? ''
  if (stat_time.endsWith('_YEAR'))
    return String(period)
  // "2024-03-05" gives "03/05". A text of five characters or fewer leaves an empty slice and is
  // shown whole.
  return String(period).slice(5, 10).replace('-', '/') || String(period)
}

/* The way to an open shop */

export const openingSteps: { name: string, action?: string }[] = [
  { name: '待提交/提交中' },
  { name: '待实名认证', action: '认证' },
  { name: '待缴保证金', action: '缴保证金' },
  { name: '开店完成' },
]

/**
 * An index into `openingSteps`. Verification comes first: unverified gives 1 even when paid.
 */
export const openingStep = (verified: boolean, paid: boolean) => !verified ? 1 : paid ? 3 : 2
