import { envConfig } from '@/config/env'

/** Calls a cloud function of the app's service space. A browser asks a stand-in, where there is one. */
export async function callCloud<T>(name: string, data: object): Promise<T> {
  // #ifdef APP-PLUS
  if (typeof uniCloud !== 'undefined')
    return (await uniCloud.callFunction({ name, data })).result as T
  // #endif
  // #ifndef APP-PLUS
  if (envConfig.cloudUrl) {
    const answer = await fetch(`${envConfig.cloudUrl}/${name}`, { method: 'POST', headers: { 'content-type': 'application/json' }, body: JSON.stringify(data) })
    if (answer.ok)
      return await answer.json() as T
  }
  // #endif
  throw new Error(`no cloud function ${name}`)
}
