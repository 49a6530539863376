import { UIManager } from 'react-native'
import { isCovered } from './isCovered.web'
import type { Page } from './types'

export const setPageVariables: Page['setPageVariables'] = (variables) => {
  for (const [name, value] of Object.entries(variables)) {
    document.documentElement.style.setProperty(name, value)
  }
}

export const dropClickOfDrag: Page['dropClickOfDrag'] = () => {
  const drag = new AbortController()
  const listening = { capture: true, signal: drag.signal }
  const end = () => drag.abort()
  window.addEventListener('click', (event) => event.stopPropagation(), listening)
  // The click comes at once or, after a finger's drag, not at all. A busy page hears of the next press before the timer.
  window.addEventListener('pointerdown', end, listening)
  setTimeout(end)
}

/** What only lies beside the window touches it, too. */
const SMALLEST_SHARE = 0.01

const sideBySide = new IntersectionObserver(
  (changes) => {
    for (const { target, intersectionRatio } of changes)
      (target as HTMLElement).inert = intersectionRatio < SMALLEST_SHARE
  },
  { threshold: SMALLEST_SHARE },
)

export const reachInWindow: Page['reachInWindow'] = (view) => {
  if (view) sideBySide.observe(view as unknown as HTMLElement)
}

/** What a key presses. The web renderer leaves it to the browser, which does so only for elements of its own. */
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

// A window that closes hands the focus back to what opened it. The web renderer would scroll that into view.
Object.assign(UIManager, { focus: (element: HTMLElement) => element.focus({ preventScroll: true }) })

const SCROLL_KEYS = ['ArrowDown', 'ArrowUp', 'PageDown', 'PageUp', 'Home', 'End']

/** The view that scrolls up and down with the element. */
function scrollerAround(element?: Element | null): HTMLElement | undefined {
  if (!element) return
  const scrolls =
    element.scrollHeight > element.clientHeight && /auto|scroll/.test(getComputedStyle(element).overflowY)
  return scrolls ? (element as HTMLElement) : scrollerAround(element.parentElement)
}

// The browser scrolls what lies around the focus or, without one, around what was pressed last. Where that is covered
// by now, or stands still, the keys are for the middle of the window.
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
  // What had the focus lends it only while the key is held.
  inView.addEventListener('keyup', () => focused?.focus({ preventScroll: true }), { once: true })
})
