/*
 * Turns an order's delivery address into an editable form, and the form back into the update to
 * send. The form starts from whatever the order holds, with '' for missing fields, and a newly
 * picked region is built from its nodes. The rules cover the form's fields, and the coordinates
 * join only at the end, from a geocoding result.
 */
import type { ConsigneeUpdate, OrderRecord } from './order'
import type { GeoResult, RegionNode, RegionPick } from './region'
import { RegExp } from '@/utils/rules'
import { regionFields } from './region'

export const receiveTimes = ['任意时间', '仅工作日', '仅休息日']

export interface ConsigneeForm extends Omit<ConsigneeUpdate, 'region' | 'address_longitude' | 'address_latitude'> {
  region: RegionPick
}

export function consigneeForm(order: Partial<OrderRecord>): ConsigneeForm {
  return {
    ship_name: order.ship_name ?? '',
    ship_mobile: order.ship_mobile ?? '',
    region: {
      province: order.ship_province ?? '',
      province_id: order.ship_province_id ?? '',
      city: order.ship_city ?? '',
      city_id: order.ship_city_id ?? '',
      county: order.ship_county ?? '',
      county_id: order.ship_county_id ?? '',
    },
    // older orders hold the word itself
    receive_time: !order.receive_time || order.receive_time === 'undefined' ? '' : order.receive_time,
    ship_addr: order.ship_addr ?? '',
    remark: order.remark ?? '',
  }
}

/** The back end wants the text "0" for a level that was not chosen. */
export function chosenRegion(regions: RegionNode[]): RegionPick {
  const fields = regionFields(regions)
  // `||` rather than `??`, since an empty text must become "0" too. The province gets no such
  // substitute.
  return { ...fields, city_id: fields.city_id || '0', county_id: fields.county_id || '0', town_id: fields.town_id || '0' }
}

/**
 * A region filled from an order has no town; without the default the name would end in
 * "undefined".
 */
export const regionName = ({ province, city, county, town = '' }: RegionPick) => province + city + county + town

export const consigneeRules = {
  ship_name: [{ required: true, message: '请输入姓名' }, { min: 2, message: '姓名不能少于2个字' }],
  ship_mobile: [{ required: true, message: '请输入手机号' }, { pattern: RegExp.mobile, message: '手机号码不正确' }],
  region: { validator: (region: RegionPick) => Boolean(region.province), message: '请选择配送地区' },
  receive_time: { required: true, message: '请选择送货时间' },
  ship_addr: [{ required: true, message: '请填写详细地址' }, { min: 5, max: 100, message: '详细地址为5～100个字符' }],
}

export function consigneeUpdate(form: ConsigneeForm, { location = '' }: Pick<GeoResult, 'location'>): ConsigneeUpdate {
  // "102.8,24.9" gives the longitude first, then the latitude. An empty location splits into [''],
  // so the longitude is already '' and only the latitude needs a default.
  const [address_longitude, address_latitude = ''] = location.split(',')
  return { ...form, address_longitude, address_latitude }
}
