import type { RegionNode } from './region'

/** A set of regions, wholly or in part: the tree cut down to what is chosen. */
export interface RegionChoice extends RegionNode {
  /** 1 for a province */
  level?: number
  /** chosen as a whole, and then with everything in it */
  isSelected: boolean
  /** chosen, or something in it is */
  childSelect: boolean
  children?: RegionChoice[] | null
}

const idOf = (region: RegionNode) => String(region.id)
const within = (region: RegionNode) => region.children ?? []

const lowest = (region: RegionNode): string[] => within(region).length ? within(region).flatMap(lowest) : [idOf(region)]

/** The lowest regions that any of these choices holds. */
export function heldBy(choices: RegionChoice[], regions: RegionNode[]): Set<string> {
  const whole = new Set<string>()
  const note = (list: RegionChoice[]) => list.forEach((choice) => {
    if (choice.isSelected)
      whole.add(idOf(choice))
    note(choice.children ?? [])
  })
  note(choices)
  const held = (region: RegionNode): string[] => whole.has(idOf(region)) ? lowest(region) : within(region).flatMap(held)
  return new Set(regions.flatMap(held))
}

/** What is left to choose when others hold some regions. */
export function freeRegions(regions: RegionNode[], taken: ReadonlySet<string>): RegionNode[] {
  return regions.flatMap((region) => {
    if (!within(region).length)
      return taken.has(idOf(region)) ? [] : [region]
    const children = freeRegions(within(region), taken)
    return children.length ? [{ ...region, children }] : []
  })
}

function cut(region: RegionNode, held: ReadonlySet<string>, level = 1, parent_id: RegionNode['id'] = 0): RegionChoice {
  const all = within(region).map(child => cut(child, held, level + 1, region.id))
  const isSelected = all.length ? all.every(child => child.isSelected) : held.has(idOf(region))
  const children = all.filter(child => child.childSelect)
  return { ...region, level, parent_id, isSelected, childSelect: isSelected || children.length > 0, children }
}

/**
 * The choice that holds exactly these lowest regions. Provinces whose regions are those of
 * the choice before come back as they were saved, and so do those that the tree doesn't know.
 */
export function choiceOf(held: ReadonlySet<string>, regions: RegionNode[], before: RegionChoice[] = []): RegionChoice[] {
  const heldBefore = heldBy(before, regions)
  const known = new Set(regions.map(idOf))
  const chosen = regions.flatMap((region) => {
    const same = lowest(region).every(id => held.has(id) === heldBefore.has(id))
    const saved = same && before.find(choice => idOf(choice) === idOf(region))
    return saved || cut(region, held)
  })
  return [...chosen.filter(region => region.childSelect), ...before.filter(choice => !known.has(idOf(choice)))]
}
