import { useEffect } from 'react'
import { useDeviceInfo } from '@/components/kit/useDeviceInfo'
import { selectFfEnableTabletMode } from '@/config'
import { useAppSelector } from '@/data/hooks'
import { selectFullscreenState } from '@/data/video'
import { screenOrientation } from '@/platform/orientation'
import { hideNavigationBar } from '@/platform/systemNavigationBar'

/** Keeps phones in portrait. Tablets can rotate if tablet mode is enabled. Full-screen videos use landscape. */
export function useScreenOrientation(isConfigured: boolean) {
  const { isTablet } = useDeviceInfo()
  const isTabletMode = useAppSelector(selectFfEnableTabletMode)
  const canRotate = isTablet && isConfigured && isTabletMode
  const isFullscreen = useAppSelector(selectFullscreenState)

  useEffect(() => {
    const { lockScreenToLandscape, lockScreenToPortrait, unlockScreenOrientation } = screenOrientation
    const applyDefaultOrientation = canRotate ? unlockScreenOrientation : lockScreenToPortrait
    // If the device refuses, the app keeps its current orientation.
    ;(isFullscreen ? lockScreenToLandscape : applyDefaultOrientation)().catch(() => {})
  }, [isFullscreen, canRotate])

  useEffect(() => {
    if (!isFullscreen) return
    hideNavigationBar(true)
    return () => hideNavigationBar(false)
  }, [isFullscreen])
}
