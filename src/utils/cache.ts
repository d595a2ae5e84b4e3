/** Storage keys that several units share. Keys through which pages hand values to each other: handOff.ts */
export const Keys = {
  uuid: 'uuid',
  wxopenid: 'wxopenid',
  unionid: 'unionid',
  openid: 'openid',
  user: 'user',
  wxauth: 'wxauth',
  loginResult: 'loginResult',
  accessToken: 'accessToken',
  searchHistory: 'searchHistory',
  refreshToken: 'refreshToken',
  site: 'site',
  h5LoginLastPage: 'h5LoginLastPage',
  oldUuid: 'oldUuid',
  addressObj: 'addressObj',
  noLoginCart: 'noLoginCart',
} as const

/** A missing key reads as the empty text; values keep their type and never expire. */
export function getItem<T = unknown>(key: string): T | '' {
  return uni.getStorageSync(key) as T | ''
}

/** A full storage must not stop the caller: the key keeps its earlier value. */
export function setItem(key: string, value: unknown) {
  try {
    uni.setStorageSync(key, value)
  }
  catch (error) {
    console.warn('storage refused', key, error)
  }
}

export function removeItem(key: string) {
  uni.removeStorageSync(key)
}
