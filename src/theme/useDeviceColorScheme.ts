import { useSyncExternalStore } from 'react'
import { Appearance } from 'react-native'
import { colorSchemeFromAppearance } from './colorSchemeFromAppearance'

function subscribe(onChange: () => void) {
  const subscription = Appearance.addChangeListener(() => onChange())
  return () => subscription.remove()
}

const readColorScheme = () => colorSchemeFromAppearance(Appearance.getColorScheme())

/** The device's light or dark mode. A change is drawn in the same frame as one in the store. */
export const useDeviceColorScheme = () => useSyncExternalStore(subscribe, readColorScheme)
