/** A link that waits until the app has started, for example from a push notification or the home-screen widget. */
type NotificationData = { notificationUrl?: string }

export type OpenedNotification = {
  NOTIFICATION_URL: string
  IS_FROM_NOTIFICATION: true
  /** Time at which the link arrived, in milliseconds since the epoch. */
  NOTIFICATION_TIME_STAMP: string
}

export const fetchNotificationData = (record?: NotificationData): OpenedNotification | null =>
  record && Object.keys(record).length > 0
    ? {
        NOTIFICATION_URL: record.notificationUrl ?? '',
        IS_FROM_NOTIFICATION: true,
        NOTIFICATION_TIME_STAMP: String(Date.now()),
      }
    : null
