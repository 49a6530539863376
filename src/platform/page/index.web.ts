import type { Page } from './types'

export const setPageVariables: Page['setPageVariables'] = (variables) => {
  for (const [name, value] of Object.entries(variables)) {
    document.documentElement.style.setProperty(name, value)
  }
}

export const dropClickOfDrag: Page['dropClickOfDrag'] = () => {
  const drop = (event: Event) => event.stopPropagation()
  window.addEventListener('click', drop, { capture: true })
  // The click comes at once or, after a finger's drag, not at all.
  setTimeout(() => window.removeEventListener('click', drop, { capture: true }))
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
