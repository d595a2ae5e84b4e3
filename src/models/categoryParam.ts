import type { CategoryParam, CategoryParamGroup } from './goods'
import type { Picture } from './picture'
import { RegExp } from '@/utils/rules'
import { addressOf } from './picture'

/* What the platform asks for in a category of goods or services */

export const ParamType = { Text: 1, Choice: 2, Mobile: 3, Pictures: 4, IdentityCard: 5, Number: 6 } as const

export const isPictures = ({ param_type }: CategoryParam) => param_type === ParamType.Pictures || param_type === ParamType.IdentityCard

/** An identity card's list has a place for each side; a side that was taken away leaves an empty list there. */
type Slot = Picture | [] | null

const slotsOf = ({ param_value }: CategoryParam): Slot[] => Array.isArray(param_value) ? param_value : []

/** The pictures of a parameter; empty places show none. */
export const picturesOf = (param: CategoryParam) => slotsOf(param).filter((slot): slot is Picture => Boolean(slot && !Array.isArray(slot) && addressOf(slot)))

/** One side of an identity card: 0 the portrait, 1 the emblem. */
export function sideOf(param: CategoryParam, side: 0 | 1): Picture[] {
  const slot = slotsOf(param)[side]
  return slot && !Array.isArray(slot) ? [slot] : []
}

/** The back end keeps the address of an uploaded picture a second time. */
export const stored = (pictures: Picture[]) => pictures.map(picture => ({ ...picture, original: picture.original ?? picture.file_url }))

export function withSide(param: CategoryParam, side: 0 | 1, pictures: Picture[]): Slot[] {
  const slots = slotsOf(param)
  const sides = [slots[0] ?? null, slots[1] ?? null]
  sides[side] = stored(pictures)[0] ?? []
  return sides[1] ? sides : sides.slice(0, 1)
}

function isFilled(param: CategoryParam) {
  if (param.param_type === ParamType.IdentityCard)
    return sideOf(param, 0).length + sideOf(param, 1).length === 2
  return isPictures(param) ? picturesOf(param).length > 0 : String(param.param_value ?? '') !== ''
}

/** What keeps a form of parameters from being sent. */
export function paramProblem(groups: CategoryParamGroup[]) {
  for (const param of groups.flatMap(group => group.params)) {
    if (Number(param.required) !== 1)
      continue
    if (!isFilled(param))
      return '请完成必填项'
    if (param.param_type === ParamType.Mobile && !RegExp.mobile.test(String(param.param_value)))
      return '请填写正确的手机号'
  }
  return ''
}

/** A group as rows to read. */
export const paramRows = ({ params }: CategoryParamGroup) => (params ?? []).map(param => ({
  label: param.param_name,
  ...isPictures(param) ? { pictures: picturesOf(param).map(addressOf) } : { value: String(param.param_value ?? '') },
}))
