/// <reference types="expo/types/metro-require" />
import './startDark'
import '@expo/metro-runtime'
import { registerRootComponent } from 'expo'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'
import { ThemeProvider } from '@/components/ThemeProvider'
import { store } from '@/data/store'
import { connectLocalServices } from '@/platform/localServices'
import type { Example } from './Example'
import { KitPage } from './KitPage'

/** Each file of `examples` exports a list named `examples`. */
const files = require.context('./examples', false, /\.tsx$/)
const examples = files.keys().flatMap((file) => files<{ examples: Example[] }>(file).examples)

/** The kit's components in all their states: no part of the app, but what its tests press. */
function Kit() {
  return (
    <ThemeProvider>
      <SafeAreaProvider>
        <Provider store={store}>
          <GestureHandlerRootView style={{ flex: 1 }}>
            <KitPage examples={examples} />
          </GestureHandlerRootView>
        </Provider>
      </SafeAreaProvider>
    </ThemeProvider>
  )
}

void connectLocalServices().then(() => registerRootComponent(Kit))
