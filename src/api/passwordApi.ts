import type { Tokens } from '@/models/account'
import type { Id } from '@/models/common'
import type { ApiResult } from '@/utils/answer'
import { md5 } from '@/utils/digest'
import { get, post } from '@/utils/request'

export const bindMobileNew = (mobile: string, sms_code: string, union_id: string, open_id: string) =>
  post<ApiResult<Tokens & { shop_id?: Id }>>('passport/wechat/app/bind-mobile', {
    body: { mobile, sms_code, union_id, open_id, union_type: '' },
    token: true,
    json: true,
  })

/** The digest travels in the body alone: queries end up in logs. */
export const checkMemberPassword = (password: string, member_password_type_id: Id) =>
  post<ApiResult>('seller/members/checkMemberPassword', { body: { member_password_type_id, password: md5(password) }, token: true, json: true })

export const sendBindSmsCode = (mobile: string) =>
  post<ApiResult>('passport/wechat/app/sms-code', { query: { mobile }, token: true, json: true })

export const updateMemberPassword = (body: { member_password_type_id: Id, password: string }) =>
  post<ApiResult>('seller/members/updateMemberPassword', { body: { ...body, password: md5(body.password) }, token: true, json: true })

export const validChangePasswordSms = (sms_code: string) =>
  get<ApiResult>('members/security/password/50', { query: { sms_code }, token: true })

export const sendMobileSms = (uuid: string, captcha: string, scene: string) =>
  post<ApiResult>('members/security/sms-code', { body: { uuid, captcha, scene }, token: true })
