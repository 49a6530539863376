import { useSyncExternalStore } from 'react'
import { Appearance } from 'react-native'
import { colorSchemeFromAppearance } from './colorSchemeFromAppearance'

function subscribe(onChange: () => void) {
  const subscription = Appearance.addChangeListener(() => onChange())
  return () => subscription.remove()
}

const readColorScheme = () => colorSchemeFromAppearance(Appearance.getColorScheme())

/** Light or dark mode of the device. A change is rendered in the same frame as a change of the store. */
export const useDeviceColorScheme = () => useSyncExternalStore(subscribe, readColorScheme)
