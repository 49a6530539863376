import { useSyncExternalStore } from 'react'
import { Appearance } from 'react-native'
import { colorSchemeFromAppearance } from './colorSchemeFromAppearance'

function subscribe(onChange: () => void) {
  const subscription = Appearance.addChangeListener(() => onChange())
  return () => subscription.remove()
}

const readColorScheme = () => colorSchemeFromAppearance(Appearance.getColorScheme())

/**
 * Light or dark mode of the device. The store's theme changes before the next frame, so a component that uses both
 * never shows a mixture of light and dark colours.
 */
export const useDeviceColorScheme = () => useSyncExternalStore(subscribe, readColorScheme)
