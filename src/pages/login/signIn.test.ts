/*
 * Drives awaitsShop and enter against a fake back end whose answers each test fills in beforehand.
 * The first table checks which account records keep a number waiting for its shop. The second
 * group follows a sign-in to its end: either the home tab opens with the user stored, or an error
 * is thrown and nothing stays behind.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest'
import { startBackend } from '../../../test/backend'
import { shell } from '../../../test/shell'

const answers: Record<string, { status?: number, body?: unknown }> = {}
/**
 * The handler looks the answer up at each request, by the fourth piece of the path split at
 * slashes, so a test may set it after the start.
 */
const { received } = await startBackend(({ path }) => answers[path.split('/')[3]])
// Has to come before signIn is imported: in any environment but pro, awaitsShop answers false
// without asking.
vi.stubEnv('VITE_ENV', 'pro')
const { awaitsShop, enter } = await import('./signIn')
const { session } = await import('@/store/session')

const member = { access_token: 'a', refresh_token: 'r', uid: 7, mobile: '13800000007', shop_id: 101, founder: 1 }

beforeEach(() => {
  received.length = 0
  session.read()
  // Empties the object in place, since the handler holds on to this very one.
  Object.keys(answers).forEach(key => delete answers[key])
})

// Only is_clerk 0 lets a waiting number in. The refused case has no is_clerk at all and still
// waits, because undefined differs from 0.
it.each([
  ['a new number', null, false],
  ['no application', { is_clerk: 1, dow_center_apply_record_by_phone_vo: null }, false],
  ['under review', { is_clerk: 1, dow_center_apply_record_by_phone_vo: { dow_center_apply_state_id: 1 } }, true],
  ['refused', { dow_center_apply_record_by_phone_vo: { dow_center_apply_state_id: 3 } }, true],
  ['passed', { is_clerk: 1, dow_center_apply_record_by_phone_vo: { dow_center_apply_state_id: 2 } }, false],
  ['under review, signs in all the same', { is_clerk: 0, dow_center_apply_record_by_phone_vo: { dow_center_apply_state_id: 1 } }, false],
])('waits for a shop: %s', async (_, data, waits) => {
  answers.mobileShop = { body: { code: 0, data } }
  expect(await awaitsShop('13800000007')).toBe(waits)
})

describe('an answer to the sign-in', () => {
  // With a token in the answer, code 400 skips the check by agreed that would otherwise throw.
  it.each([0, 400])('with tokens and code %s leads to the home tab', async (code) => {
    answers.members = { body: { uid: 7, shop_id: 101 } }
    await enter({ code, data: member })
    expect(shell.opened).toEqual([['reLaunch', '/pages/index/index']])
    expect(session.user).toEqual({ uid: 7, shop_id: 101 })
  })

  // The first two cases fail in agreed and the third on the missing token, all before the user is
  // asked for. Only the last one reaches readUser, which puts its own message in place of the
  // failure's.
  it.each([
    ['a refusal', { code: 1, msg: '账号已停用', data: null }, '账号已停用'],
    ['code 400 without tokens', { code: 400, msg: '参数错误', data: {} }, '参数错误'],
    ['no tokens', { code: 0, data: {} }, '登录失败，请稍后重试'],
    ['a user record that is refused', { code: 0, data: member }, '获取用户信息失败'],
  ])('%s stores nothing and says why', async (_, answer, message) => {
    answers.members = { status: 403, body: { code: 403 } }
    await expect(enter(answer as never)).rejects.toThrow(message)
    expect(shell.opened).toEqual([])
    expect([session.signedIn, uni.getStorageSync('accessToken'), uni.getStorageSync('loginUid')]).toEqual([false, '', ''])
  })
})
