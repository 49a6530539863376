import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { appState } from '@/platform/appState'

/** Calls `onReturn` now, and whenever the reader returns to the app. Returns a function that removes the listener. */
export function callNowAndOnReturn(onReturn: () => void) {
  onReturn()
  return appState.onChange((state) => {
    if (state === 'active') onReturn()
  })
}

/** Calls `onReturn` whenever the reader comes to the screen, from another screen or from another app. */
export const useOnReturn = (onReturn: () => void) =>
  useFocusEffect(useCallback(() => callNowAndOnReturn(onReturn), [onReturn]))
