import { ERRORS } from '@/lib/errors'
import { analyticsSdk } from '@/platform/analytics'
import { reportError } from '@/platform/crashReporter'
import { pushSdk, type PushCredentials } from '@/platform/push'
import type { ConsentUpdate } from '../analytics'

/** Lets the push service know the reader by the id of the analytics. */
async function shareAnalyticsId(): Promise<void> {
  await pushSdk.associateIdentifier('ga4_instance_id', (await analyticsSdk.getAppInstanceId()) ?? '')
}

/** Starts the push service; false when it did not start. */
export async function initializeAirship(credentials: PushCredentials | undefined): Promise<boolean> {
  if (!credentials) return false
  const isStarted = await pushSdk.takeOff(credentials).catch((error) => {
    reportError(error, ERRORS.APP_LEVEL)
    return false
  })
  // Nobody waits for it: pushes open their stories also without that id.
  void shareAnalyticsId().catch(() => {})
  return isStarted
}

/** Resolves to whether the reader allows notifications; asks when there is no answer yet. */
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

/** Only a plain no to analytics switches the push service's own off. */
export async function handleAirshipKetchConsent({ purposes }: ConsentUpdate): Promise<void> {
  if (purposes) await pushSdk.setAnalyticsEnabled(purposes.analytics !== false).catch(() => {})
}
