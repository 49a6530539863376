import { useSyncExternalStore } from 'react'
import { Appearance } from 'react-native'
import { colorSchemeFromAppearance } from './colorSchemeFromAppearance'

function subscribe(onChange: () => void) {
  const subscription = Appearance.addChangeListener(() => onChange())
  return () => subscription.remove()
}

const readColorScheme = () => colorSchemeFromAppearance(Appearance.getColorScheme())

/**
 * Returns the device's light or dark mode. The store's theme follows it before the next frame, so a component can use
 * this hook together with the store's theme without mixing light and dark colours.
 */
export const useDeviceColorScheme = () => useSyncExternalStore(subscribe, readColorScheme)
