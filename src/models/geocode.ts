import type { GeoResult, RegionPick } from './region'

/** A place picked on a map. Who needs its point or region asks the geocoder for `addressOf`. */
export interface MapPoint {
  id: string
  title: string
  addr: string
  location: string
  province: string
  city: string
  district: string
  adcode: string
}

/** Every town has a road of the same name: the geocoder needs the region in front. */
export function addressOf({ province = '', city = '', district = '', addr = '', title = '' }: Partial<MapPoint>) {
  const region = province + (city === province ? '' : city) + district
  return (addr.startsWith(province) ? '' : region) + addr + title
}

/** An address as the geocoder reads it. */
export interface ResolvedAddress extends RegionPick {
  /** the region names run together */
  showAddr: string
  /** what follows the region: street and number; empty when the geocoder was given a region only */
  address: string
  longitude: string
  latitude: string
}

/** A level that does not exist comes as "[]": districts right below a province have no city. */
export const known = <T>(value: T) => String(value ?? '[]') === '[]' ? '' : value as NonNullable<T>

export function resolvedAddress(geo: GeoResult): ResolvedAddress {
  const [province, city, county] = [geo.province, geo.city, geo.district].map(known)
  const showAddr = province + city + county
  const whole = known(geo.formatted_address)
  const [longitude = '', latitude = ''] = known(geo.location).split(',')
  return {
    showAddr,
    address: showAddr && whole.includes(showAddr) ? whole.split(showAddr)[1] : whole,
    province,
    province_id: known(geo.province_code),
    city,
    city_id: known(geo.city_code),
    county,
    county_id: known(geo.adcode),
    town: '',
    town_id: '',
    longitude,
    latitude,
  }
}
