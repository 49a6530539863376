import type { RefCallback } from 'react'
import type { View } from 'react-native'

/** The web page around the app, in a browser. */
export type Page = {
  /** Sets CSS variables on the whole page, because dialogs are rendered outside the app's own elements. */
  setPageVariables(variables: Record<string, string>): void
  /** Call this at the end of a drag, to ignore the click that browsers send to the element under the mouse pointer. */
  ignoreClickAfterDrag(): void
  /**
   * `ref` callback for each of several views side by side, such as tabs. A view ignores the keyboard and touches while
   * it is outside the browser window. During a swipe, it reacts as soon as a part of it is visible.
   */
  disableOutsideWindow: RefCallback<View>
}
