/*
 * Starts the app from different stored states and checks which page opens, which stored values
 * survive and which device id the requests carry. The installed version comes from a mock whose
 * delay each case chooses, while the test backend answers the system settings after a random
 * pause. Every test fills storage before it calls `launch`, and those that depend on the session
 * read it again first.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest'
import { startBackend, token } from '../../test/backend'
import { shell } from '../../test/shell'

let versionAnswer: () => Promise<{ version: string, versionCode: string }>
// Replaces `installedVersion` alone. The inner arrow looks `versionAnswer` up at call time, so
// each test can set its own.
vi.mock('@/platform/runtime', async original => ({ ...await original<object>(), installedVersion: () => versionAnswer() }))

const later = <T>(value: T, time: number) => new Promise<T>(resolve => setTimeout(resolve, time, value))
const { received } = await startBackend(async ({ path }) => {
  if (!path.endsWith('querySpConfigParamList'))
    return
  // Up to 20 ms against the version's 5 ms: either answer may come first, and the outcome must be
  // the same.
  await later(0, Math.random() * 20)
  // The same code comes twice; the later value is the one expected in `session.system`.
  return { body: { code: 0, data: [['system_name', 'old'], ['system_name', 'Tovra']].map(([sp_config_param_code, sp_config_param_value]) => ({ sp_config_param_code, sp_config_param_value })) } }
})
const { launch } = await import('./launch')
const { get } = await import('./request')
const { session } = await import('@/store/session')

const keep = (values: Record<string, unknown>) => Object.entries(values).forEach(([key, value]) => uni.setStorageSync(key, value))
const tokens = { accessToken: token(999), refreshToken: token(9999) }
const stored = (key: string) => uni.getStorageSync(key)

beforeEach(() => {
  received.length = 0
  session.read()
})

describe('launch', () => {
  // Each row gives the storage before, the delay of the version answer in ms, and whether the
  // sign-in page opens and the stored id survives. The stored version may be the number 139 or the
  // text. With a delay of 2000 the new version goes unnoticed in this start, so the tokens stay.
  it.each([
    ['new install', {}, 5, { page: true, keeps: false }],
    ['same version, signed out', { versionBusinCode: 139, uuid: 'mine' }, 5, { page: true, keeps: true }],
    ['same version, signed in', { versionBusinCode: '139', uuid: 'mine', ...tokens }, 5, { page: false, keeps: true }],
    ['new version, signed in', { versionBusinCode: 138, uuid: 'mine', ...tokens }, 5, { page: true, keeps: false }],
    ['new version, no answer in time', { versionBusinCode: 138, uuid: 'mine', ...tokens }, 2000, { page: false, keeps: true }],
  ])('%s', async (_, before, delay, { page, keeps }) => {
    keep(before)
    session.read()
    versionAnswer = () => later({ version: '2', versionCode: '139' }, delay)
    // Not awaited yet, so that the next request falls into the middle of the start.
    const starting = launch()
    // the first page shows at once and asks for something
    const early = get('home', { token: true }).catch(() => {})
    await starting
    await early
    await vi.waitFor(() => expect(session.system.system_name).toBe('Tovra'))

    expect(shell.opened).toEqual(page ? [['reLaunch', '/pages/login/login']] : [])
    // "mine" has 4 characters, a newly made id 36.
    expect(stored('uuid')).toHaveLength(keeps && 'uuid' in before ? 4 : 36)
    // The early request counts too: it must not leave with an id that the start then replaces.
    expect(received.every(call => call.headers.uuid === stored('uuid'))).toBe(true)
    expect(Boolean(stored('accessToken'))).toBe(!page)
  })

  it('opens a pending update instead of asking for one', async () => {
    keep({ versionBusinCode: '139', ...tokens, updateAppParmas: { showUpdate: true }, updateAppClose: true })
    versionAnswer = async () => ({ version: '2', versionCode: '139' })
    await launch()
    expect(shell.opened).toEqual([['navigateTo', '/pages/appUpdate/appIndex']])
    // A removed key reads as the empty text.
    expect(stored('updateAppClose')).toBe('')
    expect(received.some(call => call.path.includes('appVersion'))).toBe(false)
  })
})
