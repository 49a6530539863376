import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { useHidePrompts } from '@/components/kit/prompts'
import { setIsExpandedAlerts } from '@/data/alerts'
import { useAppDispatch } from '@/data/hooks'
import { useScreenChange } from '@/navigation'
import { useBackButton } from '@/platform/backButton/useBackButton'

/**
 * While the drawer is expanded, players pause, and the back button calls `collapse`. So does a link or notification
 * that opens a tab below the drawer. When a screen opens above the drawer, the drawer stays open.
 */
export function useExpandedDrawer(isExpanded: boolean, collapse: () => void) {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  useHidePrompts(isExpanded)
  useBackButton(isExpanded, collapse)
  useScreenChange(isExpanded, () => {
    if (navigation.isFocused()) collapse()
  })
  useEffect(() => {
    if (!isExpanded) return
    dispatch(setIsExpandedAlerts(true))
    return () => void dispatch(setIsExpandedAlerts(false))
  }, [dispatch, isExpanded])
}
