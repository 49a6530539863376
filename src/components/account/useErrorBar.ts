import { NavigationContext } from '@react-navigation/native'
import { useContext, useEffect, useEffectEvent, useRef } from 'react'
import { useOwnSnackBar } from '@/components/kit/snackBar'
import { sessionEnd, useIdentity } from '@/platform/identity'
import { showErrorBar } from './showErrorBar'

/** For what can be tried again: gives what shows the error bar, and what takes it away. It belongs to the screen. */
export function useErrorBar() {
  const { keep: keepBar, hide: hideBar } = useOwnSnackBar()
  const screen = useContext(NavigationContext)
  useEffect(() => screen?.addListener('blur', hideBar), [screen, hideBar])

  // A reader whose session ends during the try is told so: that says why it has failed.
  const { user } = useIdentity()
  const isExplained = useRef(false)
  const noteSessionEnd = useEffectEvent(() => {
    isExplained.current = Boolean(user)
  })
  useEffect(() => sessionEnd.onEnd(() => noteSessionEnd()), [])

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
