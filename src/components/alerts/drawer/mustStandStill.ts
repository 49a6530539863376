import { AccessibilityInfo } from 'react-native'

/** It may be, until the phone has answered: it is asked only when the first alert is about to turn. */
let isScreenReaderOn = true
const note = (isOn: boolean) => {
  isScreenReaderOn = isOn
}
AccessibilityInfo.isScreenReaderEnabled().then(note, () => note(false))
AccessibilityInfo.addEventListener('screenReaderChanged', note)

/** A phone doesn't tell where its focus is. */
export const hasFocusInside = () => false

/** Whoever has an alert read out would dismiss the next one with it. */
export const mustStandStill = () => isScreenReaderOn
