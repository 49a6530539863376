import { simulator } from '../simulator.web'
import type { Console } from './types'

/** Records log messages in `window.platform.lists.console` instead of writing them. */
export const silenceConsole: Console['silenceConsole'] = () => {
  for (const level of ['log', 'warn', 'error'] as const)
    console[level] = (...parts) => simulator.record('console', { level, text: parts.map(String).join(' ') })
}
