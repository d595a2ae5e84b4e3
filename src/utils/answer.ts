/** The usual envelope. Many endpoints answer bare: the record, the array or the page itself. */
export interface ApiResult<T = unknown> {
  code?: number
  msg?: string
  message?: string
  data: T
}

/** query: page, limit */
export type PageOfList<T> = ApiResult<{ list: T[], total_row: number, total_page: number, page_number: number, extra_data?: Record<string, number> }>
/** query: page_no, page_size; bare */
export interface PageOfData<T> { data: T[], page_no: number, page_size: number, data_total: number }
/** query: page_no, page_size; bare */
export interface PageOfRecords<T> { records: T[] }

/** A failed call. `shown` tells that the request layer has already told the merchant. */
export class ApiError extends Error {
  constructor(
    readonly statusCode: number,
    readonly data: { code?: number, message?: string } | undefined,
    readonly url: string,
    readonly shown = false,
  ) {
    super(data?.message || (statusCode ? `HTTP ${statusCode}` : 'no answer'))
    this.name = 'ApiError'
  }

  get noAnswer() {
    return this.statusCode === 0
  }
}

/** What a good call says when the server refuses: the message, or nothing when it agreed. */
export function refusal(answer: unknown): string {
  const { code, msg, message } = (answer ?? {}) as Partial<ApiResult>
  if (code === undefined || code === null || Number(code) === 0)
    return ''
  return msg || message || '操作失败，请稍后重试'
}

/** A message that the merchant should read: a refusal, a broken rule. */
export class Refused extends Error {}

/** Gives the answer back, or throws its refusal. */
export function agreed<T>(answer: T): T {
  const message = refusal(answer)
  if (message)
    throw new Refused(message)
  return answer
}

/** Words for anything thrown; empty when the merchant has already read them. */
export function words(error: unknown): string {
  if (error instanceof Refused)
    return error.message
  if (error instanceof ApiError)
    return error.shown ? '' : error.noAnswer ? '网络不给力，请稍后重试' : error.data?.message || '服务异常，请稍后重试'
  console.error(error)
  return '操作失败，请稍后重试'
}
