/*
 * Checks that chosen regions and the flat fields of an address convert into each other without
 * loss, and that gaps end the list.
 */
import { describe, expect, it } from 'vitest'
import { regionFields, regionsOf, regionText } from './region'

/**
 * Grades follow the position, as `regionsOf` numbers them again from 1; other grades would break
 * the comparison on the way back.
 */
const [yunnan, kunming, chenggong, longcheng] = ['云南省', '昆明市', '呈贡区', '龙城街道'].map((local_name, index) => ({ id: index + 1, local_name, region_grade: index + 1 }))

describe('the region part of an address', () => {
  it('fills the levels that were chosen and empties the rest, so that no old town stays behind', () => {
    expect(regionFields([yunnan, kunming])).toEqual({ province: '云南省', province_id: 1, city: '昆明市', city_id: 2, county: '', county_id: '', town: '', town_id: '' })
  })

  it('gives a saved address back to the picker as it was chosen', () => {
    for (const chosen of [[yunnan], [yunnan, kunming, chenggong], [yunnan, kunming, chenggong, longcheng]])
      expect(regionsOf(regionFields(chosen))).toEqual(chosen)
    // saved without a city: nothing below the gap can be listed
    expect(regionsOf({ ...regionFields([yunnan]), county: '呈贡区', county_id: 3 })).toEqual([yunnan])
    // The text '0' counts as no id, because it is converted to a number first.
    expect(regionsOf({ ...regionFields([yunnan, kunming]), county: '', county_id: '0' })).toEqual([yunnan, kunming])
  })

  it('reads as one text', () => {
    expect(regionText([yunnan, kunming])).toBe('云南省 昆明市')
  })
})
