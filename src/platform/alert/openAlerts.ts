import { createOpenCount } from '@/lib/createOpenCount'
import type { ShowAlert } from './types'

export const openAlerts = createOpenCount()

type Show = (...alert: [...Parameters<ShowAlert>, onDismiss: () => void]) => void

/**
 * Wraps `show` so that `openAlerts` counts each alert until it is closed. If the next alert opens before a button is
 * pressed, Android closes the first alert and calls `onDismiss`, which acts like its cancel button, if any.
 */
export const countOpen =
  (show: Show): ShowAlert =>
  (title, message, buttons) => {
    const close = openAlerts.open()
    const press = (onPress?: () => void) => () => {
      close()
      onPress?.()
    }
    const trackedButtons = buttons.map((button) => ({ ...button, onPress: press(button.onPress) }))
    show(
      title,
      message,
      trackedButtons,
      trackedButtons.find(({ style }) => style === 'cancel')?.onPress ?? close,
    )
  }
