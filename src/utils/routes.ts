import { parseJson } from './json'
import { withQuery } from './path'
import { isTab } from './tabBar'

type Query = Record<string, unknown>

const target = (route: string, query?: Query) => {
  const address = withQuery(`/${route.replace(/^\//, '')}`, query)
  return { address, route: address.slice(1).split('?')[0] }
}

// named one by one: the browser build keeps only the shell's operations that it sees called
const shell = {
  navigateTo: (options: UniNamespace.NavigateToOptions) => uni.navigateTo(options),
  redirectTo: (options: UniNamespace.NavigateToOptions) => uni.redirectTo(options),
  reLaunch: (options: UniNamespace.NavigateToOptions) => uni.reLaunch(options),
  switchTab: (options: UniNamespace.NavigateToOptions) => uni.switchTab(options),
}

/** Ends when the page is there. A route without a page opens nothing and leaves the stack as it was. */
function go(how: keyof typeof shell, address: string) {
  return new Promise<boolean>(resolve => shell[how]({
    url: address,
    success: () => resolve(true),
    fail: () => {
      console.warn('no page at', address.split('?')[0])
      resolve(false)
    },
  }))
}

/**
 * Opens a page on top of this one, or switches to its tab when the tab bar shows it.
 * A tab page gets no query: leave what it needs in a hand-off.
 */
export function open(route: string, query?: Query) {
  const { address, route: name } = target(route, query)
  return isTab(name) ? go('switchTab', `/${name}`) : go('navigateTo', address)
}

/** Puts a page in this one's place. */
export function replace(route: string, query?: Query) {
  const { address, route: name } = target(route, query)
  return isTab(name) ? go('switchTab', `/${name}`) : go('redirectTo', address)
}

/** Closes every page first. */
export const relaunch = (route: string, query?: Query) => go('reLaunch', target(route, query).address)

export const switchTo = (route: string) => go('switchTab', target(route).address)

let leaving: unknown

/**
 * Back by `count` pages; on a page that was opened alone, to the home tab. A page leaves once:
 * a double tap must not take the one below with it.
 */
export async function back(count = 1): Promise<unknown> {
  const pages = getCurrentPages()
  const page = pages.at(-1)
  if (pages.length < 2)
    return switchTo('pages/index/index')
  if (page === leaving)
    return
  leaving = page
  setTimeout(() => leaving = undefined, 500)
  return new Promise(complete => uni.navigateBack({ delta: count, complete }))
}

/** A record from a query. Pages hand it over encoded once or twice, and a "%" in a name must survive. */
export function readRecord<T>(text?: string): T | undefined {
  for (let candidate = text, tries = 0; candidate && tries < 3; tries++) {
    try {
      return parseJson(candidate) as T
    }
    catch {
      try {
        candidate = decodeURIComponent(candidate)
      }
      catch {
        return undefined
      }
    }
  }
}
