import { beforeEach, expect, it, vi } from 'vitest'
import { startBackend } from '../../../test/backend'

const carrier = { number: { result: { code: 0, phoneNumber: '13900000001' } } as object | undefined, closed: 0 }
vi.mock('@/platform/cloud', () => ({ callCloud: async () => (carrier.number as { result: object }).result }))
vi.mock('@/platform/oneClickLogin', async (original) => {
  const platform = await original<typeof import('@/platform/oneClickLogin')>()
  return {
    ...platform,
    oneClickLogin: async () => {
      if (!carrier.number)
        throw new platform.CarrierError(platform.closedByUser)
      return { access_token: 't', openid: 'o' }
    },
    closeOneClickLogin: () => carrier.closed++,
  }
})
vi.spyOn(console, 'warn').mockImplementation(() => {})

let exist = false
let registration: object
const { received } = await startBackend(({ path }) => ({ body: path.includes('passport/mobile/') ? { exist } : registration }))
const { registerByCarrier } = await import('./registration')
const { session } = await import('@/store/session')
const sent = () => received.filter(call => call.path.endsWith('oneclick-login')).map(call => new URLSearchParams(call.body).get('mobile'))

beforeEach(() => {
  received.length = 0
  carrier.number = { result: { code: 0, phoneNumber: '13900000001' } }
  carrier.closed = 0
  exist = false
  registration = { code: 0, data: { member_id: 30, access_token: 'a', refresh_token: 'r', object_type_id: 3, invite_member_name: '陈业务' } }
  session.read()
})

it('registers the number that the carrier confirms', async () => {
  expect(await registerByCarrier()).toEqual({ step: 2, mobile: '139****0001', inviter: '你的邀请业务员：陈业务' })
  expect(session.applicant).toEqual({ memberId: 30, mobile: '13900000001' })
  expect([sent(), carrier.closed]).toEqual([['13900000001'], 1])
})

it('sends a number that has an account to the sign-in', async () => {
  exist = true
  expect(await registerByCarrier()).toEqual({ step: 4, mobile: '13900000001' })
  expect([sent(), carrier.closed]).toEqual([[], 1])
})

it.each([
  ['the merchant leaves the view', undefined, undefined],
  ['the carrier gives no number', { result: { code: 1, msg: '号码校验失败' } }, '号码校验失败'],
])('sends and stores nothing when %s', async (_, number, message) => {
  carrier.number = number
  const outcome = registerByCarrier()
  await (message ? expect(outcome).rejects.toThrow(message) : expect(outcome).resolves.toBeUndefined())
  expect([received.length, session.signedIn, carrier.closed > 0]).toEqual([0, false, true])
})

it('closes the view and signs nobody out when the registration is refused', async () => {
  registration = { code: 1, msg: '该手机号已注册', data: null }
  await expect(registerByCarrier()).rejects.toThrow('该手机号已注册')
  expect([uni.getStorageSync('accessToken'), carrier.closed]).toEqual(['', 1])
})
