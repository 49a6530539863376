/*
 * Maps the app's push interface onto the Airship SDK. The functions return the SDK's promises, so
 * a failure reaches the caller. Both push events go through one helper, which hands listeners the
 * payload without the event around it.
 */
import Airship, { EventType, Feature } from '@ua/react-native-airship'
import type { PushListener, PushSdk } from './types'

export type { PushCredentials, PushPayload } from './types'

/**
 * Takes the event first and the listener later, so that received and opened pushes share one way
 * to subscribe and unsubscribe.
 */
const listenTo =
  (event: EventType.PushReceived | EventType.NotificationResponse) => (listener: PushListener) => {
    const subscription = Airship.addListener(event, ({ pushPayload }) => listener(pushPayload))
    return () => subscription.remove()
  }

export const pushSdk: PushSdk = {
  takeOff: (credentials) =>
    Airship.takeOff({
      default: { ...credentials, logLevel: 'verbose' },
      site: 'us',
      urlAllowList: ['*'],
      android: {
        notificationConfig: {
          icon: 'ic_notification_icon',
          defaultChannelId: 'com.example.default',
        },
      },
    }),
  getNotificationStatus: () => Airship.push.getNotificationStatus(),
  isUserNotificationsEnabled: () => Airship.push.isUserNotificationsEnabled(),
  setUserNotificationsEnabled: (enabled) => Airship.push.setUserNotificationsEnabled(enabled),
  enableUserNotifications: () => Airship.push.enableUserNotifications(),
  getChannelId: () => Airship.channel.getChannelId(),
  // The editor only collects changes, and `apply()` submits them. The given tags join the existing
  // ones and don't replace them.
  addTags: (tags) => Airship.channel.editTags().addTags(tags).apply(),
  setAnalyticsEnabled: (enabled) =>
    enabled
      ? Airship.privacyManager.enableFeatures([Feature.Analytics])
      : Airship.privacyManager.disableFeatures([Feature.Analytics]),
  addCustomEvent: (eventName, properties) => Airship.analytics.addCustomEvent({ eventName, properties }),
  associateIdentifier: (key, identifier) => Airship.analytics.associateIdentifier(key, identifier),
  onPushReceived: listenTo(EventType.PushReceived),
  onPushOpened: listenTo(EventType.NotificationResponse),
}
