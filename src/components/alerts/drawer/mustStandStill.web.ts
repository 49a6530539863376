/** In milliseconds, without an event. */
const REST = 150

let lastScroll = -Infinity
window.addEventListener('scroll', () => (lastScroll = performance.now()), true)

/** A browser draws each step of an animation between those of the scrolling, which then stutters. */
const isPageScrolling = () => performance.now() - lastScroll < REST

/** By keys or a screen reader, of which a page isn't told. What a finger has pressed has the focus too, but unseen. */
export const hasFocusInside = () =>
  document.querySelector('[data-testid="alerts-drawer"] :focus-visible') !== null

export const mustStandStill = () => isPageScrolling() || hasFocusInside()
