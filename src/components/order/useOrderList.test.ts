/*
 * Checks how the order list picks its tab and when it drops its rows. The two pure helpers are
 * tested with tables of cases. The list itself runs in an effect scope, with page events fired by
 * hand, and each test stops its scope at the end.
 */
import type { SellerUser } from '@/models/account'
import { beforeEach, expect, it } from 'vitest'
import { effectScope } from 'vue'
import { session } from '@/store/session'
import { Refused } from '@/utils/answer'
import { handOff } from '@/utils/handOff'
import { fire, forgetPage } from '../../../test/lifecycle'
import { shell } from '../../../test/shell'
import { tabAt, tabFor, useOrderList } from './useOrderList'

const tabs = ['APPLY', 'PASS,STOCK_IN', 'COMPLETED'].map(state => ({ name: state, query: { state } }))
beforeEach(forgetPage)

// The last tab has index 2, so 9 is cut down to it; -1 and the NaN that 'x' gives both fall back
// to 0.
it.each([[undefined, 0], ['', 0], [0, 0], ['0', 0], [2, 2], ['2', 2], [9, 2], [-1, 0], ['x', 0]])('opens tab %s as %s', (index, tab) => {
  expect(tabAt(index, 3)).toBe(tab)
})

it.each([
  ['a state of another tab leads there', { state: 'COMPLETED' }, 0, 2],
  ['one of several states too', { state: 'STOCK_IN' }, 0, 1],
  ['dates alone stay', { state: '', start_time: 5 }, 1, 1],
  ['so does a state that no tab has', { other: 'ERROR' }, 1, 1],
])('%s', (_, filter, current, tab) => {
  expect(tabFor(filter, tabs, current)).toBe(tab)
})

it('shows the tab that a page asked for, the first one on a new visit, and the same one after a call', async () => {
  const asked: unknown[] = []
  const scope = effectScope()
  const list = scope.run(() => useOrderList(() => tabs, async ({ state }) => {
    asked.push(state)
    return { data: [{}], page_no: 1, page_size: 10, data_total: 1 }
  }))!
  handOff('order_index').leave('2')
  await fire('show')
  expect(list.current).toBe(2)
  expect(handOff('order_index').peek()).toBeUndefined()

  // The app's own hide event has to come before the page's: the list marks the visit as
  // interrupted only while it still counts as shown.
  const [, inBackground] = shell.calls.find(([name]) => name === 'onAppHide')!
  void (inBackground as unknown as () => void)()
  await fire('hide')
  await fire('show')
  expect(list.current).toBe(2)

  await list.openPage('order-module/order-details/order-details', { data: 'A' })
  expect(handOff('order_index').peek(), 'for the next list').toBeUndefined()
  await fire('hide')
  await fire('show')
  expect(list.current).toBe(2)

  // Neither a call nor an opened page came before this hide, so the next show is a new visit and
  // starts at the first tab.
  await fire('hide')
  await fire('show')
  expect(list.current).toBe(0)
  // One request per show: three for tab 2, then one for tab 0. No tab here is `counted`, so
  // counting adds none.
  expect(asked).toEqual(['COMPLETED', 'COMPLETED', 'COMPLETED', 'APPLY'])
  scope.stop()
})

it('shows no row of the shop that was left, not even when the new one can\'t be read', async () => {
  let failing = false
  const scope = effectScope()
  const list = scope.run(() => useOrderList(() => tabs, async () => {
    if (failing)
      throw new Refused('服务异常')
    return { data: [{}], page_no: 1, page_size: 10, data_total: 1 }
  }))!
  await fire('show')
  expect(list.rows).toHaveLength(1)
  failing = true
  // Within the same shop, a refresh that fails keeps the rows that are there.
  await fire('show')
  expect(list.rows).toHaveLength(1)
  session.enterShop({ shop_id: 7 } as SellerUser)
  await fire('show')
  expect(list.rows).toEqual([])
  scope.stop()
})
