/**
 * Calls `takeHold` when a finger touches the pages, and `letGo` when it is lifted. The touched element may be removed
 * before that. Only this element then receives the end event, so the listener is added to the element itself.
 */
export function listenToFinger(
  pages: HTMLElement,
  signal: AbortSignal,
  takeHold: (event: TouchEvent) => void,
  letGo: (event: TouchEvent) => void,
) {
  const start = (event: TouchEvent) => {
    takeHold(event)
    const touched = event.target as HTMLElement
    touched.addEventListener('touchend', letGo, { signal })
    touched.addEventListener('touchcancel', letGo, { signal })
  }
  pages.addEventListener('touchstart', start, { signal, passive: true })
}
