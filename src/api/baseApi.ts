/*
 * Holds calls and addresses shared across the app: upload and captcha URLs on the configured API
 * base, shop settings, site data, picture conversion and view logging. The two URLs are plain
 * strings for the caller to load or post to; the other exports send a request themselves.
 */
import type { ApiResult } from '@/utils/answer'
import { envConfig } from '@/config/env'
import { session } from '@/store/session'
import { getItem, Keys } from '@/utils/cache'
import { encodeValue } from '@/utils/path'
import { get } from '@/utils/request'

/** Upload address for pictures and videos. */
export const MixinUploadApi = `${envConfig.api.base}/uploaders`

/** Address of a captcha picture; a new one at every call. */
export const getValidateCodeUrl = (uuid: string, scene: string) =>
  uuid && scene ? `${envConfig.api.base}/captchas/${encodeValue(uuid)}/${encodeValue(scene)}?r=${Date.now()}` : ''

export const querySpConfigParamList = (query: { sp_code: string }) =>
  get<ApiResult<{ sp_config_param_code: string, sp_config_param_value: string }[]>>('/base/spConfigParam/querySpConfigParamList', { query })

export const getIsComment = () =>
  get<{ marcket_auth: number }>('seller/goods/systemSettings', { token: true })

export const getSiteData = () =>
  get<ApiResult>('/base/site-show')

export const getBase64 = (url: string) =>
  get<ApiResult>('/base/net-image/base64', { query: { url } })

/**
 * `token` is set only when the session holds one, so a guest's view can be sent as well, with the
 * stored `uuid` beside the address.
 */
export const recordView = (url: string) =>
  get<ApiResult>('view', { query: { url, uuid: getItem(Keys.uuid) }, token: Boolean(session.accessToken) })
