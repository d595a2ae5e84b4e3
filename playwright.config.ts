import type { Options } from './e2e/app'
import { execFileSync } from 'node:child_process'
import process from 'node:process'
import { defineConfig } from '@playwright/test'

/**
 * `which` exits with an error for an unknown name, which makes `execFileSync` throw; the empty
 * `catch` then moves on to the next name. Called only when `CHROMIUM` is not set.
 */
function chromium() {
  for (const name of ['chromium', 'chromium-browser', 'google-chrome']) {
    try {
      return execFileSync('which', [name], { encoding: 'utf8' }).trim()
    }
    catch {}
  }
  throw new Error('The browser tests need Chromium on the PATH.')
}

export default defineConfig<Options>({
  testDir: 'e2e',
  fullyParallel: true,
  workers: Number(process.env.WORKERS) || 4,
  timeout: 30000,
  retries: process.env.CI ? 1 : 0,
  expect: { timeout: 8000 },
  reporter: [['list']],
  use: {
    viewport: { width: 390, height: 844 },
    deviceScaleFactor: 2,
    hasTouch: true,
    locale: 'zh-CN',
    timezoneId: 'Asia/Shanghai',
    actionTimeout: 8000,
    launchOptions: { executablePath: process.env.CHROMIUM || chromium(), args: ['--disable-quic', '--disable-background-networking', '--disable-component-update', '--disable-sync'] },
  },
  projects: [
    { name: 'zemo', use: { edition: 'zemo' } },
    { name: 'vek', use: { edition: 'vek' }, grep: /@both|@vek/ },
  ],
})
