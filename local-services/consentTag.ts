import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import { text, type Service } from './http'

const read = (name: string) => readFileSync(join(__dirname, 'consent', name), 'utf8')

/** Serves the consent script for Android apps, with its form inserted. */
export const consentTag: Service = ({ path }) =>
  path.endsWith('_android/boot.js')
    ? text(
        read('tag.js').replace('FORM', () => JSON.stringify(read('form.html'))),
        'text/javascript',
      )
    : undefined
