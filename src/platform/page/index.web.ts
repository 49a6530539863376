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
