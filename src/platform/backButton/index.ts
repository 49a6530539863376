/*
 * Connects listeners to React Native's `BackHandler`, which calls the latest one first and stops
 * when one returns true.
 */
import { BackHandler } from 'react-native'
import type { BackButton } from './types'

/** Handles Android's back gesture, too. */
export const backButton: BackButton = {
  onPress(listener) {
    const subscription = BackHandler.addEventListener('hardwareBackPress', listener)
    return () => subscription.remove()
  },
  setScreens() {},
}
