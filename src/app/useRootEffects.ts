import { useEffect } from 'react'
import {
  selectAirshipConfig,
  selectBaseSiteUrl,
  selectffEnableUserComment,
  selectSpotImSpotId,
} from '@/config'
import { useAppSelector } from '@/data/hooks'
import { runTaboolaToAirshipPushMigrationIfNeeded } from '@/data/notifications'
import { store } from '@/data/store'
import { ERRORS } from '@/lib/errors'
import { ensureFullUrl } from '@/lib/links'
import { SpotIMAPI } from '@/platform/comments'
import { reportError } from '@/platform/crashReporter'
import { pushSdk, type PushPayload } from '@/platform/push'
import { homeScreenWidget } from '@/platform/widget'
import { Events4, getAnalytics4 } from '@/services/analytics'
import { initializeAirship } from '@/services/push'
import { handleWidgetInstallAnalytics } from '@/services/widget'
import { listenToIncomingLinks, openWhenReady } from './deepLinks/incomingLinks'
import { attemptWithTimeout } from './startUp/attempt'
import { useScreenOrientation } from './useScreenOrientation'

function logPush(event: string, { title, extras: { notificationUrl } }: PushPayload) {
  void getAnalytics4().logEvent(event, {
    content_name: title,
    content_url: ensureFullUrl(notificationUrl ?? '', selectBaseSiteUrl() ?? ''),
  })
}

/** Starts the push service, logs its notifications, and opens the link of a notification that the reader taps. */
async function startPush() {
  if (!(await initializeAirship(selectAirshipConfig()))) return
  await attemptWithTimeout(() => runTaboolaToAirshipPushMigrationIfNeeded(store.dispatch))
  pushSdk.onPushReceived((push) => logPush(Events4.PushNotificationReceived, push))
  pushSdk.onPushOpened((push) => {
    logPush(Events4.PushNotificationOpen, push)
    const { notificationUrl } = push.extras
    if (notificationUrl) openWhenReady(notificationUrl)
  })
}

let push: Promise<void> | undefined

/**
 * Starts the push service only once. Android can close the app's window and open a new one, while this code keeps
 * running and receiving pushes.
 */
const listenToPushes = () => (push ??= startPush())

/**
 * Starts everything that runs outside of the screens, such as the push service. Most of it waits until `isConfigured`
 * is true.
 */
export function useRootEffects(isConfigured: boolean) {
  useScreenOrientation(isConfigured)

  useEffect(listenToIncomingLinks, [])

  useEffect(() => {
    if (!isConfigured) return
    void handleWidgetInstallAnalytics()
    homeScreenWidget.reload()
    listenToPushes().catch((error) => reportError(error, ERRORS.APP_LEVEL))
  }, [isConfigured])

  const hasComments = useAppSelector(selectffEnableUserComment)
  useEffect(() => {
    if (isConfigured && hasComments) SpotIMAPI.init(selectSpotImSpotId()!).catch(() => {})
  }, [isConfigured, hasComments])
}
