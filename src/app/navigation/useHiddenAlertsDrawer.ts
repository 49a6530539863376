import { useEffect } from 'react'
import { useDeviceInfo } from '@/components/kit/useDeviceInfo'
import { setHideAlertsDrawer } from '@/data/alerts'
import { useAppDispatch } from '@/data/hooks'
import { SCREENS } from '@/navigation'
import { VideoShorts } from './bottomTabs'
import { useCurrentTab } from './useCurrentTab'

/** The urgent alerts stay away from the video shorts, and from the player on a turned phone: both fill the screen. */
export function useHiddenAlertsDrawer() {
  const dispatch = useAppDispatch()
  const tab = useCurrentTab()
  const { isTablet, isLandscape } = useDeviceInfo()
  const isFull =
    tab?.component === VideoShorts || (tab?.screenID === SCREENS.WATCH && isLandscape && !isTablet)

  useEffect(() => {
    dispatch(setHideAlertsDrawer(isFull))
    return () => {
      dispatch(setHideAlertsDrawer(false))
    }
  }, [dispatch, isFull])
}
