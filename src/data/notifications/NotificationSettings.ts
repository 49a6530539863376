export const NAMESPACE = '@notifications'

export type NotificationSettings = {
  /** Whether the system allows this app's notifications; null until it has been asked. */
  OSPermissions: boolean | null
  /** Push topics, and whether each is active. */
  subscriptions: Record<string, boolean>
  optInCardDismissed: boolean
  /** The system's prompt has been asked for. */
  hasRequestedPermissions: boolean
  /** What opens the links of pushes is there; never stored. */
  initialized: boolean
  /** The push service's own switch, as last set or read. */
  isEnabled: boolean
  optInCardDismissedCount: number
  /** The app's launch count at the last dismissal. */
  optInCardDismissedAt: number
}

export type StoredSettings = Partial<NotificationSettings>

export type TopicSubscription = { topic: string; active: boolean }

export const DEFAULT_SETTINGS: NotificationSettings = {
  OSPermissions: null,
  subscriptions: {},
  optInCardDismissed: false,
  hasRequestedPermissions: false,
  initialized: false,
  isEnabled: false,
  optInCardDismissedCount: 0,
  optInCardDismissedAt: 0,
}

export const DEFAULT_STATE: NotificationSettings = { ...DEFAULT_SETTINGS }
