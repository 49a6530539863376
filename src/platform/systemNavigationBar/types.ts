/**
 * Sets the colour of the buttons in Android's navigation bar. The bar itself has no colour: it is transparent and shows
 * the app behind it.
 */
export type SetNavigationBarButtons = (style: 'light' | 'dark') => void

/** Hides or shows the system's navigation bar. While the bar is hidden, the reader can swipe it in. */
export type HideNavigationBar = (isHidden: boolean) => void
