import { useEffect } from 'react'
import { useDeviceInfo } from '@/components/kit/useDeviceInfo'
import { selectFfEnableTabletMode } from '@/config'
import { useAppSelector } from '@/data/hooks'
import { selectFullscreenState } from '@/data/video'
import { screenOrientation } from '@/platform/orientation'
import { hideNavigationBar } from '@/platform/systemNavigationBar'

/** Phones stay upright and tablets turn. A video that fills the screen lays both on their side. */
export function useScreenOrientation(isConfigured: boolean) {
  const { isTablet } = useDeviceInfo()
  const isTabletMode = useAppSelector(selectFfEnableTabletMode)
  const mayTurn = isTablet && isConfigured && isTabletMode
  const isFullscreen = useAppSelector(selectFullscreenState)

  useEffect(() => {
    const { lockScreenToLandscape, lockScreenToPortrait, unlockScreenOrientation } = screenOrientation
    const turn = mayTurn ? unlockScreenOrientation : lockScreenToPortrait
    // A device that refuses shows the app as it lies.
    ;(isFullscreen ? lockScreenToLandscape : turn)().catch(() => {})
  }, [isFullscreen, mayTurn])

  useEffect(() => {
    if (!isFullscreen) return
    hideNavigationBar(true)
    return () => hideNavigationBar(false)
  }, [isFullscreen])
}
