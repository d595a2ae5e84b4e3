import type { MapPoint } from '@/models/geocode'
import { envConfig } from '@/config/env'
import { Refused } from '@/utils/answer'
import { withQuery } from '@/utils/path'
import { askOutside } from '@/utils/request'

/* The map vendor's web service. Points are "longitude,latitude"; a missing text comes as an empty list. */

type Text = string | []
interface Poi { id: string, name: Text, address: Text, location: Text, pname: Text, cityname: Text, adname: Text }
interface Tip { id: Text, name: Text, address: Text, district: Text, location: Text }

async function ask<T>(what: string, query: object) {
  const { mapUrl, amapApi: key } = envConfig
  if (!mapUrl || !key)
    throw new Refused('地图服务暂不可用')
  const answer = await askOutside(withQuery(`${mapUrl}/v3/${what}`, { key, ...query }), 'GET') as { status?: string } & T | undefined
  if (answer?.status !== '1')
    throw new Refused('地图服务繁忙，请稍后重试')
  return answer
}

/** Places around a point, the nearest first. */
export async function getPoiAround(location: string, page: number, offset: number) {
  const { pois, count } = await ask<{ pois: Poi[], count: string }>('place/around', { location, page, offset, sortrule: 'distance' })
  const places = pois.map(({ id, name, address, location, pname, cityname, adname }): MapPoint => ({
    id,
    title: String(name),
    addr: String(address),
    location: String(location),
    province: String(pname),
    city: String(cityname),
    district: String(adname),
    adcode: '',
  }))
  return { places, count: Number(count) }
}

/** The first place with a point that a few words may mean. */
export async function findPlace(keywords: string, location: string) {
  const { tips } = await ask<{ tips: Tip[] }>('assistant/inputtips', { keywords, location })
  return tips.find(tip => String(tip.location) && String(tip.district))
}
