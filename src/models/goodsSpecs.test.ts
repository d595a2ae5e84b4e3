/*
 * Checks how the SKUs of one goods become groups of values to choose from, then offers, then a
 * line for the cart. The small builders make SKUs that sell one unit at 5 unless units are passed
 * in. An offer feeds directly into the cart line, so the last test follows one unit through both.
 */
import type { BuyerSku, GoodsSkuUnit } from './goods'
import { expect, it } from 'vitest'
import { cartLine, firstSku, hasValue, offersOf, specGroups } from './goodsSpecs'

const value = (spec_id: number, spec_value_id: number) => ({ spec_id, spec_name: `规格${spec_id}`, spec_value_id, spec_value: `值${spec_value_id}` })
const unit = (unit_id: number, unit_name: string, goods_sku_id: number, price: number): GoodsSkuUnit => ({ unit_id, unit_name, goods_sku_id, price })
function sku(sku_id: number, values: ReturnType<typeof value>[] = [], units = [unit(1, '瓶', sku_id, 5)]): BuyerSku {
  return { sku_id, goods_name: '山泉水', thumbnail: '', seller_id: 1, seller_name: '', spec_list: values, goods_sku_unit_list: units }
}

it('groups the values of each specification and opens with the first of each', () => {
  const skus = [sku(1, [value(7, 1), value(8, 11)]), sku(2, [value(7, 1), value(8, 10)]), sku(3, [value(7, 2), value(8, 11)])]
  const groups = specGroups(skus)
  // 11 stands before 10 because the first SKU names it first: the order is that of appearance, not
  // of ids.
  expect(groups.map(group => group.values.map(one => one.spec_value_id))).toEqual([[1, 2], [11, 10]])
  expect(firstSku(skus)).toBe(skus[0])
  // The id asked for may be text while the SKU holds a number.
  expect(firstSku(skus, '3')).toBe(skus[2])
  expect(skus.filter(one => hasValue(one, groups[1].values[0]))).toEqual([skus[0], skus[2]])
})

it('offers goods without specifications as their one SKU', () => {
  const skus = [sku(1)]
  expect(firstSku(skus)).toBe(skus[0])
  // Without specifications there is no group, so the value is undefined, which holds back no SKU.
  expect(skus.filter(one => hasValue(one, specGroups(skus)[0]?.values[0]))).toEqual(skus)
  expect(offersOf(skus)).toHaveLength(1)
})

it('sells each unit as a line of its own, at the price agreed for that unit', () => {
  // The agreed price names its unit as '2' and the unit itself as 2; they match because ids are
  // compared as text.
  const boxed = { ...sku(1, [], [unit(1, '瓶', 901, 5), { ...unit(2, '箱', 902, 100), rel_num: 24, rel_unit_name: '瓶' }]), goods_sku_member_price_list: [{ unit_id: '2', price: 90 }] } as BuyerSku
  const [, box] = offersOf([boxed])
  expect(box).toMatchObject({ price: 90, equals: 'x24瓶' })
  const line = cartLine(box, 3)
  // With several units the line carries the unit's own `goods_sku_id`, 902, in place of the SKU's
  // id 1.
  expect(line).toMatchObject({ sku_id: 902, unit_id: 2, num: 3 })
  expect(JSON.parse(line.goods_json!)).toMatchObject({ goods_sku_id: 902, unit_name: '箱', price: 90, goods_name: '山泉水' })
})
