/*
 * Moves a member to a new mobile number and signs sellers in through WeChat. The change runs in
 * order: `sendMobile`, `exchangeMobile`, `sendNewMobile`, then `changeNewMobile` with the code
 * received. Both calls for the old number end in 49, both for the new one in 50.
 */
import type { Id } from '@/models/common'
import type { ApiResult } from '@/utils/answer'
import { path } from '@/utils/path'
import { get, post, put } from '@/utils/request'

export const changeNewMobile = (mobile: string, body: { sms_code: string }) =>
  put<ApiResult>(path`members/security/exchange-bind/${mobile}/50`, { body, token: true })

/** Checks the code that `sendMobile` sent to the old number. */
export const exchangeMobile = (query: { sms_code: string }) =>
  get<ApiResult>('members/security/exchange-bind/49', { query, token: true })

/** Sends a code to the number of the signed-in member. */
export const sendMobile = () =>
  post<ApiResult>('members/v2/security/send/49', { token: true })

export const sendNewMobile = (mobile: string) =>
  post<ApiResult>(path`members/v2/security/bind/send/${mobile}/50`, { token: true })

/**
 * Asks for no token, as signing in comes before there is one.
 */
export const wxAppLogin = (id: Id, query: object) =>
  post<ApiResult>(path`seller/wechat/app/login/${id}`, { query })

export const wxPassportAppLogin = (id: Id, body: object) =>
  post<ApiResult>(path`passport/wechat/app/seller/login/${id}`, { body, json: true })
