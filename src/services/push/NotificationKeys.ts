/** Keys in the data of a push notification. */
export const NotificationKeys = {
  GCM_MESSAGE_ID_KEY: 'gcm.message_id',
  NOTIFICATION_DATA_KEY_NOTIFICATION_URL: 'notificationUrl',
  NOTIFICATION_DATA_KEY_NOTIFICATION_TYPE: 'notificationType',
  NOTIFICATION_DATA_KEY_TEASER_IMAGE_FILENAME: 'teaserImageFilename',
  NOTIFICATION_DATA_KEY_HERO_IMAGE_FILENAME: 'heroImageFilename',
  NOTIFICATION_DATA_KEY_TEASER_IMAGE_PATH: 'teaserImageUrl',
  NOTIFICATION_DATA_KEY_HERO_IMAGE_PATH: 'heroImageUrl',
  NOTIFICATION_DATA_KEY_HEADLINE: 'notificationHeadline',
  NOTIFICATION_DATA_KEY_SUMMARY: 'notificationSummary',
  GOOGLE_MAPS_API_KEY_PLIST_KEY: 'GOOGLE_MAPS_API_KEY',
} as const
