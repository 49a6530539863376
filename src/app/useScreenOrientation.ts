import { useEffect, useSyncExternalStore } from 'react'
import { useDeviceInfo } from '@/components/kit/useDeviceInfo'
import { selectFfEnableTabletMode, useFlag } from '@/config'
import { store } from '@/data/store'
import { selectFullscreenState } from '@/data/video'
import { screenOrientation } from '@/platform/orientation'
import { hideNavigationBar } from '@/platform/systemNavigationBar'

const isVideoFullscreen = () => selectFullscreenState(store.getState())

/** Phones stay upright and tablets turn. A video that fills the screen lays both on their side. */
export function useScreenOrientation(isConfigured: boolean) {
  const { isTablet } = useDeviceInfo()
  const isTabletMode = useFlag(selectFfEnableTabletMode)
  const mayTurn = isTablet && isConfigured && isTabletMode
  const isFullscreen = useSyncExternalStore(store.subscribe, isVideoFullscreen)

  useEffect(() => {
    const { lockScreenToLandscape, lockScreenToPortrait, unlockScreen } = screenOrientation
    const turn = mayTurn ? unlockScreen : lockScreenToPortrait
    // A device that refuses shows the app as it lies.
    ;(isFullscreen ? lockScreenToLandscape : turn)().catch(() => {})
  }, [isFullscreen, mayTurn])

  useEffect(() => {
    if (!isFullscreen) return
    hideNavigationBar(true)
    return () => hideNavigationBar(false)
  }, [isFullscreen])
}
