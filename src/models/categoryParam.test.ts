/*
 * Checks which answers let a form of parameters be sent, and how the two sides of an identity card
 * share one list. Each row of the table wraps a single parameter in one group and expects the
 * message returned, '' when nothing blocks it.
 */
import type { CategoryParam } from './goods'
import { expect, it } from 'vitest'
import { paramProblem, ParamType, picturesOf, withSide } from './categoryParam'

const param = (param_type: number, param_value: unknown, required: 0 | 1 = 1): CategoryParam => ({ param_id: 1, param_name: '', param_type, required, param_value })
const picture = { file_id: 1, file_url: 'a.png' }

it.each([
  ['an empty text', param(ParamType.Text, ''), '请完成必填项'],
  ['a 0 is an answer', param(ParamType.Number, 0), ''],
  ['an optional one', param(ParamType.Text, '', 0), ''],
  ['a short mobile number', param(ParamType.Mobile, '1380000'), '请填写正确的手机号'],
  ['no pictures', param(ParamType.Pictures, []), '请完成必填项'],
  ['one side of a card', param(ParamType.IdentityCard, [null, picture]), '请完成必填项'],
  ['a card whose portrait was taken away', param(ParamType.IdentityCard, [[], picture]), '请完成必填项'],
  ['both sides', param(ParamType.IdentityCard, [picture, picture]), ''],
])('checks %s', (_, one, problem) => {
  expect(paramProblem([{ group_id: 1, group_name: '', params: [one] }])).toBe(problem)
})

it('keeps each side of a card in its place', () => {
  const card = param(ParamType.IdentityCard, '')
  card.param_value = withSide(card, 1, [picture])
  // With only the emblem given, null holds the portrait's place; `original` is filled from
  // `file_url` because the picture has none.
  expect(card.param_value).toEqual([null, { ...picture, original: 'a.png' }])
  card.param_value = withSide(card, 0, [picture])
  card.param_value = withSide(card, 0, [])
  // Taking the portrait away leaves [] at index 0, so the emblem stays at index 1 and is the only
  // picture counted.
  expect(card.param_value).toEqual([[], { ...picture, original: 'a.png' }])
  expect(picturesOf(card)).toHaveLength(1)
})
