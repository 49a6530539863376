import { useEffect, useEffectEvent } from 'react'
import { getRootState, navigationRef } from './navigationRef'

/** A link to the tab that shows already changes nothing but the parameters of the route around the tabs. */
function shownScreen() {
  const state = getRootState()
  return { key: state && navigationRef.getCurrentRoute()?.key, params: state?.routes[state.index]?.params }
}

/**
 * While `isFollowed`, tells that another screen has come in front of the one that showed, or was wanted there, by a link
 * or a notification for example. What lies over the app then gives way; changed tabs or sections leave it alone.
 */
export function useScreenChange(isFollowed: boolean, onChange: () => void) {
  const tell = useEffectEvent(onChange)
  useEffect(() => {
    if (!isFollowed) return
    const { key, params } = shownScreen()
    return navigationRef.addListener('state', () => {
      const shown = shownScreen()
      if (shown.key !== key || shown.params !== params) tell()
    })
  }, [isFollowed])
}
