import { createHash } from 'node:crypto'
import { existsSync, readdirSync, readFileSync } from 'node:fs'
import { join, resolve } from 'node:path'
import { buildVariables } from './buildVariables'

const root = resolve(__dirname, '..')
/** The generated project is as good as these; the station's Firebase file and keys are among them. */
const SOURCES = ['app.config.ts', 'package.json', 'package-lock.json', 'phone', 'stations']

function* filesIn(path: string): Generator<string> {
  if (!existsSync(path)) return
  const names = readdirSync(path, { recursive: true, withFileTypes: true })
  for (const file of names) if (file.isFile()) yield join(file.parentPath, file.name)
}

/** Gradle has Node run this file first: each build evaluates `app.config.ts` again, and stays the project's own. */
export const STAMP_FILE = 'made-from.js'

/** Changes with all that a generated Android project is made from, and sets the variables among that. */
export function projectStamp(): string {
  const hash = createHash('sha256')
  for (const source of SOURCES) {
    const path = join(root, source)
    const files = /\.\w+$/.test(source) ? [path].filter(existsSync) : [...filesIn(path)].sort()
    for (const file of files) hash.update(file.slice(root.length)).update(readFileSync(file))
  }
  return `Object.assign(process.env, ${JSON.stringify(buildVariables)}) // ${hash.digest('hex')}\n`
}
