import { showAlert } from '../alert'
import { getManifest } from '../manifest'
import { simulator } from '../simulator.web'
import type { PushListener, PushPayload, PushSdk } from './types'

export type { PushCredentials, PushPayload } from './types'

/** The simulated phone. `isAllowed` is the system's permission, or null until the reader has answered the prompt. */
type Phone = { isAllowed: boolean | null; isEnabled: boolean; tags: string[] }

const KEY = 'simulator.push'
const NEW_PHONE: Phone = { isAllowed: null, isEnabled: false, tags: [] }

const phone = (): Phone => ({ ...NEW_PHONE, ...JSON.parse(localStorage.getItem(KEY) ?? '{}') })

function change(changes: Partial<Phone>) {
  localStorage.setItem(KEY, JSON.stringify({ ...phone(), ...changes }))
  simulator.record('push', changes)
}

export const askForPushPermission = () =>
  new Promise<boolean>((resolve) => {
    const name = getManifest()?.name ?? 'this app'
    showAlert(`Allow ${name} to send you notifications?`, '', [
      { text: "Don't allow", style: 'cancel', onPress: () => resolve(false) },
      { text: 'Allow', onPress: () => resolve(true) },
    ])
  })

/** Like the SDK, keeps pushes until the first listener is added. Returns the function that adds listeners. */
function pushEvent(event: string) {
  const waiting: PushPayload[] = []
  const listeners = new Set<PushListener>()
  simulator.on(event, (payload) => {
    const push = payload as PushPayload
    if (listeners.size === 0) waiting.push(push)
    listeners.forEach((listener) => listener(push))
  })
  return (listener: PushListener) => {
    listeners.add(listener)
    waiting.splice(0).forEach(listener)
    return () => {
      listeners.delete(listener)
    }
  }
}

simulator.on('pushPermission', (isAllowed) => change({ isAllowed: isAllowed as boolean }))

/**
 * Simulates a phone that remembers the notification permission and the push tags. For tests:
 *
 *     window.platform.send('pushReceived', { title, extras: { notificationUrl } })  a push arrives
 *     window.platform.send('pushOpened', { title, extras: { notificationUrl } })    the reader opens a push
 *     window.platform.send('pushPermission', true)  the reader allows notifications in the system's settings
 */
export const pushSdk: PushSdk = {
  async takeOff({ appKey }) {
    simulator.record('push', { takeOff: appKey })
    return true
  },
  async getNotificationStatus() {
    const { isAllowed, isEnabled } = phone()
    return { areNotificationsAllowed: isAllowed === true, isUserNotificationsEnabled: isEnabled }
  },
  isUserNotificationsEnabled: async () => phone().isEnabled,
  setUserNotificationsEnabled: async (isEnabled) => change({ isEnabled }),
  async enableUserNotifications() {
    const isAllowed = phone().isAllowed ?? (await askForPushPermission())
    change({ isAllowed, isEnabled: true })
    return isAllowed
  },
  getChannelId: async () => 'browser',
  addTags: async (tags) => change({ tags: [...new Set([...phone().tags, ...tags])] }),
  setAnalyticsEnabled: async (enabled) => simulator.record('push', { analytics: enabled }),
  addCustomEvent: async (name, properties) => simulator.record('push', { event: name, ...properties }),
  associateIdentifier: async (key, identifier) => simulator.record('push', { [key]: identifier }),
  onPushReceived: pushEvent('pushReceived'),
  onPushOpened: pushEvent('pushOpened'),
}
