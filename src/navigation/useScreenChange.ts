import { useEffect, useEffectEvent } from 'react'
import { navigationRef } from './navigationRef'

const shownScreen = () => navigationRef.getCurrentRoute()?.key

/**
 * While `isFollowed`, tells that another screen has come in front of the one that showed, by a link or a notification
 * for example. What lies over the app then gives way; changed tabs or sections leave it alone.
 */
export function useScreenChange(isFollowed: boolean, onChange: () => void) {
  const tell = useEffectEvent(onChange)
  useEffect(() => {
    if (!isFollowed) return
    const screen = shownScreen()
    return navigationRef.addListener('state', () => {
      if (shownScreen() !== screen) tell()
    })
  }, [isFollowed])
}
