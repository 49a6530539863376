import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { useCoverPrompts } from '@/components/kit/prompts'
import { setIsExpandedAlerts } from '@/data/alerts'
import { useAppDispatch } from '@/data/hooks'
import { navigationRef } from '@/navigation'
import { useBackButton } from '@/platform/backButton/useBackButton'

/** While the drawer covers the screen, players pause and Back calls `uncover`. */
export function useCover(isCovering: boolean, uncover: () => void) {
  const dispatch = useAppDispatch()
  useCoverPrompts(isCovering)
  useBackButton(isCovering, uncover)
  useEffect(() => {
    if (!isCovering) return
    dispatch(setIsExpandedAlerts(true))
    return () => void dispatch(setIsExpandedAlerts(false))
  }, [dispatch, isCovering])
}

/** Calls `onMove` when a link, such as a notification's, opens something below: another tab. */
export function useMoveBelow(isExpanded: boolean, onMove: () => void) {
  const navigation = useNavigation()
  useEffect(() => {
    if (!isExpanded) return
    let wasInFront = true
    return navigationRef.addListener('state', () => {
      const isInFront = navigation.isFocused()
      if (wasInFront && isInFront) onMove()
      wasInFront = isInFront
    })
  }, [navigation, isExpanded, onMove])
}
