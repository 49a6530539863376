import { AccessibilityInfo } from 'react-native'

let isScreenReaderOn = false
const note = (isOn: boolean) => {
  isScreenReaderOn = isOn
}
AccessibilityInfo.isScreenReaderEnabled().then(note, () => {})
AccessibilityInfo.addEventListener('screenReaderChanged', note)

/** Whoever has an alert read out would dismiss the next one with it. */
export const mustStandStill = () => isScreenReaderOn
