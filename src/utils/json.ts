import { isSafeNumber, parse } from 'lossless-json'

const longNumber = /\d{16}/

/** Ids of more than 15 digits do not fit a number; they stay text instead of changing silently. */
export function parseJson(text: string): unknown {
  if (!longNumber.test(text))
    return JSON.parse(text)
  return parse(text, undefined, digits => isSafeNumber(digits) ? Number(digits) : /^-?\d+$/.test(digits) ? digits : Number(digits))
}

/** A list that a record holds as JSON text. A broken text counts as none and is never told: it may hold people's data. */
export function parseList<T>(text?: unknown): T[] {
  try {
    const value = parseJson(String(text || '[]'))
    return Array.isArray(value) ? value : []
  }
  catch {
    return []
  }
}
