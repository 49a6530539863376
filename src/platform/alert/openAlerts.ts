import { createOpenCount } from '@/lib/createOpenCount'
import type { ShowAlert } from './types'

/** Whether the reader has one to answer. */
export const openAlerts = createOpenCount()

type Show = (...alert: [...Parameters<ShowAlert>, onDismiss: () => void]) => void

/** A button closes an alert, and so does a phone when the next one comes (`onDismiss`): that cancels it. */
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
