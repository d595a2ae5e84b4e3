/// <reference types="vite/client" />

declare module '*.vue' {
  import type { DefineComponent } from 'vue'

  const component: DefineComponent<object, object, unknown>
  export default component
}

interface ImportMetaEnv {
  readonly VITE_EDITION?: 'zemo' | 'vek'
  readonly VITE_ENV?: string
  /**
   * Any other `VITE_` name may be undefined, which is why env.ts gives its reads a fallback such
   * as `?? ''`.
   */
  readonly [key: `VITE_${string}`]: string | undefined
}

/* What the device's runtime has beyond its published types. */
declare interface PlusIos {
  import: (name: string) => { setBadge: (count: number) => void, sharedApplication: () => { performSelector: (name: string) => void } }
}
declare interface Plus {
  cache: { clear: (done: () => void) => void }
}
declare interface Uni {
  setUserCaptureScreen: (options: { enable: boolean }) => void
}

/**
 * Declared without a body, the module is typed `any`, so the compiler checks nothing that is done
 * with it.
 */
declare module 'quill/dist/quill.min.js'
