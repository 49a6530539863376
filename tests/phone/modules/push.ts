import type { Engine } from '../engine'
import { stubModule } from './stubModule'

const OPENED = 'com.airship.notification_response'
const SETTINGS_PAGE = 'android.settings.APP_NOTIFICATION_SETTINGS'
const PACKAGE = 'android.provider.extra.APP_PACKAGE'

type Config = { default?: { appKey?: string; appSecret?: string } }
type Extra = { key: string; value: unknown }

/**
 * Simulates the push service's SDK and Android's notification settings. The reader allows notifications whenever the
 * app asks. As on a phone, the SDK's events are queued until the app fetches them.
 */
export function createPush({ emit, schedule }: Engine, appId?: string) {
  const waiting: object[] = []
  let features = ['push']
  let hasStarted = false
  let isEnabled = false
  /** Permission in Android's settings. Undefined until the app has asked for it. */
  let isAllowed: boolean | undefined

  /** Android shows its permission dialog only once. */
  const askReader = () => (isAllowed ??= true)
  const hasNotifications = () => hasStarted && isEnabled && isAllowed === true && features.includes('push')

  const module = stubModule({
    // The SDK ignores credentials under `production`, because the app doesn't set `inProduction`.
    takeOff: async ({ default: credentials }: Config) =>
      (hasStarted = !!credentials?.appKey && !!credentials.appSecret),
    addListener() {},
    removeListeners() {},
    airshipListenerAdded() {
      if (waiting.length > 0) emit('com.airship.pending_events', null)
    },
    takePendingEvents: async (type: string) => (type === OPENED ? waiting.splice(0) : []),
    async pushSetUserNotificationsEnabled(enabled: boolean) {
      isEnabled = enabled
      if (enabled) askReader()
    },
    pushIsUserNotificationsEnabled: async () => isEnabled,
    async pushEnableUserNotifications() {
      isEnabled = true
      return askReader()
    },
    pushGetNotificationStatus: async () => ({
      isUserNotificationsEnabled: isEnabled,
      areNotificationsAllowed: isAllowed === true,
      isPushPrivacyFeatureEnabled: features.includes('push'),
      isOptedIn: hasNotifications(),
      isUserOptedIn: hasNotifications(),
    }),
    privacyManagerSetEnabledFeatures: async (given: string[]) => void (features = given),
    privacyManagerEnableFeature: async (given: string[]) => void (features = [...features, ...given]),
    privacyManagerDisableFeature: async (given: string[]) =>
      void (features = features.filter((feature) => !given.includes(feature))),
    channelGetChannelId: async () => 'channel',
  })

  /** Simulates a reader who changes the permission in Android's settings, and then returns to the app. */
  function allowNotifications(allowed: boolean) {
    emit('appStateDidChange', { app_state: 'background' })
    isAllowed = allowed
    emit('appStateDidChange', { app_state: 'active' })
  }

  const IntentAndroid = stubModule({
    async sendIntent(action: string, extras: Extra[] = []) {
      // Android closes the page immediately if it doesn't get the app's package.
      const isComplete = extras.some(({ key, value }) => key === PACKAGE && value === appId)
      if (action === SETTINGS_PAGE && isComplete) schedule(() => allowNotifications(true))
    },
  })

  /** Simulates a tap on a notification that links to this URL. */
  function openNotification(url: string) {
    const pushPayload = { title: 'News', extras: { notificationUrl: url } }
    waiting.push({ pushPayload, isForeground: true })
    emit('com.airship.pending_events', null)
  }
  return {
    hasNotifications,
    allowNotifications,
    openNotification,
    modules: { RNAirship: module, IntentAndroid },
  }
}
