import type { Id } from '@/models/common'
import type { ShopApplication } from '@/models/shopApplication'
import { reactive, shallowRef } from 'vue'
import { addDowCenterApplyRecord, getDowCenterApplyRecord } from '@/api/serviceApplyApi'
import { applicationOf, filed, newApplication } from '@/models/shopApplication'
import { session } from '@/store/session'
import { agreed } from '@/utils/answer'
import { handOff } from '@/utils/handOff'

/**
 * The application between its two pages. It holds identity numbers, so it lives in memory only,
 * and ends with its filing or with the next applicant.
 */
const draft = shallowRef<{ owner: string, refusedId: Id, complete: boolean, application: ShopApplication }>()

const ownerOf = (refusedId: Id) => `${refusedId}/${session.applicant.memberId}`
const readRefused = async (id: Id) => agreed(await getDowCenterApplyRecord(id)).data

export const currentApplication = () => draft.value?.application

/**
 * The applicant's own, as it was left; else a new one, or that of the refused application. Until
 * that one could be read, what is typed instead stays.
 */
export async function openApplication(refusedId: Id = '') {
  const owner = ownerOf(refusedId)
  if (draft.value?.owner !== owner)
    draft.value = reactive({ owner, refusedId, complete: !refusedId, application: newApplication(session.applicant.mobile) })
  const mine = draft.value
  if (mine.complete)
    return
  mine.application = applicationOf(await readRefused(refusedId))
  mine.complete = true
}

export async function fileApplication({ application, refusedId } = draft.value!) {
  // who files again is the member of the refused application, whoever used this phone since
  const memberId = application.memberId ?? (refusedId ? (await readRefused(refusedId)).member_id : session.applicant.memberId)
  return addDowCenterApplyRecord(filed(application, memberId ?? '', handOff('shop_invite_code').peek()))
}

export function endApplication() {
  draft.value = undefined
  handOff('shop_invite_code').clear()
  session.doneApplying()
}
