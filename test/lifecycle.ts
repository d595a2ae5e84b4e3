/** A page's life-cycle hooks under test: they are kept, and `fire` calls them as the shell would. */

type Hook = (...args: unknown[]) => unknown
const hooks = new Map<string, Hook[]>()

const keep = (name: string) => (hook: Hook) => void hooks.set(name, [...hooks.get(name) ?? [], hook])

export const onLaunch = keep('launch')
export const onLoad = keep('load')
export const onShow = keep('show')
export const onHide = keep('hide')
export const onUnload = keep('unload')
export const onReady = keep('ready')
export const onPullDownRefresh = keep('pullDownRefresh')
export const onReachBottom = keep('reachBottom')
export const onBackPress = keep('backPress')
export const onPageScroll = keep('pageScroll')
export const onTabItemTap = keep('tabItemTap')

export const fire = (name: string, ...args: unknown[]) => Promise.all((hooks.get(name) ?? []).map(hook => hook(...args)))
export const forgetPage = () => hooks.clear()
