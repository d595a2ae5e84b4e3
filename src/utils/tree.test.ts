/*
 * Checks the tree functions on small hand-made menus and on random trees. Each test builds its row
 * list with `tree`, passes the sets that `fold`, `tick` or `firstTicks` return on to the next
 * call, and compares ids. The random rounds state a rule that must hold after any series of taps;
 * the hand-made ones pin single cases.
 */
import type { NodeSet, TickRules, TreeNode } from './tree'
import { describe, expect, it } from 'vitest'
import { below, buildTree, chosenRecords, firstTicks, fold, isLeaf, search, tick, visibleRows } from './tree'

interface Menu { id: number | string, label: string, checked?: boolean, children?: Menu[] }

/**
 * The id is part of the label, so a search for one label also hits longer ids that begin the same
 * way.
 */
const menu = (id: Menu['id'], ...children: Menu[]): Menu => ({ id, label: `菜单${id}`, children })
const ids = (nodes: Iterable<TreeNode<Menu>>) => [...nodes].map(node => node.id)

/** every box, and the row "0" for all of them */
const roles: TickRules<Menu> = { multiple: true, tickable: () => true, whole: node => String(node.id) === '0' }
const regions: TickRules<Menu> = { multiple: true, tickable: () => true, whole: () => true }

function tree(...records: Menu[]) {
  const nodes = buildTree(records)
  // Ids are compared as text because the root is '0' while the others are numbers. An id that
  // isn't in the tree gives undefined in spite of the `!`.
  return { nodes, at: (id: Menu['id']) => nodes.find(node => String(node.id) === String(id))! }
}

/* The same random trees each time. */
let seed = 7
/**
 * The product stays below 2^53, so the arithmetic is exact. From 7 the first seed is 337897, and
 * `random(4)` gives 1. The tests share the seed: an added draw or a test run alone changes the
 * trees that follow.
 */
const random = (below: number) => (seed = (seed * 48271) % 2147483647) % below

function randomTree() {
  let id = 0
  // One to four nodes per level, and about two in three get children until depth runs out. `++id`
  // runs before the children grow, so ids are unique and follow the order of the rows.
  const grow = (depth: number): Menu[] => Array.from({ length: 1 + random(4) }, () => menu(++id, ...depth && random(3) ? grow(depth - 1) : []))
  return menu('0', ...grow(3))
}

describe('folding', () => {
  it('brings back the rows that were visible, whatever was tapped before', () => {
    for (let round = 0; round < 200; round++) {
      const { nodes } = tree(randomTree())
      let open: NodeSet<Menu> = new Set()
      for (let tap = 0; tap < 20; tap++)
        open = fold(nodes, open, nodes[random(nodes.length)])
      const node = nodes[random(nodes.length)]
      const again = fold(nodes, fold(nodes, open, node), node)
      // Rows are compared, not sets. A leaf may land in the open set too, which changes no row
      // because its `end` is the next index anyway.
      expect(ids(visibleRows(nodes, again))).toEqual(ids(visibleRows(nodes, open)))
    }
  })

  it('keeps an inner node folded that was folded before its parent', () => {
    const { nodes, at } = tree(menu(1, menu(2, menu(3)), menu(4)))
    const all = new Set(nodes)
    // Node 2 leaves the set first. Folding and opening 1 touches just 1, so 2 comes back folded
    // and 3 stays hidden.
    const opened = fold(nodes, fold(nodes, fold(nodes, all, at(2)), at(1)), at(1))
    expect(ids(visibleRows(nodes, opened))).toEqual([1, 2, 4])
    // With `all`, folding 1 also takes 2, 3 and 4 out; opening puts back 1 alone, so 2 shows
    // without its child.
    const folded = fold(nodes, fold(nodes, all, at(1), true), at(1), true)
    expect(ids(visibleRows(nodes, folded))).toEqual([1, 2, 4])
  })
})

describe('ticking', () => {
  it('moves the one tick of a single choice and never takes it away', () => {
    const { nodes, at } = tree(menu(1, menu(2), menu(3)))
    const rules = { ...roles, multiple: false }
    expect(ids(tick(nodes, new Set([at(2)]), at(2), rules))).toEqual([2])
    expect(ids(tick(nodes, new Set([at(2)]), at(3), rules))).toEqual([3])
  })

  it('ticks the menus above a menu, and leaves them when it goes', () => {
    const { nodes, at } = tree(menu('0', menu(1, menu(2), menu(3)), menu(4)))
    const one = tick(nodes, new Set(), at(2), roles)
    // 1 gets its tick from the first one below it. The row "0" stands for the whole and stays
    // empty, as 3 and 4 are not ticked.
    expect(ids(chosenRecords(nodes, one) as never)).toEqual([1, 2])
    expect(ids(tick(nodes, one, at(2), roles))).toEqual([1])
  })

  it('ticks "all" exactly when every other row is ticked', () => {
    for (let round = 0; round < 100; round++) {
      const { nodes, at } = tree(randomTree())
      // The draw may tick "0" itself; `firstTicks` then sets it right from the rows below it.
      let ticked = firstTicks(nodes, () => random(2) > 0, roles)
      for (let tap = 0; tap < 40; tap++) {
        // "0" is the single root, so everything after the first row lies below it.
        const rest = nodes.slice(1).every(node => ticked.has(node))
        expect(ticked.has(at(0))).toBe(rest)
        ticked = tick(nodes, ticked, nodes[random(nodes.length)], roles)
      }
    }
  })

  it('ticks a region exactly when everything in it is', () => {
    for (let round = 0; round < 100; round++) {
      const { nodes } = tree(randomTree())
      // Only leaves are drawn. The inner nodes get their ticks from `firstTicks`, which settles
      // them from the bottom up.
      let ticked = firstTicks(nodes, node => isLeaf(node) && random(2) > 0, regions)
      for (let tap = 0; tap < 20; tap++) {
        ticked = tick(nodes, ticked, nodes[random(nodes.length)], regions)
        for (const node of nodes.filter(node => !isLeaf(node)))
          expect(ticked.has(node)).toBe(below(nodes, node).every(one => ticked.has(one)))
      }
    }
  })

  it('ticks nothing that has no box', () => {
    const { nodes, at } = tree(menu(1, menu(2), menu(3)))
    // 1 has no box here, so the tap on 3 must not add it.
    expect(ids(tick(nodes, new Set(), at(3), { ...roles, tickable: isLeaf }))).toEqual([3])
  })
})

it('starts with whole branches ticked, where these have a box', () => {
  const { nodes } = tree(menu(1, menu(2), menu(3)), menu(4, menu(5)))
  const start = (tickable: TickRules<Menu>['tickable'], ...chosen: number[]) => ids(firstTicks(nodes, node => chosen.includes(Number(node.id)), { ...regions, tickable })).sort()
  // 1 follows its two ticked children; 4 stays out because 5 is not ticked.
  expect(start(() => true, 2, 3)).toEqual([1, 2, 3])
  expect(start(isLeaf, 2, 3)).toEqual([2, 3])
  // nothing in 4 can be chosen, so 4 speaks for itself
  expect(start(node => node.id !== 5)).toEqual([])
})

it('finds rows with the way to them and what is below', () => {
  const { nodes } = tree(menu(1, menu(25, menu(251)), menu(3)), menu(5))
  // The text hits 25 and 251, so `open` holds 1 and 25, and `only` leaves out 3 and 5.
  const { only, open } = search(nodes, '菜单25')
  expect(ids(visibleRows(nodes, open, only))).toEqual([1, 25, 251])
  expect(ids(visibleRows(nodes, new Set(), only))).toEqual([1])
})

it('hands over each chosen record with its ancestors, top first', () => {
  const category = { category_id: 3, name: '苹果', child: null }
  const nodes = buildTree([{ category_id: 1, name: '水果', child: [category] }], 'category_id', 'name')
  // The ancestor comes as id and name, without its `child` list, and is no record of its own
  // because it isn't ticked.
  expect(chosenRecords(nodes, new Set([nodes[1]]), 'category_id', 'name')).toEqual([{ ...category, parents: [{ category_id: 1, name: '水果' }] }])
})
