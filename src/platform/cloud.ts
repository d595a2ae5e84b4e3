/** Calls a cloud function of the app's service space. A browser has none. */
export async function callCloud<T>(name: string, data: object): Promise<T> {
  // #ifdef APP-PLUS
  if (typeof uniCloud !== 'undefined')
    return (await uniCloud.callFunction({ name, data })).result as T
  // #endif
  throw new Error(`no cloud function ${name}`)
}
