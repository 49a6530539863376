import { useEffect, useEffectEvent } from 'react'
import { getRootState, navigationRef } from './navigationRef'

/**
 * Returns the key of the visible screen, and the params of its route in the root navigator. A link to the tab that is
 * already open changes only these params.
 */
function getVisibleScreen() {
  const state = getRootState()
  return { key: state && navigationRef.getCurrentRoute()?.key, params: state?.routes[state.index]?.params }
}

/**
 * While `isEnabled`, calls `onChange` when another screen opens, or when a link or notification opens the current
 * screen again. Dialogs and sheets use this to close. A change of the list of tabs or sections doesn't call `onChange`.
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
