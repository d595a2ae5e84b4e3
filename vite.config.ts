import type { Plugin } from 'vite'
import process from 'node:process'
import { fileURLToPath, URL } from 'node:url'
import uniModule from '@dcloudio/vite-plugin-uni'
import { defineConfig } from 'vite'
import { isPageFile, writePages } from './scripts/shell-config'

// published as CommonJS, which Node wraps once more
const uni = (uniModule as unknown as { default?: typeof uniModule }).default ?? uniModule

/** A page enters the page list as soon as its file exists. */
function pageList(): Plugin {
  return {
    name: 'page-list',
    configureServer({ watcher }) {
      watcher.on('add', file => isPageFile(file) && writePages())
      watcher.on('unlink', file => isPageFile(file) && writePages())
    },
  }
}

/** Without this, a property taken apart in `defineProps` loses its default and never changes. */
const vueOptions = { script: { propsDestructure: true } }

export default defineConfig(async () => {
  const { UniEcharts } = await import('uni-echarts/vite')
  const plugins: Plugin[] = [pageList(), UniEcharts() as Plugin, uni({ vueOptions }) as unknown as Plugin]
  return {
    plugins,
    resolve: {
      alias: {
        '@edition': fileURLToPath(new URL(`./src/styles/${process.env.VITE_EDITION === 'vek' ? 'vek' : 'zemo'}`, import.meta.url)),
        '@': fileURLToPath(new URL('./src', import.meta.url)),
      },
    },
    build: { chunkSizeWarningLimit: 1500 },
    server: { port: Number(process.env.PORT) || 5173, proxy: process.env.DEMO ? { '/demo': process.env.DEMO } : undefined },
    optimizeDeps: { exclude: ['sard-uniapp', 'uni-echarts'] },
  }
})
