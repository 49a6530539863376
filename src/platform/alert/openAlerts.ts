import { createOpenCount } from '@/lib/createOpenCount'
import type { ShowAlert } from './types'

/** Tracks whether an alert is open. */
export const openAlerts = createOpenCount()

type Show = (...alert: [...Parameters<ShowAlert>, onDismiss: () => void]) => void

/** Tracks an alert until a button closes it. Android also cancels it when the next alert opens (`onDismiss`). */
export const countOpen =
  (show: Show): ShowAlert =>
  (title, message, buttons) => {
    const close = openAlerts.open()
    const press = (onPress?: () => void) => () => {
      close()
      onPress?.()
    }
    const answers = buttons.map((button) => ({ ...button, onPress: press(button.onPress) }))
    show(title, message, answers, answers.find(({ style }) => style === 'cancel')?.onPress ?? close)
  }
