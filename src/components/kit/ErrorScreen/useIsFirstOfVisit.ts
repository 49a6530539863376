import { NavigationContext } from '@react-navigation/native'
import { useContext, useEffect, useState } from 'react'

/** Screens that have failed during the reader's current visit to them. */
const failedScreens = new WeakSet<object>()

/**
 * Whether this is the screen's first error during the reader's visit. Always true while another screen covers this one,
 * because the error then counts for the next visit.
 * A retry may unmount the error page, so the page's own state can't store this.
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
