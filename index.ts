import '@expo/metro-runtime'
import { registerRootComponent } from 'expo'
import { App } from '@/app/App'
import { connectLocalServices } from '@/platform/localServices'

connectLocalServices().finally(() => registerRootComponent(App))
