import { useIsFocused } from '@react-navigation/native'
import { useIsAppActive } from './useIsAppActive'
import { useIsScreenCovered } from './useIsScreenCovered'

/** Whether the reader sees this screen. Otherwise the screen must not play any sound. */
export function useIsScreenVisible(): boolean {
  const isFocused = useIsFocused()
  const isAppActive = useIsAppActive()
  const isCovered = useIsScreenCovered()
  return isFocused && isAppActive && !isCovered
}
