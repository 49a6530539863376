/**
 * Maps storage keys of this app to the preferences that held the same information in the station's
 * previous app. `upgradePushNotifications` looks up an entry by the key of its stored value, then
 * passes the entry's Android name and data type to `getOLVSetting`. The keys must therefore match
 * this app's storage keys exactly, and a lookup can give undefined. Preference names need not be
 * unique: two entries share an iOS name.
 */
type PreviousPreference = {
  /** Name of the preference in the station's previous Android app. */
  android?: string
  /**
   * Name of the preference in the previous iOS app. Either name can be absent, so check for it
   * before reading, as `upgradePushNotifications` does with `android`.
   */
  ios?: string
  /**
   * Selects the native reader in `getOLVSetting`: 'boolean' leads to `getBoolean`, 'integer' to
   * `getInteger`. A type without a reader there would always give null.
   */
  dataType: 'boolean' | 'integer'
  enabled: boolean
  notes: string
}

/** Preferences of the station's previous app, by the storage keys that this app uses for them. */
export const OLV_KEY_MAP: Record<string, PreviousPreference | undefined> = {
  '@settings/AUTOPLAY_ON_WIFI': {
    android: 'autoplay_on_wifi',
    ios: 'AutoPlayOnWifiKey',
    dataType: 'boolean',
    enabled: false,
    notes: 'videos on the Watch page play by themselves on Wi-Fi',
  },
  '@settings/AUTOPLAY_NEXT': {
    android: 'autoplay_next_video',
    ios: 'AutoPlayNextKey',
    dataType: 'boolean',
    enabled: false,
    notes: 'the next video in Watch plays by itself',
  },
  '@notifications/PUSH_NOTIFICATIONS_ENABLED': {
    android: 'push_notifications_enabled',
    dataType: 'boolean',
    enabled: true,
    notes: 'the reader had push notifications switched on',
  },
  '@settings/PUSH_NOTIFICATIONS_RESPONDED': {
    ios: 'responded_to_push_notifications',
    dataType: 'integer',
    enabled: false,
    notes: 'iOS: the reader answered the push-permission question',
  },
  '@settings/PUSH_NOTIFICATIONS_REGISTERED': {
    android: 'has_registered_for_push_notifications',
    ios: 'responded_to_push_notifications',
    dataType: 'boolean',
    enabled: false,
    notes: 'Android: the first registration for push was made; iOS: the permission question was answered',
  },
  '@settings/CAPTIONS_ENABLED': {
    android: 'auto_enable_captions',
    dataType: 'boolean',
    enabled: false,
    notes: 'captions switched on',
  },
  '@settings/NEWS_BRIEF_SIGNUP': {
    android: 'has_seen_news_brief_sign_up',
    ios: 'news_brief_sign_up_has_been_shown',
    dataType: 'boolean',
    enabled: false,
    notes: 'the news-brief sign-up dialog was seen',
  },
  '@settings/NEWS_BRIEF_SIGNUP_LAUNCH_COUNT': {
    android: 'news_brief_sign_up_launch_count',
    ios: 'organic_launch_count_news_brief',
    dataType: 'integer',
    enabled: false,
    notes: "count of the reader's own launches while the news-brief sign-up was offered",
  },
  '@ccpa/HAS_SEEN_MODAL': {
    android: 'has_seen_startup_dialog',
    ios: 'startup_privacy_information_shown',
    dataType: 'boolean',
    enabled: true,
    notes: 'the start-up privacy dialog was seen',
  },
  '@settings/SILENT_MODE': {
    ios: 'silent_mode_use_silent_mode',
    dataType: 'boolean',
    enabled: false,
    notes: 'iOS: silent mode',
  },
}
