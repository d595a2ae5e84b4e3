/*
 * Checks how a push message turns into a page, and when a page counts as a tab. Messages go
 * through the real `pushLink`, `open` and tab bar code, while the test shell records the calls,
 * opened pages and toasts. Before each test the session is put in enterprise mode and the tab bar
 * laid out to match, so a change to shop mode shows in both.
 */
import { beforeEach, describe, expect, it } from 'vitest'
import { Mode } from '@/models/account'
import { session } from '@/store/session'
import { shell } from '../../test/shell'
import { pushClient } from './pushClientId'
import { open } from './routes'
import { changeAppBottomMenu } from './tabBar'

/**
 * With `aps` the payload is JSON text inside JSON text, which `payloadOf` parses twice; without
 * it, once.
 */
const push = (message: object, aps?: boolean) => pushClient.pushLink(aps ? { payload: JSON.stringify(JSON.stringify(message)), aps: {} } : { payload: JSON.stringify(message) })
/**
 * The last call for an index wins. Integer keys come out ascending, so item 1 precedes item 3 in
 * whatever order they were set.
 */
const items = () => Object.values(Object.fromEntries(shell.calls.filter(([name]) => name === 'setTabBarItem').map(([, item]) => [item.index, item]))) as { text: string, visible: boolean }[]

beforeEach(() => {
  uni.setStorageSync('userRoleCode', 4)
  session.read()
  session.setMode(Mode.Enterprise)
  changeAppBottomMenu()
})

describe('push messages', () => {
  it('lay out the shop\'s tabs before they switch to the order tab', () => {
    expect(items().map(({ text, visible }) => [text, visible])).toEqual([['货品', false], ['报表', true]])
    push({ sendType: '61' })
    expect(items().map(({ text, visible }) => [text, visible])).toEqual([['消息', true], ['订单', true]])
    expect([shell.opened, session.mode]).toEqual([[['switchTab', '/pages/newsOrder/orderNews']], Mode.Shop])
  })

  // 75 names no mode and so leaves the current one; 62 and 76 have no route. For 63 the id travels
  // as `sn`, encoded once.
  it.each([
    [{ sendType: 63, id: 'a b&c' }, '/order-module/order-details/order_details_return?sn=a%20b%26c', Mode.Shop],
    [{ sendType: 73 }, '/workbench_module/productDetail?id=2&index=1&state=2', Mode.Enterprise],
    [{ sendType: 75 }, '/pages/workbench/applicationService', Mode.Enterprise],
    [{ sendType: 62 }, undefined, Mode.Enterprise],
    [{ sendType: 76 }, undefined, Mode.Enterprise],
  ])('%j opens %s in mode %i, on both systems', (message, address, mode) => {
    for (const ios of [false, true]) {
      shell.opened = []
      push(message, ios)
      expect([shell.opened, session.mode]).toEqual([address ? [['navigateTo', address]] : [], mode])
      session.setMode(Mode.Enterprise)
    }
  })

  it('ignores what is no message', () => {
    pushClient.pushLink({ payload: '{broken' })
    pushClient.pushLink({})
    expect(shell.opened).toEqual([])
  })
})

it('opens a page as a tab only while the tab bar shows it', () => {
  // `go` calls the shell before `open` returns, so nothing needs awaiting here.
  void open('pages/statement/statement')
  changeAppBottomMenu(Mode.Shop)
  void open('pages/statement/statement', { id: 1 })
  expect(shell.opened).toEqual([['switchTab', '/pages/statement/statement'], ['navigateTo', '/pages/statement/statement?id=1']])
})

it('leaves the pages as they are when a route has none', async () => {
  shell.missing = 'workbench_module/unbuilt'
  expect(await open('workbench_module/unbuilt', { id: 1 })).toBe(false)
  expect([shell.opened, shell.toasts]).toEqual([[], []])
})
