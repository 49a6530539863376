import { createOpenCount } from '@/lib/createOpenCount'
import type { ShowAlert } from './types'

/** Whether the reader has one to answer. */
export const openAlerts = createOpenCount()

/** Only a button closes an alert, so each of them tells. */
export const countOpen =
  (show: ShowAlert): ShowAlert =>
  (title, message, buttons) => {
    const close = openAlerts.open()
    const press = (onPress?: () => void) => () => {
      close()
      onPress?.()
    }
    show(
      title,
      message,
      buttons.map((button) => ({ ...button, onPress: press(button.onPress) })),
    )
  }
