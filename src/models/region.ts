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

/** Regions chosen level by level, province first, as the fields of an address. */
export function regionFields(regions: RegionNode[]): Required<RegionPick> {
  const [province, city, county, town] = regions
  return {
    province: province?.local_name ?? '',
    province_id: province?.id ?? '',
    city: city?.local_name ?? '',
    city_id: city?.id ?? '',
    county: county?.local_name ?? '',
    county_id: county?.id ?? '',
    town: town?.local_name ?? '',
    town_id: town?.id ?? '',
  }
}

/** The other way round: an address opens the picker where it was left. */
export function regionsOf(address: Partial<RegionPick>): RegionNode[] {
  const levels = [
    [address.province_id, address.province],
    [address.city_id, address.city],
    [address.county_id, address.county],
    [address.town_id, address.town],
  ] as const
  const end = levels.findIndex(([id, name]) => !Number(id) || !name)
  return levels.slice(0, end < 0 ? 4 : end).map(([id, name], index) => ({ id: id!, local_name: name!, region_grade: index + 1 }))
}

export const regionText = (regions: RegionNode[]) => regions.map(region => region.local_name).join(' ')
