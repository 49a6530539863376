import { useEffect, useEffectEvent } from 'react'
import { getRootState, navigationRef } from './navigationRef'

/**
 * Identifies the visible screen. A link to the tab that is already open changes only the params of the route that
 * contains the tabs.
 */
function shownScreen() {
  const state = getRootState()
  return { key: state && navigationRef.getCurrentRoute()?.key, params: state?.routes[state.index]?.params }
}

/**
 * While `isFollowed`, calls `onChange` when another screen opens, or when a link or notification opens the current
 * screen again. Layers above the app then close. They stay open when only the list of tabs or sections changes.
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
