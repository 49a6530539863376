import type { RefCallback } from 'react'
import type { View } from 'react-native'

/** The web page around the app, in a browser. */
export type Page = {
  /** Sets CSS variables on the whole page, because dialogs are rendered outside the app's own elements. */
  setPageVariables(variables: Record<string, string>): void
  /** Call this at the end of a drag, to ignore the click that a mouse then makes on the element under the pointer. */
  ignoreClickAfterDrag(): void
  /**
   * `ref` for each of several views side by side, such as tabs. The keyboard only reaches a view that is visible. Touch
   * works as soon as a swipe brings the view into the window, even before the swipe ends.
   */
  disableOutsideWindow: RefCallback<View>
}
