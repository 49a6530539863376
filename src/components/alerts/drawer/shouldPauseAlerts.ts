import { AccessibilityInfo } from 'react-native'

/** Starts as true. Otherwise, the first alert could advance before Android reports that a screen reader is on. */
let isScreenReaderOn = true
const setIsScreenReaderOn = (isOn: boolean) => {
  isScreenReaderOn = isOn
}
AccessibilityInfo.isScreenReaderEnabled().then(setIsScreenReaderOn, () => setIsScreenReaderOn(false))
AccessibilityInfo.addEventListener('screenReaderChanged', setIsScreenReaderOn)

/** Always false, because Android doesn't report where the focus of a screen reader or keyboard is. */
export const hasFocusInside = () => false

/**
 * Whether alerts must not advance automatically. If they advanced while a screen reader reads an alert aloud, the ×
 * button would dismiss the wrong alert.
 */
export const shouldPauseAlerts = () => isScreenReaderOn
