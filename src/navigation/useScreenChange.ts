import { useEffect, useEffectEvent } from 'react'
import { getRootState, navigationRef } from './navigationRef'

/**
 * Identifies the visible screen. A link to the tab that is already open changes only the params of the route that
 * contains the tabs.
 */
function getVisibleScreen() {
  const state = getRootState()
  return { key: state && navigationRef.getCurrentRoute()?.key, params: state?.routes[state.index]?.params }
}

/**
 * While `isEnabled`, calls `onChange` when another screen opens, or when a link or notification opens the current
 * screen again. Layers above the app then close. They stay open when only the list of tabs or sections changes.
 */
export function useScreenChange(isEnabled: boolean, onChange: () => void) {
  const notify = useEffectEvent(onChange)
  useEffect(() => {
    if (!isEnabled) return
    const { key, params } = getVisibleScreen()
    return navigationRef.addListener('state', () => {
      const shown = getVisibleScreen()
      if (shown.key !== key || shown.params !== params) notify()
    })
  }, [isEnabled])
}
