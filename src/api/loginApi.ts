import type { ApiResult } from '@/utils/answer'
import { isVek } from '@/config/env'
import { md5 } from '@/utils/digest'
import { path } from '@/utils/path'
import { get, post } from '@/utils/request'

export const login = (form: { password: string }) =>
  get('seller/login', { query: { ...form, password: md5(form.password) } })

export const loginMembers = (body: object) =>
  post<ApiResult>('seller/login', { body })

export const loginSmscode = (mobile: string) =>
  post(isVek ? path`seller/login/smsCodeByVek/${mobile}` : path`seller/login/v2/smscode/32?mobile=${mobile}`, { body: { mobile } })

export const oneclickLogin = (body: object) =>
  post<ApiResult>('passport/mobiles/seller/v2/oneclick-login', { body })

export const oneclickRegister = (body: object) =>
  post<ApiResult>('passport/mobiles/oneclick-register', { body })

export const registerByMobile = (mobile: string, password: string) =>
  post('seller/register/mobile', { body: { mobile, password: md5(password) } })
