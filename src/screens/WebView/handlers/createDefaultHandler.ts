/*
 * Provides a handler that injects no script and ignores every message.
 */
import type { WebviewHandler } from './types'

export const createDefaultHandler = (): WebviewHandler => ({
  injectScript: () => '',
  handleMessage: () => {},
})
