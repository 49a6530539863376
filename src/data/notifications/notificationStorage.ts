import { selectStationTopic } from '@/config'
import { ERRORS, type ErrorCategory } from '@/lib/errors'
import { reportError } from '@/platform/crashReporter'
import { stored } from '../stored'
import type { StoredSettings, TopicSubscription } from './NotificationSettings'

export const getNotificationSettingsLS = stored.NOTIFICATIONS.get

/**
 * First settings of a new installation. They contain `hasRequestedPermissions`, because settings without it count as
 * settings from an earlier version of the app.
 */
const INITIAL_SETTINGS: StoredSettings = { hasRequestedPermissions: false }

/** Merges changes into the stored settings. Rethrows failures, so that no screen shows unsaved settings. */
async function mergeSettings(
  changes: (stored: StoredSettings) => StoredSettings,
  category?: ErrorCategory,
): Promise<void> {
  try {
    await stored.NOTIFICATIONS.update((settings) => ({
      ...(settings ?? INITIAL_SETTINGS),
      ...changes(settings ?? {}),
    }))
  } catch (error) {
    if (category) reportError(error, category)
    throw error
  }
}

export const setNotificationSettingsLS = (settings: StoredSettings) =>
  mergeSettings(() => settings, ERRORS.NOTIFICATION_PERMISSION)

export const setOSPermissionsLS = (OSPermissions: boolean) =>
  mergeSettings(() => ({ OSPermissions }), ERRORS.OS_PERMISSIONS)

export const setIsEnabledPermissionsLS = (isEnabled: boolean) =>
  mergeSettings(() => ({ isEnabled }), ERRORS.OS_PERMISSIONS)

export const setTopicSubscriptionLS = ({ topic, active }: TopicSubscription) =>
  mergeSettings(
    ({ subscriptions }) => ({ subscriptions: { ...subscriptions, [topic]: active } }),
    ERRORS.TOPIC_SUBSCRIPTION,
  )

export const setOptInCardDismissedLS = (optInCardDismissed: boolean) =>
  mergeSettings(() => ({ optInCardDismissed }), ERRORS.OPT_IN_CARD_DISMISSED_STATUS)

export const setHasRequestedPermissionsLS = (hasRequestedPermissions: boolean) =>
  mergeSettings(() => ({ hasRequestedPermissions }), ERRORS.REQUESTED_PERMISSIONS)

export const setDismissCountLS = (optInCardDismissedCount: number) =>
  mergeSettings(() => ({ optInCardDismissedCount }))

export const setOptInCardDismissedAtLS = (optInCardDismissedAt: number) =>
  mergeSettings(() => ({ optInCardDismissedAt }))

export const fetchDismissCountLS = async () =>
  (await getNotificationSettingsLS())?.optInCardDismissedCount ?? 0

/** Whether the reader has subscribed to the station's push topic. */
export const topicSubscriptionStatus = async () =>
  (await getNotificationSettingsLS())?.subscriptions?.[selectStationTopic()] === true
