import { applicationId } from 'expo-application'
import { Linking } from 'react-native'
import type { OpenSettingsPage } from './types'

/** Opens a page of Android's settings. On devices without that page, opens Android's settings for this app. */
const openPage = (action: string, extras?: { key: string; value: string }[]) =>
  void Linking.sendIntent(action, extras).catch(() => Linking.openSettings())

export const linkToNetworkSettings: OpenSettingsPage = () => openPage('android.settings.WIRELESS_SETTINGS')

export const linkToNotificationSettings: OpenSettingsPage = () =>
  openPage('android.settings.APP_NOTIFICATION_SETTINGS', [
    { key: 'android.provider.extra.APP_PACKAGE', value: applicationId ?? '' },
  ])
