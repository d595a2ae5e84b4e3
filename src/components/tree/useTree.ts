import type { NodeSet, TreeNode } from '@/utils/tree'
import { computed, reactive, ref, shallowRef, watch } from 'vue'
import { buildTree, chosenRecords, countBelow, firstTicks, fold, isLeaf, search, tick, visibleRows } from '@/utils/tree'

export interface TreeOptions<T extends object> {
  range?: T[]
  idKey?: string
  rangeKey?: string
  multiple?: boolean
  /** inner rows have a box too */
  selectParent?: boolean
  /** folding a row folds everything below it */
  foldAll?: boolean
}

interface More<T extends object> {
  /** is this row open at first? */
  open: (node: TreeNode<T>, nodes: TreeNode<T>[]) => boolean
  /** ticked at first */
  ticked?: (node: TreeNode<T>) => boolean
  tickable?: (node: TreeNode<T>) => boolean
  /** shown ticked, and a tap changes nothing */
  fixed?: (node: TreeNode<T>) => boolean
  /** ticked exactly when everything below is */
  whole?: (node: TreeNode<T>) => boolean
}

export interface TreeRow {
  node: TreeNode
  leaf: boolean
  open: boolean
  /** can be ticked */
  box: boolean
  tick: 'check' | 'dash' | 'empty'
  /** the box only shows something */
  fixed: boolean
  /** chosen rows below a row that has no box to show it */
  count: number
}

/** What the views need of a tree, whatever its records are. */
export interface Tree {
  /** what is searched for */
  text: string
  rows: TreeRow[]
  long: boolean
  tapName: (node: never) => void
  tapBox: (node: never) => void
}

const someRows = 30

/** The state of a tree on screen. A new `range` starts it afresh, with the ticks that its records bring. */
export function useTree<T extends object>(options: TreeOptions<T>, more: More<T>) {
  const ticked = shallowRef<NodeSet<T>>(new Set())
  const open = shallowRef<NodeSet<T>>(new Set())
  const nodes = shallowRef<TreeNode<T>[]>([])
  const text = ref('')
  const found = shallowRef<ReturnType<typeof search<T>>>()

  const tickable = (node: TreeNode<T>) => more.tickable?.(node) ?? (options.selectParent || isLeaf(node))
  const rules = () => ({ multiple: options.multiple, tickable, whole: more.whole ?? (node => String(node.id) === '0') })

  function start() {
    nodes.value = buildTree(options.range ?? [], options.idKey, options.rangeKey)
    ticked.value = firstTicks(nodes.value, more.ticked ?? (node => Boolean((node.source as { checked?: unknown }).checked)), rules())
    open.value = new Set([...nodes.value.filter(node => more.open(node, nodes.value)), ...[...ticked.value].flatMap(node => node.parents)])
    text.value = ''
  }
  watch(() => [options.range, options.multiple, options.selectParent], start, { immediate: true })
  watch(text, () => found.value = text.value.trim() ? search(nodes.value, text.value.trim()) : undefined)

  const counts = computed(() => countBelow(nodes.value, ticked.value))
  const boxes = computed(() => countBelow(nodes.value, new Set(nodes.value.filter(tickable))))
  const rows = computed(() => visibleRows(nodes.value, found.value?.open ?? open.value, found.value?.only))

  function tickOf(node: TreeNode<T>) {
    const count = counts.value[node.index]
    const on = ticked.value.has(node)
    if (on && (count === boxes.value[node.index] || !options.multiple))
      return 'check'
    return options.multiple && (on || count) ? 'dash' : 'empty'
  }

  function look(node: TreeNode<T>): TreeRow {
    const box = tickable(node)
    const fixed = more.fixed?.(node) ?? false
    return {
      node,
      leaf: isLeaf(node),
      open: (found.value?.open ?? open.value).has(node),
      box,
      tick: fixed ? 'check' : tickOf(node),
      fixed,
      count: box ? 0 : counts.value[node.index],
    }
  }

  function toggle(node: TreeNode<T>) {
    if (found.value)
      found.value = { ...found.value, open: new Set(fold(nodes.value, found.value.open, node, options.foldAll)) }
    else open.value = fold(nodes.value, open.value, node, options.foldAll)
  }
  function tap(node: TreeNode<T>) {
    if (tickable(node) && !more.fixed?.(node))
      ticked.value = tick(nodes.value, ticked.value, node, rules())
  }

  return reactive({
    text,
    rows: computed(() => rows.value.map(look)),
    /** long trees are searched */
    long: computed(() => nodes.value.length > someRows),
    ticked: computed(() => [...ticked.value].map(node => node.source)),
    chosen: computed(() => chosenRecords(nodes.value, ticked.value, options.idKey, options.rangeKey)),
    start,
    tapName: (node: TreeNode<T>) => isLeaf(node) ? tap(node) : toggle(node),
    tapBox: tap,
  })
}
