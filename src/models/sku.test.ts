import { expect, it } from 'vitest'
import { mainUnit, skuCategories } from './sku'

it('counts stock in the last unit that stands for itself', () => {
  const unit = (unit_name: string, rel_num?: number | string) => ({ unit_id: unit_name, unit_name, rel_num })
  expect(mainUnit({ unit_list: [unit('袋'), unit('包', '1'), unit('件', 20)] })?.unit_name).toBe('包')
  expect(mainUnit({ unit_list: [] })).toBeUndefined()
})

it('ticks the chosen categories at every depth, whatever the answer calls them', () => {
  const category = (sku_category_id: number, more = {}) => ({ sku_category_id, sku_category_name: '', ...more })
  const [top] = skuCategories([category(1, { child: [category(2, { children: [category(3)] })] })], ['3'])
  expect(top.children?.[0].children?.[0]).toMatchObject({ sku_category_id: 3, checked: true })
  expect(top.checked).toBe(false)
})
