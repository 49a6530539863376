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

// The web renderer leaves Enter on a link to the browser, which knows only its own ones.
window.addEventListener(
  'keydown',
  (event) => {
    const link = event.target as HTMLElement
    if (event.key !== 'Enter' || !link.matches('[role=link]:not(a)')) return
    event.preventDefault()
    if (!event.repeat) link.click()
  },
  { capture: true },
)
