/** Scrolling counts as ended after this many milliseconds without a scroll event. */
const SCROLL_END_MS = 150

let lastScroll = -Infinity
window.addEventListener('scroll', () => (lastScroll = performance.now()), true)

/** Alerts don't advance while the reader scrolls, because their animation would make scrolling stutter in a browser. */
const isPageScrolling = () => performance.now() - lastScroll < SCROLL_END_MS

/**
 * Whether the reader uses the drawer with a keyboard or a screen reader. Browsers don't report screen readers, so this
 * looks for a visible focus. An element that was tapped also has focus, but `:focus-visible` doesn't match it.
 */
export const hasFocusInside = () =>
  document.querySelector('[data-testid="alerts-drawer"] :focus-visible') !== null

export const shouldPauseAlerts = () => isPageScrolling() || hasFocusInside()
