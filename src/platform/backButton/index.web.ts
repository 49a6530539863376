import { followHistory } from './followHistory'
import type { BackButton } from './types'

const layers: { ask: () => boolean }[] = []
let screens = { behind: 0, goBack: () => {} }

/**
 * An open dialog takes the press for itself; so does one that is still coming up, which has no role yet. One that
 * fades away takes nothing more.
 */
const openDialog = () =>
  [...document.querySelectorAll('dialog[open], [role="dialog"], [aria-modal="true"]')].find(
    (dialog) => getComputedStyle(dialog).pointerEvents !== 'none',
  )

window.addEventListener('keydown', (event) => {
  if (event.key !== 'Escape' || event.defaultPrevented || openDialog()) return
  const isTaken = layers.findLast(({ ask }) => ask()) !== undefined
  if (!isTaken && screens.behind > 0) screens.goBack()
})

const RETRY_MS = 50

/** The browser's own dialogs close as the key goes down, React Native's as it comes up. */
function pressEscape() {
  const dialog = openDialog()
  // One that is still coming up would not hear the key.
  if (dialog?.matches('[aria-modal]:not([role])')) {
    setTimeout(pressEscape, RETRY_MS)
    return true
  }
  const send = (type: 'keydown' | 'keyup') =>
    (dialog ?? document.body).dispatchEvent(
      new KeyboardEvent(type, { key: 'Escape', bubbles: true, cancelable: true }),
    )
  const isFree = send('keydown')
  if (!(dialog instanceof HTMLDialogElement)) send('keyup')
  else if (isFree) dialog.requestClose()
  return dialog !== undefined
}

const matchHistory = followHistory(() => screens.behind + layers.length, pressEscape)

/** The Escape key and the browser's Back act as a phone's back key. */
export const backButton: BackButton = {
  onPress(ask) {
    const layer = { ask }
    layers.push(layer)
    matchHistory()
    return () => {
      const at = layers.indexOf(layer)
      if (at >= 0) layers.splice(at, 1)
      matchHistory()
    }
  },
  setScreens(behind, goBack) {
    screens = { behind, goBack }
    matchHistory()
  },
}
