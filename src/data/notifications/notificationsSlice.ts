/*
 * Holds the notification settings in the Redux store, with the selectors that read them. Changes
 * arrive either as a group, through a shallow merge, or singly, for one topic or for the
 * `initialized` flag. The exported selectors take the root state and look for this slice under
 * `NAMESPACE`, so the reducer must be mounted under that key.
 */
import type { PayloadAction } from '@reduxjs/toolkit'
import { createAppSlice } from '../createAppSlice'
import {
  DEFAULT_STATE,
  NAMESPACE,
  type NotificationSettings,
  type StoredSettings,
  type TopicSubscription,
} from './NotificationSettings'

/** Push notification settings. The thunks in `notificationActions` save them on the device, then update the state. */
export const notificationsSlice = createAppSlice({
  name: NAMESPACE,
  initialState: DEFAULT_STATE,
  reducers: {
    // The merge is shallow: a payload that contains `subscriptions` replaces the whole map, and
    // topics missing from it are lost. Fields that the payload leaves out keep their values.
    mergeSettings: (state, { payload }: PayloadAction<StoredSettings>) => ({ ...state, ...payload }),
    setInitializedNotifications: (state, { payload }: PayloadAction<boolean>) => {
      state.initialized = payload
    },
    setSubscription: (state, { payload: { topic, active } }: PayloadAction<TopicSubscription>) => {
      state.subscriptions[topic] = active
    },
  },
  selectors: {
    selectNotificationSettings: (state) => state,
    selectOSPermissions: (state) => state.OSPermissions,
    selectSubscriptions: (state) => state.subscriptions,
    // A topic without an entry counts as off.
    selectSubscriptionByTopic: (state, topic: string) => state.subscriptions[topic] ?? false,
    // `{ a: false, b: true }` gives true, and an empty map gives false.
    selectAnyActiveSubscriptions: (state) => Object.values(state.subscriptions).includes(true),
    selectOptInCardDismissed: (state) => state.optInCardDismissed,
    selectOptInCardDismissedCount: (state) => state.optInCardDismissedCount,
    selectOptInCardDismissedAt: (state) => state.optInCardDismissedAt,
    selectIsEnabled: (state) => state.isEnabled,
    selectHasRequestedPermissions: (state) => state.hasRequestedPermissions,
    selectNotificationsInitialized: (state) => state.initialized,
  },
})

export const { actions, reducer } = notificationsSlice
export const { setInitializedNotifications } = actions

export type NotificationsRoot = { [NAMESPACE]: NotificationSettings }

export const {
  selectNotificationSettings,
  selectOSPermissions,
  selectSubscriptions,
  selectSubscriptionByTopic,
  selectAnyActiveSubscriptions,
  selectOptInCardDismissed,
  selectOptInCardDismissedCount,
  selectOptInCardDismissedAt,
  selectIsEnabled,
  selectHasRequestedPermissions,
  selectNotificationsInitialized,
} = notificationsSlice.selectors
