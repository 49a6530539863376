import { useEffect } from 'react'
import { useDeviceInfo } from '@/components/kit/useDeviceInfo'
import { setHideAlertsDrawer } from '@/data/alerts'
import { useAppDispatch } from '@/data/hooks'
import { SCREENS } from '@/navigation'
import { VideoShorts } from './bottomTabs'
import { useCurrentTab } from './useCurrentTab'

/**
 * Hides the drawer of urgent alerts where a video fills the screen: on a tab with video shorts, and on the Watch tab of
 * a phone in landscape.
 */
export function useHiddenAlertsDrawer() {
  const dispatch = useAppDispatch()
  const tab = useCurrentTab()
  const { isTablet, isLandscape } = useDeviceInfo()
  const isVideoFullScreen =
    tab?.component === VideoShorts || (tab?.screenID === SCREENS.WATCH && isLandscape && !isTablet)

  useEffect(() => {
    dispatch(setHideAlertsDrawer(isVideoFullScreen))
    return () => {
      dispatch(setHideAlertsDrawer(false))
    }
  }, [dispatch, isVideoFullScreen])
}
