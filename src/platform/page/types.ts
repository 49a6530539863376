import type { RefCallback } from 'react'
import type { View } from 'react-native'

/** The browser's page around the app. */
export type Page = {
  /** Sets CSS variables for the whole page, since dialogs are drawn beside the app's own elements. */
  setPageVariables(variables: Record<string, string>): void
  /** To call as a drag ends: a mouse then also clicks what lies below it, which the reader does not mean. */
  dropClickOfDrag(): void
  /**
   * The `ref` of one of several views side by side: the keyboard reaches it only where it shows, and a finger at once,
   * while a swipe still brings it.
   */
  reachInWindow: RefCallback<View>
}
