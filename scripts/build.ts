/*
 * Builds the app for the chosen editions and platforms by running the `uni` command once for each
 * pair. The page list is written once, then each edition gets its manifest before its builds
 * start. The platforms of one edition build side by side, and the next edition waits for both.
 */
import type { Edition } from '../src/config/edition'
/* npm run build [-- zemo|vek] [browser|device] [--mode dev|test|pro|demo]: what is not named is all of them */
import { spawn } from 'node:child_process'
import { existsSync } from 'node:fs'
import process from 'node:process'
import { writeManifest, writePages } from './shell-config'

const args = process.argv.slice(2)
/**
 * Keeps the order of `all`, not that of the command line. With `vek` as the only argument,
 * editions give `['vek']`, while platforms, of which none is named, give both.
 */
const chosen = <T extends string>(all: T[]) => all.some(one => args.includes(one)) ? all.filter(one => args.includes(one)) : all
const mode = args.includes('--mode') ? args[args.indexOf('--mode') + 1] : 'pro'

if (!existsSync(`.env.${mode}`))
  console.warn(`.env.${mode} is missing: this build knows no addresses. See .env.example`)

function run(edition: Edition, kind: 'browser' | 'device') {
  const platform = kind === 'browser' ? 'h5' : 'app'
  const started = Date.now()
  const child = spawn('npx', ['uni', 'build', '-p', platform, '-m', mode, '-l', 'warn'], {
    stdio: ['ignore', 'pipe', 'pipe'],
    env: { ...process.env, VITE_EDITION: edition, UNI_OUTPUT_DIR: `${process.cwd()}/dist/${edition}/${kind}`, NODE_ENV: 'production' },
  })
  let output = ''
  child.stdout.on('data', text => output += text)
  child.stderr.on('data', text => output += text)
  return new Promise<void>((resolve, reject) => child.on('close', (code) => {
    console.log(`${edition} ${kind}: ${code ? 'failed' : `dist/${edition}/${kind}`} (${Math.round((Date.now() - started) / 1000)} s)`)
    // The collected output is shown for a successful build too if it mentions a warning.
    if (code || /warn/i.test(output))
      console.log(output)
    // A rejection ends the script at the `await` below, so no further edition is started.
    return code ? reject(new Error(`${edition} ${kind}`)) : resolve()
  }))
}

// one edition at a time: both write the shell's description of the app to the same place
writePages(mode)
for (const edition of chosen<Edition>(['zemo', 'vek'])) {
  writeManifest(edition, mode)
  await Promise.all(chosen(['browser', 'device']).map(kind => run(edition, kind)))
}
