import { useEffect, useEffectEvent } from 'react'
import { backButton } from '.'

/** While `isOpen` is true, the back button calls `onBack` and does nothing else. */
export function useBackButton(isOpen: boolean, onBack: () => void) {
  const goBack = useEffectEvent(onBack)
  useEffect(() => {
    if (!isOpen) return
    return backButton.onPress(() => {
      goBack()
      return true
    })
  }, [isOpen])
}
