/*
 * Runs the offline cart against a started test backend and checks three things: what stays in
 * storage, what was sent and what the tab badge shows. Each test sets `answer` to steer the
 * server's replies, and `received` collects the requests. The first group works signed out, so the
 * badge counts the phone's lines; the second stores a user first, which makes `carNum` ask the
 * server.
 */
import type { Received } from '../../test/backend'
import { beforeEach, describe, expect, it } from 'vitest'
import { startBackend } from '../../test/backend'
import { shell } from '../../test/shell'

/**
 * Looked up at each request, so a test can replace it after the backend has started.
 */
let answer: (request: Received) => { status?: number, body?: unknown } | undefined | Promise<undefined>
const { received } = await startBackend(request => answer(request))
const { joinCart } = await import('./joinCart')
const { session } = await import('@/store/session')

const line = (sku_id: number | string, num: number, unit_id = 1) => ({ sku_id, num, unit_id })
const stored = () => (uni.getStorageSync('noLoginCart') || []) as ReturnType<typeof line>[]
const badge = () => shell.calls.findLast(([name]) => name === 'setTabBarBadge')?.[1].text
const sent = (method: string) => received.filter(call => call.method === method).map(call => (JSON.parse(call.body).cart_sku_list as ReturnType<typeof line>[]).map(({ sku_id, num }) => [sku_id, num]))

const serverCart = (...sku_list: object[]) => ({ body: { cart_list: [{ sku_list }], total_price: {} } })

beforeEach(() => {
  received.length = 0
  answer = () => undefined
  // The session holds its state in memory; without this the user of an earlier test would still
  // count as signed in.
  session.read()
})

describe('the offline cart', () => {
  it('adds up a SKU, by number or text, but only in the same unit', async () => {
    joinCart.init([line(7, 3)])
    joinCart.init([line('7', 2), line(7, 2, 5), line(8, 1)])
    // SKU 7 in unit 1 adds up to 3 + 2 = 5, its two pieces in unit 5 keep their own line, and the
    // badge totals 5 + 2 + 1 = 8.
    expect(stored().map(({ num, unit_id }) => [num, unit_id])).toEqual([[5, 1], [2, 5], [1, 1]])
    expect(badge()).toBe('8')
  })

  it('keeps a line without pieces and never counts below', () => {
    joinCart.init([line(7, 1)])
    joinCart.reduceSku('7')
    joinCart.reduceSku(7)
    expect(stored()).toEqual([line(7, 0)])
  })
})

describe('after the sign-in', () => {
  beforeEach(() => {
    uni.setStorageSync('noLoginCart', [line(7, 3), line(8, 1)])
    uni.setStorageSync('user', { shop_id: 1 })
    session.read()
  })

  it('raises what the server cart has, adds the rest and empties the phone', async () => {
    answer = ({ method }) => method === 'GET' ? serverCart(line('7', 4)) : undefined
    // two pages may both notice the sign-in
    await Promise.all([joinCart.joinCartFun(), joinCart.joinCartFun()])
    // 4 on the server plus 3 on the phone. There is one PUT and one POST because the second call
    // gets the promise of the first.
    expect(sent('PUT')).toEqual([[[7, 7]]])
    expect(sent('POST')).toEqual([[[8, 1]]])
    expect(stored()).toEqual([])
    expect(uni.getStorageSync('updateCartList')).toBe(true)
    await expect.poll(badge).toBe('4') // the server's count, not the phone's
  })

  it('keeps what the server refused, and only that', async () => {
    // The known SKU goes first and leaves the phone; the refusal of the POST then throws before
    // SKU 8 is dropped.
    answer = ({ method }) => method === 'GET' ? serverCart(line(7, 4)) : method === 'POST' ? { body: { code: 1, msg: '商品已下架' } } : undefined
    await joinCart.joinCartFun()
    expect(stored()).toEqual([line(8, 1)])
    expect(shell.toasts).toEqual(['商品已下架'])
  })

  it('keeps everything when the server cart can\'t be read', async () => {
    answer = () => ({ status: 500 })
    await joinCart.joinCartFun()
    expect(stored()).toHaveLength(2)
    // Just the failed read of the cart: nothing was sent, and without a write to storage the badge
    // isn't counted again.
    expect(received).toHaveLength(1)
  })
})
