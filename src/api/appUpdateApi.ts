import type { ApiResult } from '@/utils/answer'
import { post } from '@/utils/request'

/** Its own envelope: `repCode` "0000" means that there is an offer. */
export interface UpdateAnswer {
  repCode: string
  repData?: { downloadUrl?: string, mustUpdate?: boolean, versionCode?: string | number, showUpdate?: boolean, updateLog?: string } | null
}

export const appVersion = (body: object) =>
  post<UpdateAnswer>('/updateAPP/sp/phone/appVersion', { body, json: true })

export const appDeviceInit = (body: object) =>
  post<ApiResult>('/updateAPP/sp/phone/deviceInit', { body, json: true })

export const appNotice = (body: object) =>
  post<ApiResult>('/updateAPP/sp/phone/appNotice', { body, json: true })
