import { createEvent } from '@/lib/createEvent'
import type { ShowAlert } from './types'

let count = 0
const changed = createEvent()

function change(by: number) {
  count += by
  changed.tell()
}

/** Whether the reader has one to answer. */
export const openAlerts = { isAny: () => count > 0, onChange: changed.listen }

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
