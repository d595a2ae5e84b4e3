/** The back end's tables hold no characters beyond the basic plane: emoji travel as character references. */
export function utf16toEntities<T>(value: T): T | string {
  if (typeof value !== 'string')
    return value
  return value.replace(/[\uD800-\uDBFF][\uDC00-\uDFFF]/g, pair => `&#${pair.codePointAt(0)};`)
}

/** Rewrites every text of a record, nested ones included, on a copy: the caller's form keeps what was typed. */
export function formatParams<T>(value: T): T {
  if (Array.isArray(value))
    return value.map(formatParams) as T
  if (value && typeof value === 'object')
    return Object.fromEntries(Object.entries(value).map(([key, part]) => [key, formatParams(part)])) as T
  return utf16toEntities(value) as T
}

const idLetters = '0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz'

export function randomId(length = 36) {
  return Array.from({ length }, () => idLetters[Math.floor(Math.random() * idLetters.length)]).join('')
}
