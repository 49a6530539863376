import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { appState } from '@/platform/appState'

/** Calls `onReturn` whenever the reader comes to the screen, from another screen or from another app. */
export function useOnReturn(onReturn: () => void) {
  useFocusEffect(
    useCallback(() => {
      onReturn()
      return appState.onChange((state) => {
        if (state === 'active') onReturn()
      })
    }, [onReturn]),
  )
}
