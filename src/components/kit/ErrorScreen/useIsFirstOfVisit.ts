import { NavigationContext } from '@react-navigation/native'
import { useContext, useEffect, useState } from 'react'

/** Screens that have failed during the reader's current visit to them. */
const failedScreens = new WeakSet<object>()

/**
 * Whether this is the screen's first failure during the reader's visit. A failure while another screen covers this one
 * counts as the first of the next visit. The error page can't remember this in its state, because a retry may unmount
 * it.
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
