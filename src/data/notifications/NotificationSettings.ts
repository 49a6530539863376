export const NAMESPACE = '@notifications'

export type NotificationSettings = {
  /** Whether the system allows notifications from this app. Null until the app has checked. */
  OSPermissions: boolean | null
  /** Push topics, with true for active subscriptions. */
  subscriptions: Record<string, boolean>
  optInCardDismissed: boolean
  /** Whether the app has requested the system's permission, or the reader has turned notifications on or off. */
  hasRequestedPermissions: boolean
  /** Whether the app is ready to open links from push notifications. Never stored. */
  initialized: boolean
  /**
   * Whether the reader wants notifications. If this is true, the next synchronisation turns the push service's own
   * setting on. Otherwise, it copies that setting.
   */
  isEnabled: boolean
  optInCardDismissedCount: number
  /** Launch count of the app when the reader last dismissed the opt-in card. */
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
