import { execFileSync } from 'node:child_process'
import { test } from '@playwright/test'
import { BUNDLE } from './phone'

const folders: Partial<Record<NodeJS.Platform, string>> = {
  linux: 'linux64-bin',
  darwin: 'osx-bin',
  win32: 'win64-bin',
}

/** The engine on Android supports fewer language features than Node, which runs the app in the other walks. */
test('the bundle compiles for the JavaScript engine on Android', () => {
  const compiler = `node_modules/hermes-compiler/hermesc/${folders[process.platform]}/hermesc`
  execFileSync(compiler, ['-w', '-emit-binary', '-out', `${BUNDLE}.compiled`, BUNDLE])
})
