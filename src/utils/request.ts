import { Base64 } from 'js-base64'
import { envConfig, sp_code } from '@/config/env'
import { session } from '@/store/session'
import { ApiError, refusal } from './answer'
import { getItem, Keys, setItem } from './cache'
import { parseJson } from './json'
import { queryText, withQuery } from './path'
import { formatParams } from './util'

export const Method = { GET: 'GET', POST: 'POST', PUT: 'PUT', DELETE: 'DELETE' } as const

export interface ajaxOptions {
  url: string
  /** any letter case; GET when missing */
  method?: string
  /** the body; the query of a GET */
  data?: object
  /** the query whatever the method; one with fields also takes the place of `data` */
  params?: object
  needToken?: boolean
  /** the body goes as JSON, else form-encoded */
  isJson?: boolean
  /** to the local mock service; in development only */
  isMock?: boolean
}

const { api } = envConfig
const absolute = /^[a-z][a-z\d+.-]*:\/\//i
const development = import.meta.env.DEV || envConfig.env === 'dev'

function addressOf({ url, isMock }: ajaxOptions) {
  if (absolute.test(url))
    return url
  const [, segment, rest] = /^\/(base|updateAPP)(\/.*)$/.exec(url) ?? [undefined, '', url]
  const base = isMock && development && envConfig.mockApi
    ? envConfig.mockApi
    : { base: api.base, updateAPP: api.updateAPP }[segment] ?? api.buyer
  return `${base.replace(/\/$/, '')}/${rest.replace(/^\//, '')}`
}

const own = [api.base, api.buyer, api.activeUrl, api.updateAPP].filter(Boolean)
/** The access token goes to our own hosts only, whatever address a caller built. */
const isOwn = (address: string) => own.some(host => address === host || address.startsWith(`${host.replace(/\/$/, '')}/`))
const bare = (address: string) => address.split('?')[0]

interface Answer { statusCode: number, body: unknown }

function send(url: string, method: string, header: Record<string, string>, data?: string) {
  return new Promise<Answer>((resolve, reject) => uni.request({
    url,
    method: method as 'GET',
    header,
    data,
    dataType: 'text', // parsed here: the shell's own parser changes long ids
    timeout: 60000,
    success: ({ statusCode, data }) => resolve({ statusCode, body: parsed(data) }),
    fail: () => reject(new ApiError(0, undefined, bare(url))),
  }))
}

function parsed(data: unknown) {
  if (typeof data !== 'string')
    return data
  try {
    return data && parseJson(data)
  }
  catch {
    return data
  }
}

function headers(isJson?: boolean) {
  return {
    'client': 'MINI',
    'clientType': 'UNIAPP',
    'uuid': String(getItem(Keys.uuid)),
    'business_client_type': sp_code,
    'Content-Type': isJson ? 'application/json' : 'application/x-www-form-urlencoded',
  }
}

/** `exp` of a token in seconds; an unreadable token never counts as expired, the server decides. */
function expiry(token: string) {
  try {
    return Number(JSON.parse(Base64.decode(token.split('.')[1])).exp) || Infinity
  }
  catch {
    return Infinity
  }
}

let refreshing: Promise<void> | undefined

async function refresh(refreshToken: string) {
  const { statusCode, body } = await send(`${api.base}/passport/token`, Method.POST, headers(), queryText({ refresh_token: refreshToken }))
  const accessToken = (body as { accessToken?: string } | undefined)?.accessToken
  if (session.refreshToken !== refreshToken)
    return // signed out or in meanwhile: this answer belongs to nobody
  if (statusCode === 200 && accessToken)
    return session.renewAccess(accessToken)
  const refused = [400, 401, 403].includes(statusCode) || (statusCode === 200 && refusal(body))
  if (refused)
    forceLogout()
  throw new ApiError(statusCode, undefined, '/passport/token', Boolean(refused))
}

/** One refresh serves every call that finds the access token expired. */
async function currentToken() {
  const { accessToken, refreshToken } = session
  const now = Date.now() / 1000
  if (accessToken && refreshToken && expiry(accessToken) < now && now < expiry(refreshToken)) {
    refreshing ??= refresh(refreshToken).finally(() => refreshing = undefined)
    await refreshing
  }
  return session.accessToken
}

let launched: Promise<unknown> = Promise.resolve()

/** The first page shows while the launch still decides what storage is worth: its calls wait for that. */
export const holdCalls = (until: Promise<unknown>) => void (launched = until.catch(() => {}))

/** Asks a service that is not ours: nothing of the merchant or the app goes with it. */
export const askOutside = async (url: string, method: string = Method.POST) => (await send(url, method, {})).body

/** The one road to the back end. Resolves with the answer's body, whatever its `code`. */
export async function ajax<T>(options: ajaxOptions): Promise<T> {
  await launched
  const method = (options.method ?? Method.GET).toUpperCase()
  const params = formatParams(options.params ?? {})
  const data = Object.keys(params).length ? params : formatParams(options.data ?? {})
  const address = withQuery(addressOf(options), method === Method.GET ? data : params)
  const header: Record<string, string> = headers(options.isJson)
  const token = options.needToken && isOwn(address) ? await currentToken() : undefined
  if (token !== undefined)
    header.Authorization = token

  const body = method === Method.GET ? undefined : options.isJson ? JSON.stringify(data) : queryText(data)
  const answer = await send(address, method, header, body)
  if (answer.statusCode >= 200 && answer.statusCode < 300)
    return answer.body as T
  throw failure(answer, bare(address), token)
}

function failure({ statusCode, body }: Answer, url: string, token?: string) {
  console.warn('call failed', statusCode, url)
  const data = (typeof body === 'object' ? body ?? undefined : undefined) as ApiError['data']
  // a call without a token, or a late answer to an earlier one, says nothing about this sign-in
  if (statusCode === 403 && token !== undefined) {
    if (token === session.accessToken)
      forceLogout()
    return new ApiError(statusCode, data, url, true)
  }
  if (![400, 401, 500].includes(statusCode))
    return new ApiError(statusCode, data, url)
  if (Number(data?.code) === 403)
    return new ApiError(statusCode, data, url, true)
  const message = messageOf(statusCode, url, data?.message)
  if (message)
    uni.showToast({ title: message, icon: 'none', duration: 2000 })
  return new ApiError(statusCode, data, url, Boolean(message))
}

function messageOf(statusCode: number, url: string, message?: string) {
  if (statusCode === 500 && url.includes('seller/account/accountCashOut'))
    return '提现失败，请联系管理员'
  if (statusCode === 400 && url.includes('seller/goods/'))
    return message === '货品添加失败' ? '商品名称重复' : ''
  return message || '服务异常，请稍后重试'
}

/** Signs out on this phone and leads to the sign-in page, once for any number of failed calls. */
export function forceLogout() {
  uni.hideLoading()
  uni.$emit('logout', { msg: '退出登录消息' })
  session.signOut()
  if (getItem('isGoLogin') || getCurrentPages().at(-1)?.route === 'pages/login/login')
    return
  setItem('isGoLogin', true)
  uni.navigateTo({ url: '/pages/login/login' })
}

interface Call {
  /** the query; on other methods than GET the body holds its fields too */
  query?: object
  body?: object
  token?: boolean
  json?: boolean
}

function verb(method: string) {
  return <T>(url: string, { query, body, token, json }: Call = {}) =>
    ajax<T>({ url, method, params: query, data: body, needToken: token, isJson: json })
}

export const get = verb(Method.GET)
export const post = verb(Method.POST)
export const put = verb(Method.PUT)
/** DELETE */
export const del = verb(Method.DELETE)
