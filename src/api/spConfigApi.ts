/*
 * Reads articles, the shop's first-login answer and single configuration values.
 */
import type { ApiResult } from '@/utils/answer'
import { get } from '@/utils/request'

export const getList = (query?: object) =>
  get<ApiResult>('admin/pages/articles', { query, token: true })

export const getShopFirstLogin = () =>
  get<ApiResult>('seller/shops/getShopFirstLogin', { token: true })

/**
 * The value is typed as a string, so numbers and flags must be converted by the caller.
 */
export const getSpConfigParam = (query: { spConfigParamCode: string, spCode: string }) =>
  get<ApiResult<{ sp_config_param_value: string }>>('spConfigParam/getSpConfigParam', { query, token: true })
