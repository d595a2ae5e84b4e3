import type { Plugin } from 'vite'
import { createDemo } from './demo'
import { demoListener } from './serve'

/** The demo back end inside the development server, as slow as a fair mobile network. */
export function demoPlugin(): Plugin {
  return {
    name: 'demo-back-end',
    configureServer({ middlewares }) {
      const answer = demoListener(createDemo({ delay: 150 }))
      middlewares.use((request, response, next) => request.url?.startsWith('/demo/') ? void answer(request, response) : next())
    },
  }
}
