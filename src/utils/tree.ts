/* Trees to tick. A tree is one list of rows, depth first: a row is directly followed by everything below it. */

type Id = number | string

export interface TreeNode<T = object> {
  id: Id
  name: string
  source: T
  /** top first */
  parents: TreeNode<T>[]
  index: number
  /** where the rows below end */
  end: number
}

export type Nodes<T> = readonly TreeNode<T>[]
export type NodeSet<T> = ReadonlySet<TreeNode<T>>

export const isLeaf = (node: { index: number, end: number }) => node.end === node.index + 1
export const below = <T>(nodes: Nodes<T>, node: TreeNode<T>) => nodes.slice(node.index + 1, node.end)

export function buildTree<T extends object>(records: readonly T[], idKey = 'id', rangeKey = 'label'): TreeNode<T>[] {
  const nodes: TreeNode<T>[] = []
  const add = (records: readonly T[], parents: TreeNode<T>[]) => records.forEach((source) => {
    const record = source as Record<string, unknown> & { children?: T[] | null, child?: T[] | null }
    const node = { id: record[idKey] as Id, name: String(record[rangeKey] ?? ''), source, parents, index: nodes.length, end: 0 }
    nodes.push(node)
    add(record.children ?? record.child ?? [], [...parents, node])
    node.end = nodes.length
  })
  add(records, [])
  return nodes
}

/** The rows whose ancestors are all open. `only` leaves out what a search did not find. */
export function visibleRows<T>(nodes: Nodes<T>, open: NodeSet<T>, only?: NodeSet<T>) {
  const rows: TreeNode<T>[] = []
  for (let index = 0; index < nodes.length;) {
    const node = nodes[index]
    const found = !only || only.has(node)
    if (found)
      rows.push(node)
    index = found && open.has(node) ? index + 1 : node.end
  }
  return rows
}

/** Opens or folds a node. What was open below it stays open for the next time, unless `all` folds that too. */
export function fold<T>(nodes: Nodes<T>, open: NodeSet<T>, node: TreeNode<T>, all = false): NodeSet<T> {
  const next = new Set(open)
  if (!next.delete(node))
    return next.add(node)
  if (all)
    below(nodes, node).forEach(one => next.delete(one))
  return next
}

export interface TickRules<T> {
  /** false: one tick at a time, which only another one can move */
  multiple?: boolean
  /** has a box */
  tickable: (node: TreeNode<T>) => boolean
  /** ticked exactly when everything below is; the others are ticked with the first tick below and stay */
  whole: (node: TreeNode<T>) => boolean
}

function settle<T>(nodes: Nodes<T>, ticked: Set<TreeNode<T>>, node: TreeNode<T>, rules: TickRules<T>) {
  const boxes = below(nodes, node).filter(rules.tickable)
  if (!boxes.length)
    return // it stands for nothing but itself
  if (boxes.every(one => ticked.has(one)))
    ticked.add(node)
  else ticked.delete(node)
}

/** A tap on a box. It reaches everything below, whatever that held before, and the nodes above. */
export function tick<T>(nodes: Nodes<T>, ticked: NodeSet<T>, node: TreeNode<T>, rules: TickRules<T>): NodeSet<T> {
  if (!rules.multiple)
    return new Set([node])
  const on = !ticked.has(node)
  const next = new Set(ticked)
  for (const one of [node, ...below(nodes, node)].filter(rules.tickable)) {
    if (on)
      next.add(one)
    else next.delete(one)
  }
  for (const parent of node.parents.filter(rules.tickable).reverse()) {
    if (rules.whole(parent))
      settle(nodes, next, parent, rules)
    else if (on)
      next.add(parent)
  }
  return next
}

/** The ticks that a tree starts with, where the nodes that stand for a whole follow what is below them. */
export function firstTicks<T>(nodes: Nodes<T>, isTicked: (node: TreeNode<T>) => boolean, rules: TickRules<T>): NodeSet<T> {
  const ticked = new Set(nodes.filter(isTicked))
  if (rules.multiple)
    nodes.filter(node => rules.tickable(node) && rules.whole(node)).reverse().forEach(node => settle(nodes, ticked, node, rules))
  return ticked
}

/** How many rows below each row are ticked, by index. */
export function countBelow<T>(nodes: Nodes<T>, ticked: NodeSet<T>): number[] {
  const before = [0]
  nodes.forEach((node, index) => before.push(before[index] + Number(ticked.has(node))))
  return nodes.map(node => before[node.end] - before[node.index + 1])
}

/** Rows whose name holds the text, with their ancestors and all that is below them; `open` leads to each hit. */
export function search<T>(nodes: Nodes<T>, text: string) {
  const hits = nodes.filter(node => node.name.includes(text))
  const open = new Set(hits.flatMap(node => node.parents))
  return { open, only: new Set([...open, ...hits.flatMap(node => [node, ...below(nodes, node)])]) }
}

export type Chosen<T> = T & { parents: object[] }

/** The ticked records in the tree's order, each with the ids and names of its ancestors. */
export function chosenRecords<T>(nodes: Nodes<T>, ticked: NodeSet<T>, idKey = 'id', rangeKey = 'label'): Chosen<T>[] {
  return nodes.filter(node => ticked.has(node)).map(({ parents, source }) =>
    ({ parents: parents.map(({ id, name }) => ({ [idKey]: id, [rangeKey]: name })), ...source }))
}
