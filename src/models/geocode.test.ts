/*
 * Checks how a geocoder's answer is split into region names, the rest of the address and a point;
 * each row overrides some fields of one complete answer and compares only those it names.
 */
import { expect, it } from 'vitest'
import { resolvedAddress } from './geocode'

const place = { province: '云南省', city: '昆明市', district: '呈贡区', province_code: '530000', city_code: '530100', adcode: '530114', formatted_address: '云南省昆明市呈贡区彩云南路18号', location: '102.801382,24.889275' }

// A level given as "[]" becomes '', so the joined names still match the formatted address. Where
// they don't occur in it, the whole text is kept as the address.
it.each([
  ['a street address', {}, { showAddr: '云南省昆明市呈贡区', address: '彩云南路18号', city: '昆明市', city_id: '530100', longitude: '102.801382', latitude: '24.889275' }],
  ['a district without a city', { city: '[]', formatted_address: '云南省呈贡区彩云南路18号' }, { showAddr: '云南省呈贡区', address: '彩云南路18号', city: '' }],
  ['a city without districts', { district: '[]', formatted_address: '云南省昆明市长安镇1号' }, { showAddr: '云南省昆明市', address: '长安镇1号', county: '' }],
  ['a province alone', { city: '[]', district: '[]', formatted_address: '云南省' }, { showAddr: '云南省', address: '' }],
  ['an address that names no region', { formatted_address: '彩云南路18号' }, { address: '彩云南路18号' }],
  ['a place without a point', { location: undefined }, { longitude: '', latitude: '' }],
])('reads %s', (_, geo, expected) => {
  expect(resolvedAddress({ ...place, ...geo })).toMatchObject(expected)
})
