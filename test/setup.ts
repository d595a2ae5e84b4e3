/*
 * Installs the fake shell once, then empties it before each test.
 */
import { beforeEach } from 'vitest'
import { forgetPage } from './lifecycle'
import { installShell, shell } from './shell'

installShell()
beforeEach(() => {
  shell.reset()
  forgetPage()
})
