import type { ApiResult } from '@/utils/answer'
import { post } from '@/utils/request'

export const appVersion = (body: object) =>
  post<ApiResult>('/updateAPP/sp/phone/appVersion', { body, json: true })

export const appDeviceInit = (body: object) =>
  post<ApiResult>('/updateAPP/sp/phone/deviceInit', { body, json: true })

export const appNotice = (body: object) =>
  post<ApiResult>('/updateAPP/sp/phone/appNotice', { body, json: true })
