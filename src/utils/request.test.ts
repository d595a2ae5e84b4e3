/*
 * Runs `ajax` and its shorthands against a local back end that records the requests and answers as
 * the current test tells it. The request module builds its host list when it is loaded, so the
 * back end starts first and the modules follow by dynamic import. The tests share the session, the
 * recorded requests and `answer`; the shell's record of pages and toasts shows what the user would
 * see of a failure.
 */
import type { Received } from '../../test/backend'
import { beforeEach, describe, expect, it } from 'vitest'
import { startBackend, token } from '../../test/backend'
import { shell } from '../../test/shell'

type Answer = { status?: number, body?: unknown } | undefined
let answer: (request: Received) => Answer | Promise<Answer> = () => undefined
/**
 * The arrow function looks up `answer` at each request, so a test can replace it after the start.
 */
const { received, origin } = await startBackend(request => answer(request))
const { ajax, get, post } = await import('./request')
const { session } = await import('@/store/session')
const { ApiError } = await import('./answer')

function signIn(access: string, refresh = token(9999)) {
  uni.setStorageSync('accessToken', access)
  uni.setStorageSync('refreshToken', refresh)
  session.read()
}

beforeEach(() => {
  // Emptied in place, because the back end shares this same array.
  received.length = 0
  answer = () => undefined
  session.read()
})

describe('where and how a call goes', () => {
  // Only with a leading slash does `base` or `updateAPP` choose a host; without it the whole path
  // goes to the buyer host.
  it.each([
    ['/base/regions/5/children', '/base-host/regions/5/children'],
    ['base/regions/5/children', '/buyer/base/regions/5/children'],
    ['/updateAPP/sp/phone/appVersion', '/update/sp/phone/appVersion'],
    ['seller/goods', '/buyer/seller/goods'],
    ['/seller/goods', '/buyer/seller/goods'],
    [`${origin}/base-host/captchas`, '/base-host/captchas'],
  ])('%s goes to %s', async (url, path) => {
    await ajax({ url })
    expect(received[0].path).toBe(path)
  })

  it('sends a form, a query or JSON, and rewrites emoji on a copy', async () => {
    const form = { remark: '好😀', empty: undefined, lines: [{ id: 1 }], ids: [1, 2] }
    await post('a', { body: form })
    expect(Object.fromEntries(new URLSearchParams(received[0].body))).toEqual({ remark: '好&#128512;', lines: '[{"id":1}]', ids: '1,2' })
    expect(form.remark).toBe('好😀')

    // On a POST the query fields fill the body as well. In the GET further down, `params` take the
    // place of `data`, so `old` is dropped.
    await post('b', { query: { page: 1 }, json: true })
    expect([received[1].query.get('page'), received[1].body]).toEqual(['1', '{"page":1}'])

    await ajax({ url: 'c', method: 'get', params: { page: 1 }, data: { old: 1 } })
    expect(received[2].query.toString()).toBe('page=1')
  })

  it('carries the token only when asked to, and only to our own hosts', async () => {
    signIn(token(99))
    await get('open')
    await get('closed', { token: true })
    await get(`${origin}/elsewhere`, { token: true })
    expect(received.map(call => call.headers.authorization)).toEqual([undefined, session.accessToken, undefined])
  })

  // The id lies above 2^53, where a JavaScript number would lose its last digits, so it arrives as
  // text.
  it('keeps every digit of a long id', async () => {
    answer = () => ({ body: '{"id":1234567890123456789,"price":12.5,"n":3}' })
    expect(await get('goods')).toEqual({ id: '1234567890123456789', price: 12.5, n: 3 })
  })
})

describe('an expired access token', () => {
  it('is refreshed once for ten calls, and the new one is kept', async () => {
    const fresh = token(99, 'fresh')
    signIn(token(-5))
    answer = async ({ path }) => {
      if (!path.endsWith('/passport/token'))
        return
      // The delay keeps the refresh pending while the ten calls come in, so they all wait for the
      // one promise.
      await new Promise(resolve => setTimeout(resolve, 30))
      return { body: { accessToken: fresh } }
    }
    await Promise.all(Array.from({ length: 10 }, (_, index) => get(`list/${index}`, { token: true })))
    await get('later', { token: true })
    const calls = received.filter(call => !call.path.endsWith('/passport/token'))
    expect(received.length - calls.length).toBe(1)
    expect(calls.map(call => call.headers.authorization)).toEqual(Array.from({ length: 11 }).fill(fresh))
  })

  // A 401 refuses the refresh token and signs out; a 502 says nothing about it, so the session
  // stays. Either way the call itself fails without being sent.
  it.each([
    ['the server refuses', 401, false],
    ['the server is broken', 502, true],
  ])('when %s, signed in afterwards: %s %s', async (_, status, stays) => {
    signIn(token(-5))
    answer = ({ path }) => path.endsWith('/passport/token') ? { status, body: {} } : undefined
    await expect(get('list', { token: true })).rejects.toBeInstanceOf(ApiError)
    expect(session.signedIn).toBe(stays)
    expect(shell.opened).toHaveLength(stays ? 0 : 1)
  })

  // With no usable refresh token the expired access token is sent along and the server decides.
  it('goes out as it is when the refresh token has ended too', async () => {
    signIn(token(-5), token(-1))
    await get('list', { token: true })
    expect(received.map(call => call.path)).toEqual(['/buyer/list'])
  })
})

describe('a failed call', () => {
  // The first refusal sets `isGoLogin`, which bars a second sign-in page.
  it('signs out once and opens one sign-in page for five refusals', async () => {
    signIn(token(99))
    answer = () => ({ status: 403, body: {} })
    await Promise.allSettled(Array.from({ length: 5 }, () => get('list', { token: true })))
    expect(session.signedIn).toBe(false)
    expect(shell.opened).toEqual([['navigateTo', '/pages/login/login']])
    expect(shell.toasts).toEqual([])
  })

  it('signs nobody out when it belongs to an earlier token or to none', async () => {
    signIn(token(99, 'old'))
    answer = async () => {
      // A new sign-in while the call is under way: its token no longer equals the session's, so
      // the 403 signs nobody out.
      signIn(token(99, 'new'))
      return { status: 403, body: {} }
    }
    await expect(get('list', { token: true })).rejects.toThrow()
    await expect(get('open')).rejects.toThrow()
    expect(session.signedIn).toBe(true)
    expect(shell.opened).toEqual([])
  })

  // An empty list means no toast. A body with code 403 counts as shown all the same, while 404 and
  // 502 stay unshown.
  it.each([
    [400, { message: '库存不足' }, 'seller/trade', ['库存不足']],
    [401, { message: '无权操作' }, 'seller/trade', ['无权操作']],
    [500, { message: '出错了' }, 'seller/trade', ['出错了']],
    [500, { message: '出错了' }, 'seller/account/accountCashOut', ['提现失败，请联系管理员']],
    [400, { message: '货品添加失败' }, 'seller/goods/1', ['商品名称重复']],
    [400, { message: '别的' }, 'seller/goods/1', []],
    [400, { message: '没有权限', code: 403 }, 'seller/trade', []],
    [404, { message: '没有' }, 'seller/trade', []],
    [502, '<html>', 'seller/trade', []],
  ])('%i %j on %s shows %j', async (status, body, path, toasts) => {
    answer = () => ({ status, body })
    await expect(get(path)).rejects.toMatchObject({ statusCode: status, shown: toasts.length > 0 || (body as { code?: number }).code === 403 })
    expect(shell.toasts).toEqual(toasts)
  })
})
