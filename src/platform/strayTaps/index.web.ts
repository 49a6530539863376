import type { StrayTapStop } from './types'

/** A button is pressed by any part of it, such as its icon. */
const buttonAround = (element: Element) => element.closest('a, button, input, [tabindex]') ?? element

let pressed: Element | undefined

// The browser itself counts the presses of a double click or tap. One by a key counts as none.
window.addEventListener(
  'click',
  (event) => {
    const button = buttonAround(event.target as Element)
    if (event.detail < 2) pressed = button
    else if (button !== pressed) {
      event.preventDefault()
      event.stopPropagation()
    }
  },
  { capture: true },
)

export const strayTapStop: StrayTapStop = {}
