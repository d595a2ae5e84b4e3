/** The page shell as modules see it under test: storage in memory, real HTTP, everything else written down. */

interface Options {
  url?: string
  data?: string
  method?: string
  header?: Record<string, string>
  title?: string
  success?: (result: unknown) => void
  fail?: (error: unknown) => void
  complete?: () => void
  [key: string]: unknown
}

const storage = new Map<string, string>()
const listeners = new Map<string, Set<(value: unknown) => void>>()

export const shell = {
  /** page openings in order: [operation, address] */
  opened: [] as [string, string][],
  toasts: [] as string[],
  /** every other operation by name, with its options */
  calls: [] as [string, Options][],
  /** answers of operations that a test wants to decide, as `showModal: { confirm: true }` */
  answers: {} as Record<string, unknown>,
  pages: [{ route: 'pages/index/index' }] as { route: string }[],
  /** a route without a page: opening it fails */
  missing: '',
  // Lists are replaced, not emptied: read them through `shell`, as a reference kept from an
  // earlier test goes stale.
  reset() {
    storage.clear()
    listeners.clear()
    shell.opened = []
    shell.toasts = []
    shell.calls = []
    shell.answers = {}
    shell.missing = ''
    shell.pages = [{ route: 'pages/index/index' }]
  },
}

function request({ url = '', method = 'GET', header, data, success, fail, complete }: Options) {
  // `fetch` would send an undefined header as the text "undefined".
  const headers = Object.fromEntries(Object.entries(header ?? {}).filter(([, value]) => value !== undefined))
  // An error status such as 500 still goes to `success`; `fail` gets just the errors of `fetch`
  // itself. A GET must have no body, or `fetch` refuses it.
  fetch(url, { method, headers, body: method === 'GET' ? undefined : data })
    .then(async answer => success?.({ statusCode: answer.status, data: await answer.text(), header: Object.fromEntries(answer.headers) }), fail)
    .finally(complete)
}

const known: Record<string, unknown> = {
  request,
  // A missing key gives an empty text. Values pass through JSON, so a caller gets a copy and
  // changes to it don't reach the storage.
  getStorageSync: (key: string) => storage.has(key) ? JSON.parse(storage.get(key)!).value : '',
  setStorageSync: (key: string, value: unknown) => storage.set(key, JSON.stringify({ value })),
  removeStorageSync: (key: string) => storage.delete(key),
  clearStorageSync: () => storage.clear(),
  getSystemInfoSync: () => ({ platform: 'android', statusBarHeight: 20, screenHeight: 844, screenWidth: 390, windowWidth: 390, windowHeight: 844 }),
  showToast: ({ title = '' }: Options) => shell.toasts.push(title),
  // Listeners sit in a set: the same function added twice is called once.
  $on: (name: string, listener: (value: unknown) => void) => (listeners.get(name) ?? listeners.set(name, new Set()).get(name)!).add(listener),
  $off: (name: string, listener: (value: unknown) => void) => listeners.get(name)?.delete(listener),
  $emit: (name: string, value: unknown) => listeners.get(name)?.forEach(listener => listener(value)),
}

/**
 * These are written to `opened`; other operations without an entry in `known` go to `calls`.
 */
const opening = ['navigateTo', 'redirectTo', 'reLaunch', 'switchTab', 'navigateBack']

function operation(name: string) {
  return (options: Options = {}) => {
    // An empty `missing` switches this off. A failed opening is not written down, and `complete`
    // is not called for it.
    if (shell.missing && options.url?.includes(shell.missing))
      return options.fail?.({ errMsg: `${name}:fail page is not found` })
    if (opening.includes(name))
      shell.opened.push([name, options.url ?? ''])
    else shell.calls.push([name, options])
    // Runs before the operation returns, so a test must set its answer beforehand. Without one,
    // `success` gets an empty object.
    options?.success?.(shell.answers[name] ?? {})
    options?.complete?.()
  }
}

export function installShell() {
  Object.assign(globalThis, {
    uni: new Proxy(known, { get: (target, name: string) => target[name] ?? operation(name) }),
    // Looked up at each call, so that pages set by a test or by `reset` are seen.
    getCurrentPages: () => shell.pages,
    getApp: () => ({ globalData: {} }),
  })
}
