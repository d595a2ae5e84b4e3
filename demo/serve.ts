/*
 * Puts a demo behind Node's HTTP server. The listener translates paths under /demo into those the
 * demo registers, and can be used alone inside another server. `serveDemo` adds the static pages
 * next to it, so app and back end share one origin, and returns the demo so that a caller can
 * steer it while it runs.
 */
import type { IncomingMessage, ServerResponse } from 'node:http'
import type { Demo } from './demo'
import { existsSync, readFileSync, statSync } from 'node:fs'
import { createServer } from 'node:http'
import { extname, join, normalize } from 'node:path'
import { getRequestListener } from '@hono/node-server'
import { createDemo } from './demo'

/** Answers what lies below /demo; the demo itself knows its paths as the real back end does. */
export function demoListener(demo: Demo) {
  const listener = getRequestListener(demo.app.fetch)
  return (request: IncomingMessage, response: ServerResponse) => {
    // The slash is only looked at, not removed: '/demo/ip' becomes '/ip', while '/demonstration'
    // stays whole.
    request.url = request.url!.replace(/^\/demo(?=\/)/, '')
    return listener(request, response)
  }
}

const types: Record<string, string> = { '.html': 'text/html; charset=utf-8', '.js': 'text/javascript', '.css': 'text/css', '.png': 'image/png', '.svg': 'image/svg+xml', '.json': 'application/json' }

/** The built pages of one edition and a demo of their own, on any free port. */
export async function serveDemo(folder: string, { port = 0, delay = 0 } = {}) {
  const demo = createDemo({ delay })
  const answer = demoListener(demo)
  const server = createServer((request, response) => {
    if (request.url!.startsWith('/demo/'))
      return void answer(request, response)
    // `join` normalises, so pass `folder` in that form: './dist' would become 'dist' and fail the
    // prefix test below.
    const file = join(folder, normalize(decodeURIComponent(request.url!.split('?')[0])))
    const found = file.startsWith(folder) && existsSync(file) && statSync(file).isFile()
    // A missing file with an extension is a 404; a path without one gets index.html, so the app
    // can route it.
    if (!found && extname(file))
      return void response.writeHead(404).end()
    const page = found ? file : join(folder, 'index.html')
    response.writeHead(200, { 'content-type': types[extname(page)] ?? 'application/octet-stream' }).end(readFileSync(page))
  })
  // With port 0 the system picks the port, so the address is known only after listening has begun.
  await new Promise<void>(resolve => server.listen(port, '127.0.0.1', resolve))
  const address = server.address()
  return {
    demo,
    origin: `http://127.0.0.1:${typeof address === 'object' && address?.port}`,
    close() {
      // `close` waits for open connections, and a browser may keep some alive.
      server.closeAllConnections()
      return new Promise(resolve => server.close(resolve))
    },
  }
}
