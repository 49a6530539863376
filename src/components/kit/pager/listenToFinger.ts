/**
 * Calls `onStart` when a finger touches the pages, and `onEnd` when it is lifted. The touched element may be removed
 * before that. Only this element then receives the end event, so the listener is added to the element itself.
 */
export function listenToFinger(
  pages: HTMLElement,
  signal: AbortSignal,
  onStart: (event: TouchEvent) => void,
  onEnd: (event: TouchEvent) => void,
) {
  const start = (event: TouchEvent) => {
    onStart(event)
    const touched = event.target as HTMLElement
    touched.addEventListener('touchend', onEnd, { signal })
    touched.addEventListener('touchcancel', onEnd, { signal })
  }
  pages.addEventListener('touchstart', start, { signal, passive: true })
}
