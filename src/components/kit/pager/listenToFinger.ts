/**
 * Calls `onStart` when a finger touches the pages, and `onEnd` when it is lifted.
 * If the touched element is removed during the touch, its end events no longer bubble to the pages. So listen for them
 * on the touched element itself.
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
