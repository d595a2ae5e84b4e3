import type { SignedInMember, Tokens } from '@/models/account'
import type { RegisteredMember } from '@/models/shop'
import type { ApiResult } from '@/utils/answer'
import { isVek } from '@/config/env'
import { md5 } from '@/utils/digest'
import { path } from '@/utils/path'
import { get, post } from '@/utils/request'

/** Where sign-in forms say who signs in to what: `scene` "LOGIN", `business_client_type` "SHOP". */
interface SignInForm { captcha: string, scene: string, business_client_type: string }

/** By account. The caller's form keeps the password as typed. */
export const login = (form: SignInForm & { username: string, password: string, uuid: string }) =>
  get<ApiResult<SignedInMember>>('seller/login', { query: { ...form, password: md5(form.password) } })

/** By SMS code. */
export const loginMembers = (body: SignInForm & { mobile: string, sms_code: string, policyCheck?: boolean }) =>
  post<ApiResult<SignedInMember>>('seller/login', { body })

export const loginSmscode = (mobile: string) =>
  post<ApiResult>(isVek ? path`seller/login/smsCodeByVek/${mobile}` : path`seller/login/v2/smscode/32?mobile=${mobile}`, { body: { mobile } })

export const oneclickLogin = (body: { mobile: string, member_or_seller: 2 }) =>
  post<ApiResult<RegisteredMember>>('passport/mobiles/seller/v2/oneclick-login', { body })

export const oneclickRegister = (body: object) =>
  post<ApiResult>('passport/mobiles/oneclick-register', { body })

export const registerByMobile = (mobile: string, password: string) =>
  post<Tokens>('seller/register/mobile', { body: { mobile, password: md5(password) } })
