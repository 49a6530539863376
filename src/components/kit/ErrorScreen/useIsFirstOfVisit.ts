import { NavigationContext } from '@react-navigation/native'
import { useContext, useEffect, useState } from 'react'

/**
 * Screens that have failed during the reader's current visit to them. `ErrorScreen` can't store this in its own state,
 * because a retry may unmount it.
 */
const failedScreens = new WeakSet<object>()

/**
 * Whether this is the screen's first error during the reader's visit. Also true while another screen covers this one,
 * because the reader only sees the error on the next visit.
 */
export function useIsFirstOfVisit(): boolean {
  const screen = useContext(NavigationContext)
  const [isFirst] = useState(() => !screen?.isFocused() || !failedScreens.has(screen))

  useEffect(() => {
    if (!screen || failedScreens.has(screen)) return
    failedScreens.add(screen)
    const stop = screen.addListener('blur', () => {
      failedScreens.delete(screen)
      stop()
    })
  }, [screen])
  return isFirst
}
