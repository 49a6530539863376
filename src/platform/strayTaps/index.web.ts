import { isSamePlace } from './isSamePlace'
import type { StrayTapStop } from './types'

/** A button is pressed by any part of it, such as its icon. */
const buttonAround = (element: Element) => element.closest('a, button, input, [tabindex]') ?? element

/** What was bare at first can hold a button by now: a film shows its controls at a touch. */
const isSameButton = (one: Element, other: Element) =>
  one.contains(other) || (one.id !== '' && one.id === other.id)

let last: { button: Element; x: number; y: number } | undefined

window.addEventListener(
  'click',
  (event) => {
    const press = { button: buttonAround(event.target as Element), x: event.clientX, y: event.clientY }
    // The browser itself counts the presses of a double click or tap, also of a wide one. One by a key counts as none.
    const isSecond = event.detail > 1 && last !== undefined && isSamePlace(last, press)
    if (!isSecond) last = press
    else if (!isSameButton(last!.button, press.button)) {
      event.preventDefault()
      event.stopPropagation()
    }
  },
  { capture: true },
)

export const strayTapStop: StrayTapStop = {}
