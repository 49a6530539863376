import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import { text, type Service } from './http'

const read = (name: string) => readFileSync(join(__dirname, 'consent', name), 'utf8')

/** The script that asks for consent, with its form in it. */
export const consentTag: Service = ({ path }) =>
  path.endsWith('/boot.js')
    ? text(
        read('tag.js').replace('FORM', () => JSON.stringify(read('form.html'))),
        'text/javascript',
      )
    : undefined
