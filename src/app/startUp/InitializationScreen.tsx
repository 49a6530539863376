import { useEffect, useState } from 'react'
import { selectHasRenderedSplashAd } from '@/data/extensions'
import { useAppSelector } from '@/data/hooks'
import { useDarkmode } from '@/data/theme'
import { wait } from '@/lib/wait'
import { deepLinkingController } from '@/navigation'
import { incomingUrl } from '@/platform/incomingUrl'
import { setNavigationBarButtons } from '@/platform/systemNavigationBar'
import { SplashScreen } from '@/screens/Splash'
import type { OpenedNotification } from '@/services/push'
import type * as Navigation from '../navigation'
import { useAppInit } from './useAppInit'

/** By then the splash screen has faded in, and loading the app's many screens cannot hold it up. */
const SPLASH_IS_SHOWN_MS = 500
const LOADING_PAUSE_MS = 1000

type InitializationScreenProps = {
  /** The latest link that came before the app could open one. */
  notificationData: OpenedNotification | null
  updateParentWithReadyStatus: () => void
}

async function openLaunchUrl() {
  const url = await incomingUrl.getLaunchUrl()
  if (url) await deepLinkingController(url)
}

/** In a browser the screens come over the network; without them the splash screen would stay for good. */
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

/** The splash screen while the app starts, and then the app. */
export function InitializationScreen({
  notificationData,
  updateParentWithReadyStatus,
}: InitializationScreenProps) {
  const { initialRouteName, init, initComplete } = useAppInit(notificationData)
  const isSplashOver = useAppSelector(selectHasRenderedSplashAd)
  const navigation = useLoadedNavigation()
  const isReady = initComplete && isSplashOver && navigation !== undefined
  const isDark = useDarkmode()

  useEffect(() => setNavigationBarButtons(isDark ? 'light' : 'dark'), [isDark])

  useEffect(() => {
    void init()
  }, [init])

  useEffect(() => {
    if (!isReady) return
    // The app opens all the same when the link cannot be had, or leads nowhere.
    openLaunchUrl().catch(() => {})
    updateParentWithReadyStatus()
  }, [isReady, updateParentWithReadyStatus])

  return isReady && initialRouteName ? (
    <navigation.NavigationProvider initialRouteName={initialRouteName} />
  ) : (
    <SplashScreen />
  )
}
