/*
 * Checks that `mainUnit` takes the last unit whose `rel_num` is missing or 1, and gives undefined
 * for an empty list.
 */
import { expect, it } from 'vitest'
import { mainUnit } from './sku'

it('counts stock in the last unit that stands for itself', () => {
  const unit = (unit_name: string, rel_num?: number | string) => ({ unit_id: unit_name, unit_name, rel_num })
  expect(mainUnit({ unit_list: [unit('袋'), unit('包', '1'), unit('件', 20)] })?.unit_name).toBe('包')
  expect(mainUnit({ unit_list: [] })).toBeUndefined()
})
