import type { SnackBarInstance } from './SnackBar'

/** Bars with the same key look the same to a reader. */
export function snackbarDedupeKey({
  message,
  isSuccessMessage,
  prefixLabel,
  visualVariant,
}: SnackBarInstance) {
  return [message, isSuccessMessage ? '1' : '0', prefixLabel ?? '', visualVariant ?? ''].join('\0')
}

/**
 * Adds a bar to the queue. The first bar of the queue is on the screen.
 * - If an equal bar is on the screen or at the end of the queue, the new bar replaces it. A bar that is sliding out is
 *   not replaced: the new bar appears after it.
 * - A bar with `isActionResult` interrupts the visible bar. The interrupted bar returns afterwards, unless it has
 *   `shouldAutoDismiss`.
 */
export function enqueueSnackBar(
  queue: SnackBarInstance[],
  instance: SnackBarInstance,
  isHeadLeaving: boolean,
) {
  const isEqual = (bar?: SnackBarInstance) =>
    bar !== undefined && snackbarDedupeKey(bar) === snackbarDedupeKey(instance)
  const [head, ...waiting] = queue
  const onScreen = isHeadLeaving ? undefined : head
  if (isEqual(onScreen)) return [instance, ...waiting]
  if (head && instance.isActionResult) {
    const returning = onScreen && !onScreen.shouldAutoDismiss ? [onScreen] : []
    return [head, instance, ...returning, ...waiting.filter((bar) => !isEqual(bar))]
  }
  return [...(isEqual(waiting.at(-1)) ? queue.slice(0, -1) : queue), instance]
}
