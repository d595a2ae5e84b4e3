import type { Plugin } from 'vite'

export function demoPlugin(): Plugin {
  return { name: 'demo' }
}
