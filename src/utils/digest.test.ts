/*
 * Compares `md5` with Node's own hash for empty, ASCII and multi-byte text while the global
 * `TextEncoder` is gone.
 */
import { createHash } from 'node:crypto'
import { afterEach, expect, it, vi } from 'vitest'
import { md5 } from './digest'

// Restores the global even when `md5` throws before the test does so itself.
afterEach(() => vi.unstubAllGlobals())

it.each(['', 'abc123', '密码 😀'])('digests "%s" without TextEncoder, which devices lack', (text) => {
  const expected = createHash('md5').update(text).digest('hex')
  vi.stubGlobal('TextEncoder', undefined)
  const digest = md5(text)
  vi.unstubAllGlobals()
  expect(digest).toBe(expected)
})
