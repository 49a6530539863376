/**
 * Draws the phone's own back and home buttons light or dark. Their bar has no colour to set: it is
 * transparent, and the app's colour shows through it.
 */
export type SetNavigationBarButtons = (style: 'light' | 'dark') => void

/** Takes their bar away until the reader swipes for it. */
export type HideNavigationBar = (isHidden: boolean) => void
