import { useEffect, useEffectEvent, useRef } from 'react'
import { sessionEnd, useIdentity } from '@/platform/identity'
import { showErrorBar } from './showErrorBar'

/** For what can be tried again: gives what shows the error bar, and what takes it away. It also goes with the screen. */
export function useErrorBar() {
  const hideBar = useRef<() => void>(undefined)
  useEffect(() => () => hideBar.current?.(), [])

  // A reader whose session ends during the try is told so: that says why it has failed.
  const { user } = useIdentity()
  const isExplained = useRef(false)
  const noteSessionEnd = useEffectEvent(() => {
    isExplained.current = user !== null
  })
  useEffect(() => sessionEnd.onEnd(() => noteSessionEnd()), [])

  return {
    show() {
      if (!isExplained.current) hideBar.current = showErrorBar()
    },
    hide() {
      isExplained.current = false
      hideBar.current?.()
    },
  }
}
