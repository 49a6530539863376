import { BackHandler } from 'react-native'
import type { BackButton } from './types'

/** Android's back button or gesture. */
export const backButton: BackButton = {
  onPress(listener) {
    const subscription = BackHandler.addEventListener('hardwareBackPress', listener)
    return () => subscription.remove()
  },
  setScreens() {},
}
