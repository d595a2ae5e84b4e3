import type { Amount, Flag, Id } from './common'

/** A unit of a supply-chain SKU; it equals `rel_num` of the unit `rel_unit_id`. The main unit comes first. */
export interface ScmSkuUnit {
  unit_id: Id
  unit_name: string
  is_main?: Flag
  is_use?: Flag
  rel_num?: number | string
  rel_unit_id?: Id
  rel_unit_name?: string
  bar_code?: string
  rate_num?: number
  price?: Amount
}

/** Goods of the supply chain. */
export interface ScmSku {
  sku_id: Id
  sku_name: string
  sku_sn?: string
  sku_category_id?: Id
  sku_category_name?: string
  specifications?: string
  sku_desc?: string
  sale_price?: Amount
  purchase_price?: Amount
  unit_id?: Id
  unit_name?: string
  unit_list: ScmSkuUnit[]
  /** picture addresses joined by commas */
  spec?: { sku_image?: string }
  stock_number?: number
  /** in main units */
  stock_amount?: number
  inventory_list?: { warehouse_name: string, stock_amount: number }[]
  link_user_name?: string
  link_number?: string
}

/** Goods held in a cloud warehouse. */
export interface CloudSku {
  sku_id: Id
  sku_name: string
  sku_category_name?: string
  unit_name?: string
  unit_list?: ScmSkuUnit[]
  stock?: number
  purchase_price?: Amount
  sale_price?: Amount
  spec?: { sku_image?: string }
  specs?: { bar_code?: string, stock?: number, sku_image_list?: { sku_image: string }[] }
}

export interface ScmSkuCategory {
  sku_category_id: Id
  sku_category_name: string
  sku_category_code?: string
  sku_category_parent_id?: Id
  sku_category_order?: number | string
  sku_category_desc?: string
  /** some answers name the sub-categories `child` */
  children?: ScmSkuCategory[] | null
  child?: ScmSkuCategory[] | null
}

/** A SKU of the shop with its warehouses. */
export interface SkuInfo {
  sku_id: Id
  sku_name: string
  default_warehouse_id?: Id
  /** JSON text */
  specs?: string
}

export interface SkuWarehouse {
  id: Id
  sku_id?: Id
  name: string
  is_selected?: Flag
  is_default_warehouse?: Flag
  province_name?: string
  city_name?: string
  county_name?: string
  address?: string
  unit_list?: { unit_name: string, quantity: number }[]
}

export interface SkuUnit { unit_name: string, rel_num: number, is_fix_convert?: Flag, split_unit_name?: string }

/** The unit that stock is counted in: it stands for nothing but itself. */
export const mainUnit = ({ unit_list }: Pick<ScmSku, 'unit_list'>): ScmSkuUnit | undefined =>
  (unit_list ?? []).filter(unit => !unit.rel_num || Number(unit.rel_num) === 1).pop()

export const skuPictures = ({ spec }: Pick<ScmSku, 'spec'>) => (spec?.sku_image ?? '').split(',').filter(Boolean)
