import type { Id } from '@/models/common'
import type { NodeSet, TreeNode } from '@/utils/tree'
import { computed, reactive, ref, shallowRef, watch } from 'vue'
import { buildTree, chosenRecords, countBelow, firstTicks, fold, isLeaf, search, tick, visibleRows } from '@/utils/tree'

export interface TreeOptions<T extends object> {
  /** undefined: still loading */
  range?: T[]
  /** why there is nothing to show, and `@retry` to load it again */
  failed?: string
  onRetry?: () => void
  idKey?: string
  rangeKey?: string
  multiple?: boolean
  /** inner rows have a box too */
  selectParent?: boolean
  /** A tick is passed on to the rows above. Otherwise these are ticked when everything below them is. */
  withParents?: boolean
  /** folding a row folds everything below it */
  foldAll?: boolean
  /** Ids of the ticked records, as the page holds them. Without it the records' own `checked` counts at first. */
  chosen?: Id[]
}

interface More<T extends object> {
  /** is this row open at first? */
  open: (node: TreeNode<T>, nodes: TreeNode<T>[]) => boolean
  /** ticked at first */
  ticked?: (node: TreeNode<T>) => boolean
  tickable?: (node: TreeNode<T>) => boolean
  /** shown ticked, and a tap changes nothing */
  fixed?: (node: TreeNode<T>) => boolean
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
  state: '' | 'loading' | 'failed'
  failed?: string
  retry: () => void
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
  const rules = () => ({ multiple: options.multiple, tickable, whole: (node: TreeNode<T>) => !options.withParents || String(node.id) === '0' })

  function ticksNow() {
    const chosen = options.chosen && new Set(options.chosen.map(String))
    const isTicked = (node: TreeNode<T>) => chosen ? chosen.has(String(node.id)) : Boolean((node.source as { checked?: unknown }).checked)
    return firstTicks(nodes.value, more.ticked ?? isTicked, rules())
  }
  const wayTo = (ticks: NodeSet<T>) => [...ticks].flatMap(node => node.parents)

  function start() {
    nodes.value = buildTree(options.range ?? [], options.idKey, options.rangeKey)
    ticked.value = ticksNow()
    open.value = new Set([...nodes.value.filter(node => more.open(node, nodes.value)), ...wayTo(ticked.value)])
    text.value = ''
  }
  watch(() => [options.range, options.multiple, options.selectParent], start, { immediate: true })
  watch(() => options.chosen?.join(), () => {
    const now = ticksNow()
    // a page that hands back what it was told must not unfold what the merchant has folded
    if (now.size === ticked.value.size && [...now].every(node => ticked.value.has(node)))
      return
    ticked.value = now
    open.value = new Set([...open.value, ...wayTo(now)])
  })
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
    state: computed(() => options.range ? '' : options.failed ? 'failed' : 'loading'),
    failed: computed(() => options.failed),
    retry: () => options.onRetry?.(),
    /** long trees are searched */
    long: computed(() => nodes.value.length > someRows),
    ticked: computed(() => [...ticked.value].map(node => node.source)),
    chosen: computed(() => chosenRecords(nodes.value, ticked.value, options.idKey, options.rangeKey)),
    start,
    tapName: (node: TreeNode<T>) => isLeaf(node) ? tap(node) : toggle(node),
    tapBox: tap,
  })
}
