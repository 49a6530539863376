/*
 * Looks up the factory for a handler type and calls it, so each call of `getWebviewHandler`
 * returns a new handler instead of a shared one.
 */
import { createDefaultHandler } from './createDefaultHandler'
import { createSafeDrivingHandler } from './createSafeDrivingHandler'
import type { WebviewHandler } from './types'

export const webviewHandlers = new Map<string, () => WebviewHandler>([
  ['safe_driving', createSafeDrivingHandler],
  ['default', createDefaultHandler],
])

/** An unknown or missing type gets the default handler. */
export const getWebviewHandler = (handlerType = ''): WebviewHandler =>
  (webviewHandlers.get(handlerType) ?? createDefaultHandler)()
