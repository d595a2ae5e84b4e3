import { fileURLToPath, URL } from 'node:url'
import { defineConfig } from 'vitest/config'

/** Modules as the browser build has them: without the device's own branches. */
const browserBranches = {
  name: 'browser-branches',
  enforce: 'pre' as const,
  transform: (code: string) => code.includes('#ifdef APP-PLUS') ? code.replace(/\/\/ #ifdef APP-PLUS[\s\S]*?\/\/ #endif/g, '') : undefined,
}

export default defineConfig({
  plugins: [browserBranches],
  server: { hmr: false },
  resolve: {
    alias: {
      '@dcloudio/uni-app': fileURLToPath(new URL('./test/lifecycle.ts', import.meta.url)),
      '@': fileURLToPath(new URL('./src', import.meta.url)),
    },
  },
  test: {
    include: ['src/**/*.test.ts', 'demo/**/*.test.ts'],
    setupFiles: ['test/setup.ts'],
    env: { VITE_ENV: 'test' },
    // the request layer's own log of calls that a test lets fail
    onConsoleLog: text => !/^(?:call failed|no page at)/.test(text),
  },
})
