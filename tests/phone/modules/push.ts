import type { Engine } from '../engine'
import { stubModule } from './stubModule'

const OPENED = 'com.airship.notification_response'

/** Simulates the push service's SDK. As on a phone, its events are queued until the app fetches them. */
export function createPush({ emit }: Engine) {
  const waiting: object[] = []
  let isEnabled = false

  const module = stubModule({
    takeOff: async () => true,
    addListener() {},
    removeListeners() {},
    airshipListenerAdded() {
      if (waiting.length > 0) emit('com.airship.pending_events', null)
    },
    takePendingEvents: async (type: string) => (type === OPENED ? waiting.splice(0) : []),
    pushSetUserNotificationsEnabled: async (enabled: boolean) => void (isEnabled = enabled),
    pushIsUserNotificationsEnabled: async () => isEnabled,
    pushEnableUserNotifications: async () => (isEnabled = true),
    pushGetNotificationStatus: async () => ({
      isUserNotificationsEnabled: isEnabled,
      areNotificationsAllowed: isEnabled,
      isOptedIn: isEnabled,
      isUserOptedIn: isEnabled,
      notificationPermissionStatus: isEnabled ? 'granted' : 'not_determined',
    }),
    channelGetChannelId: async () => 'channel',
  })

  /** Simulates a tap on a notification that links to this URL. */
  function openNotification(url: string) {
    const pushPayload = { title: 'News', extras: { notificationUrl: url } }
    waiting.push({ pushPayload, isForeground: true })
    emit('com.airship.pending_events', null)
  }
  return { openNotification, modules: { RNAirship: module } }
}
