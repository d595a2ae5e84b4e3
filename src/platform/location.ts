/** A point in the coordinates of Chinese maps (GCJ-02). */
export interface Point { longitude: number, latitude: number }

/** Where the phone is. A browser tells its position some hundred metres beside the map's. */
export function position(): Promise<Point> {
  // #ifdef APP-PLUS
  return new Promise((resolve, reject) => uni.getLocation({ type: 'gcj02', altitude: true, geocode: true, isHighAccuracy: true, success: resolve, fail: reject }))
  // #endif
  // #ifndef APP-PLUS
  return new Promise((resolve, reject) => navigator.geolocation
    ? navigator.geolocation.getCurrentPosition(({ coords }) => resolve(coords), reject, { timeout: 8000, maximumAge: 60000 })
    : reject(new Error('no position')))
  // #endif
}

/** May the app know where it is? Asks the merchant when that is still open. */
export function mayLocate(): Promise<boolean> {
  // #ifdef APP-PLUS
  if (plus.os.name !== 'Android')
    return Promise.resolve(uni.getAppAuthorizeSetting().locationAuthorized !== 'denied')
  return new Promise(resolve => plus.android.requestPermissions(
    ['android.permission.ACCESS_FINE_LOCATION'],
    ({ granted }: { granted: string[] }) => resolve(granted.length > 0),
    () => resolve(false),
  ))
  // #endif
  // #ifndef APP-PLUS
  return position().then(() => true, () => false)
  // #endif
}
