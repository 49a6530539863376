import { createEvent } from '@/lib/createEvent'

const repress = createEvent()

/** Calls the handler when the News tab is pressed while it shows; the result removes it. */
export const registerNewsTabRepressHandler = repress.listen

/**
 * Runs the handlers three times, as a list may still be moving or measuring at the first:
 * at once, at the next frame and when nothing else is going on. So a handler must bear repetition.
 */
export function emitNewsTabRepress() {
  repress.tell()
  requestAnimationFrame(() => repress.tell())
  // Some browsers lack it; two runs do there.
  globalThis.requestIdleCallback?.(() => repress.tell())
}
