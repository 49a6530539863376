import { useIsFocused } from '@react-navigation/native'
import { useIsAppActive } from './useIsAppActive'
import { useIsScreenCovered } from './useIsScreenCovered'

/** Whether the reader has this screen before them: nothing of it is heard while they are elsewhere. */
export function useIsInFront(): boolean {
  const isFocused = useIsFocused()
  const isAppActive = useIsAppActive()
  const isCovered = useIsScreenCovered()
  return isFocused && isAppActive && !isCovered
}
