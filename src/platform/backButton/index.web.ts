import type { BackButton } from './types'

const listeners: { ask: () => boolean }[] = []

/** An open dialog closes by itself at the same press. */
const isDialogOpen = () => document.querySelector('dialog[open], [role="dialog"]') !== null

window.addEventListener('keydown', (event) => {
  if (event.key !== 'Escape' || event.defaultPrevented || isDialogOpen()) return
  listeners.findLast(({ ask }) => ask())
})

/** The Escape key acts as a phone's back key. */
export const backButton: BackButton = {
  onPress(ask) {
    const listener = { ask }
    listeners.push(listener)
    return () => {
      const at = listeners.indexOf(listener)
      if (at >= 0) listeners.splice(at, 1)
    }
  },
}
