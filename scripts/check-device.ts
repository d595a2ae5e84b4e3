/* Loads the device builds' scripts as a phone does: without window, document or the browser's helpers. */
import { readdirSync, readFileSync } from 'node:fs'
import { createRequire } from 'node:module'
import process from 'node:process'
import vm from 'node:vm'

interface Module { needs: string[], make: (...parts: unknown[]) => unknown }

const require = createRequire(import.meta.url)

/** Answers every use with itself: only what the scripts do while they load is of interest. */
const anything: unknown = new Proxy(() => {}, {
  get: (_, key) => key === Symbol.toPrimitive ? () => '' : key === 'then' ? undefined : anything,
  apply: () => anything,
  construct: () => anything as object,
})
const uni = new Proxy({}, { get: (_, key) => key === 'requireGlobal' || key === 'restoreGlobal' ? undefined : key === 'getStorageSync' ? () => '' : anything })
const vue = { ...require('vue'), createVueApp: () => anything }

function load(folder: string) {
  const modules = new Map<string, Module>()
  const context = vm.createContext({
    uni,
    plus: anything,
    weex: anything,
    Vue: vue,
    console,
    setTimeout,
    clearTimeout,
    setInterval,
    clearInterval,
    getApp: anything,
    __definePage: () => {},
    __uniConfig: {},
    getCurrentPages: () => [],
    define: (name: string, needs: string[], make: Module['make']) => modules.set(name, { needs, make }),
  })
  const scripts = (readdirSync(folder, { recursive: true }) as string[])
    .filter(file => file.endsWith('.js') && !/^static|__uni|uni-app-view|app-config|renderjs/.test(file))
  for (const file of scripts)
    vm.runInContext(readFileSync(`${folder}/${file}`, 'utf8'), context, { filename: file })

  const given: Record<string, unknown> = { 'vue': vue, '@vue/shared': require('@vue/shared'), 'require': () => anything }
  for (const [name, { needs, make }] of modules)
    given[name] = make(...needs.map(need => need === 'exports' ? {} : given[need] ?? anything))
  return modules.size
}

for (const edition of process.argv.slice(2)) {
  try {
    console.log(`${edition}: ${load(`dist/${edition}/device`)} scripts load on a device`)
  }
  catch (error) {
    // not the error itself: it would print the whole bundle
    console.error(`${edition}: ${(error as Error).message}`)
    process.exitCode = 1
  }
}
