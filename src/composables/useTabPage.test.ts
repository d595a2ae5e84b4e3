/*
 * Runs the tab page's composable outside a real page: the lifecycle hooks are collected in arrays
 * and called by hand, while chat and notices come from mutable fakes. Fake timers drive the poll
 * for the badge. Results are read from the calls the shell has recorded, and the session is filled
 * from storage before each case because nothing is drawn without a signed-in user.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { effectScope, nextTick } from 'vue'
import { Mode } from '@/models/account'
import { openMessages } from '@/models/workbench'
import { session } from '@/store/session'
import { setItem } from '@/utils/cache'
import { shell } from '../../test/shell'
import { useTabPage } from './useTabPage'

/**
 * Hoisted because `vi.mock` factories are lifted above the imports and would otherwise reach these
 * objects before they exist.
 */
const hooks = vi.hoisted(() => ({ show: [] as (() => void)[], hide: [] as (() => void)[] }))
vi.mock('@dcloudio/uni-app', () => ({ onPullDownRefresh: () => {}, onShow: (hook: () => void) => hooks.show.push(hook), onHide: (hook: () => void) => hooks.hide.push(hook) }))

const chat = vi.hoisted(() => ({ ready: true, unread: 0, asked: 0 }))
vi.mock('@/utils/chat', () => ({
  chatReady: () => {
    chat.asked++
    return chat.ready
  },
  unreadChats: () => chat.unread,
  onUnreadChats: () => {},
}))
const answer = vi.hoisted(() => ({ notices: async () => ({ data: 0 }) }))
vi.mock('@/api/shopHomeApi', () => ({ queryUnreadAll: () => answer.notices() }))

const run = async (list: (() => void)[]) => {
  for (const hook of list)
    hook()
  // The watcher reacts in the next tick; advancing by zero then lets the notices' promise settle.
  await nextTick()
  await vi.advanceTimersByTimeAsync(0)
}
/**
 * A badge call other than setting one counts as an empty text, so the last entry is what the tab
 * shows.
 */
const badges = () => shell.calls.filter(([name]) => name.endsWith('TabBarBadge')).map(([name, { text }]) => name === 'setTabBarBadge' ? text : '')

let scope: ReturnType<typeof effectScope>
beforeEach(() => {
  vi.useFakeTimers()
  Object.assign(chat, { ready: true, unread: 0, asked: 0 })
  answer.notices = async () => ({ data: 0 })
  // Fresh arrays, so hooks registered by an earlier case aren't called again.
  hooks.show = []
  hooks.hide = []
  setItem('accessToken', 'a')
  setItem('refreshToken', 'r')
  setItem('authentication2', Mode.Shop)
  session.read()
  scope = effectScope()
})
afterEach(() => {
  scope.stop()
  vi.useRealTimers()
})

it.each([
  ['chats and notices together', Mode.Shop, 5, 3, '8'],
  ['at most 99+', Mode.Shop, 120, 30, '99+'],
  ['nothing for nothing', Mode.Shop, 0, 0, ''],
  ['nothing on the goods tab of the enterprise', Mode.Enterprise, 5, 3, ''],
])('the badge shows %s', async (_, mode, unread, notices, text) => {
  session.setMode(mode)
  chat.unread = unread
  answer.notices = async () => ({ data: notices })
  scope.run(useTabPage)
  await run(hooks.show)
  expect(badges().at(-1)).toBe(text)
})

it('asks the connecting chat once a second however often the page shows, and not in the background', async () => {
  chat.ready = false
  scope.run(useTabPage)
  await run(hooks.show)
  await run(hooks.hide)
  await run(hooks.show)
  // The notices have been answered, but nothing is drawn until the chats can be counted.
  expect(badges()).toEqual([])

  chat.asked = 0
  await vi.advanceTimersByTimeAsync(5000)
  // Five seconds give five questions; a loop left over from the first show would double them.
  expect(chat.asked).toBe(5)

  await run(hooks.hide)
  chat.asked = 0
  await vi.advanceTimersByTimeAsync(5000)
  expect(chat.asked).toBe(0)

  chat.ready = true
  chat.unread = 2
  await run(hooks.show)
  expect(badges().at(-1)).toBe('2')
  // The successful draw has ended the poll, so no further question follows.
  chat.asked = 0
  await vi.advanceTimersByTimeAsync(5000)
  expect(chat.asked).toBe(0)
})

it('a mode change on screen lays the tabs out anew, and the messages open where they are then', async () => {
  scope.run(useTabPage)
  await run(hooks.show)
  await openMessages()
  session.setMode(Mode.Enterprise)
  // No hook is called: the mode change alone has to wake the watcher.
  await run([])
  await openMessages()
  expect(shell.opened).toEqual([
    ['switchTab', '/workbench_module/customer-service/message'],
    ['navigateTo', '/workbench_module/customer-service/messages'],
  ])
})
