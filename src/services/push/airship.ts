import { ERRORS } from '@/lib/errors'
import { analyticsSdk } from '@/platform/analytics'
import { reportError } from '@/platform/crashReporter'
import { pushSdk, type PushCredentials } from '@/platform/push'
import type { ConsentUpdate } from '../analytics'

/** Sends this installation's analytics id to the push service, which then recognises the reader by this id. */
async function shareAnalyticsId(): Promise<void> {
  await pushSdk.associateIdentifier('ga4_instance_id', (await analyticsSdk.getAppInstanceId()) ?? '')
}

/** Starts the push service. Returns false if it did not start. */
export async function initializeAirship(credentials: PushCredentials | undefined): Promise<boolean> {
  if (!credentials) return false
  const isStarted = await pushSdk.takeOff(credentials).catch((error) => {
    reportError(error, ERRORS.APP_LEVEL)
    return false
  })
  // Don't wait for the analytics id, and ignore failures, because notifications also work without it.
  void shareAnalyticsId().catch(() => {})
  return isStarted
}

/** Returns whether the reader allows notifications. Asks the reader if there is no answer yet. */
export async function showAirshipNotificationPermissionPrompt(): Promise<boolean> {
  await pushSdk.setUserNotificationsEnabled(true)
  return pushSdk.enableUserNotifications()
}

export const getAirshipNotificationPermissionStatus = async () =>
  (await pushSdk.getNotificationStatus()).areNotificationsAllowed

export const getAirshipNotificationFlag = () => pushSdk.isUserNotificationsEnabled()

export const getAirshipSystemNotificationsStatus = () =>
  getAirshipNotificationPermissionStatus().catch(() => false)

export function setNotificationTags(tags?: string[]): void {
  if (tags) pushSdk.addTags(tags).catch(() => {})
}

/** Disables the push service's own analytics only if the reader has explicitly refused analytics. */
export async function handleAirshipKetchConsent({ purposes }: ConsentUpdate): Promise<void> {
  if (purposes) await pushSdk.setAnalyticsEnabled(purposes.analytics !== false).catch(() => {})
}
