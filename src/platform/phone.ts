/** May the app place calls? Asks the merchant when that is still open. */
function mayCall(): Promise<boolean> {
  // #ifdef APP-PLUS
  if (plus.os.name === 'Android') {
    return new Promise(resolve => plus.android.requestPermissions(
      ['android.permission.CALL_PHONE'],
      ({ granted }: { granted: string[] }) => resolve(granted.length > 0),
      () => resolve(false),
    ))
  }
  // #endif
  return Promise.resolve(true)
}

/** Gives false when the merchant doesn't let the app use the phone. */
export async function call(phoneNumber: string) {
  const allowed = await mayCall()
  if (allowed)
    uni.makePhoneCall({ phoneNumber, fail: () => {} })
  return allowed
}
