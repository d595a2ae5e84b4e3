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

export const querySpConfigParamList = (query?: object) =>
  get<ApiResult>('/base/spConfigParam/querySpConfigParamList', { query })

export const getIsComment = () =>
  get('seller/goods/systemSettings', { token: true })

export const getSiteData = () =>
  get<ApiResult>('/base/site-show')

export const getBase64 = (url: string) =>
  get('/base/net-image/base64', { query: { url } })

export const recordView = (url: string) =>
  get('view', { query: { url, uuid: getItem(Keys.uuid) }, token: Boolean(session.accessToken) })
