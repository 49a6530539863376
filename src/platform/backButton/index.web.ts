import { followHistory } from './followHistory'
import type { BackButton } from './types'

const layers: { ask: () => boolean }[] = []
let screens = { behind: 0, goBack: () => {} }

function goBack() {
  const isTaken = layers.findLast(({ ask }) => ask()) !== undefined
  if (!isTaken && screens.behind > 0) screens.goBack()
}

/** An open dialog hears the key by itself; one that fades away takes nothing more. */
const isDialogOpen = () =>
  [...document.querySelectorAll('dialog[open], [role="dialog"], [aria-modal="true"]')].some(
    (dialog) => getComputedStyle(dialog).pointerEvents !== 'none',
  )

window.addEventListener('keydown', (event) => {
  if (event.key === 'Escape' && !event.defaultPrevented && !isDialogOpen()) goBack()
})

/** What was pressed before each of the screens opened. */
const openers: (Element | null)[] = []
let pressed: Element | null = null
window.addEventListener('click', () => (pressed = document.activeElement), { capture: true })

/** What has opened a screen gets the focus back when that closes. */
function followFocus() {
  while (openers.length < screens.behind) openers.push(pressed)
  const [opener] = openers.splice(screens.behind)
  if (document.activeElement === document.body) (opener as HTMLElement | null)?.focus({ preventScroll: true })
}

const addEntries = followHistory(() => screens.behind + layers.length, goBack)

/** The Escape key and the browser's Back act as a phone's back key. */
export const backButton: BackButton = {
  onPress(ask) {
    const layer = { ask }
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
