/*
 * Replaces three console methods with an empty function; other methods keep writing.
 */
import type { Console } from './types'

const silent = () => {}

export const silenceConsole: Console['silenceConsole'] = () => {
  for (const level of ['log', 'warn', 'error'] as const) console[level] = silent
}
