import { joinTexts } from './joinTexts'
import type { Announce } from './types'

const liveRegion = document.createElement('div')
liveRegion.setAttribute('aria-live', 'polite')
liveRegion.style.cssText =
  'position: absolute; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%)'

/** Screen readers announce changes in a live region. This region is invisible. */
export const announce: Announce = joinTexts((text) => {
  if (!liveRegion.isConnected) document.body.append(liveRegion)
  liveRegion.textContent = text
})
