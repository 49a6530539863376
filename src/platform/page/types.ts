import type { RefCallback } from 'react'
import type { View } from 'react-native'

/** The web page around the app, in a browser. */
export type Page = {
  /** Sets CSS variables on the whole page, because dialogs are rendered outside the app's own elements. */
  setPageVariables(variables: Record<string, string>): void
  /** Call this at the end of a drag, to ignore the click that browsers send to the element under the mouse pointer. */
  ignoreClickAfterDrag(): void
  /**
   * Pass this as the `ref` of a view that the reader can swipe out of the browser window, such as a tab. Outside the
   * window, the view ignores the keyboard and touches.
   */
  disableOutsideWindow: RefCallback<View>
}
