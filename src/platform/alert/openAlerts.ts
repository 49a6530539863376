import type { ShowAlert } from './types'

let count = 0
const listeners = new Set<() => void>()

function change(by: number) {
  count += by
  listeners.forEach((listener) => listener())
}

/** Whether the reader has one to answer. */
export const openAlerts = {
  isAny: () => count > 0,

  /** The result ends it. */
  onChange(listener: () => void) {
    listeners.add(listener)
    return () => void listeners.delete(listener)
  },
}

/** Only a button closes an alert, so each of them tells. */
export const countOpen =
  (show: ShowAlert): ShowAlert =>
  (title, message, buttons) => {
    change(1)
    const press = (onPress?: () => void) => () => {
      change(-1)
      onPress?.()
    }
    show(
      title,
      message,
      buttons.map((button) => ({ ...button, onPress: press(button.onPress) })),
    )
  }
