import type { CartAddLine } from './cart'
import type { Amount, Flag, Id } from './common'
import type { BuyerSku, GoodsSkuUnit, GoodsSpecValue } from './goods'

/* Choosing among the SKUs of one goods, as someone who buys. */

/** Goods as a search lists them. */
export interface GoodsOffer {
  goods_id: Id
  goods_name: string
  /** NORMAL, SERVICE, LOAN, INSURANCE */
  goods_type?: string
  thumbnail?: string
  sku_id?: Id
  goods_sku_id?: Id
  goods_sku_num?: number
  goods_sku_list?: { goods_sku_unit_list?: { unit_name: string }[] }[]
  is_multi_unit?: Flag
  price?: Amount
  min_price?: Amount
  max_price?: Amount
  /** -1: not to be shown */
  buy_count?: number
  /** -1: not to be shown */
  comment_num?: number
  seller_name?: string
  self_operated?: Flag
  goods_transfee_charge?: number
  /** the server cart has it */
  is_cart_goods?: Flag | boolean
  /** pieces in the cart */
  num?: number
  /** can be bought at once, past the cart */
  showPeople?: boolean
}

/** One SKU in one unit needs no sheet to choose from: a stepper is enough. */
export const isSingle = (goods: GoodsOffer) => Number(goods.is_multi_unit) !== 1 && Number(goods.goods_sku_num ?? 0) <= 1

export interface SpecGroup { spec_id: Id, spec_name: string, values: GoodsSpecValue[] }

const same = (one?: Id, other?: Id) => String(one) === String(other)

/** Every specification with its values, both in the order in which the SKUs name them. */
export function specGroups(skus: BuyerSku[]): SpecGroup[] {
  const groups: SpecGroup[] = []
  for (const value of skus.flatMap(sku => sku.spec_list ?? [])) {
    let group = groups.find(one => same(one.spec_id, value.spec_id))
    if (!group)
      groups.push(group = { spec_id: value.spec_id, spec_name: value.spec_name, values: [] })
    if (!group.values.some(one => same(one.spec_value_id, value.spec_value_id)))
      group.values.push(value)
  }
  return groups
}

export const hasValue = (sku: BuyerSku, value?: GoodsSpecValue) =>
  !value || Boolean(sku.spec_list?.some(one => same(one.spec_value_id, value.spec_value_id)))

const keyOf = (values: GoodsSpecValue[] = []) => values.map(value => value.spec_value_id).join('-')

/** The SKU that the sheet opens with: the one asked for, else that of each group's first value. */
export const firstSku = (skus: BuyerSku[], skuId?: Id) =>
  skus.find(sku => skuId && same(sku.sku_id, skuId)) ?? skus.find(sku => keyOf(sku.spec_list) === keyOf(specGroups(skus).map(group => group.values[0])))

/** Something that can be counted into the cart: a SKU in a unit. */
export interface Offer {
  sku: BuyerSku
  unit: GoodsSkuUnit & { is_free_freight?: Flag }
  price?: Amount
  /** what one of it equals: "x12瓶" */
  equals: string
}

export const isMultiUnit = (skus: BuyerSku[]) => (skus[0]?.goods_sku_unit_list?.length ?? 0) > 1

/** With several units every unit of a SKU is an offer of its own, else its first one. */
export function offersOf(skus: BuyerSku[]): Offer[] {
  const multi = isMultiUnit(skus)
  return skus.flatMap(sku => (sku.goods_sku_unit_list ?? []).slice(0, multi ? undefined : 1).map((unit) => {
    const { rel_num, rel_unit_name } = multi ? unit : sku
    const agreed = multi ? sku.goods_sku_member_price_list?.find(price => same(price.unit_id, unit.unit_id)) : undefined
    return { sku, unit, price: agreed?.price ?? unit.price, equals: `x${rel_num ?? 1}${rel_unit_name ?? unit.unit_name}` }
  }))
}

/** `goods_json` is what the cart shows of the line before the sign-in. */
export function cartLine({ sku, unit, price }: Offer, num: number): CartAddLine {
  const { goods_sku_unit_list, goods_sku_member_price_list: _, ...record } = sku
  const sku_id = goods_sku_unit_list.length > 1 ? unit.goods_sku_id ?? sku.sku_id : sku.sku_id
  return {
    sku_id,
    num,
    unit_id: unit.unit_id,
    rel_unit_id: unit.rel_unit_id ?? sku.rel_unit_id,
    goods_name: sku.goods_name,
    goods_json: JSON.stringify({ ...record, ...unit, price, goods_name: sku.goods_name, goods_sku_id: sku_id }),
    is_car_goods: 0,
    is_free_freight: unit.is_free_freight,
  }
}
