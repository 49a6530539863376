import { createHash } from 'node:crypto'
import { existsSync, readdirSync, readFileSync } from 'node:fs'
import { join, resolve } from 'node:path'
import { buildVariables } from './buildVariables'

const root = resolve(__dirname, '..')
/** Files that the Android project is generated from. `phone` includes the station's Firebase file and signing key. */
const SOURCES = ['app.config.ts', 'package.json', 'package-lock.json', 'phone', 'stations']

function* filesIn(path: string): Generator<string> {
  if (!existsSync(path)) return
  const names = readdirSync(path, { recursive: true, withFileTypes: true })
  for (const file of names) if (file.isFile()) yield join(file.parentPath, file.name)
}

/**
 * Script in the generated Android project that restores the build variables with which the project was generated. Each
 * Gradle build runs the script before it evaluates `app.config.ts`.
 */
export const STAMP_FILE = 'made-from.js'

/**
 * Returns the content of `STAMP_FILE`: code that sets the build variables, and a hash of all source files. If the file
 * in the Android project has other content, the project is outdated.
 */
export function projectStamp(): string {
  const hash = createHash('sha256')
  for (const source of SOURCES) {
    const path = join(root, source)
    const files = /\.\w+$/.test(source) ? [path].filter(existsSync) : [...filesIn(path)].sort()
    for (const file of files) hash.update(file.slice(root.length)).update(readFileSync(file))
  }
  return `Object.assign(process.env, ${JSON.stringify(buildVariables)}) // ${hash.digest('hex')}\n`
}
