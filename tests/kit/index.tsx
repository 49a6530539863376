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

const files = require.context('./examples', false, /\.tsx$/)
const examples = files.keys().flatMap((file) => files<{ examples: Example[] }>(file).examples)

/** Gallery of the UI components in all their states. It is not part of the app: journeys use it to test components. */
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
