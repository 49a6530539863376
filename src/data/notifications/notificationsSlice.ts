import type { PayloadAction } from '@reduxjs/toolkit'
import { createAppSlice } from '../createAppSlice'
import { fieldOf } from '../fieldOf'
import {
  DEFAULT_STATE,
  NAMESPACE,
  type NotificationSettings,
  type StoredSettings,
  type TopicSubscription,
} from './NotificationSettings'

/** The reader's push notifications. They are also stored, and stored first. */
export const notificationsSlice = createAppSlice({
  name: NAMESPACE,
  initialState: DEFAULT_STATE,
  reducers: {
    overlaySettings: (state, { payload }: PayloadAction<StoredSettings>) => ({ ...state, ...payload }),
    setSubscription: (state, { payload: { topic, active } }: PayloadAction<TopicSubscription>) => {
      state.subscriptions[topic] = active
    },
  },
})

export const { actions, reducer } = notificationsSlice

export type NotificationsRoot = { [NAMESPACE]: NotificationSettings }

const field = fieldOf<NotificationsRoot>(NAMESPACE)

export const selectNotificationSettings = (state: NotificationsRoot) => state[NAMESPACE]
export const selectOSPermissions = field('OSPermissions')
export const selectSubscriptions = field('subscriptions')
export const selectSubscriptionByTopic = (state: NotificationsRoot, topic: string) =>
  selectSubscriptions(state)[topic] ?? false
export const selectAnyActiveSubscriptions = (state: NotificationsRoot) =>
  Object.values(selectSubscriptions(state)).includes(true)
export const selectOptInCardDismissed = field('optInCardDismissed')
export const selectOptInCardDismissedCount = field('optInCardDismissedCount')
export const selectOptInCardDismissedAt = field('optInCardDismissedAt')
export const selectIsEnabled = field('isEnabled')
export const selectHasRequestedPermissions = field('hasRequestedPermissions')
