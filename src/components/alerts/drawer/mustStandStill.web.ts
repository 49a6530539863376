/** In milliseconds, without an event. */
const REST = 150

let lastScroll = -Infinity
window.addEventListener('scroll', () => (lastScroll = performance.now()), true)

/** A browser draws each step of an animation between those of the scrolling, which then stutters. */
export const isPageScrolling = () => performance.now() - lastScroll < REST
