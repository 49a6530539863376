import { useEffect, useEffectEvent } from 'react'
import { backButton } from '.'

/** While something is open over the screen, Back calls `onBack` and leads nowhere else. */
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
