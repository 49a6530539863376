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
 * Adds a bar to the queue, whose head is the bar on screen. A bar equal to that one, or to the last one
 * waiting, is dropped; one that is already leaving no longer counts, so that an error can show again.
 */
export function enqueueSnackBar(
  queue: SnackBarInstance[],
  instance: SnackBarInstance,
  isHeadLeaving: boolean,
) {
  const key = snackbarDedupeKey(instance)
  const onScreen = isHeadLeaving ? undefined : queue[0]
  const lastWaiting = queue.slice(1).at(-1)
  const isRepeated = [onScreen, lastWaiting].some((bar) => bar && snackbarDedupeKey(bar) === key)
  return isRepeated ? queue : [...queue, instance]
}
