import { execFileSync } from 'node:child_process'
import { test } from '@playwright/test'
import { BUNDLE } from './phone'

const folders: Partial<Record<NodeJS.Platform, string>> = {
  linux: 'linux64-bin',
  darwin: 'osx-bin',
  win32: 'win64-bin',
}

/** It knows less of the language than Node, in which the other walks run. */
test('the compiler of the phone’s engine takes the bundle', () => {
  const compiler = `node_modules/hermes-compiler/hermesc/${folders[process.platform]}/hermesc`
  execFileSync(compiler, ['-w', '-emit-binary', '-out', `${BUNDLE}.compiled`, BUNDLE])
})
