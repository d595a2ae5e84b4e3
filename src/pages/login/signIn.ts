import type { SignedInMember } from '@/models/account'
import type { ApiResult } from '@/utils/answer'
import { getShopSaleBusinessCostSet, getUserInfo, mobileShop } from '@/api/shopAccountApi'
import { envConfig, isVek } from '@/config/env'
import { ApplyState } from '@/models/shop'
import { session } from '@/store/session'
import { agreed, Refused } from '@/utils/answer'
import { joinChat } from '@/utils/chat'
import { joinCart } from '@/utils/joinCart'
import { pushClient } from '@/utils/pushClientId'
import { open, relaunch } from '@/utils/routes'

/** Does this number wait for its shop? Test environments let everybody in. */
export async function awaitsShop(mobile: string) {
  if (envConfig.env !== 'pro')
    return false
  const { data } = agreed(await mobileShop(mobile))
  const state = data?.dow_center_apply_record_by_phone_vo?.dow_center_apply_state_id
  return data?.is_clerk !== 0 && (state === ApplyState.Review || state === ApplyState.Refused)
}

const readUser = () => getUserInfo().then(agreed).catch(() => {
  throw new Refused('获取用户信息失败')
})

/** A member who was signed in before there was a shop: from now on it is theirs. */
export async function takeShop() {
  const user = await readUser()
  session.enterShop(user)
  return user
}

/** What the shop may sell; the home tab shows itself without waiting for it. */
async function readSaleTypes() {
  const shop = session.shopId
  const { data } = await getShopSaleBusinessCostSet(shop)
  if (data && session.shopId === shop)
    session.setSaleTypes(data.objectSaleBusinessCostSetVOS)
}

/** Stores the sign-in and leads on: to the home tab, or without a shop to the way to get one. */
export async function enter(answer: ApiResult<SignedInMember>) {
  const signedIn = Boolean(answer.data?.access_token)
  if (!signedIn || answer.code !== 400) // this code comes with complete sign-ins too
    agreed(answer)
  if (!signedIn)
    throw new Refused('登录失败，请稍后重试')

  if (!await session.signIn(answer, readUser))
    return void await open('pages/login/register', { step: 3 })
  if (isVek)
    readSaleTypes().catch(() => {})
  joinChat().catch(() => {})
  void pushClient.loginSaveClient()
  void joinCart.joinCartFun()
  await relaunch('pages/index/index')
}
