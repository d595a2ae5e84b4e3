/*
 * Supplies a shop's shipping and return addresses and its warehouses as two fixed lists. Both are
 * built by factories handed to part and read through the current demo. The two routes return them
 * whole, without looking at the shop asked for.
 */
import type { ShopAddress } from '../../src/models/region'
import type { WarehouseRecord } from '../../src/models/warehouse'
import type { Area } from '../demo'
import { part } from '../demo'

/**
 * Spread first into an address, so fields written after it win: the second address replaces the
 * county and county_id and keeps the province and city.
 */
const region = { province: '云南省', province_id: 25, city: '昆明市', city_id: 2501, county: '呈贡区', county_id: 250114, town: '', town_id: 0 }

/** Where a shop ships from and takes returns. */
export const addresses = part((): ShopAddress[] => [
  { ...region, addr_id: 31, name: '林晓云', mobile: '13800000001', addr: '斗南街道彩云南路 1288 号农资仓', def_addr: 1, ship_address_name: '货仓' },
  { ...region, county: '官渡区', county_id: 250111, addr_id: 32, name: '云岭农资售后服务中心（退换货专用）', mobile: '13800000018', addr: '官渡街道珥季路与福保路交叉口云岭农产品物流园三期二号仓 18 号门', def_addr: 0, ship_address_name: '退换货' },
])

/**
 * The second warehouse has no contact_person, so readers must cope with its absence.
 */
export const warehouses = part((): WarehouseRecord[] => [
  { warehouse_id: 41, warehouse_name: '呈贡一号仓', warehouse_province: '云南省', warehouse_city: '昆明市', warehouse_county: '呈贡区', warehouse_address: '云南省昆明市呈贡区大渔街道新城路 9 号', contact_person: '王仓管', contact_phone: '13800000004', is_default: 1 },
  { warehouse_id: 42, warehouse_name: '晋宁冷库', warehouse_province: '云南省', warehouse_city: '昆明市', warehouse_county: '晋宁区', warehouse_address: '云南省昆明市晋宁区昆阳街道 3 号', contact_phone: '13800000042', is_default: 0 },
])

export const addressArea: Area = ({ get, demo }) => {
  get('seller/shop/addresses', () => addresses(demo))
  get('seller/shop/warehouseInfoList/{shop}', () => warehouses(demo))
}
