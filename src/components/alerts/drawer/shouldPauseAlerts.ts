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
 * Whether alerts must not advance automatically. With a screen reader, the reader could otherwise dismiss the next
 * alert while listening to the current one.
 */
export const shouldPauseAlerts = () => isScreenReaderOn
