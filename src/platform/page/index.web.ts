import { UIManager } from 'react-native'
import { isCovered } from './isCovered.web'
import type { Page } from './types'

export const setPageVariables: Page['setPageVariables'] = (variables) => {
  for (const [name, value] of Object.entries(variables)) {
    document.documentElement.style.setProperty(name, value)
  }
}

export const ignoreClickAfterDrag: Page['ignoreClickAfterDrag'] = () => {
  const drag = new AbortController()
  const listening = { capture: true, signal: drag.signal }
  const end = () => drag.abort()
  window.addEventListener('click', (event) => event.stopPropagation(), listening)
  // After a mouse drag, the click follows immediately. After a touch drag, there is no click, so stop listening at
  // the next press or when the timer fires, whichever comes first.
  window.addEventListener('pointerdown', end, listening)
  setTimeout(end)
}

// Don't let the browser drag images. In Firefox, a dragged card would keep looking pressed. A long press on a touch
// screen also starts a drag, but may end without `pointerup`, so the next press resets `isDragged`.
let isDragged = false
window.addEventListener('dragstart', (event) => {
  event.preventDefault()
  isDragged = true
})
window.addEventListener('pointerdown', () => (isDragged = false), { capture: true })
window.addEventListener('pointerup', () => isDragged && ignoreClickAfterDrag(), { capture: true })

/**
 * A view is enabled if at least this share of it is inside the browser window. `isIntersecting` can't be used instead,
 * because it is also true for a view right beside the window, which touches the window's edge.
 */
const SMALLEST_SHARE = 0.01

const sideBySide = new IntersectionObserver(
  (changes) => {
    for (const { target, intersectionRatio } of changes)
      (target as HTMLElement).inert = intersectionRatio < SMALLEST_SHARE
  },
  { threshold: SMALLEST_SHARE },
)

export const disableOutsideWindow: Page['disableOutsideWindow'] = (view) => {
  if (view) sideBySide.observe(view as unknown as HTMLElement)
}

/** For each key, the elements that it clicks. Browsers only do this for native elements, such as `button`. */
const PRESSED: Partial<Record<string, string>> = {
  Enter: '[role=link]:not(a)',
  ' ': ':is([role=tab], [role=switch], [role=radio]):not(input)',
}

window.addEventListener(
  'keydown',
  (event) => {
    const element = event.target as HTMLElement
    const pressed = PRESSED[event.key]
    if (!pressed || !element.matches(pressed)) return
    event.preventDefault()
    if (!event.repeat) element.click()
  },
  { capture: true },
)

// When a modal closes, react-native-web returns the focus to the previous element. By default, this would scroll the
// element into view.
Object.assign(UIManager, { focus: (element: HTMLElement) => element.focus({ preventScroll: true }) })

const SCROLL_KEYS = ['ArrowDown', 'ArrowUp', 'PageDown', 'PageUp', 'Home', 'End']

/** Returns the closest container that scrolls vertically. */
function scrollerAround(element?: Element | null): HTMLElement | undefined {
  if (!element) return
  const scrolls =
    element.scrollHeight > element.clientHeight && /auto|scroll/.test(getComputedStyle(element).overflowY)
  return scrolls ? (element as HTMLElement) : scrollerAround(element.parentElement)
}

// Browsers scroll the container around the focused element or, without a focus, around the element that was pressed
// last. If this container is covered or missing, focus the container in the middle of the window, so that the keys
// scroll it.
let pressed: Element | undefined
window.addEventListener('pointerdown', ({ target }) => (pressed = target as Element), { capture: true })
window.addEventListener('keydown', (event) => {
  const focused = event.target === document.body ? undefined : (event.target as HTMLElement)
  const isForScroller = SCROLL_KEYS.includes(event.key) || (event.key === ' ' && !focused)
  if (event.defaultPrevented || !isForScroller || focused?.matches('input, textarea, select')) return
  const start = focused ?? pressed
  if (start && !isCovered(start) && scrollerAround(start)) return
  const inView = scrollerAround(document.elementFromPoint(innerWidth / 2, innerHeight / 2))
  if (!inView) return event.preventDefault()
  inView.tabIndex = -1
  inView.style.outline = 'none'
  inView.focus({ preventScroll: true })
  // Return the focus to the previous element when the key is released.
  inView.addEventListener('keyup', () => focused?.focus({ preventScroll: true }), { once: true })
})
