type Handler = () => void

const handlers = new Set<Handler>()

/** Calls `handler` when the News tab is pressed while it shows; the result removes it. */
export function registerNewsTabRepressHandler(handler: Handler) {
  handlers.add(handler)
  return () => {
    handlers.delete(handler)
  }
}

const runHandlers = () => [...handlers].forEach((handler) => handler())

/**
 * Runs the handlers three times, as a list may still be moving or measuring at the first:
 * at once, at the next frame and when nothing else is going on. So a handler must bear repetition.
 */
export function emitNewsTabRepress() {
  runHandlers()
  requestAnimationFrame(runHandlers)
  // Some browsers lack it; two runs do there.
  globalThis.requestIdleCallback?.(runHandlers)
}
