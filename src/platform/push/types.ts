export type PushCredentials = { appKey: string; appSecret: string }

/** What a push carries, as far as the app reads it. */
export type PushPayload = { title?: string; extras: { notificationUrl?: string } }

export type PushListener = (push: PushPayload) => void

/** The push SDK. Each call may fail. */
export type PushSdk = {
  /** Starts the SDK; nothing else works before. */
  takeOff(credentials: PushCredentials): Promise<boolean>
  getNotificationStatus(): Promise<{
    /** The system's permission. */
    areNotificationsAllowed: boolean
    /** The SDK's own switch. */
    isUserNotificationsEnabled: boolean
  }>
  isUserNotificationsEnabled(): Promise<boolean>
  setUserNotificationsEnabled(enabled: boolean): Promise<void>
  /** Shows the system's prompt when it has not been answered; resolves to whether pushes are allowed. */
  enableUserNotifications(): Promise<boolean>
  /** The id by which the push service knows this installation; absent until it has one. */
  getChannelId(): Promise<string | null | undefined>
  addTags(tags: string[]): Promise<void>
  setAnalyticsEnabled(enabled: boolean): Promise<void>
  /** Tells the push service what the reader does, so that pushes can be aimed. */
  addCustomEvent(name: string, properties: Record<string, string | string[]>): Promise<void>
  associateIdentifier(key: string, identifier: string): Promise<void>
  /** What came before the first listener is handed to it. The results remove the listener. */
  onPushReceived(listener: PushListener): () => void
  onPushOpened(listener: PushListener): () => void
}
