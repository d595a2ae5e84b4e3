/*
 * Asks the update service whether a newer version exists and keeps the offer in storage.
 * `checkForUpdate` sends a record of the device and stores what comes back; `pendingUpdate` and
 * `takeUpdate` read it from there. The two storage entries are the shared state: a waiting offer
 * or a declined one stops further questions.
 */
import { appDeviceInit, appVersion } from '@/api/appUpdateApi'
import { envConfig, isVek } from '@/config/env'
import { installedVersion } from '@/platform/runtime'
import { getItem, removeItem, setItem } from './cache'
import { askOutside } from './request'
import { open } from './routes'

/** A newer version that the update service offers. */
export interface appUpdateInfo {
  url: string
  isMust: boolean
  versionName: string
  showUpdate: boolean
  /** HTML */
  update_content: string
}

const { sign, ipLookup, fallbackIp } = envConfig.update

/**
 * A stored `false`, as `declineUpdate` leaves it, counts as no offer.
 */
export const pendingUpdate = () => getItem<appUpdateInfo | false>('updateAppParmas') || undefined

/**
 * Reads before it removes, so a second call gets undefined.
 */
export function takeUpdate() {
  const offer = pendingUpdate()
  removeItem('updateAppParmas')
  return offer
}

/** Closed for this run of the app; the next launch asks again. */
export function declineUpdate() {
  setItem('updateAppParmas', false)
  setItem('updateAppClose', true)
}

/**
 * Takes the first dotted address out of whatever text the lookup returns; undefined when there is
 * none.
 */
const ownAddress = async () => /\d{1,3}(?:\.\d{1,3}){3}/.exec(String(await askOutside(ipLookup)))?.[0]

/**
 * Resolves on failure as well, with undefined, which the record turns into 'wifi'.
 */
const network = () => new Promise<string | undefined>(resolve => uni.getNetworkType({
  success: ({ networkType }) => resolve(networkType),
  fail: () => {
    uni.showModal({ content: '获取失败！', showCancel: false })
    resolve(undefined)
  },
}))

/** What the device tells in time; the record doesn't wait longer. */
const soon = <T>(answer: Promise<T>) => Promise.race([answer.catch(() => undefined), new Promise<undefined>(resolve => setTimeout(resolve, 3000))])

async function deviceRecord() {
  // The two slow questions run side by side, so together they cost three seconds at most.
  // `installedVersion` has no such limit, and its failure ends the whole check.
  const [system, installed, ip, netWorkStatus] = await Promise.all([
    uni.getSystemInfoSync(),
    installedVersion(),
    ipLookup ? soon(ownAddress()) : undefined,
    soon(network()),
  ])
  const platform = system.platform || 'android'
  return {
    appKey: envConfig.appKey,
    deviceId: system.deviceId || '111',
    ip: ip ?? fallbackIp,
    regional: '中国|0|上海|上海市|电信',
    netWorkStatus: netWorkStatus ?? 'wifi',
    platform: platform[0].toUpperCase() + platform.slice(1),
    screenInfo: `${system.screenWidth}*${system.screenHeight}`,
    brand: system.deviceBrand ?? '',
    versionName: installed.version,
    versionCode: installed.versionCode,
    interfaceType: '1',
    interfaceTypeName: '初始化',
    osVersion: system.osVersion,
    sdkVersion: system.SDKVersion,
  }
}

/** Asks the update service for a newer version; an offer is kept, and opened when asked to. */
export async function checkForUpdate({ open: show = false } = {}) {
  // `pendingUpdate` can't tell a declined offer from none, so the second entry is needed to keep
  // quiet after a refusal.
  if (isVek || pendingUpdate() || getItem('updateAppClose'))
    return
  try {
    const body = { data: await deviceRecord(), sign }
    const answer = appVersion(body)
    // Sent while the version request is under way; its failure is dropped and does not affect the
    // offer.
    appDeviceInit(body).catch(() => {})
    const { repCode, repData } = await answer
    if (repCode !== '0000' || !repData?.showUpdate)
      return
    const offer: appUpdateInfo = {
      url: repData.downloadUrl ?? '',
      isMust: Boolean(repData.mustUpdate),
      versionName: String(repData.versionCode ?? ''),
      showUpdate: true,
      update_content: repData.updateLog ?? '',
    }
    // Stored before the page opens, so the offer can be read from the first moment.
    setItem('updateAppParmas', offer)
    if (show)
      void open('pages/appUpdate/appIndex')
  }
  catch {
    // Failures of the device record end here too, so callers get no rejection from them.
    console.warn('no answer about a newer version')
  }
}
