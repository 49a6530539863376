import { useEffect } from 'react'
import { setIsExpandedAlerts } from '@/data/alerts'
import { useAppDispatch } from '@/data/hooks'
import { backButton } from '@/platform/backButton'

/** While the drawer covers the screen, players pause and Back calls `uncover`. */
export function useCover(isCovering: boolean, uncover: () => void) {
  const dispatch = useAppDispatch()
  useEffect(() => {
    if (!isCovering) return
    dispatch(setIsExpandedAlerts(true))
    const freeBackButton = backButton.onPress(() => {
      uncover()
      return true
    })
    return () => {
      freeBackButton()
      dispatch(setIsExpandedAlerts(false))
    }
  }, [dispatch, isCovering, uncover])
}
