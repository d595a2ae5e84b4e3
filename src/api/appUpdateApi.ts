/*
 * Posts a device report, its data beside a `sign`, as JSON to three app-update endpoints. None of
 * these calls sets `token`, unlike the seller calls in the other API modules.
 */
import type { ApiResult } from '@/utils/answer'
import { post } from '@/utils/request'

/** `sign` is a setting. */
interface DeviceReport { data: object, sign: string }

/** `repCode` "0000": there is an offer. */
interface VersionAnswer {
  repCode: string
  /**
   * Optional in the type, so check `repCode` before reading the offer.
   */
  repData?: { downloadUrl: string, mustUpdate: boolean, versionCode: string, showUpdate: boolean, updateLog: string }
}

export const appVersion = (body: DeviceReport) =>
  post<VersionAnswer>('/updateAPP/sp/phone/appVersion', { body, json: true })

export const appDeviceInit = (body: DeviceReport) =>
  post<ApiResult>('/updateAPP/sp/phone/deviceInit', { body, json: true })

export const appNotice = (body: DeviceReport) =>
  post<ApiResult>('/updateAPP/sp/phone/appNotice', { body, json: true })
