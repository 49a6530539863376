/*
 * Runs the upgrade from the station's previous app against a fake native preferences module and
 * the app's real store. Each case sets what the old app held and what this app has stored, then
 * looks at the resulting subscriptions.
 */
import { NativeModules } from 'react-native'
import { LocalStorageWrapper } from '@/platform/keyValueStore'
import { selectSubscriptions, setNotificationSettings } from '../notifications'
import { store } from '../store'
import { getOLVSetting, upgradePushNotifications } from '.'

/**
 * Installs a previous app that knows only the push preference. It answers null for other names,
 * like an app without that setting.
 */
const previousApp = (wantedPush: boolean | null) => {
  NativeModules.UserPreferences = {
    getBoolean: jest.fn(async (name: string) => (name === 'push_notifications_enabled' ? wantedPush : null)),
  }
}

beforeEach(() => {
  localStorage.clear()
  delete NativeModules.UserPreferences
})

it.each([
  ['subscribes to the station if push notifications were enabled there', true, null, { 'vla-kpal': true }],
  ['does not subscribe if push notifications were disabled there', false, null, { other: true }],
  ['does not subscribe if the previous app has no such setting', null, null, { other: true }],
  [
    'does not subscribe again if push notifications are already enabled in this app',
    true,
    true,
    { other: true },
  ],
])('the upgrade from the previous app %s', async (_, before, now, subscriptions) => {
  previousApp(before)
  await LocalStorageWrapper.set({ '@notifications/PUSH_NOTIFICATIONS_ENABLED': now })
  // Starts from a subscription that the upgrade never makes, so an upgrade that does nothing can
  // be told from one that subscribes.
  await store.dispatch(setNotificationSettings({ subscriptions: { other: true } }))
  await upgradePushNotifications(store.dispatch)
  expect(selectSubscriptions(store.getState())).toEqual(subscriptions)
})

it('returns null for an unknown type, and without a previous app', async () => {
  expect(await getOLVSetting('push_notifications_enabled', 'boolean')).toBeNull()
  previousApp(true)
  // The app is present here, so the null comes from the type: 'double' has no entry in `READERS`.
  expect(await getOLVSetting('push_notifications_enabled', 'double')).toBeNull()
})
