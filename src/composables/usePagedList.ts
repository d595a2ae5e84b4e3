import type { Ref } from 'vue'
import type { PageOfData, PageOfList, PageOfRecords } from '@/utils/answer'
import { onPullDownRefresh, onReachBottom } from '@dcloudio/uni-app'
import { computed, ref, shallowRef } from 'vue'
import { agreed, words } from '@/utils/answer'

/** Where the rows are, and how many the whole query has when the answer tells. */
interface Rows<T> { rows: T[], total?: number, last?: boolean }

export const inData = <T>(answer: PageOfData<T>): Rows<T> => ({ rows: answer.data ?? [], total: answer.data_total })
export const inDataList = <T>({ data }: PageOfList<T>): Rows<T> => ({ rows: data?.list ?? [], total: data?.total_row })
export const inRecords = <T>(answer: PageOfRecords<T>): Rows<T> => ({ rows: answer.records ?? [] })

interface Options<T, A> {
  size?: number
  fetch: (page: number, size: number) => Promise<A>
  rows: (answer: A) => Rows<T>
  /** false for a list inside a popup or a scroll view: it calls `reload` and `next` itself */
  page?: boolean
  /** false keeps the old rows on screen until the first page of a new query has come */
  clear?: boolean
  /** sees each answer in force: sums beside the rows */
  answered?: (answer: A, page: number) => void
}

const mostAtOnce = 100

export type ListState = 'loading' | 'failed' | 'empty' | 'more' | 'end'

/** A list that loads page by page as the merchant scrolls. */
export function usePagedList<T, A>({ size = 10, fetch, rows: rowsOf, page: onPage = true, clear = true, answered }: Options<T, A>) {
  const rows = shallowRef([]) as Ref<T[]>
  const total = ref(0)
  const loading = ref(false)
  const failed = ref('')
  const ended = ref(false)
  /** how many rows of the query have been read; rows removed in place move the rest up */
  let seen = 0
  let removed = 0
  /** answers of an overtaken query are dropped */
  let query = 0

  const state = computed<ListState>(() => {
    if (loading.value)
      return 'loading'
    if (failed.value)
      return 'failed'
    if (!ended.value)
      return 'more'
    return rows.value.length ? 'end' : 'empty'
  })

  async function load(from: number, count: number) {
    const mine = ++query
    const removedBefore = removed
    loading.value = true
    failed.value = ''
    const page = Math.floor(from / count) + 1
    try {
      const answer = agreed(await fetch(page, count))
      if (mine !== query)
        return
      const found = rowsOf(answer)
      const fresh = found.rows.slice(from % count)
      rows.value = from ? [...rows.value, ...fresh] : fresh
      total.value = found.total ?? rows.value.length
      ended.value = found.last ?? found.rows.length < count
      seen = page * count - (removed - removedBefore)
      answered?.(answer, page)
    }
    catch (error) {
      if (mine === query)
        failed.value = words(error) || '加载失败'
    }
    finally {
      if (mine === query)
        loading.value = false
    }
  }

  /** The first page of a new query. */
  async function reload() {
    ended.value = false
    seen = 0
    if (clear)
      rows.value = []
    await load(0, size)
  }

  /** Everything on screen once more, in one request: the merchant keeps the place in the list. */
  async function refresh() {
    const count = Math.max(1, Math.ceil(seen / size)) * size
    await load(0, count <= mostAtOnce ? count : size)
  }

  /** The next page, or the failed one again. */
  async function next() {
    if (!loading.value && !ended.value)
      await load(seen, size)
  }

  /** Takes a row away whose record has left this list, and keeps the next page from skipping one. */
  function remove(row: T) {
    const rest = rows.value.filter(other => other !== row)
    if (rest.length === rows.value.length)
      return
    rows.value = rest
    total.value--
    seen--
    removed++
    if (!rest.length)
      void next()
  }

  if (onPage) {
    onPullDownRefresh(() => void refresh().finally(uni.stopPullDownRefresh))
    onReachBottom(() => void next())
  }

  return { rows, total, state, failed, reload, refresh, next, remove }
}
