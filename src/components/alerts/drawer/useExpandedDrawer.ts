import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { useHidePrompts } from '@/components/kit/prompts'
import { setIsExpandedAlerts } from '@/data/alerts'
import { useAppDispatch } from '@/data/hooks'
import { useScreenChange } from '@/navigation'
import { useBackButton } from '@/platform/backButton/useBackButton'

/**
 * While the drawer is expanded, pauses players and hides prompts.
 * Calls `collapse` when the reader presses the back button, or when a link or notification opens a tab behind the
 * drawer. If another screen covers the drawer, the drawer stays expanded.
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
