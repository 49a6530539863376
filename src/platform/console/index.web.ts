import { simulator } from '../simulator.web'
import type { Console } from './types'

/** What would have been written is kept in `window.platform.lists.console`. */
export const silenceConsole: Console['silenceConsole'] = () => {
  for (const level of ['log', 'warn', 'error'] as const)
    console[level] = (...parts) => simulator.record('console', { level, text: parts.map(String).join(' ') })
}
