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
 * Adds a bar to the queue, whose first bar is on the screen.
 * - The new bar replaces an equal bar on the screen or at the end of the queue. A bar that is already leaving the
 *   screen is not replaced, so that an error can be shown again.
 * - A bar with `isActionResult` comes next. The visible bar returns after it, unless it would have disappeared by
 *   itself.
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
