import { useEffect, useState } from 'react'
import { selectHasRenderedSplashAd, setAppInitComplete, setSplashAdRendered } from '@/data/extensions'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import { setModalVisible } from '@/data/modal'
import { setInitializedNotifications } from '@/data/notifications'
import { useDarkmode } from '@/data/theme'
import { wait } from '@/lib/wait'
import { setNavigationBarButtons } from '@/platform/systemNavigationBar'
import { SplashScreen } from '@/screens/Splash'
import { handlePN } from '../deepLinks/incomingLinks'
import type * as Navigation from '../navigation'
import { useAppInit } from './useAppInit'

/**
 * Delay before loading the app's many screens, so that loading them does not disturb the fade-in of the splash screen.
 */
const SPLASH_IS_SHOWN_MS = 500
const LOADING_PAUSE_MS = 1000

/**
 * Retries until the screens have loaded. Browsers load them over the network, and without them, the app could never
 * leave the splash screen.
 */
async function loadNavigation(): Promise<typeof Navigation> {
  try {
    return await import('../navigation')
  } catch {
    await wait(LOADING_PAUSE_MS)
    return loadNavigation()
  }
}

function useLoadedNavigation() {
  const [navigation, setNavigation] = useState<typeof Navigation>()
  useEffect(() => {
    const timer = setTimeout(async () => setNavigation(await loadNavigation()), SPLASH_IS_SHOWN_MS)
    return () => clearTimeout(timer)
  }, [])
  return navigation
}

/** Shows the splash screen while the app starts, then the app. */
export function InitializationScreen() {
  const dispatch = useAppDispatch()
  const { initialRouteName, init, initComplete } = useAppInit()
  const isSplashOver = useAppSelector(selectHasRenderedSplashAd)
  const navigation = useLoadedNavigation()
  const isReady = initComplete && isSplashOver && navigation !== undefined
  const isDark = useDarkmode()

  useEffect(() => setNavigationBarButtons(isDark ? 'light' : 'dark'), [isDark])

  useEffect(() => {
    let isOpen = true
    void init(() => isOpen)
    // Android can close the app's window and keep the JavaScript running. The next window then runs start-up again, so
    // reset the state of start-up.
    return () => {
      isOpen = false
      dispatch(setModalVisible(false))
      dispatch(setAppInitComplete(false))
      dispatch(setSplashAdRendered(false))
      dispatch(setInitializedNotifications(false))
    }
  }, [dispatch, init])

  useEffect(() => {
    if (!isReady) return
    dispatch(setInitializedNotifications(true))
    handlePN(null, true)
  }, [dispatch, isReady])

  return isReady && initialRouteName ? (
    <navigation.NavigationProvider initialRouteName={initialRouteName} />
  ) : (
    <SplashScreen />
  )
}
