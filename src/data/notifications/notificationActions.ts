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

const { overlaySettings, setSubscription } = actions

type NotificationThunk<Result = void> = ThunkAction<
  Promise<Result>,
  NotificationsRoot,
  unknown,
  UnknownAction
>

/** For steps that nobody waits for; the storage has reported the failure. */
const ignoreFailure = () => {}

/** Stores first: the store shows only what has been saved. */
const storageFirst =
  <Value>(save: (value: Value) => Promise<void>, settingsOf: (value: Value) => StoredSettings) =>
  (value: Value): NotificationThunk =>
  async (dispatch) => {
    await save(value)
    dispatch(overlaySettings(settingsOf(value)))
  }

export const setNotificationSettings = storageFirst(setNotificationSettingsLS, (settings) => settings)
export const setOSPermissions = storageFirst(setOSPermissionsLS, (OSPermissions) => ({ OSPermissions }))
export const setIsEnabled = storageFirst(setIsEnabledPermissionsLS, (isEnabled) => ({ isEnabled }))
export const setHasRequestedPermissions = storageFirst(
  setHasRequestedPermissionsLS,
  (hasRequestedPermissions) => ({ hasRequestedPermissions }),
)
export const setOptInCardDismissedCount = storageFirst(setDismissCountLS, (optInCardDismissedCount) => ({
  optInCardDismissedCount,
}))

export const setTopicSubscription =
  (subscription: TopicSubscription): NotificationThunk =>
  async (dispatch) => {
    await setTopicSubscriptionLS(subscription)
    dispatch(setSubscription(subscription))
  }

export const setOptInCardDismissedAt = (): NotificationThunk => async (dispatch) => {
  const optInCardDismissedAt = await fetchAppLaunchCountFromLocalStorage()
  await setOptInCardDismissedAtLS(optInCardDismissedAt)
  dispatch(overlaySettings({ optInCardDismissedAt }))
}

/** Each call counts as one more dismissal, at the current launch. */
export const setOptInCardDismissed =
  (optInCardDismissed: boolean): NotificationThunk =>
  async (dispatch) => {
    await setOptInCardDismissedLS(optInCardDismissed)
    await dispatch(setOptInCardDismissedAt())
    dispatch(setOptInCardDismissedCount((await fetchDismissCountLS()) + 1)).catch(ignoreFailure)
    dispatch(overlaySettings({ optInCardDismissed }))
  }

export const updateAirshipIsEnabled =
  (isEnabled: boolean, setter = setIsEnabled): NotificationThunk =>
  async (dispatch) => {
    dispatch(setter(isEnabled)).catch(ignoreFailure)
  }

/** The stored switch and that of the push service are compared only when no change is halfway. */
const inTurn = createQueue()

/** The reader's own switch. It fails when the push service or the storage does; then nothing has changed. */
export const switchNotifications =
  (isEnabled: boolean): NotificationThunk =>
  (dispatch) =>
    inTurn(async () => {
      await pushSdk.setUserNotificationsEnabled(isEnabled)
      try {
        await endPushMigration()
        // Who has chosen here needs no question any more, which would switch them on.
        await dispatch(setNotificationSettings({ isEnabled, hasRequestedPermissions: true }))
      } catch (error) {
        await pushSdk.setUserNotificationsEnabled(!isEnabled)
        throw error
      }
    })

/** Fills the store at start-up with what was stored. */
export const syncNotificationSettingsFromLS = (): NotificationThunk => async (dispatch, getState) => {
  const settings = { ...DEFAULT_SETTINGS, ...(await getNotificationSettingsLS()) }
  // It is not stored, and may have been set meanwhile.
  dispatch(overlaySettings({ ...settings, initialized: selectNotificationsInitialized(getState()) }))
}

/** The reader may have changed the permission in the system's settings. */
export const syncNotificationPermissionsFromOS = (): NotificationThunk => async (dispatch, getState) => {
  const known = selectOSPermissions(getState())
  const OSPermissions = await NotificationService.checkOsPermissions()
  if (OSPermissions !== known) await dispatch(setNotificationSettings({ OSPermissions }))
  if (!OSPermissions) return
  await inTurn(async () => {
    const isEnabled = await NotificationService.checkAirshipPushIsEnabled()
    // A backup brings the reader's choice to a new phone, but not the push service's own switch.
    if (!isEnabled && selectIsEnabled(getState())) await pushSdk.setUserNotificationsEnabled(true)
    else await dispatch(updateAirshipIsEnabled(isEnabled))
  })
}

/** Shows the system's prompt and resolves to its answer. */
export const requestPermissions =
  (setter = setNotificationSettings): NotificationThunk<boolean> =>
  async (dispatch) => {
    const OSPermissions = await NotificationService.requestPermissions()
    // The service's own switch is on whatever the answer: the prompt has turned it on.
    await dispatch(setter({ hasRequestedPermissions: true, OSPermissions, isEnabled: true }))
    await endPushMigration()
    return OSPermissions
  }

/** For a reader whose subscription came from the station's previous app. */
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
      // The next start tries again.
    }
  }

/**
 * The system's prompt comes by itself until the reader has seen it; where the system allows notifications unasked, it
 * only switches them on. Readers of an earlier version may have switched them off since: with a record that does not
 * tell, they are asked only where the system doesn't allow any. A station without a push service has nothing to ask.
 */
export async function shouldShowNativePushPrompt(): Promise<boolean> {
  if (!selectAirshipConfig()) return false
  const { hasRequestedPermissions, OSPermissions } = (await getNotificationSettingsLS()) ?? {}
  return !(hasRequestedPermissions ?? OSPermissions)
}
