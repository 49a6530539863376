/*
 * Connects the app with its home-screen widget through two native modules and one device event.
 * `AppGroupStorage` holds the shared strings and reloads the widget, while `InitialIntent`
 * supplies the URLs that reach the app from outside.
 */
import { DeviceEventEmitter, NativeModules } from 'react-native'
import type { HomeScreenWidget } from './types'

type InitialIntent = {
  getInitialUrl(): Promise<string | null>
  /**
   * Optional, because a module may exist without this method. The call then yields undefined,
   * which `?? null` turns into the null that callers expect.
   */
  getPendingWidgetUrl?(): Promise<string | null>
}

type AppGroupStorage = {
  getItem(group: string, key: string): Promise<string | null>
  setItem(group: string, key: string, text: string): Promise<void>
  reloadWidget(): void
}

/**
 * Looks the module up at each call, so importing this code works without it.
 */
const intent = () => NativeModules.InitialIntent as InitialIntent | undefined
const storage = () => NativeModules.AppGroupStorage as AppGroupStorage | undefined

/** Without the native modules, reads return null and all other calls do nothing. */
export const homeScreenWidget: HomeScreenWidget = {
  readShared: async (group, key) => (await storage()?.getItem(group, key)) ?? null,
  writeShared: async (group, key, text) => storage()?.setItem(group, key, text),
  reload: () => storage()?.reloadWidget(),
  getInitialUrl: async () => (await intent()?.getInitialUrl()) ?? null,
  getPendingWidgetUrl: async () => (await intent()?.getPendingWidgetUrl?.()) ?? null,
  onTeaserTapped(listener) {
    const subscription = DeviceEventEmitter.addListener('WidgetTeaserTapped', listener)
    return () => subscription.remove()
  },
}
