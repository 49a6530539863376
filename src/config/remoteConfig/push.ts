/** Settings of the cards that offer push notifications, and templates for the notifications that the newsroom sends. */
export const push = {
  /** After a dismissal, the opt-in card returns `interval - 1` launches later, but never after `limit` dismissals. */
  notificationReprompt: { interval: 10, limit: 3, delay: 5000 },
  pushOptInCard: {
    ctaText: 'Get notified for news and weather from <%= stationDisplayName %>',
    enableButtonText: 'Enable Push Notifications',
    dismissButtonText: 'Dismiss',
    dismissText: 'To get Push Notifications from <%= stationDisplayName %> go to Settings',
    confirmText:
      'You will now receive Push Notifications for important news stories from <%= stationDisplayName %>',
    optInBgColor: '#feff9d',
    cadence: 10,
    visibility: true,
    feedPlacement: 'Top Stories',
    priority: 1,
  },
  pushSettingsCard: {
    ctaText: 'You can turn on notifications from your Settings',
    settingsCardBgColor: '#feff9d',
    position: 1,
    visibility: true,
    dismissDuration: 1,
    priority: 1,
  },
  template_android: { direct_boot_ok: true, data: {} },
  template_base: {
    android: {},
    apns: {},
    webpush: {},
    topic: 'vla-{{CALL_LETTERS}}',
    data: {
      teaserImageUrl: '{{STORY_TEASER_IMAGE_URL}}',
      heroImageUrl: '{{STORY_HERO_IMAGE_URL}}',
      teaserImageFilename: '{{STORY_TEASER_IMAGE_FILENAME}}',
      heroImageFilename: '{{STORY_HERO_IMAGE_FILENAME}}',
      notificationHeadline: '{{NOTIFICATION_HEADLINE}}',
      notificationSummary: '{{NOTIFICATION_SUMMARY}}',
      notificationType: '{{NOTIFICATION_TYPE}}',
      notificationUrl: '{{NOTIFICATION_URL}}',
    },
  },
  template_ios: {
    payload: {
      aps: {
        'mutable-content': 1,
        category: 1,
        alert: { title: '{{NOTIFICATION_HEADLINE}}', body: '{{NOTIFICATION_SUMMARY}}' },
        sound: 'stingersound.wav',
      },
    },
  },
  template_web: {},
}
