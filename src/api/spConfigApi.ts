import type { ApiResult } from '@/utils/answer'
import { get } from '@/utils/request'

export const getList = (query?: object) =>
  get<ApiResult>('admin/pages/articles', { query, token: true })

export const getShopFirstLogin = () =>
  get<ApiResult>('seller/shops/getShopFirstLogin', { token: true })

export const getSpConfigParam = (query?: object) =>
  get<ApiResult>('spConfigParam/getSpConfigParam', { query, token: true })
