/* What the app is told about itself, and what only the device's runtime can do. */

export interface Installed { version: string, versionCode: string }

export function installedVersion(): Promise<Installed> {
  // #ifdef APP-PLUS
  return new Promise((resolve, reject) => plus.runtime.appid
    ? plus.runtime.getProperty(plus.runtime.appid, ({ version, versionCode }) => resolve({ version: version ?? '', versionCode: String(versionCode ?? '') }))
    : reject(new Error('no runtime')))
  // #endif
  // #ifndef APP-PLUS
  return Promise.resolve({ version: '2.2.47', versionCode: '139' })
  // #endif
}

/** The edition's identity, as its manifest has it. */
export function appId(): string {
  // #ifdef APP-PLUS
  return plus.runtime.appid ?? ''
  // #endif
  // #ifndef APP-PLUS
  return ''
  // #endif
}

/** Ends with the clearing, or at once where there is no such cache. */
export function clearWebCache(): Promise<void> {
  // #ifdef APP-PLUS
  return new Promise(resolve => plus.cache.clear(() => resolve()))
  // #endif
  // #ifndef APP-PLUS
  return Promise.resolve()
  // #endif
}

export function quitApp() {
  // #ifdef APP-PLUS
  if (plus.os.name === 'Android')
    plus.runtime.quit()
  else plus.ios.import('UIApplication').sharedApplication().performSelector('exit')
  // #endif
}

/** Hands an address to the system: the app store, a download. */
export function openOutside(url: string, failed?: (reason: unknown) => void) {
  // #ifdef APP-PLUS
  plus.runtime.openURL(url, failed)
  // #endif
  // #ifndef APP-PLUS
  if (!window.open(url, '_blank', 'noopener'))
    failed?.('blocked')
  // #endif
}

export function setIconBadge(count: number) {
  // #ifdef APP-PLUS
  plus.runtime.setBadgeNumber(count)
  // #endif
}

export const isIos = () => uni.getSystemInfoSync().platform === 'ios'

/** The second edition's screens show loans and policies; they must not be captured. */
export function blockScreenCapture() {
  // #ifdef APP-PLUS
  uni.setUserCaptureScreen({ enable: false })
  // #endif
}
