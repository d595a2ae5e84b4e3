import type { SystemInfo } from '@/models/account'
import { querySpConfigParamList } from '@/api/baseApi'
import { isVek, sp_code } from '@/config/env'
import { onPush } from '@/platform/push'
import { blockScreenCapture, clearWebCache, installedVersion } from '@/platform/runtime'
import { session } from '@/store/session'
import { getItem, Keys, removeItem, setItem } from './cache'
import { joinChat } from './chat'
import { pushClient } from './pushClientId'
import { holdCalls } from './request'
import { open, relaunch } from './routes'
import { setEditionTabs } from './tabBar'
import { checkForUpdate, pendingUpdate } from './updateApp'
import { randomId } from './util'

/** How long the launch waits for the installed version; without an answer nothing is wiped. */
const versionWait = 800

function within<T>(time: number, work: Promise<T>): Promise<T | undefined> {
  return Promise.race([work.catch(() => undefined), new Promise<undefined>(resolve => setTimeout(resolve, time))])
}

/**
 * Storage of another version may mean something else to this one. The wipe is decided before
 * anything reads or writes storage, so that it never takes what this launch has stored.
 */
async function wipeAfterUpdate() {
  const installed = await within(versionWait, installedVersion())
  if (!installed?.versionCode)
    return
  if (String(getItem('versionBusinCode')) !== installed.versionCode) {
    void clearWebCache()
    uni.clearStorageSync()
  }
  setItem('versionBusinCode', installed.versionCode)
}

let asking: Promise<SystemInfo> | undefined

/** The edition's system parameters, under `systemInfo`; one request serves the launch and the first page. */
export const getSystemParams = () => asking ??= readSystemParams().finally(() => asking = undefined)

async function readSystemParams() {
  const { data } = await querySpConfigParamList({ sp_code })
  const system: SystemInfo = Object.fromEntries((data ?? []).map(row => [row.sp_config_param_code, row.sp_config_param_value]))
  session.setSystem(system)
  if (system.system_name)
    uni.setNavigationBarTitle({ title: system.system_name, fail: () => {} })
  return system
}

async function prepareStorage() {
  await wipeAfterUpdate()
  removeItem('updateAppClose')
  if (!getItem(Keys.uuid))
    setItem(Keys.uuid, randomId())
  session.read()
}

export async function launch() {
  const prepared = prepareStorage()
  holdCalls(prepared)
  await prepared

  if (isVek)
    blockScreenCapture()
  else onPush(data => pushClient.pushLink(data))
  setEditionTabs()
  getSystemParams().catch(() => {}) // the sign-in pages ask again when the name is missing

  if (!session.signedIn) {
    setItem('isGoLogin', true) // the calls of the page that is closing must not open a second one
    await relaunch('pages/login/login')
  }
  if (pendingUpdate())
    void open('pages/appUpdate/appIndex')
  else void checkForUpdate({ open: true })
  if (!session.signedIn)
    return
  void joinChat()
  // a sign-out later finds its page ready; the first screen comes first
  setTimeout(() => uni.preloadPage({ url: '/pages/login/login', fail: () => {} }), 5000)
}
