import { useSyncExternalStore } from 'react'
import { Appearance } from 'react-native'
import { colorSchemeFromAppearance } from './colorSchemeFromAppearance'

function subscribe(onChange: () => void) {
  const subscription = Appearance.addChangeListener(() => onChange())
  return () => subscription.remove()
}

const readColorScheme = () => colorSchemeFromAppearance(Appearance.getColorScheme())

/**
 * Light or dark mode of the device. It changes in the same frame as the store's theme, so a component that uses both
 * never mixes light and dark colours.
 */
export const useDeviceColorScheme = () => useSyncExternalStore(subscribe, readColorScheme)
