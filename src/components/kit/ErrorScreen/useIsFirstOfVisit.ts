import { NavigationContext } from '@react-navigation/native'
import { useContext, useEffect, useState } from 'react'

/** The screens that have failed since their reader came to them. */
const failedScreens = new WeakSet<object>()

/**
 * Whether the screen fails for the first time during this visit, or below another one, for the next. Each new try may
 * take the error page away for a moment.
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
