import { useCallback, useEffect, useState, type ComponentType } from 'react'
import { View } from 'react-native'
import { ConnectedErrorScreen } from '@/components/kit/ErrorScreen'
import { DelayedSpinner } from '@/components/kit/DelayedSpinner'
import { useAutoRetry } from '@/data/connection/useAutoRetry'
import { withTimeout } from '@/lib/withTimeout'

const LOAD_TIMEOUT_MS = 15_000

const pendingLoads: (() => Promise<void>)[] = []

const Waiting = () => (
  <View className="flex-1 items-center justify-center bg-background">
    <DelayedSpinner />
  </View>
)

/**
 * Creates a screen whose code is loaded when the screen first opens, unless `preloadScreens` has already loaded it.
 * `Failure` is rendered if loading fails.
 */
export function lazyScreen(
  load: () => Promise<{ default: ComponentType }>,
  Failure: ComponentType<{ retryFunction: () => void }> = ConnectedErrorScreen,
): ComponentType {
  let loaded: ComponentType | undefined
  const loadOnce = async () => {
    loaded ??= (await load()).default
  }
  pendingLoads.push(loadOnce)

  return function LazyScreen() {
    const [Screen, setScreen] = useState(() => loaded)
    const [hasFailed, setHasFailed] = useState(false)

    const open = useCallback(() => {
      setHasFailed(false)
      withTimeout(loadOnce(), LOAD_TIMEOUT_MS).then(
        () => setScreen(() => loaded),
        () => setHasFailed(true),
      )
    }, [])

    useEffect(() => {
      if (!loaded) open()
    }, [open])

    useAutoRetry(hasFailed, open)

    if (Screen) return <Screen />
    return hasFailed ? <Failure retryFunction={open} /> : <Waiting />
  }
}

/** Loads all screens one after another while the app is idle, so that they open immediately, even offline. */
export function preloadScreens(): void {
  globalThis.requestIdleCallback?.(async () => {
    // A screen that fails to load now is loaded when it opens.
    await pendingLoads
      .shift()?.()
      .catch(() => {})
    if (pendingLoads.length > 0) preloadScreens()
  })
}
