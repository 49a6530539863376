export const push = {
  /** When the card of `pushOptInCardEnabled` appears. It never appears at the first start of the app. */
  notificationReprompt: {
    /** After a dismissal, the card returns `interval - 1` starts of the app later. */
    interval: 10,
    /** After this number of dismissals, the card never returns. */
    limit: 3,
    /** Milliseconds between the opening of a screen and the appearance of the card. */
    delay: 5000,
  },

  // These settings have no effect. They stay because the saved values of the stations still contain them.
  /** The texts of the card that asks the reader to allow notifications are in `src/theme/usEnglishStrings.ts`. */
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
