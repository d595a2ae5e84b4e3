export interface PushData { payload?: string | object, aps?: unknown }

export function onPush(listener: (data: PushData) => void) {
  // #ifdef APP-PLUS
  uni.onPushMessage(({ data }) => listener(data as PushData))
  // #endif
  // #ifndef APP-PLUS
  // a browser has no push service; tests and the console dispatch the event themselves
  globalThis.addEventListener?.('push', event => listener((event as CustomEvent<PushData>).detail))
  // #endif
}

export function pushClientId(): Promise<string> {
  // #ifdef APP-PLUS
  return new Promise((resolve, reject) => uni.getPushClientId({ success: ({ cid }) => resolve(cid), fail: reject }))
  // #endif
  // #ifndef APP-PLUS
  return Promise.resolve('browser')
  // #endif
}

/** The push service counts the icon's badge itself; without this it comes back with the next message. */
export function clearPushBadge() {
  // #ifdef APP-PLUS
  plus.ios.import('GeTuiSdk').setBadge(0)
  // #endif
}
