/*
 * Gives each test a demo back end of its own and an `app` object that drives the page against it.
 * The fixture serves the build of the chosen edition, hands its helpers to the test and closes the
 * server afterwards. `signIn` only registers a script that fills storage when a document loads, so
 * it has to come before `open`. What `stored` wraps on the way in, `storage` unwraps on the way
 * out.
 */
import type { Page } from '@playwright/test'
import type { Demo } from '../demo/demo'
import { fileURLToPath } from 'node:url'
import { test as base, expect } from '@playwright/test'
import { members, shops, tokensFor } from '../demo/members'
import { codesOf } from '../demo/menus'
import { serveDemo } from '../demo/serve'

export interface Options { edition: 'zemo' | 'vek' }

export interface App {
  /** this test's own back end: hold, fail and look at its calls */
  demo: Demo
  edition: Options['edition']
  /** Opens a page, signed out unless `signIn` came first. */
  open: (route?: string) => Promise<void>
  /** Puts a member's sign-in state into storage, as the sign-in page leaves it. */
  signIn: (mobile?: string, mode?: 'shop' | 'enterprise') => Promise<void>
  storage: (key: string) => Promise<unknown>
  toast: (text: string | RegExp) => Promise<void>
  /** A picture of the screen for the developer's eyes: SHOTS=folder */
  shot: (name: string) => Promise<void>
}

const built = (edition: string) => fileURLToPath(new URL(`../dist/${edition}/browser`, import.meta.url))

/** What the shell's storage makes of a value in a browser. */
const stored = (value: unknown) => typeof value === 'string' ? value : JSON.stringify({ type: value === null ? 'null' : typeof value, data: value })

/**
 * The number has to belong to one of the demo's members; an unknown one makes the helper throw.
 */
function signedIn(demo: Demo, mobile: string, mode: 'shop' | 'enterprise', vek: boolean) {
  const member = members(demo).find(one => one.mobile === mobile)!
  const { access_token, refresh_token } = tokensFor(member)
  const { password: _, enterprise, ...user } = member
  const type = enterprise?.enterprise_business_type_id
  // The business type decides first: type 1 gives 1, type 4 gives 2. Otherwise, and without an
  // enterprise, the member's own value stays.
  const founder = type === 1 ? 1 : type === 4 ? 2 : member.founder
  const enterprise_info = enterprise && { ...enterprise, shops }
  const login = { ...user, enterprise_info, limit_code_list: codesOf(member) }
  // `userRoleCode` depends on the edition: a founder of 4 gives 4 in zemo and 2 in vek, while 0
  // gives 6 in both.
  return {
    accessToken: access_token,
    refreshToken: refresh_token,
    user,
    shop_id: user.shop_id,
    loginUid: { ...login, founder, data: login },
    authentication: vek ? 2 : founder,
    authentication2: mode === 'shop' ? 2 : 1,
    loginState: mode === 'shop' ? 1 : 2,
    userRoleCode: founder === 0 ? 6 : vek ? 2 : founder,
    limit_code_list: login.limit_code_list,
    enterprise_info,
    last_login: 1,
    versionBusinCode: '139',
    uuid: 'e2e-device-000000000000000000000000',
  }
}

export const test = base.extend<{ app: App } & Options>({
  edition: ['zemo', { option: true }],
  app: async ({ page, edition }, use) => {
    const { demo, origin, close } = await serveDemo(built(edition))
    await use({
      demo,
      edition,
      open: async (route = '') => void await page.goto(`${origin}/${route && `#/${route}`}`),
      async signIn(mobile = '13800000001', mode = 'shop') {
        // Empty values are dropped, so their keys are missing from storage instead of holding a
        // text for nothing.
        const state = Object.entries(signedIn(demo, mobile, mode, edition === 'vek')).filter(([, value]) => value !== undefined && value !== null)
        await page.addInitScript((entries) => {
          // The script runs at every load of a document. Without this flag a reload would put back
          // what the page or the test has changed or removed since.
          if (sessionStorage.getItem('seeded'))
            return
          sessionStorage.setItem('seeded', '1')
          // A string goes in unchanged, while 101 becomes {"type":"number","data":101}.
          for (const [key, value] of entries)
            localStorage.setItem(key, value)
        }, state.map(([key, value]) => [key, stored(value)] as const))
      },
      storage: (key: string) => page.evaluate((name) => {
        const text = localStorage.getItem(name)
        try {
          // A missing key gives null. Text that isn't JSON comes back as it is, but a text of
          // digits comes back as a number.
          const value = JSON.parse(text ?? 'null')
          return value && typeof value === 'object' && 'data' in value ? value.data : value
        }
        catch {
          return text
        }
      }, key),
      toast: text => expect(page.locator('uni-toast')).toContainText(text),
      async shot(name) {
        if (process.env.SHOTS)
          await page.screenshot({ path: `${process.env.SHOTS}/${name}-${edition}.png` })
      },
    })
    await close()
  },
})

export { expect, type Page }
