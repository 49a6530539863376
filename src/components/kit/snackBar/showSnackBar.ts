import { createRef } from 'react'
import type { SnackBarStringKey } from '@/data/strings'
import { getStrings } from '@/data/strings/getStrings'
import type { SnackBarInstance } from './SnackBar'
import type { SnackBarManager } from './SnackBarManager'

/** Options of a snack bar. Its labels are given as keys from `SNACKBAR_STRING_OPTIONS`. */
export type SnackBarOptions = Omit<SnackBarInstance, 'message' | 'closeText' | 'prefixLabel'> & {
  message: SnackBarStringKey
  closeText?: SnackBarStringKey
  prefixLabel?: SnackBarStringKey
}

/** The app's only snack bar. Null while it isn't mounted. */
export const snackBarRef = createRef<SnackBarManager>()

/**
 * Adds a bar to the queue of the app's snack bar, and returns it for `hideSnackBar`. If the app's snack bar isn't
 * mounted, nothing is shown.
 */
export function showSnackBar({ message, closeText, prefixLabel, ...options }: SnackBarOptions) {
  const texts = getStrings().snackBar
  const bar: SnackBarInstance = {
    ...options,
    message: texts[message],
    closeText: closeText ? texts[closeText] : '',
    prefixLabel: prefixLabel ? texts[prefixLabel] : '',
  }
  snackBarRef.current?.show(bar)
  return bar
}

/** Removes the given bar from the screen or from the queue. Without an argument, hides the visible bar. */
export const hideSnackBar = (bar?: SnackBarInstance) => snackBarRef.current?.hide(bar)

/** Whether the snack bar is mounted, even if it shows no message. */
export const isSnackbarVisible = () => snackBarRef.current !== null
