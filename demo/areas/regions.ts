import type { Area } from '../demo'
import { createRequire } from 'node:module'
import { ok, refuse } from '../demo'

interface Region { id: number, local_name: string, parent_id: number, region_grade: number, is_directly_under: 0 | 1, children: Region[] }

/** names by id, under the id of the region above; 86 is the country */
const names = createRequire(import.meta.url)('china-area-data') as Record<string, Record<string, string>>

const municipalities = [110000, 120000, 310000, 500000]
const towns: Record<number, string> = {
  530102: '华山街道 护国街道 大观街道 龙翔街道 丰宁街道 莲华街道 红云街道 黑林铺街道 普吉街道 西翥街道',
  530111: '关上街道 太和街道 吴井街道 金马街道 小板桥街道 官渡街道 矣六街道 六甲街道 大板桥街道 阿拉街道',
  530114: '龙城街道 洛龙街道 斗南街道 吴家营街道 雨花街道 乌龙街道 大渔街道 马金铺街道 七甸街道 洛羊街道',
  532522: '文澜镇 草坝镇 雨过铺镇 新安所镇 芷村镇 鸣鹫镇 冷泉镇 期路白苗族乡 老寨苗族乡 水田乡 西北勒乡',
}

function below(parent_id: number, region_grade = 1): Region[] {
  const found = names[parent_id || 86] ?? {}
  return Object.entries(found)
    // at county level this is a statistical entry, not a place
    .filter(([, local_name]) => region_grade < 3 || local_name !== '市辖区')
    .map(([id, local_name]) => ({
      id: Number(id),
      local_name,
      parent_id,
      region_grade,
      is_directly_under: municipalities.includes(Number(id)) ? 1 : 0,
      children: region_grade < 3 ? below(Number(id), region_grade + 1) : townsOf(Number(id)),
    }))
}

const townsOf = (parent_id: number): Region[] => (towns[parent_id]?.split(' ') ?? []).map((local_name, index) =>
  ({ id: parent_id * 1000 + index + 1, local_name, parent_id, region_grade: 4, is_directly_under: 0, children: [] }))

const country = below(0)
const all = new Map<number, Region>()
const file = (list: Region[]) => list.forEach((region) => {
  all.set(region.id, region)
  file(region.children)
})
file(country)

const cut = (list: Region[], depth: number): Region[] => list.map(region => ({ ...region, children: depth > 1 ? cut(region.children, depth - 1) : [] }))

/** The region whose name the rest of a text begins with. */
const named = (list: Region[], text: string) => list.find(({ local_name }) => text.startsWith(local_name))

/** Reads an address the way the map vendor does: a level that does not exist is the text "[]". */
function geocode(text: string) {
  let rest = text.replace(/\s/g, '')
  const take = (list: Region[] = []) => {
    const region = named(list, rest)
    rest = rest.slice(region?.local_name.length ?? 0)
    return region
  }
  const province = take(country) ?? all.get(530000)!
  // a municipality's districts lie below an entry without a name of its own
  const direct = province.is_directly_under === 1
  const city = direct ? province.children[0] : take(province.children) ?? (rest === text ? all.get(530100) : undefined)
  const county = take(city?.children) ?? (rest === text ? all.get(530114) : undefined)
  const names = [province.local_name, direct ? '' : city?.local_name ?? '', county?.local_name ?? '']
  return {
    province: names[0],
    city: names[1] || '[]',
    district: names[2] || '[]',
    province_code: String(province.id),
    city_code: String(city?.id ?? ''),
    adcode: String(county?.id ?? city?.id ?? province.id),
    formatted_address: names.join('') + rest,
    location: '102.801382,24.889275',
  }
}

export const regions: Area = ({ get }) => {
  get('/regions/getRegion/{text}', ({ params }) => /[省市州区县]/.test(params.text) ? ok(geocode(params.text)) : refuse('未找到该地址'), { open: true })
  get('/regions/depth/{depth}', ({ params }) => cut(country, Number(params.depth)))
  get('/regions/{id}/children', ({ params }) => cut(Number(params.id) ? all.get(Number(params.id))?.children ?? [] : country, 1), { open: true })
}
