/**
 * Sets the colour of Android's back and home buttons. The bar behind them has no colour to set: it is transparent, and
 * shows the app's colour.
 */
export type SetNavigationBarButtons = (style: 'light' | 'dark') => void

/** Hides the system's navigation bar until the reader swipes it in. */
export type HideNavigationBar = (isHidden: boolean) => void
