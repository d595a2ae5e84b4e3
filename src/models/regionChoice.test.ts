/*
 * Checks that the three operations on a region tree agree with each other: cutting it down to a
 * choice, reading the lowest regions back out of a choice, and removing what others hold. The
 * tests pick lowest regions by id from one small country and compare the resulting trees as short
 * texts. The last one plays many rounds of edits on three groups that share the country, feeding
 * each result into the next round.
 */
import type { RegionNode } from './region'
import type { RegionChoice } from './regionChoice'
import { describe, expect, it } from 'vitest'
import { choiceOf, freeRegions, heldBy } from './regionChoice'

const region = (id: number, ...children: RegionNode[]): RegionNode => ({ id, local_name: `地区${id}`, children })
const country = [region(1, region(11, region(111), region(112)), region(12, region(121), region(122))), region(2, region(21)), region(3, region(31), region(32))]
const lowest = ['111', '112', '121', '122', '21', '31', '32']

/** a choice as text: whole regions by id, parts in brackets */
const read = (choice: RegionChoice[]): string => choice.map(({ id, isSelected, children }) => isSelected ? id : `${id}(${read(children ?? [])})`).join(' ')
const choice = (...ids: number[]) => choiceOf(new Set(ids.map(String)), country)
const free = (...taken: RegionChoice[][]) => freeRegions(country, heldBy(taken.flat(), country))
const show = (regions: RegionNode[]): string => regions.map(({ id, children }) => children?.length ? `${id}(${show(children)})` : id).join(' ')

describe('a choice of regions', () => {
  it('is whole where everything is chosen, and holds only what is chosen elsewhere', () => {
    expect(read(choice(111, 112, 121, 21))).toBe('1(11 12(121)) 2')
    expect(choice()).toEqual([])
  })

  it('comes back as it was saved, even when the platform has renamed or added regions since', () => {
    const saved = choice(111, 112, 121, 122, 31)
    // Province 1 was saved as whole, so the new 131 counts as held both before and now. That makes
    // the province unchanged, and its saved form comes back without 13.
    const grown = [region(1, ...country[0].children!, region(13, region(131))), ...country.slice(1)]
    const untouched = choiceOf(heldBy(saved, grown), grown, saved)
    expect(untouched).toEqual(saved)
    // and nothing is lost when the tree could not be loaded
    expect(choiceOf(heldBy(saved, []), [], saved)).toEqual(saved)
  })
})

describe('regions that others hold', () => {
  it('are not offered, whichever of the others holds them', () => {
    // Province 2 disappears because its one region is taken, and 11 because both of its regions
    // are, though by one holder; 12 keeps 122.
    expect(show(free(choice(21), choice(111, 112), choice(121)))).toBe('1(12(122)) 3(31 32)')
  })

  it('keep a province from counting as whole', () => {
    const rest = lowest.filter(id => id !== '111')
    expect(read(choiceOf(new Set(rest), country))).toBe('1(11(112) 12) 2 3')
  })

  it('never end up in two groups', () => {
    let seed = 3
    // The fixed seed repeats the same run each time, so a failure can be reproduced.
    const random = (below: number) => (seed = (seed * 48271) % 2147483647) % below
    const groups: RegionChoice[][] = [[], [], []]
    for (let round = 0; round < 300; round++) {
      const index = random(3)
      // The group's own regions are left out of what is taken, so it can keep or drop them.
      const taken = heldBy(groups.filter((_, other) => other !== index).flat(), country)
      // Matching whole numbers keeps 21 from being found inside 121.
      const offered = lowest.filter(id => show(freeRegions(country, taken)).match(/\d+/g)?.includes(id))
      groups[index] = choiceOf(new Set(offered.filter(() => random(2))), country, groups[index])
      const held = groups.flatMap(group => [...heldBy(group, country)])
      // Each group's set has no duplicates of its own, so a shorter joint set means two groups
      // share a region.
      expect(held).toHaveLength(new Set(held).size)
    }
  })
})
