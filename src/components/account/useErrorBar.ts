import { useEffect, useEffectEvent, useRef } from 'react'
import { useOwnSnackBar } from '@/components/kit/snackBar'
import { sessionEnd, useIdentity } from '@/platform/identity'
import { showErrorBar } from './showErrorBar'

/** For what can be tried again: gives what shows the error bar, and what takes it away. It also goes with the screen. */
export function useErrorBar(showBar = showErrorBar) {
  const ownBar = useOwnSnackBar()

  // A reader whose session ends during the try is told so: that says why it has failed.
  const { user } = useIdentity()
  const isExplained = useRef(false)
  const noteSessionEnd = useEffectEvent(() => {
    isExplained.current = Boolean(user)
  })
  useEffect(() => sessionEnd.onEnd(() => noteSessionEnd()), [])

  return {
    show() {
      if (!isExplained.current) ownBar.keep(showBar())
    },
    hide() {
      isExplained.current = false
      ownBar.hide()
    },
  }
}
