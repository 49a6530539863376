import { followHistory } from './followHistory'
import type { BackButton } from './types'

const layers: { handlePress: () => boolean }[] = []
let screens = { behind: 0, goBack: () => {} }

function goBack() {
  const isTaken = layers.findLast(({ handlePress }) => handlePress()) !== undefined
  if (!isTaken && screens.behind > 0) screens.goBack()
}

/** Ignores dialogs without pointer events, because they are already closing. */
const isDialogOpen = () =>
  [...document.querySelectorAll('dialog[open], [role="dialog"], [aria-modal="true"]')].some(
    (dialog) => getComputedStyle(dialog).pointerEvents !== 'none',
  )

// Open dialogs handle the Escape key themselves.
window.addEventListener('keydown', (event) => {
  if (event.key === 'Escape' && !event.defaultPrevented && !isDialogOpen()) goBack()
})

/** For each open screen, the element that was pressed before the screen opened. */
const openers: (Element | null)[] = []
let pressed: Element | null = null
window.addEventListener('click', () => (pressed = document.activeElement), { capture: true })

/** When a screen closes, returns the focus to the element that opened the screen. */
function followFocus() {
  while (openers.length < screens.behind) openers.push(pressed)
  const [opener] = openers.splice(screens.behind)
  if (document.activeElement === document.body) (opener as HTMLElement | null)?.focus({ preventScroll: true })
}

const addEntries = followHistory(() => screens.behind + layers.length, goBack)

/** The Escape key and the browser's Back button act like Android's back button. */
export const backButton: BackButton = {
  onPress(handlePress) {
    const layer = { handlePress }
    layers.push(layer)
    addEntries()
    return () => {
      const at = layers.indexOf(layer)
      if (at >= 0) layers.splice(at, 1)
    }
  },
  setScreens(behind, goBack) {
    screens = { behind, goBack }
    followFocus()
    addEntries()
  },
}
