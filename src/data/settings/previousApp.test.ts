import { NativeModules } from 'react-native'
import { LocalStorageWrapper } from '@/platform/keyValueStore'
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
  ['wanted push notifications', true, null, [[{ 'vla-kpal': true }]]],
  ['did not want them', false, null, []],
  ['was never asked', null, null, []],
  ['wanted them, as this one does already', true, true, []],
])('subscribes to the station when the previous app %s', async (_, before, now, subscriptions) => {
  previousApp(before)
  await LocalStorageWrapper.set({ '@notifications/PUSH_NOTIFICATIONS_ENABLED': now })
  const subscribe = jest.fn()
  await upgradePushNotifications(subscribe)
  expect(subscribe.mock.calls).toEqual(subscriptions)
})

it('finds nothing of an unknown type, nor without a previous app', async () => {
  expect(await getOLVSetting('push_notifications_enabled', 'boolean')).toBeNull()
  previousApp(true)
  expect(await getOLVSetting('push_notifications_enabled', 'double')).toBeNull()
})
