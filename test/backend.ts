import { createServer } from 'node:http'
import { afterAll, vi } from 'vitest'

export interface Received { method: string, path: string, query: URLSearchParams, headers: Record<string, string | string[] | undefined>, body: string }
type Answer = { status?: number, body?: unknown } | undefined

/**
 * A real HTTP server that the request layer is pointed at. Call it before importing anything
 * that reads the environment table, and import that with `await import(…)`.
 */
export async function startBackend(answer: (request: Received) => Answer | Promise<Answer>) {
  const received: Received[] = []
  const server = createServer(async (request, response) => {
    let body = ''
    for await (const part of request)
      body += part
    const url = new URL(request.url!, 'http://localhost')
    const call = { method: request.method!, path: url.pathname, query: url.searchParams, headers: request.headers, body }
    received.push(call)
    const { status = 200, body: text = { code: 0 } } = await answer(call) ?? {}
    response.writeHead(status, { 'content-type': 'application/json' }).end(typeof text === 'string' ? text : JSON.stringify(text))
  })
  await new Promise<void>(resolve => server.listen(0, '127.0.0.1', resolve))
  const { port } = server.address() as { port: number }
  const origin = `http://127.0.0.1:${port}`
  vi.stubEnv('VITE_API_BASE', `${origin}/base-host`)
  vi.stubEnv('VITE_API_BUYER', `${origin}/buyer`)
  vi.stubEnv('VITE_API_UPDATE', `${origin}/update`)
  vi.resetModules()
  afterAll(() => {
    server.closeAllConnections()
    server.close()
  })
  return { received, origin }
}

const encode = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url')
/** A token that ends so many seconds from now. */
export const token = (seconds: number, name = '') => `${encode({})}.${encode({ exp: Math.floor(Date.now() / 1000) + seconds, name })}.x`
