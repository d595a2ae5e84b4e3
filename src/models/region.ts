import type { Flag, Id } from './common'

/** One region of the platform's tree. The deepest level asked for has no children or an empty list. */
export interface RegionNode {
  id: Id
  local_name: string
  parent_id?: Id
  region_grade?: number
  /** a municipality, which may stand where a city is expected */
  is_directly_under?: Flag
  region_path?: string
  children?: RegionNode[] | null
}

/** The region part of an address; a level that was not chosen is empty. */
export interface RegionPick {
  province: string
  province_id: Id
  city: string
  city_id: Id
  county: string
  county_id: Id
  town?: string
  town_id?: Id
}

/** The geocoder's answer. The text "[]" marks a level that it cannot tell. */
export interface GeoResult {
  province: string
  city: string
  district: string
  province_code?: Id
  city_code?: Id
  adcode?: Id
  county?: string
  county_id?: Id
  formatted_address?: string
  address?: string
  /** longitude, comma, latitude */
  location?: string
}

/** A shop's return or shipping address. */
export interface ShopAddress extends RegionPick {
  addr_id: Id
  name: string
  mobile: string
  addr: string
  def_addr: Flag
  /** its tag, such as 门店 or 货仓 */
  ship_address_name?: string
  longitude?: number | string
  latitude?: number | string
}
