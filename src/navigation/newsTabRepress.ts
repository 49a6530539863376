import { createEvent } from '@/lib/createEvent'

const repress = createEvent()

/**
 * Calls the handler when the reader presses the News tab while it is open. Returns a function that removes the handler.
 */
export const registerNewsTabRepressHandler = repress.listen

/**
 * Calls the handlers three times: immediately, in the next frame and when the app is idle. A list that is still
 * scrolling or measuring could miss a single call. Handlers must tolerate the repeated calls.
 */
export function emitNewsTabRepress() {
  repress.emit()
  requestAnimationFrame(() => repress.emit())
  // If the browser doesn't support `requestIdleCallback`, the two calls above are enough.
  globalThis.requestIdleCallback?.(() => repress.emit())
}
