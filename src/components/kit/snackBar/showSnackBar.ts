import { createRef } from 'react'
import type { SnackBarStringKey } from '@/data/strings'
import { getStrings } from '@/data/strings/getStrings'
import type { SnackBarInstance } from './SnackBar'
import type { SnackBarManager } from './SnackBarManager'

/** The texts are named by their keys, which are in `SNACKBAR_STRING_OPTIONS`. */
export type SnackBarOptions = Omit<SnackBarInstance, 'message' | 'closeText' | 'prefixLabel'> & {
  message: SnackBarStringKey
  closeText?: SnackBarStringKey
  prefixLabel?: SnackBarStringKey
}

/** The app's one snack bar, while it is mounted. */
export const snackBarRef = createRef<SnackBarManager>()

/**
 * Shows a bar, after those that were asked for before, and gives it, for `hideSnackBar`. Without a mounted snack bar it
 * does nothing.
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

/** Takes away the bar on screen, or the given one, wherever it waits. */
export const hideSnackBar = (bar?: SnackBarInstance) => snackBarRef.current?.hide(bar)

/** Whether the snack bar is mounted; it may have nothing to show. */
export const isSnackbarVisible = () => snackBarRef.current !== null
