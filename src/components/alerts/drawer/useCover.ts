import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { useCoverPrompts } from '@/components/kit/prompts'
import { setIsExpandedAlerts } from '@/data/alerts'
import { useAppDispatch } from '@/data/hooks'
import { useScreenChange } from '@/navigation'
import { useBackButton } from '@/platform/backButton/useBackButton'

/**
 * While the drawer covers the screen, players pause, and Back calls `uncover`. So does a link, such as a notification's,
 * that opens another tab below; from a screen above, the reader returns to the open drawer.
 */
export function useCover(isCovering: boolean, uncover: () => void) {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  useCoverPrompts(isCovering)
  useBackButton(isCovering, uncover)
  useScreenChange(isCovering, () => {
    if (navigation.isFocused()) uncover()
  })
  useEffect(() => {
    if (!isCovering) return
    dispatch(setIsExpandedAlerts(true))
    return () => void dispatch(setIsExpandedAlerts(false))
  }, [dispatch, isCovering])
}
