import { beforeEach } from 'vitest'
import { installShell, shell } from './shell'

installShell()
beforeEach(() => shell.reset())
