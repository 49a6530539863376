/** What a finger touches may go before it is lifted. Then only that element itself is told, so each is listened to. */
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
