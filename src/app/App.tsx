/*
 * Assembles the root of the app and holds back the screens until the remote configuration has
 * settled. The error boundary is outermost, so it also catches render failures of the store
 * provider and of everything inside it. `ConfiguredApp` first renders an empty view while
 * `ld.activate` runs, and then mounts the identity, theme and safe area providers with the screens
 * inside them.
 */
import '@/theme/global.css'
import './deepLinks'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'
import { CommentsLayer } from '@/components/commenting/CommentsLayer'
import { ConnectedStatusBar } from '@/components/ConnectedStatusBar'
import { ConsentLayer } from '@/components/consent/ConsentLayer'
import { BelowLayers } from '@/components/kit/appLayer'
import { BelowModal, ConnectedModalCanvas } from '@/components/kit/modal'
import { ConnectedSnackBarWrapper } from '@/components/kit/snackBar'
import { ThemeProvider } from '@/components/ThemeProvider'
import { ld } from '@/config'
import { selectShortsEnabled } from '@/data/settings'
import { store } from '@/data/store'
import { ERRORS } from '@/lib/errors'
import { reportError } from '@/platform/crashReporter'
import { strayTapBlocker } from '@/platform/strayTaps'
import { connectAnalyticsState } from '@/services/analytics'
import { AppActivityChecker } from './AppActivityChecker'
import { RootErrorBoundary } from './RootErrorBoundary'
import { InitializationScreen, modalMap } from './startUp'
import { StationIdentityProvider } from './StationIdentityProvider'
import { ThemeSyncGate } from './ThemeSyncGate'
import { useRootEffects } from './useRootEffects'

// Passes a function instead of a value, so each call reads the setting from the store's current
// state.
connectAnalyticsState(() => selectShortsEnabled(store.getState()))

/** Renders an empty view until the remote configuration has loaded or failed to load. */
function ConfiguredApp() {
  const [preInitComplete, setPreInitComplete] = useState(false)
  useRootEffects(preInitComplete)

  useEffect(() => {
    // `finally` comes after `catch`, so a failed activation is reported and the app still starts.
    // Without it, a failure would leave the empty view on the screen.
    ld.activate()
      .catch((error) => reportError(error, ERRORS.APP_LEVEL))
      .finally(() => setPreInitComplete(true))
  }, [])

  // This return has to stay below the hooks, because React needs the same hooks in the same order
  // on every render.
  if (!preInitComplete) return <View />
  // The modal canvas is a sibling of `BelowModal`, not a child, while the comments, consent and
  // snack bar layers are inside it.
  return (
    <StationIdentityProvider>
      <ThemeProvider>
        <SafeAreaProvider initialMetrics={initialWindowMetrics}>
          <ThemeSyncGate />
          <ConnectedStatusBar />
          <GestureHandlerRootView style={styles.root} {...strayTapBlocker}>
            <AppActivityChecker />
            <BelowModal>
              <BelowLayers>
                <InitializationScreen />
              </BelowLayers>
              <CommentsLayer />
              <ConsentLayer />
              <ConnectedSnackBarWrapper />
            </BelowModal>
            <ConnectedModalCanvas modalMap={modalMap} />
          </GestureHandlerRootView>
        </SafeAreaProvider>
      </ThemeProvider>
    </StationIdentityProvider>
  )
}

export const App = () => (
  <RootErrorBoundary>
    <Provider store={store}>
      <ConfiguredApp />
    </Provider>
  </RootErrorBoundary>
)

const styles = StyleSheet.create({ root: { flex: 1 } })
