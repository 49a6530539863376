import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit'
import { selectAirshipConfig } from '@/config'
import { createQueue } from '@/lib/createQueue'
import { pushSdk } from '@/platform/push'
import { NotificationService } from '@/services/push'
import { fetchAppLaunchCountFromLocalStorage } from '../app'
import { DEFAULT_SETTINGS, type StoredSettings, type TopicSubscription } from './NotificationSettings'
import {
  actions,
  selectIsEnabled,
  selectNotificationsInitialized,
  selectOSPermissions,
  type NotificationsRoot,
} from './notificationsSlice'
import {
  fetchDismissCountLS,
  getNotificationSettingsLS,
  setDismissCountLS,
  setHasRequestedPermissionsLS,
  setIsEnabledPermissionsLS,
  setNotificationSettingsLS,
  setOptInCardDismissedAtLS,
  setOptInCardDismissedLS,
  setOSPermissionsLS,
  setTopicSubscriptionLS,
} from './notificationStorage'
import { endPushMigration } from './pushMigrationDue'

const { mergeSettings, setSubscription } = actions

type NotificationThunk<Result = void> = ThunkAction<
  Promise<Result>,
  NotificationsRoot,
  unknown,
  UnknownAction
>

/** Ignores failures of updates that no caller awaits. */
const ignoreFailure = () => {}

/** Creates a thunk that saves a value on the device before it updates the state, so that screens show saved values. */
const createStoredSetter =
  <Value>(save: (value: Value) => Promise<void>, settingsOf: (value: Value) => StoredSettings) =>
  (value: Value): NotificationThunk =>
  async (dispatch) => {
    await save(value)
    dispatch(mergeSettings(settingsOf(value)))
  }

export const setNotificationSettings = createStoredSetter(setNotificationSettingsLS, (settings) => settings)
export const setOSPermissions = createStoredSetter(setOSPermissionsLS, (OSPermissions) => ({ OSPermissions }))
export const setIsEnabled = createStoredSetter(setIsEnabledPermissionsLS, (isEnabled) => ({ isEnabled }))
export const setHasRequestedPermissions = createStoredSetter(
  setHasRequestedPermissionsLS,
  (hasRequestedPermissions) => ({ hasRequestedPermissions }),
)
export const setOptInCardDismissedCount = createStoredSetter(
  setDismissCountLS,
  (optInCardDismissedCount) => ({
    optInCardDismissedCount,
  }),
)

export const setTopicSubscription =
  (subscription: TopicSubscription): NotificationThunk =>
  async (dispatch) => {
    await setTopicSubscriptionLS(subscription)
    dispatch(setSubscription(subscription))
  }

export const setOptInCardDismissedAt = (): NotificationThunk => async (dispatch) => {
  const optInCardDismissedAt = await fetchAppLaunchCountFromLocalStorage()
  await setOptInCardDismissedAtLS(optInCardDismissedAt)
  dispatch(mergeSettings({ optInCardDismissedAt }))
}

/** Also increases the number of dismissals, and stores the current launch count. */
export const setOptInCardDismissed =
  (optInCardDismissed: boolean): NotificationThunk =>
  async (dispatch) => {
    await setOptInCardDismissedLS(optInCardDismissed)
    await dispatch(setOptInCardDismissedAt())
    dispatch(setOptInCardDismissedCount((await fetchDismissCountLS()) + 1)).catch(ignoreFailure)
    dispatch(mergeSettings({ optInCardDismissed }))
  }

export const updateAirshipIsEnabled =
  (isEnabled: boolean, setter = setIsEnabled): NotificationThunk =>
  async (dispatch) => {
    dispatch(setter(isEnabled)).catch(ignoreFailure)
  }

/** Runs one task at a time. Otherwise, a sync during `switchNotifications` could undo the reader's choice. */
const enqueue = createQueue()

/** Turns notifications on or off for the reader. Rejects and changes nothing if the push service or storage fails. */
export const switchNotifications =
  (isEnabled: boolean): NotificationThunk =>
  (dispatch) =>
    enqueue(async () => {
      await pushSdk.setUserNotificationsEnabled(isEnabled)
      try {
        await endPushMigration()
        // After this choice, the permission prompt must not appear anymore, because it would turn notifications on.
        await dispatch(setNotificationSettings({ isEnabled, hasRequestedPermissions: true }))
      } catch (error) {
        await pushSdk.setUserNotificationsEnabled(!isEnabled)
        throw error
      }
    })

/** Restores the stored settings at start-up. */
export const syncNotificationSettingsFromLS = (): NotificationThunk => async (dispatch, getState) => {
  const settings = { ...DEFAULT_SETTINGS, ...(await getNotificationSettingsLS()) }
  // `initialized` is not stored, and may have changed while the settings were loading.
  dispatch(mergeSettings({ ...settings, initialized: selectNotificationsInitialized(getState()) }))
}

/** Syncs the settings with the system's permission, which the reader may have changed, and with the push service. */
export const syncNotificationPermissionsFromOS = (): NotificationThunk => async (dispatch, getState) => {
  const known = selectOSPermissions(getState())
  const OSPermissions = await NotificationService.checkOsPermissions()
  if (OSPermissions !== known) await dispatch(setNotificationSettings({ OSPermissions }))
  if (!OSPermissions) return
  await enqueue(async () => {
    const isEnabled = await NotificationService.checkAirshipPushIsEnabled()
    // Notifications can be on in the app's settings but off in the push service: after a press on "Enable Notifications"
    // in the opt-in card, and on a new phone, because Android's backup restores only the app's settings.
    if (!isEnabled && selectIsEnabled(getState())) await pushSdk.setUserNotificationsEnabled(true)
    else await dispatch(updateAirshipIsEnabled(isEnabled))
  })
}

/** Shows the system's permission prompt. Resolves to whether the reader allows notifications. */
export const requestPermissions =
  (setter = setNotificationSettings): NotificationThunk<boolean> =>
  async (dispatch) => {
    const OSPermissions = await NotificationService.requestPermissions()
    // Requesting the permission turns the push service's own setting on, even if the reader denies it.
    await dispatch(setter({ hasRequestedPermissions: true, OSPermissions, isEnabled: true }))
    await endPushMigration()
    return OSPermissions
  }

/** Turns notifications on for a reader who has subscribed in the station's previous app. */
export const airshipSetUserNotificationsStatus =
  (isSubscribed: boolean): NotificationThunk =>
  async (dispatch) => {
    if (!isSubscribed) return
    try {
      const status = await pushSdk.getNotificationStatus()
      if (!status.areNotificationsAllowed || !status.isUserNotificationsEnabled) return
      await pushSdk.enableUserNotifications()
      dispatch(setNotificationSettings({ OSPermissions: true, isEnabled: true })).catch(ignoreFailure)
    } catch {
      // Ignore the failure, because the app calls this function at each start.
    }
  }

/**
 * Whether the app still has to request the notification permission. If the system allows notifications by default, the
 * request shows no prompt, but is still needed to turn on the push service.
 */
export async function shouldShowNativePushPrompt(): Promise<boolean> {
  if (!selectAirshipConfig()) return false
  const { hasRequestedPermissions, OSPermissions } = (await getNotificationSettingsLS()) ?? {}
  // Earlier versions of the app did not store `hasRequestedPermissions`. If it is missing and the system allows
  // notifications, don't request again: this would turn on notifications that the reader has turned off in the app.
  return !(hasRequestedPermissions ?? OSPermissions)
}
