import type { PageQuery } from '@/models/common'
import type { Filter, FilterField } from '@/models/filter'
import type { PageOfData } from '@/utils/answer'
import { onHide, onShow } from '@dcloudio/uni-app'
import { computed, onScopeDispose, proxyRefs, ref, shallowRef } from 'vue'
import { useAction } from '@/composables/useAction'
import { inData, usePagedList } from '@/composables/usePagedList'
import { session } from '@/store/session'
import { handOff } from '@/utils/handOff'
import { open } from '@/utils/routes'

export interface ListTab {
  name: string
  /** what the tab asks for: its state, its kind of records */
  query: Filter
  /** shows how many records wait there */
  counted?: boolean
  /** the fields of its filter drawer; none, no drawer */
  fields?: FilterField[]
}

/** The tab that another page has asked for; numbers and texts, and no tab that this list doesn't have. */
export function tabAt(index: unknown, tabs: number) {
  const number = Math.trunc(Number(index))
  return number > 0 ? Math.min(number, tabs - 1) : 0
}

/** A chosen state that another tab stands for leads there. */
export function tabFor(filter: Filter, tabs: ListTab[], current: number) {
  const fits = (index: number) => Object.entries(filter).every(([key, value]) =>
    !value || typeof tabs[index].query[key] !== 'string' || (tabs[index].query[key] as string).split(',').includes(String(value)))
  return fits(current) ? current : Math.max(tabs.findIndex((_, index) => fits(index)), 0)
}

const filled = (filter: Filter = {}) => Object.fromEntries(Object.entries(filter).filter(([, value]) => value !== '' && value !== undefined))

/**
 * A list of orders, after-sales requests or refunds: tabs with counts, a search over all of
 * them, and a filter of each tab's own. It is up to date whenever it shows. Other pages choose
 * the tab of a visit through `order_index`; the list itself never writes it, because several
 * lists read it and the way back from a page may lead to another one.
 */
export function useOrderList<T>(tabsNow: () => ListTab[], fetch: (query: PageQuery, tab: number) => Promise<PageOfData<T>>) {
  const tabs = shallowRef(tabsNow())
  const current = ref(0)
  const keyword = ref('')
  const filters = ref<Record<number, Filter>>({})
  const counts = ref<Record<number, number>>({})

  const list = usePagedList({
    fetch: (page_no, page_size) => fetch({
      page_no,
      page_size,
      ...tabs.value[current.value].query,
      ...filled(filters.value[current.value]),
      ...filled({ keyword: keyword.value }),
    }, current.value),
    rows: inData,
    answered: (_, page) => page === 1 && void count(),
  })

  /** Follows the rows: whatever has moved them has moved the counts. */
  let counting = 0
  async function count() {
    const mine = ++counting
    await Promise.all(tabs.value.map(async ({ counted, query }, index) => {
      if (!counted)
        return
      const answer = await fetch({ page_no: 1, page_size: 1, ...query }, index).catch(() => undefined)
      if (answer && mine === counting)
        counts.value[index] = answer.data_total
    }))
  }

  function choose(tab: number) {
    current.value = tab
    return list.reload()
  }

  function search(text: string) {
    keyword.value = text
    return list.reload()
  }

  function filterBy(filter: Filter) {
    const tab = tabFor(filter, tabs.value, current.value)
    filters.value[tab] = filter
    return choose(tab)
  }

  // a look at a row's page, a call or another app is no new visit: the tab stays
  let shown = false
  let away = false
  const { run: openPage } = useAction(async (route: string, query?: Record<string, unknown>) => {
    away = await open(route, query)
  })
  const leaveApp = () => away ||= shown
  uni.onAppHide(leaveApp)
  onScopeDispose(() => uni.offAppHide(leaveApp))
  onHide(() => shown = false)

  let shop = session.shopId
  onShow(() => {
    shown = true
    const moved = shop !== session.shopId
    shop = session.shopId
    tabs.value = tabsNow()
    const tab = tabAt(handOff('order_index').take() ?? (away ? current.value : 0), tabs.value.length)
    away = false
    return tab === current.value && !moved ? list.refresh() : choose(tab)
  })

  return proxyRefs({
    ...list,
    tabs: computed(() => tabs.value.map(({ name }, tab) => ({ name, count: counts.value[tab] }))),
    fields: computed(() => tabs.value[current.value].fields),
    filter: computed(() => filters.value[current.value] ?? {}),
    current,
    keyword,
    choose,
    search,
    filterBy,
    openPage,
  })
}

export type OrderList<T> = ReturnType<typeof useOrderList<T>>
