export type PushCredentials = { appKey: string; appSecret: string }

/** Payload of a push notification. Contains only the fields that the app reads. */
export type PushPayload = { title?: string; extras: { notificationUrl?: string } }

export type PushListener = (push: PushPayload) => void

/** The push SDK. Every call can reject. */
export type PushSdk = {
  /** Starts the SDK. Call this before any other function. */
  takeOff(credentials: PushCredentials): Promise<boolean>
  getNotificationStatus(): Promise<{
    /** Permission in the system's settings. */
    areNotificationsAllowed: boolean
    /** Whether the app has enabled notifications in the SDK. */
    isUserNotificationsEnabled: boolean
  }>
  isUserNotificationsEnabled(): Promise<boolean>
  setUserNotificationsEnabled(enabled: boolean): Promise<void>
  /** Shows the system's prompt if the reader has not answered it yet. Returns whether notifications are allowed. */
  enableUserNotifications(): Promise<boolean>
  /** Id of this installation at the push service. Null or undefined until the service has assigned one. */
  getChannelId(): Promise<string | null | undefined>
  addTags(tags: string[]): Promise<void>
  setAnalyticsEnabled(enabled: boolean): Promise<void>
  /** Reports a reader's action to the push service, so that pushes can be sent to selected readers. */
  addCustomEvent(name: string, properties: Record<string, string | string[]>): Promise<void>
  associateIdentifier(key: string, identifier: string): Promise<void>
  /**
   * Calls `listener` for each push that the device receives. The first listener also gets the pushes that arrived
   * before it was added. Returns a function that removes the listener.
   */
  onPushReceived(listener: PushListener): () => void
  /** Like `onPushReceived`, but for pushes that the reader opens. */
  onPushOpened(listener: PushListener): () => void
}
