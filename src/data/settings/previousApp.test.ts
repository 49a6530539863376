import { NativeModules } from 'react-native'
import { LocalStorageWrapper } from '@/platform/keyValueStore'
import { selectSubscriptions, setNotificationSettings } from '../notifications'
import { store } from '../store'
import { getOLVSetting, upgradePushNotifications } from '.'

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
  ['wanted push notifications', true, null, { 'vla-kpal': true }],
  ['did not want them', false, null, { other: true }],
  ['was never asked', null, null, { other: true }],
  ['wanted them, as this one does already', true, true, { other: true }],
])('subscribes to the station when the previous app %s', async (_, before, now, subscriptions) => {
  previousApp(before)
  await LocalStorageWrapper.set({ '@notifications/PUSH_NOTIFICATIONS_ENABLED': now })
  await store.dispatch(setNotificationSettings({ subscriptions: { other: true } }))
  await upgradePushNotifications(store.dispatch)
  expect(selectSubscriptions(store.getState())).toEqual(subscriptions)
})

it('returns null for an unknown type, and without a previous app', async () => {
  expect(await getOLVSetting('push_notifications_enabled', 'boolean')).toBeNull()
  previousApp(true)
  expect(await getOLVSetting('push_notifications_enabled', 'double')).toBeNull()
})
