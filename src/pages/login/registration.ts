import type { RegisteredMember } from '@/models/shop'
import type { ApiResult } from '@/utils/answer'
import { oneclickLogin } from '@/api/loginApi'
import { mobileIsExist, mobileShop, registerMembers } from '@/api/shopAccountApi'
import { sp_code } from '@/config/env'
import { ApplyState } from '@/models/shop'
import { closeOneClickLogin } from '@/platform/oneClickLogin'
import { session } from '@/store/session'
import { agreed, Refused } from '@/utils/answer'
import { secrecyMobile } from '@/utils/filters'
import { handOff } from '@/utils/handOff'
import { fast_rigester } from './onekey'

/** The screens of the page; other pages open it at one of them by this number. */
export const Step = { Form: 1, Registered: 2, NoShop: 3, Taken: 4 } as const
export type Step = typeof Step[keyof typeof Step]

export interface Outcome {
  /** none: the number's application is under review or refused, and its own page tells more */
  step?: Step
  mobile: string
  inviter?: string
}

const bySalesman = 3

/** Who already has an account goes on from where its application stands. */
async function returning(mobile: string): Promise<Outcome> {
  const record = agreed(await mobileShop(mobile)).data?.dow_center_apply_record_by_phone_vo
  const state = record?.dow_center_apply_state_id
  if (state === ApplyState.Review || state === ApplyState.Refused)
    return { mobile }
  if (state === ApplyState.Passed || record?.have_shop !== 0)
    return { step: Step.Taken, mobile }
  session.applyAs(record.member_id, mobile)
  return { step: Step.Registered, mobile }
}

function registered(answer: ApiResult<RegisteredMember>, mobile: string): Outcome {
  const { data } = agreed(answer)
  session.applyAs(data.member_id, mobile, data)
  const inviter = data.object_type_id === bySalesman ? data.invite_member_name : data.invite_shop_name
  return {
    step: Step.Registered,
    mobile: secrecyMobile(mobile),
    inviter: inviter && `${data.object_type_id === bySalesman ? '你的邀请业务员' : '你的邀请商家'}：${inviter}`,
  }
}

export async function register({ mobile, sms_code, invite_code }: { mobile: string, sms_code: string, invite_code: string }) {
  if (agreed(await mobileIsExist(mobile)).exist)
    return returning(mobile)
  const outcome = registered(await registerMembers({ mobile, smscode: sms_code, invite_code, business_client_type: sp_code }), mobile)
  handOff('shop_invite_code').leave(invite_code)
  return outcome
}

/** With the number that the carrier knows. Nothing comes of it when the merchant prefers the form. */
export async function registerByCarrier(): Promise<Outcome | undefined> {
  const { result } = await fast_rigester().catch(() => ({ result: undefined }))
  if (!result) {
    console.warn('一键登录失败')
    return
  }
  try {
    const { phoneNumber: mobile, code, msg } = result
    if (code !== 0 || !mobile)
      throw new Refused(msg || '一键注册失败，请使用短信验证码注册')
    if (agreed(await mobileIsExist(mobile)).exist)
      return { step: Step.Taken, mobile }
    return registered(await oneclickLogin({ mobile, member_or_seller: 2 }), mobile)
  }
  finally {
    closeOneClickLogin()
  }
}
