import { NavigationContext } from '@react-navigation/native'
import { useContext, useEffect, useState } from 'react'

/**
 * Screens that have shown an error since the reader last opened or returned to them. Stored outside `ErrorScreen`,
 * because a retry may unmount `ErrorScreen`.
 */
const failedScreens = new WeakSet<object>()

/**
 * Whether this is the first error since the reader opened the screen, or returned to it. Also true for an error behind
 * another screen, because the reader sees this error only after returning.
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
