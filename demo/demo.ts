import type { Member } from './members'
import { Hono } from 'hono'
import { areas } from './areas'
import { isExpired, memberOf } from './members'

/** What a handler may throw: an HTTP error as the back end sends it. */
export class Refusal extends Error {
  constructor(readonly status: number, message: string, readonly code = status) {
    super(message)
  }
}

export interface Call {
  /** the signed-in member; handlers registered with `open` must not read it */
  member: Member
  /** query and body fields together, as the back end reads them */
  input: Record<string, string>
  /** the JSON or form body alone: nested records, arrays */
  body: unknown
  params: Record<string, string>
  edition: string
}

type Handler = (call: Call) => unknown
type Register = (path: string, handler: Handler, options?: { open?: boolean }) => void
export interface Routes { get: Register, post: Register, put: Register, del: Register, demo: Demo }
export type Area = (routes: Routes) => void

interface Rule { match: string | RegExp, method?: string, answer?: { status: number, body?: unknown }, wait?: Promise<void> }

export type Demo = ReturnType<typeof createDemo>

/** State of one area in one demo: made when first asked for, gone with its demo. */
export function part<T>(seed: (demo: object) => T) {
  const kept = new WeakMap<object, T>()
  return (demo: object) => {
    if (!kept.has(demo))
      kept.set(demo, seed(demo))
    return kept.get(demo)!
  }
}

/** An id that no JavaScript number can hold, sent as a bare number like the back end does. */
// declared as functions here and below: areas call them while this module still loads
export function longId(digits: string) {
  return `long:${digits}`
}
const text = (body: unknown) => JSON.stringify(body ?? null).replace(/"long:(\d+)"/g, '$1')

export function createDemo({ delay = 0 } = {}) {
  const app = new Hono()
  const rules: Rule[] = []
  const demo = {
    app,
    /** every call in the order it came, for tests */
    calls: [] as { method: string, path: string, input: Record<string, string>, body: unknown }[],
    /** Fails or replaces answers until undone: `fail('seller/trade/orders', 500)`. */
    fail: (match: Rule['match'], status = 500, body: unknown = { code: status, message: '服务器开小差了' }, method?: string) => add({ match, method, answer: { status, body } }),
    /** Keeps answers back until the returned function is called. */
    hold(match: Rule['match'], method?: string) {
      let release = () => {}
      const undo = add({ match, method, wait: new Promise<void>(resolve => release = resolve) })
      return () => {
        undo()
        release()
      }
    },
  }

  function add(rule: Rule) {
    rules.push(rule)
    return () => void rules.splice(rules.indexOf(rule), 1)
  }

  const register = (method: string): Register => (path, handler, { open = false } = {}) => {
    app.on(method, `/${path.replace(/^\//, '').replace(/\{(\w+)\}/g, ':$1')}`, async (c) => {
      const type = c.req.header('content-type') ?? ''
      const files = type.includes('multipart') && await c.req.parseBody()
      const raw = method === 'GET' || files ? '' : await c.req.text()
      const body: unknown = files || (type.includes('json') ? JSON.parse(raw || '{}') : Object.fromEntries(new URLSearchParams(raw)))
      const input = { ...(body as Record<string, string>), ...c.req.query() }
      const called = c.req.path.slice(1)
      demo.calls.push({ method, path: called, input, body })

      const rule = rules.findLast(({ match, method: only }) => (!only || only === method) && (typeof match === 'string' ? called.includes(match) : match.test(called)))
      await rule?.wait
      if (delay)
        await new Promise(resolve => setTimeout(resolve, delay))
      const reply = (status: number, answer: unknown) => new Response(text(answer), { status, headers: { 'content-type': 'application/json' } })
      if (rule?.answer)
        return reply(rule.answer.status, rule.answer.body)

      const token = c.req.header('authorization') ?? ''
      const member = memberOf(demo, token)
      if (!open && (!member || isExpired(token)))
        return reply(403, { code: 403, message: '登录已失效' })
      try {
        const answer = await handler({ member: member!, input, body, params: c.req.param(), edition: c.req.header('business_client_type') ?? 'zemo' })
        return answer instanceof Response ? answer : reply(200, answer)
      }
      catch (error) {
        if (error instanceof Refusal)
          return reply(error.status, { code: error.code, message: error.message })
        console.error(method, called, error)
        return reply(500, { code: 500, message: '服务器开小差了' })
      }
    })
  }

  const routes: Routes = { get: register('GET'), post: register('POST'), put: register('PUT'), del: register('DELETE'), demo }
  for (const area of areas())
    area(routes)
  // calls of areas that the demo doesn't have yet
  app.all('*', (c) => {
    console.warn('demo: no answer for', c.req.method, c.req.path)
    return c.json({ code: 404, message: '暂无此接口' }, 404)
  })
  return demo
}

/* Answers as the back end shapes them */

export function ok(data: unknown = null) {
  return { code: 0, msg: 'success', data }
}

export function refuse(msg: string, code = 1) {
  return { code, msg, data: null }
}

const cut = <T>(rows: T[], page: number, size: number) => rows.slice((page - 1) * size, page * size)

/** page_no, page_size */
export function pageOfData<T>(rows: T[], { page_no = '1', page_size = '10' }: Record<string, string>) {
  return { data: cut(rows, +page_no, +page_size), page_no: +page_no, page_size: +page_size, data_total: rows.length }
}

/** page, limit */
export function pageOfList<T>(rows: T[], { page = '1', limit = '10' }: Record<string, string>, extra_data?: unknown) {
  return ok({ list: cut(rows, +page, +limit), total_row: rows.length, total_page: Math.ceil(rows.length / +limit), page_number: +page, extra_data })
}

/** page_no, page_size */
export function pageOfRecords<T>(rows: T[], { page_no = '1', page_size = '10' }: Record<string, string>) {
  return { records: cut(rows, +page_no, +page_size) }
}
