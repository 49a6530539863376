import { selectPropertyConfig } from '@/config'
import { LocalStorageWrapper } from '@/platform/keyValueStore'
import { pushSdk } from '@/platform/push'
import { simulator } from '@/platform/simulator.web'
import { incrementAppLaunchCountInLocalStorage } from '../app'
import { store } from '../store'
import { stored } from '../stored'
import {
  airshipSetUserNotificationsStatus,
  DEFAULT_SETTINGS,
  requestPermissions,
  runTaboolaToAirshipPushMigrationIfNeeded,
  selectAnyActiveSubscriptions,
  selectNotificationSettings,
  selectSubscriptionByTopic,
  setIsEnabled,
  setNotificationSettings,
  setOptInCardDismissed,
  setTopicSubscription,
  shouldShowNativePushPrompt,
  switchNotifications,
  syncNotificationPermissionsFromOS,
  syncNotificationSettingsFromLS,
  topicSubscriptionStatus,
  type StoredSettings,
} from '.'

const { dispatch } = store
const inStore = () => selectNotificationSettings(store.getState())
const storedSettings = () => LocalStorageWrapper.get<StoredSettings>('@notifications')

/** A phone whose system and push service have these answers. */
function phone(areNotificationsAllowed: boolean, isUserNotificationsEnabled: boolean) {
  jest
    .spyOn(pushSdk, 'getNotificationStatus')
    .mockResolvedValue({ areNotificationsAllowed, isUserNotificationsEnabled })
  jest.spyOn(pushSdk, 'isUserNotificationsEnabled').mockResolvedValue(isUserNotificationsEnabled)
  jest.spyOn(pushSdk, 'setUserNotificationsEnabled').mockResolvedValue()
  return jest.spyOn(pushSdk, 'enableUserNotifications').mockResolvedValue(areNotificationsAllowed)
}

beforeEach(async () => {
  jest.restoreAllMocks()
  localStorage.clear()
  await dispatch(syncNotificationSettingsFromLS())
})

it('restores what was stored over the defaults', async () => {
  await LocalStorageWrapper.set({ '@notifications': { subscriptions: { a: true }, isEnabled: true } })
  await dispatch(syncNotificationSettingsFromLS())
  expect(inStore()).toEqual({
    ...DEFAULT_SETTINGS,
    subscriptions: { a: true },
    isEnabled: true,
  })
})

it('keeps every one of several changes begun at once', async () => {
  await Promise.all([
    dispatch(setNotificationSettings({ OSPermissions: true })),
    dispatch(setIsEnabled(true)),
    dispatch(setTopicSubscription({ topic: 'a', active: true })),
    dispatch(setTopicSubscription({ topic: 'b', active: false })),
  ])
  const settings = { OSPermissions: true, isEnabled: true, subscriptions: { a: true, b: false } }
  expect(await storedSettings()).toEqual({ hasRequestedPermissions: false, ...settings })
  expect(inStore()).toMatchObject(settings)
  expect(selectAnyActiveSubscriptions(store.getState())).toBe(true)
  expect(selectSubscriptionByTopic(store.getState(), 'c')).toBe(false)
})

it('shows no change that could not be saved', async () => {
  jest.spyOn(LocalStorageWrapper, 'set').mockRejectedValue(new Error('The disk is full'))
  await expect(dispatch(setIsEnabled(true))).rejects.toThrow('The disk is full')
  expect(inStore().isEnabled).toBe(false)
})

it('leaves the switch of the notifications as it was when the push service or the storage fails', async () => {
  phone(true, true)
  await dispatch(setIsEnabled(true))
  const tell = jest.spyOn(pushSdk, 'setUserNotificationsEnabled').mockRejectedValueOnce(new Error())
  await expect(dispatch(switchNotifications(false))).rejects.toThrow()
  expect(inStore().isEnabled).toBe(true)

  jest.spyOn(LocalStorageWrapper, 'set').mockRejectedValue(new Error())
  await expect(dispatch(switchNotifications(false))).rejects.toThrow()
  expect(inStore().isEnabled).toBe(true)
  expect(tell).toHaveBeenLastCalledWith(true)
})

it.each([true, false])(
  'asks until it has done so, also where notifications are allowed: %p',
  async (allowed) => {
    phone(allowed, false)
    expect(await shouldShowNativePushPrompt()).toBe(true)
    await dispatch(syncNotificationPermissionsFromOS())
    expect(await shouldShowNativePushPrompt()).toBe(true)
  },
)

it('asks nobody who may have turned the notifications off in an earlier version', async () => {
  await stored.NOTIFICATIONS.set({ OSPermissions: true, isEnabled: false })
  expect(await shouldShowNativePushPrompt()).toBe(false)
})

it('has nothing to ask where the station has no push service', async () => {
  const credentials = jest.replaceProperty(selectPropertyConfig(), 'airshipProd', undefined)
  expect(await shouldShowNativePushPrompt()).toBe(false)
  credentials.restore()
})

it.each([
  ['has asked', () => dispatch(requestPermissions())],
  ['need not ask, as the reader has used the switch', () => dispatch(switchNotifications(false))],
])('asks by itself until the system %s', async (_, answer) => {
  phone(false, true)
  await answer()
  expect(await shouldShowNativePushPrompt()).toBe(false)
})

it('notes the answer to the question, and that it was asked', async () => {
  phone(false, true)
  expect(await dispatch(requestPermissions())).toBe(false)
  const answered = { hasRequestedPermissions: true, OSPermissions: false, isEnabled: true }
  expect(await storedSettings()).toEqual(answered)
  expect(inStore()).toMatchObject(answered)
})

it.each([
  [true, true, { OSPermissions: true, isEnabled: true }],
  [true, false, { OSPermissions: true, isEnabled: false }],
  [false, true, { OSPermissions: false }],
])('follows the system (%p) and, once allowed, the push service (%p)', async (allowed, enabled, expected) => {
  phone(allowed, enabled)
  await dispatch(syncNotificationPermissionsFromOS())
  await new Promise((resolve) => setTimeout(resolve))
  expect(await storedSettings()).toEqual({ hasRequestedPermissions: false, ...expected })
  expect(inStore()).toMatchObject(expected)
})

it.each([
  [true, true, [[true]]],
  [true, false, []],
  [false, true, []],
])(
  'on a new phone that allows notifications (%p), the push service takes over the switch (%p) of the old one',
  async (allowed, isOn, calls) => {
    await dispatch(setIsEnabled(isOn))
    phone(allowed, false)
    await dispatch(syncNotificationPermissionsFromOS())
    await new Promise((resolve) => setTimeout(resolve))
    expect(jest.mocked(pushSdk.setUserNotificationsEnabled).mock.calls).toEqual(calls)
    expect(inStore().isEnabled).toBe(isOn)
  },
)

it('leaves notifications off that the reader turns off while the app looks at them', async () => {
  simulator.send('pushPermission', true)
  await dispatch(switchNotifications(true))
  await Promise.all([
    dispatch(switchNotifications(false)),
    dispatch(syncNotificationPermissionsFromOS()),
    dispatch(syncNotificationPermissionsFromOS()),
  ])
  expect(await pushSdk.isUserNotificationsEnabled()).toBe(false)
  expect(inStore().isEnabled).toBe(false)
})

it('counts each dismissal of the opt-in card, with the launch of the last', async () => {
  for (let launch = 1; launch <= 3; launch++) {
    await incrementAppLaunchCountInLocalStorage()
    await dispatch(setOptInCardDismissed(true))
    await new Promise((resolve) => setTimeout(resolve))
  }
  const expected = { optInCardDismissed: true, optInCardDismissedCount: 3, optInCardDismissedAt: 3 }
  expect(await storedSettings()).toEqual({ hasRequestedPermissions: false, ...expected })
  expect(inStore()).toMatchObject(expected)
})

it.each([
  [true, true, true, 1],
  [true, true, false, 0],
  [true, false, true, 0],
  [false, true, true, 0],
])(
  'enables pushes for a subscription (%p) only where system (%p) and service (%p) allow them',
  async (subscribed, allowed, enabled, times) => {
    const enable = phone(allowed, enabled)
    await dispatch(setTopicSubscription({ topic: 'vla-kpal', active: subscribed }))
    await dispatch(airshipSetUserNotificationsStatus(await topicSubscriptionStatus()))
    expect(enable).toHaveBeenCalledTimes(times)
  },
)

it('moves to the new push provider once, as soon as the system allows notifications', async () => {
  const migrate = () => runTaboolaToAirshipPushMigrationIfNeeded(dispatch)
  const denied = phone(false, false)
  await migrate()
  expect(denied).not.toHaveBeenCalled()

  const enable = phone(true, false)
  enable.mockRejectedValueOnce(new Error('no connection'))
  await migrate()
  await migrate()
  await migrate()
  expect(enable).toHaveBeenCalledTimes(2)
  expect(inStore()).toMatchObject({ OSPermissions: true, isEnabled: true })
})

it('leaves notifications off, once the reader has answered or chosen here', async () => {
  const enable = phone(false, false)
  await runTaboolaToAirshipPushMigrationIfNeeded(dispatch)
  enable.mockResolvedValue(true)
  await dispatch(requestPermissions())
  await dispatch(switchNotifications(false))

  phone(true, false)
  await runTaboolaToAirshipPushMigrationIfNeeded(dispatch)
  expect(inStore().isEnabled).toBe(false)
})
