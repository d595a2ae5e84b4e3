/*
 * Checks what the session leaves in storage after a sign-in, an application or a change of number,
 * in two editions of the app. Each test starts from storage filled with another account's data and
 * compares what is there afterwards, so a value left over from that account shows up as a failure.
 * The session is loaded anew for an edition, and some tests call read first so that it knows the
 * earlier account.
 */
import type { SellerUser, SignedInMember } from '@/models/account'
import { beforeEach, describe, expect, it, vi } from 'vitest'

/**
 * A key missing from this list escapes the comparisons with stored().
 */
const keys = ['accessToken', 'refreshToken', 'user', 'loginUid', 'shop_id', 'authentication', 'authentication2', 'loginState', 'userRoleCode', 'limit_code_list', 'menu_list', 'enterprise_info', 'last_login', 'sale_business_type_list', 'registerMemberId', 'applyBusinPhone']
/**
 * An empty string counts as absent, so removed keys drop out and toEqual can compare whole
 * snapshots.
 */
const stored = () => Object.fromEntries(keys.map(key => [key, uni.getStorageSync(key)]).filter(([, value]) => value !== ''))

/**
 * Resets the modules so that the session is evaluated again under the stubbed edition; storage
 * keeps its content between two calls.
 */
async function sessionOf(edition: string) {
  vi.stubEnv('VITE_EDITION', edition)
  vi.resetModules()
  return (await import('./session')).session
}

const member: SignedInMember = { uid: 7, mobile: '13800000007', founder: 3, last_login: null, shop_id: 101, access_token: 'a7', refresh_token: 'r7', limit_code_list: ['order'], menu_list: [1], face: 'face.png' }
const user: SellerUser = { uid: 7, shop_id: 101, nickname: '新开店' }
/**
 * Fields in more override the member's, even with undefined, which is how a test takes the token
 * away.
 */
const answer = (more: SignedInMember = {}) => ({ code: 0, data: { ...member, ...more } })
const withType = (enterprise_business_type_id: number) => ({ enterprise_id: 5, enterprise_business_type_id })

/** Everything that an owner with an application of their own may have left. */
const before = { accessToken: 'a1', refreshToken: 'r1', user: { uid: 1, shop_id: 9 }, loginUid: { uid: 1 }, shop_id: 9, authentication: 1, authentication2: 1, loginState: 2, userRoleCode: 1, limit_code_list: ['old'], menu_list: ['old'], enterprise_info: withType(1), last_login: 1, sale_business_type_list: ['old'], registerMemberId: 1, applyBusinPhone: '13800000001' }

beforeEach(() => Object.entries(before).forEach(([key, value]) => uni.setStorageSync(key, value)))

describe('a sign-in', () => {
  // founder, enterprise type → in zemo: authentication, userRoleCode; in vek: userRoleCode
  it.each([
    [0, undefined, 0, 6, 6],
    [0, 1, 1, 1, 2],
    [0, 2, 0, 6, 6],
    [0, 4, 2, 2, 2],
    [1, undefined, 1, 1, 2],
    [3, undefined, 3, 3, 2],
    [3, 1, 1, 1, 2],
    [3, 2, 3, 3, 2],
    [3, 4, 2, 2, 2],
    [4, 2, 4, 4, 2],
  ])('of founder %s in an enterprise of type %s stores all that belongs to it', async (founder, type, authentication, role, roleInVek) => {
    // Without a type the answer carries no enterprise_info, and the one stored before must vanish
    // too.
    const enterprise_info = type && withType(type)
    const sent = answer({ founder, ...(enterprise_info && { enterprise_info }) })
    const { access_token, refresh_token, ...data } = sent.data
    // What both editions store alike. The founder inside loginUid is the table's authentication
    // value, not the one sent: founder 3 in an enterprise of type 1 becomes 1, while data keeps
    // the 3.
    const usual = {
      accessToken: 'a7',
      refreshToken: 'r7',
      user,
      shop_id: 101,
      loginUid: { code: 0, ...data, founder: authentication, data },
      authentication2: 2,
      loginState: 1,
      limit_code_list: ['order'],
      menu_list: [1],
      ...(enterprise_info && { enterprise_info }),
    }
    expect(await (await sessionOf('zemo')).signIn(sent, async () => user)).toBe(true)
    expect(stored()).toEqual({ ...usual, authentication, userRoleCode: role, last_login: 2 })
    // Signs in on top of what the first edition has just stored, not on the initial data.
    expect(await (await sessionOf('vek')).signIn(sent, async () => user)).toBe(true)
    // Here authentication is 2 in every row, whatever the founder; the role is 2 as well, except 6
    // for founder 0 without an enterprise of type 1 or 4.
    expect(stored()).toEqual({ ...usual, authentication: 2, userRoleCode: roleInVek, last_login: 1 })
  })

  it('of a member without a shop takes nothing over from the account before', async () => {
    const session = await sessionOf('zemo')
    expect(await session.signIn(answer({ shop_id: null }), async () => user)).toBe(false)
    expect(stored()).toMatchObject({ accessToken: 'a7', registerMemberId: 7, applyBusinPhone: '13800000007' })
    // Needed beside toMatchObject, which ignores additional keys and would let leftovers pass.
    for (const key of ['user', 'shop_id', 'loginState', 'enterprise_info', 'sale_business_type_list'])
      expect(stored()).not.toHaveProperty(key)
  })

  it.each([
    ['no token', answer({ access_token: undefined }), async () => user],
    ['no user record', answer(), async () => { throw new Error('HTTP 500') }],
  ])('that fails with %s leaves the account before as it was', async (_, sent, readUser) => {
    // Loads the earlier account into memory, so that the test can see memory as well as storage
    // survive the failure.
    const session = await sessionOf('zemo')
    session.read()
    await expect(session.signIn(sent, readUser)).rejects.toThrow()
    expect(stored()).toEqual(before)
    expect([session.accessToken, session.user?.uid]).toEqual(['a1', 1])
  })

  it('reaches storage only when the user record is there', async () => {
    const session = await sessionOf('zemo')
    session.read()
    // While the user record is being read, the session already carries the new token but storage
    // still holds the old account. Writing earlier would leave a mixture behind if the reading
    // failed.
    await session.signIn(answer(), async () => {
      expect(session.accessToken).toBe('a7')
      expect(stored()).toEqual(before)
      return user
    })
  })
})

describe('an applicant', () => {
  it('gets no token of somebody else, and keeps their own', async () => {
    const session = await sessionOf('zemo')
    session.read()
    // The same member and number as in the stored application, so the tokens stay.
    session.applyAs(1, '13800000001')
    expect(stored()).toEqual(before)
    // A different member without tokens: everything of the earlier account goes, and just the new
    // application remains.
    session.applyAs(8, '13800000008')
    expect(stored()).toEqual({ registerMemberId: 8, applyBusinPhone: '13800000008' })
  })

  it('who binds another number is not the one who applied here before', async () => {
    const session = await sessionOf('zemo')
    session.read()
    const tokens = { access_token: 'a8', refresh_token: 'r8' }
    // This number matches the stored application, so its member id is kept; the next one doesn't,
    // and the id is emptied.
    session.bindMobile(tokens, '13800000001')
    expect(session.applicant.memberId).toBe(1)
    session.bindMobile(tokens, '13800000008')
    expect(session.applicant).toEqual({ memberId: '', mobile: '13800000008' })
  })
})
