import { NavigationContext } from '@react-navigation/native'
import { useContext, useEffect, useEffectEvent, useRef } from 'react'
import { useOwnSnackBar } from '@/components/kit/snackBar'
import { sessionEnd, useIdentity } from '@/platform/identity'
import { showErrorBar } from './showErrorBar'

/** Returns functions that show and hide a message about a failed action. Leaving the screen also hides the message. */
export function useErrorBar() {
  const { keep: keepBar, hide: hideBar } = useOwnSnackBar()
  const screen = useContext(NavigationContext)
  useEffect(() => screen?.addListener('blur', hideBar), [screen, hideBar])

  // When the session ends, the app shows its own message. Don't show a second message for the failed action.
  const { user } = useIdentity()
  const isExplained = useRef(false)
  const handleSessionEnd = useEffectEvent(() => {
    isExplained.current = Boolean(user)
  })
  useEffect(() => sessionEnd.onEnd(() => handleSessionEnd()), [])

  return {
    show() {
      const isLeft = screen?.isFocused() === false
      if (!isExplained.current && !isLeft) keepBar(showErrorBar())
    },
    hide() {
      isExplained.current = false
      hideBar()
    },
  }
}
