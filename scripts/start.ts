/* npm start [-- zemo|vek]: the app in a browser, against the demo back end */
import { spawn } from 'node:child_process'
import process from 'node:process'
import { serveDemo } from '../demo/serve'
import { writeManifest, writePages } from './shell-config'

const edition = process.argv.includes('vek') ? 'vek' : 'zemo'
writePages()
writeManifest(edition, 'demo')
// as slow as a fair mobile network
const demo = await serveDemo('dist', { delay: 150 })
const open = process.env.CI || !process.stdout.isTTY ? [] : ['--open']
const server = spawn('npx', ['uni', '-p', 'h5', '-m', 'demo', ...open], { stdio: 'inherit', env: { ...process.env, VITE_EDITION: edition, DEMO: demo.origin } })
server.on('exit', code => process.exit(code ?? 0))
for (const signal of ['SIGINT', 'SIGTERM'] as const)
  process.on(signal, () => server.kill(signal))
