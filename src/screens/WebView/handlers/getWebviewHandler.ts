import { createDefaultHandler } from './createDefaultHandler'
import { createSafeDrivingHandler } from './createSafeDrivingHandler'
import type { WebviewHandler } from './types'

export const webviewHandlers = new Map<string, () => WebviewHandler>([
  ['safe_driving', createSafeDrivingHandler],
  ['default', createDefaultHandler],
])

/** A new handler of that type; an unknown type is handled like "default". */
export const getWebviewHandler = (handlerType = ''): WebviewHandler =>
  (webviewHandlers.get(handlerType) ?? createDefaultHandler)()
