/*
 * Tests the notification settings through the app's real store and the browser's `localStorage`,
 * with the push SDK either spied on by `phone` or driven by the simulator. Most tests prepare the
 * phone and the stored settings, dispatch a thunk, and compare storage and store, which must
 * agree. The store is shared by all tests, so `beforeEach` returns the settings to their defaults.
 * Some thunks start a save without waiting for it; their tests wait for a timer before they look.
 */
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
/**
 * Reads the saved value by its storage key, independently of the state in the store.
 */
const storedSettings = () => LocalStorageWrapper.get<StoredSettings>('@notifications')

/** Mocks the system's permission and the push service's setting. Returns the spy on `enableUserNotifications`. */
function phone(areNotificationsAllowed: boolean, isUserNotificationsEnabled: boolean) {
  jest
    .spyOn(pushSdk, 'getNotificationStatus')
    .mockResolvedValue({ areNotificationsAllowed, isUserNotificationsEnabled })
  jest.spyOn(pushSdk, 'isUserNotificationsEnabled').mockResolvedValue(isUserNotificationsEnabled)
  jest.spyOn(pushSdk, 'setUserNotificationsEnabled').mockResolvedValue()
  // Callers use this spy to count attempts or to make one fail. Calling `phone` again within a
  // test changes the answers of the same spies.
  return jest.spyOn(pushSdk, 'enableUserNotifications').mockResolvedValue(areNotificationsAllowed)
}

beforeEach(async () => {
  jest.restoreAllMocks()
  localStorage.clear()
  // Must follow `clear`: with nothing stored, the sync merges the defaults over what the previous
  // test left in the store.
  await dispatch(syncNotificationSettingsFromLS())
})

it('restores the stored settings, with defaults for missing ones', async () => {
  await LocalStorageWrapper.set({ '@notifications': { subscriptions: { a: true }, isEnabled: true } })
  await dispatch(syncNotificationSettingsFromLS())
  expect(inStore()).toEqual({
    ...DEFAULT_SETTINGS,
    subscriptions: { a: true },
    isEnabled: true,
  })
})

it('keeps all changes that start at the same time', async () => {
  // All four changes start before any has finished. Each one reads, merges and writes the same
  // stored object, so without updates in sequence a later write would drop an earlier change.
  await Promise.all([
    dispatch(setNotificationSettings({ OSPermissions: true })),
    dispatch(setIsEnabled(true)),
    dispatch(setTopicSubscription({ topic: 'a', active: true })),
    dispatch(setTopicSubscription({ topic: 'b', active: false })),
  ])
  const settings = { OSPermissions: true, isEnabled: true, subscriptions: { a: true, b: false } }
  // `hasRequestedPermissions` comes from the initial settings, which the first save adds when
  // nothing is stored.
  expect(await storedSettings()).toEqual({ hasRequestedPermissions: false, ...settings })
  expect(inStore()).toMatchObject(settings)
  expect(selectAnyActiveSubscriptions(store.getState())).toBe(true)
  expect(selectSubscriptionByTopic(store.getState(), 'c')).toBe(false)
})

it('does not show a change that could not be saved', async () => {
  jest.spyOn(LocalStorageWrapper, 'set').mockRejectedValue(new Error('The disk is full'))
  // The thunk saves before it dispatches, so the failed save keeps the change out of the store.
  await expect(dispatch(setIsEnabled(true))).rejects.toThrow('The disk is full')
  expect(inStore().isEnabled).toBe(false)
})

it('keeps the on/off setting when the push service or the storage fails', async () => {
  phone(true, true)
  await dispatch(setIsEnabled(true))
  // Fails only the first call. The switch then stops before it saves anything, and there is
  // nothing to undo.
  const tell = jest.spyOn(pushSdk, 'setUserNotificationsEnabled').mockRejectedValueOnce(new Error())
  await expect(dispatch(switchNotifications(false))).rejects.toThrow()
  expect(inStore().isEnabled).toBe(true)

  // Now the push service accepts the change and saving fails. The switch has to set the service
  // back to true, which the last check confirms.
  jest.spyOn(LocalStorageWrapper, 'set').mockRejectedValue(new Error())
  await expect(dispatch(switchNotifications(false))).rejects.toThrow()
  expect(inStore().isEnabled).toBe(true)
  expect(tell).toHaveBeenLastCalledWith(true)
})

it.each([true, false])(
  'the permission prompt stays due until the app has asked, with notifications allowed: %p',
  async (allowed) => {
    phone(allowed, false)
    expect(await shouldShowNativePushPrompt()).toBe(true)
    // This sync saves `OSPermissions`. If the settings lacked `hasRequestedPermissions: false`, an
    // allowed permission would count as an earlier request and the prompt would never come.
    await dispatch(syncNotificationPermissionsFromOS())
    expect(await shouldShowNativePushPrompt()).toBe(true)
  },
)

it('does not prompt readers who may have turned notifications off in an earlier version', async () => {
  // Replaces the stored settings as a whole, so `hasRequestedPermissions` is missing. The check
  // falls back to `OSPermissions`, which is true, and the prompt isn't due.
  await stored.NOTIFICATIONS.set({ OSPermissions: true, isEnabled: false })
  expect(await shouldShowNativePushPrompt()).toBe(false)
})

it('does not prompt readers of a station without a push service', async () => {
  // Without these credentials there is no push configuration, and the check returns false before
  // it reads any settings.
  const credentials = jest.replaceProperty(selectPropertyConfig(), 'airshipProd', undefined)
  expect(await shouldShowNativePushPrompt()).toBe(false)
  credentials.restore()
})

// Both paths store `hasRequestedPermissions: true`, which ends the prompt even though the
// permission is still denied.
it.each([
  ['the system has asked for the permission', () => dispatch(requestPermissions())],
  ['the reader has used the switch for notifications', () => dispatch(switchNotifications(false))],
])('no longer shows the prompt automatically after %s', async (_, answer) => {
  phone(false, true)
  await answer()
  expect(await shouldShowNativePushPrompt()).toBe(false)
})

it('stores the answer to the prompt, and that it was shown', async () => {
  phone(false, true)
  expect(await dispatch(requestPermissions())).toBe(false)
  // `isEnabled` is true despite the denial, because it records the push service's own setting and
  // not the system's permission.
  const answered = { hasRequestedPermissions: true, OSPermissions: false, isEnabled: true }
  expect(await storedSettings()).toEqual(answered)
  expect(inStore()).toMatchObject(answered)
})

it.each([
  [true, true, { OSPermissions: true, isEnabled: true }],
  [true, false, { OSPermissions: true, isEnabled: false }],
  [false, true, { OSPermissions: false }],
])(
  "syncs the system's permission (%p) and, if allowed, the push service's setting (%p)",
  async (allowed, enabled, expected) => {
    phone(allowed, enabled)
    await dispatch(syncNotificationPermissionsFromOS())
    // The sync doesn't wait for `isEnabled` to be saved. This timer gives that save time to
    // finish.
    await new Promise((resolve) => setTimeout(resolve))
    expect(await storedSettings()).toEqual({ hasRequestedPermissions: false, ...expected })
    expect(inStore()).toMatchObject(expected)
  },
)

// The push service is off in all rows. It is turned on, with a single call, only if the system
// allows notifications and the restored setting is on. Neither of the other rows may change the
// reader's setting.
it.each([
  [true, true, [[true]]],
  [true, false, []],
  [false, true, []],
])(
  "on a new phone that allows notifications (%p), the push service gets the old phone's setting (%p)",
  async (allowed, isOn, calls) => {
    await dispatch(setIsEnabled(isOn))
    phone(allowed, false)
    await dispatch(syncNotificationPermissionsFromOS())
    await new Promise((resolve) => setTimeout(resolve))
    expect(jest.mocked(pushSdk.setUserNotificationsEnabled).mock.calls).toEqual(calls)
    expect(inStore().isEnabled).toBe(isOn)
  },
)

it('keeps notifications off when the reader turns them off during a sync', async () => {
  // Uses the simulator instead of `phone`, because the push service must remember what it was told
  // for the syncs to read it back.
  simulator.send('pushPermission', true)
  await dispatch(switchNotifications(true))
  // The switch enters the queue first, and the syncs wait behind it. Without the queue, a sync
  // could find the service off while the store still says on, and turn it on again.
  await Promise.all([
    dispatch(switchNotifications(false)),
    dispatch(syncNotificationPermissionsFromOS()),
    dispatch(syncNotificationPermissionsFromOS()),
  ])
  expect(await pushSdk.isUserNotificationsEnabled()).toBe(false)
  expect(inStore().isEnabled).toBe(false)
})

it('counts dismissals of the opt-in card and stores the launch count of the last one', async () => {
  for (let launch = 1; launch <= 3; launch++) {
    await incrementAppLaunchCountInLocalStorage()
    await dispatch(setOptInCardDismissed(true))
    // The new count is saved in the background. The next round adds 1 to the stored count, so it
    // has to wait for that save.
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
  'enables pushes for a subscriber (%p) only if the system (%p) and the push service (%p) allow them',
  async (subscribed, allowed, enabled, times) => {
    // Must come before the dispatch, which asks for the phone's status.
    const enable = phone(allowed, enabled)
    // The topic has to be the one that the configured station uses, because
    // `topicSubscriptionStatus` looks up only that one.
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
  // The first attempt fails and must leave the migration due. The second succeeds and the third
  // does nothing, so three runs make two calls.
  enable.mockRejectedValueOnce(new Error('no connection'))
  await migrate()
  await migrate()
  await migrate()
  expect(enable).toHaveBeenCalledTimes(2)
  expect(inStore()).toMatchObject({ OSPermissions: true, isEnabled: true })
})

it('the migration keeps notifications off after the reader has turned them off', async () => {
  const enable = phone(false, false)
  // The permission is denied here, so this run leaves the migration due.
  await runTaboolaToAirshipPushMigrationIfNeeded(dispatch)
  enable.mockResolvedValue(true)
  await dispatch(requestPermissions())
  await dispatch(switchNotifications(false))

  // The system now allows notifications and the push service is off, the situation in which the
  // test above migrates. The reader's choice must have ended the migration before this run.
  phone(true, false)
  await runTaboolaToAirshipPushMigrationIfNeeded(dispatch)
  expect(inStore().isEnabled).toBe(false)
})
