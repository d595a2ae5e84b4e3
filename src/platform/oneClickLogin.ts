export interface CarrierLogin { access_token: string, openid: string }

/** Why the carrier gave no number; without a code, this phone or browser has no carrier login at all. */
export class CarrierError extends Error {
  constructor(readonly code?: number | string, message = '一键登录不可用') {
    super(message)
  }
}

export const closedByUser = 30003

interface Failure { errCode?: number, code?: number, errMsg?: string }

// #ifdef APP-PLUS
const reason = ({ errCode, code, errMsg }: Failure) => new CarrierError(errCode ?? code, errMsg)
// #endif

/** Readies the carrier's view, so that it opens without a wait. */
export function prepareOneClickLogin(): Promise<void> {
  // #ifdef APP-PLUS
  return new Promise((resolve, reject) => uni.preLogin({ provider: 'univerify', success: () => resolve(), fail: failure => reject(reason(failure)) }))
  // #endif
  // #ifndef APP-PLUS
  return Promise.reject(new CarrierError())
  // #endif
}

/** Opens the carrier's view. It stays open after a confirmation: close it. */
export function oneClickLogin(univerifyStyle: UniNamespace.UniverifyStyle): Promise<CarrierLogin> {
  // #ifdef APP-PLUS
  return new Promise((resolve, reject) => uni.login({
    provider: 'univerify',
    univerifyStyle,
    success: ({ authResult }) => resolve(authResult as unknown as CarrierLogin),
    fail: failure => reject(reason(failure)),
  }))
  // #endif
  // #ifndef APP-PLUS
  void univerifyStyle
  return Promise.reject(new CarrierError())
  // #endif
}

/** Closes the carrier's sign-in view, if it is open. */
export function closeOneClickLogin() {
  // #ifdef APP-PLUS
  uni.closeAuthView()
  // #endif
}
