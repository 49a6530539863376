/*
 * Shows Android's native alert and counts it in `openAlerts` until it closes.
 */
import { Alert } from 'react-native'
import { countOpen } from './openAlerts'

export { openAlerts } from './openAlerts'

export const showAlert = countOpen((title, message, buttons, onDismiss) =>
  Alert.alert(title, message, buttons, { onDismiss }),
)
