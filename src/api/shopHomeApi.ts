import type { Id } from '@/models/common'
import type { ApiResult, PageOfData } from '@/utils/answer'
import { path } from '@/utils/path'
import { del, get, post, put } from '@/utils/request'

export const clearUnreadNotification = () =>
  put<ApiResult>('seller/shops/shop-notice-logs/read-all', { token: true })

export const deleteMessage = (id: Id) =>
  del<ApiResult>(path`seller/shops/shop-notice-logs/${id}`, { token: true })

export const getCommonProblem = (query?: object) =>
  get<ApiResult>('pages/FAQ/articles', { query, token: true })

export const getCompleteOrde = (query?: object) =>
  get<ApiResult>('seller/trade/home/complete-order', { query, token: true })

export const getMarketingBriefReports = (query?: object) =>
  get<ApiResult>('seller/trade/home/marketing-brief-reports', { query, token: true })

export const getMessages = (query?: object) =>
  get<PageOfData<unknown>>('seller/shops/shop-notice-logs', { query, token: true })

export const getOverviews = () =>
  get<ApiResult>('seller/trade/home/overviews', { token: true })

export const getRefundOrder = (query?: object) =>
  get<ApiResult>('seller/trade/home/refund-order', { query, token: true })

export const getSaleGoods = (query?: object) =>
  get<ApiResult>('seller/trade/home/sale-goods', { query, token: true })

export const getShopImAccount = () =>
  get('seller/shops/getShopImAccount', { token: true })

export const getUnreadChatNum = () =>
  post('buyer/im/unread-num', { token: true })

export const getbusinessIncomeTrend = (query?: object) =>
  get<ApiResult>('seller/trade/home/business-income-trend', { query, token: true })

export const messageMarkAsRead = (id: Id) =>
  put<ApiResult>(path`seller/shops/shop-notice-logs/${id}/read`, { token: true })

export const queryTheLatestNoticeUnread = () =>
  get<ApiResult>('seller/shops/shop-notice-logs/unread/notice', { token: true })

export const queryUnreadAll = () =>
  get<ApiResult>('seller/shops/shop-notice-logs/unread/all', { token: true })
