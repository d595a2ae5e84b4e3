/*
 * Feeds the seller's home page with order statistics, notices and unread counts. The statistics
 * take a `StatTime`, so one chosen period can be passed to several of them to keep their figures
 * comparable. Marking or deleting notices returns no new counts in a declared form, so the caller
 * has to query them again.
 */
import type { Amount, Id, PageQuery } from '@/models/common'
import type { ShopNotice } from '@/models/shop'
import type { ApiResult, PageOfData } from '@/utils/answer'
import { path } from '@/utils/path'
import { del, get, post, put } from '@/utils/request'

/** A period as "TODAY" or "LAST_MONTH", or two dates as "20240101_20240131". */
interface StatTime { stat_time: string }

/**
 * Marks all notices as read at once and needs no ids; `messageMarkAsRead` does it for a single
 * one.
 */
export const clearUnreadNotification = () =>
  put<ApiResult>('seller/shops/shop-notice-logs/read-all', { token: true })

export const deleteMessage = (id: Id) =>
  del<ApiResult>(path`seller/shops/shop-notice-logs/${id}`, { token: true })

export const getCommonProblem = (query?: object) =>
  get<ApiResult>('pages/FAQ/articles', { query, token: true })

export const getCompleteOrde = (query?: object) =>
  get<ApiResult<{ new: number, paid_off: number, shipped: number, complete: number }>>('seller/trade/home/complete-order', { query, token: true })

/**
 * The sum is called `order_price` here but `order_amount` in `getRefundOrder`, so the two results
 * cannot share one reader.
 */
export const getMarketingBriefReports = (query?: StatTime) =>
  get<ApiResult<{ order_count: number, order_price: Amount }>>('seller/trade/home/marketing-brief-reports', { query, token: true })

export const getMessages = (query: PageQuery) =>
  get<PageOfData<ShopNotice>>('seller/shops/shop-notice-logs', { query, token: true })

export const getOverviews = () =>
  get<ApiResult>('seller/trade/home/overviews', { token: true })

export const getRefundOrder = (query?: StatTime) =>
  get<ApiResult<{ order_count: number, order_amount: Amount }>>('seller/trade/home/refund-order', { query, token: true })

/**
 * One entry for each category with its amount, suited to a breakdown, not a single total.
 */
export const getSaleGoods = (query?: StatTime) =>
  get<ApiResult<{ category_name: string, category_amount: Amount }[]>>('seller/trade/home/sale-goods', { query, token: true })

/**
 * The account is read straight from the result, as this answer has no `ApiResult` wrapper.
 */
export const getShopImAccount = () =>
  get<{ shop_im_account: string }>('seller/shops/getShopImAccount', { token: true })

export const getUnreadChatNum = () =>
  post<ApiResult>('buyer/im/unread-num', { token: true })

/**
 * A period is required here, while the other statistics can be called without one. `period` may be
 * a number or a string, so convert it before comparing or sorting.
 */
export const getbusinessIncomeTrend = (query: StatTime) =>
  get<ApiResult<{ period: number | string, order_amount: Amount, order_count: number }[]>>('seller/trade/home/business-income-trend', { query, token: true })

export const messageMarkAsRead = (id: Id) =>
  put<ApiResult>(path`seller/shops/shop-notice-logs/${id}/read`, { token: true })

/**
 * Counts by the `unread/notice` endpoint, while `queryUnreadAll` uses `unread/all`; the two
 * numbers need not agree.
 */
export const queryTheLatestNoticeUnread = () =>
  get<ApiResult<number>>('seller/shops/shop-notice-logs/unread/notice', { token: true })

export const queryUnreadAll = () =>
  get<ApiResult<number>>('seller/shops/shop-notice-logs/unread/all', { token: true })
