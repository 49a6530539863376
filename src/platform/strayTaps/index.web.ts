import { isSamePlace } from './isSamePlace'
import type { StrayTapBlocker } from './types'

/** A click can hit any part of a button, such as its icon. */
const buttonAround = (element: Element) => element.closest('a, button, input, [tabindex]') ?? element

/**
 * A button inside the clicked element counts as the same button. So a double click can pause a video: the first click
 * shows the video's controls, and the second click hits the pause button.
 */
const isSameButton = (one: Element, other: Element) =>
  one.contains(other) || (one.id !== '' && one.id === other.id)

let last: { button: Element; x: number; y: number } | undefined

window.addEventListener(
  'click',
  (event) => {
    const press = { button: buttonAround(event.target as Element), x: event.clientX, y: event.clientY }
    // `event.detail` counts the clicks of a double click, even if each hits another place. It is 0 for key presses.
    const isSecond = event.detail > 1 && last !== undefined && isSamePlace(last, press)
    if (!isSecond) last = press
    else if (!isSameButton(last!.button, press.button)) {
      event.preventDefault()
      event.stopPropagation()
    }
  },
  { capture: true },
)

export const strayTapBlocker: StrayTapBlocker = {}
