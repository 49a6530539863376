import {
  boolean,
  like,
  listOf,
  required,
  number,
  numberInText,
  oneOf,
  openRecordOf,
  withDefault,
  orNull,
  dictionaryOf,
  string,
} from '@/lib/parsers'
import { StoredValue } from '@/platform/keyValueStore'
import { DEFAULT_STATE } from './debug/constants'
import type { StoredSettings } from './notifications/NotificationSettings'
import { weatherLocation, weatherModel } from './weather/WeatherModel'

/**
 * Values in the device's key-value storage. Read a value with `await stored.SEARCH_TIP.get()`. Installed apps
 * already have values under these keys, so never change the name or the meaning of a key.
 */
export const stored = {
  APP_LAUNCH_COUNT: new StoredValue('@app/APP_LAUNCH_COUNT', number),
  HAS_SEEN_WIDGET_ONBOARDING: new StoredValue('@app/HAS_SEEN_WIDGET_ONBOARDING', boolean),
  LOGIN_DRAWER_LAST_DISMISSED_AT: new StoredValue('@app/LOGIN_DRAWER_LAST_DISMISSED_AT', number),
  DEBUG: new StoredValue('@debug', like(DEFAULT_STATE)),
  PPID: new StoredValue('ppid', openRecordOf({ ppid: required(string), version: number })),

  ALERTS_DISMISSED: new StoredValue('ALERTS_DISMISSED', listOf(string)),
  READ_HISTORY: new StoredValue('@readHistory', listOf(string)),
  /** Number of damaged database files with saved stories. The app skips these files. */
  BOOKMARKS_FILE: new StoredValue('BOOKMARKS_FILE', number),
  INTRO_TOOLTIP_SHOWN: new StoredValue('INTRO_TOOLTIP_SHOWN', boolean),

  NOTIFICATIONS: new StoredValue<StoredSettings>(
    '@notifications',
    openRecordOf({
      OSPermissions: boolean,
      subscriptions: dictionaryOf(boolean),
      optInCardDismissed: boolean,
      hasRequestedPermissions: boolean,
      isEnabled: boolean,
      optInCardDismissedCount: number,
      optInCardDismissedAt: number,
    }),
  ),
  PUSH_NOTIFICATIONS_ENABLED: new StoredValue('@notifications/PUSH_NOTIFICATIONS_ENABLED', boolean),
  TABOOLA_TO_AIRSHIP_PUSH_MIGRATION: new StoredValue('taboolaToAirshipPushMigrationV1', boolean),

  USER_HAS_LOGGED_IN: new StoredValue('@userRegistration/USER_HAS_LOGGED_IN', boolean),
  AUTHENTICATION_SCREEN_LAUNCH_COUNT: new StoredValue(
    '@userRegistration/AUTHENTICATION_SCREEN_LAUNCH_COUNT',
    number,
  ),
  /** The string "true" after the reader has answered the privacy notice. */
  CCPA_HAS_SEEN_MODAL: new StoredValue('@ccpa/HAS_SEEN_MODAL', string),

  SUBTITLES: new StoredValue(
    '@video',
    openRecordOf({
      enabled: withDefault(boolean, false),
      language: orNull(string),
      loaded: withDefault(boolean, false),
    }),
  ),
  VIDEO_SHORTS_ONBOARDING_SEEN_COUNT: new StoredValue('@video/videoShortsOnboardingSeenCount', number),
  START_ONBOARDING_TIMER: new StoredValue('@video/startOnboardingTimer', boolean),

  /** Weather of a place. Its zip code is the key. */
  weatherOf: (zip: string) => new StoredValue(zip, weatherModel),
  /** Expiration time of weather that earlier versions of the app stored without `fetchedAt`. */
  WEATHER_EXP: new StoredValue('WEATHER_EXP', number),
  PREFERRED_LOCATION: new StoredValue('PREFERRED_LOCATION', weatherLocation),
  /** Previously chosen places, latest first. */
  PREVIOUS_LOCATIONS: new StoredValue('PREVIOUS_LOCATIONS', listOf(weatherLocation)),
  SEARCH_TIP: new StoredValue('SEARCH_TIP', boolean),

  SHOW_WEATHER_WIDGET: new StoredValue('SHOW_WEATHER_WIDGET', boolean),
  OVERRIDE_WEATHER_WIDGET_DEFAULT: new StoredValue('OVERRIDE_WEATHER_WIDGET_DEFAULT', boolean),
  SHORTS_ENABLED: new StoredValue('@settings/SHORTS_ENABLED', boolean),
  OVERRIDE_SHORTS_DEFAULT: new StoredValue('OVERRIDE_SHORTS_DEFAULT', boolean),
  SHORTS_TOOLTIP_DISMISSED: new StoredValue('@settings/SHORTS_TOOLTIP_DISMISSED', boolean),
  VIDEO_SHORTS_ENABLED: new StoredValue('@settings/VIDEO_SHORTS_ENABLED', boolean),
  VIDEO_SHORTS_TOOLTIP_SEEN: new StoredValue('@settings/VIDEO_SHORTS_TOOLTIP_SEEN', boolean),
  VIDEO_SHORTS_BOTTOM_NAV_TOOLTIP_SEEN: new StoredValue(
    '@settings/VIDEO_SHORTS_BOTTOM_NAV_TOOLTIP_SEEN',
    boolean,
  ),
  STORY_SHORTS_TOGGLE_COUNT: new StoredValue('@settings/STORY_SHORTS_TOGGLE_COUNT', number),
  STORY_SHORTS_ONBOARDING_SEEN: new StoredValue('@settings/STORY_SHORTS_ONBOARDING_SEEN', boolean),
  STORY_SHORTS_FEEDBACK_CHOICE: new StoredValue(
    '@settings/STORY_SHORTS_FEEDBACK_CHOICE',
    oneOf('keep', 'switch', 'ask_me_later'),
  ),
  /** Time of the answer `ask_me_later`. Some installed apps have stored the timestamp as a string. */
  STORY_SHORTS_FEEDBACK_ASK_ME_LATER_TIMESTAMP: new StoredValue(
    '@settings/STORY_SHORTS_FEEDBACK_ASK_ME_LATER_TIMESTAMP',
    numberInText,
  ),
  STORY_SHORTS_PEEKABOO_SEEN: new StoredValue('@settings/STORY_SHORTS_PEEKABOO_SEEN', boolean),
}
