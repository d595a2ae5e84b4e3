/*
 * Checks that recognise refuses when any one of its three settings is empty while the other two
 * are filled.
 */
import { expect, it, vi } from 'vitest'

it.each(['VITE_OCR_PLUGIN', 'VITE_OCR_API_KEY', 'VITE_OCR_SECRET_KEY'])('is not available without %s', async (missing) => {
  for (const name of ['VITE_OCR_PLUGIN', 'VITE_OCR_API_KEY', 'VITE_OCR_SECRET_KEY'])
    vi.stubEnv(name, name === missing ? '' : 'set')
  // The module reads its settings once, on loading, so each case needs it loaded afresh after the
  // stubs.
  vi.resetModules()
  const { recognise } = await import('./ocr')
  await expect(recognise('idCardFront')).rejects.toThrow('证件识别暂不可用')
})
