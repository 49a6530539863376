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
 * Adds a bar to the queue, whose head is the bar on screen. It takes the place of an equal one there, or of an
 * equal last one waiting; one that is already leaving no longer counts, so that an error can show again.
 * An answer comes next; the bar on screen then follows it, unless that would soon have left by itself.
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
  if (head && instance.isAnswer) {
    const returning = onScreen && !onScreen.shouldAutoDismiss ? [onScreen] : []
    return [head, instance, ...returning, ...waiting.filter((bar) => !isEqual(bar))]
  }
  return [...(isEqual(waiting.at(-1)) ? queue.slice(0, -1) : queue), instance]
}
