import {
  isRecord,
  isText,
  storedFlag,
  storedList,
  storedNumber,
  storedRecord,
  storedText,
  StoredValue,
} from '@/platform/keyValueStore'
import type { DebugState } from './debug/constants'
import type { StoredSettings } from './notifications/NotificationSettings'
import type { PpidRecord } from './ppid/fetchPpid'
import type { StoryShortsFeedbackChoice } from './settings/constants'
import type { SubtitlesState } from './video/constants'
import type { WeatherLocation, WeatherModel } from './weather/WeatherModel'

const isMissingOrList = (found: unknown) =>
  found === undefined || (Array.isArray(found) && found.every(isRecord))

/**
 * Everything that the app keeps on the device between its runs: `await stored.SEARCH_TIP.get()`. Installed apps hold
 * values under these keys, so a key never changes its name or its meaning.
 */
export const stored = {
  APP_LAUNCH_COUNT: storedNumber('@app/APP_LAUNCH_COUNT'),
  HAS_SEEN_WIDGET_ONBOARDING: storedFlag('@app/HAS_SEEN_WIDGET_ONBOARDING'),
  LOGIN_DRAWER_LAST_DISMISSED_AT: storedNumber('@app/LOGIN_DRAWER_LAST_DISMISSED_AT'),
  DEBUG: storedRecord<DebugState>('@debug', () => true),
  PPID: storedRecord<PpidRecord>('ppid', ({ ppid }) => isText(ppid)),

  ALERTS_DISMISSED: storedList<string>('ALERTS_DISMISSED', isText),
  READ_HISTORY: storedList<string>('@readHistory', isText),
  INTRO_TOOLTIP_SHOWN: storedFlag('INTRO_TOOLTIP_SHOWN'),

  NOTIFICATIONS: storedRecord<StoredSettings>('@notifications', ({ subscriptions = {} }) =>
    isRecord(subscriptions),
  ),
  PUSH_NOTIFICATIONS_ENABLED: storedFlag('@notifications/PUSH_NOTIFICATIONS_ENABLED'),
  TABOOLA_TO_AIRSHIP_PUSH_MIGRATION: storedFlag('taboolaToAirshipPushMigrationV1'),

  USER_HAS_LOGGED_IN: storedFlag('@userRegistration/USER_HAS_LOGGED_IN'),
  AUTHENTICATION_SCREEN_LAUNCH_COUNT: storedNumber('@userRegistration/AUTHENTICATION_SCREEN_LAUNCH_COUNT'),
  /** The text "true" once the reader has answered. */
  CCPA_HAS_SEEN_MODAL: storedText('@ccpa/HAS_SEEN_MODAL'),

  SUBTITLES: storedRecord<SubtitlesState>('@video', () => true),
  VIDEO_SHORTS_ONBOARDING_SEEN_COUNT: storedNumber('@video/videoShortsOnboardingSeenCount'),
  START_ONBOARDING_TIMER: storedFlag('@video/startOnboardingTimer'),

  /** Until when the weather of all places counts as fresh, in milliseconds since the epoch. */
  WEATHER_EXP: storedNumber('WEATHER_EXP'),
  /** The zip codes whose weather is stored, each under the zip code itself. */
  WEATHER_STORED_ZIPS: storedList<string>('WEATHER_STORED_ZIPS', isText),
  weatherOf: (zip: string) =>
    storedRecord<WeatherModel>(
      zip,
      ({ forecast, galleries }) =>
        isRecord(forecast) &&
        [galleries, forecast.dailyForecasts, forecast.hourlyForecasts].every(isMissingOrList),
    ),
  PREFERRED_LOCATION: storedRecord<WeatherLocation>('PREFERRED_LOCATION', ({ zip }) => isText(zip)),
  /** Newest first. */
  PREVIOUS_LOCATIONS: storedList<WeatherLocation>('PREVIOUS_LOCATIONS', isRecord),
  SEARCH_TIP: storedFlag('SEARCH_TIP'),

  SHOW_WEATHER_WIDGET: storedFlag('SHOW_WEATHER_WIDGET'),
  OVERRIDE_WEATHER_WIDGET_DEFAULT: storedFlag('OVERRIDE_WEATHER_WIDGET_DEFAULT'),
  SHORTS_ENABLED: storedFlag('@settings/SHORTS_ENABLED'),
  OVERRIDE_SHORTS_DEFAULT: storedFlag('OVERRIDE_SHORTS_DEFAULT'),
  SHORTS_TOOLTIP_DISMISSED: storedFlag('@settings/SHORTS_TOOLTIP_DISMISSED'),
  VIDEO_SHORTS_ENABLED: storedFlag('@settings/VIDEO_SHORTS_ENABLED'),
  VIDEO_SHORTS_TOOLTIP_SEEN: storedFlag('@settings/VIDEO_SHORTS_TOOLTIP_SEEN'),
  VIDEO_SHORTS_BOTTOM_NAV_TOOLTIP_SEEN: storedFlag('@settings/VIDEO_SHORTS_BOTTOM_NAV_TOOLTIP_SEEN'),
  STORY_SHORTS_TOGGLE_COUNT: storedNumber('@settings/STORY_SHORTS_TOGGLE_COUNT'),
  STORY_SHORTS_ONBOARDING_SEEN: storedFlag('@settings/STORY_SHORTS_ONBOARDING_SEEN'),
  STORY_SHORTS_FEEDBACK_CHOICE: new StoredValue<StoryShortsFeedbackChoice>(
    '@settings/STORY_SHORTS_FEEDBACK_CHOICE',
    (found) => ['keep', 'switch', 'ask_me_later'].includes(found as string),
  ),
  /** In milliseconds since the epoch; some apps hold it as a text. */
  STORY_SHORTS_FEEDBACK_ASK_ME_LATER_TIMESTAMP: new StoredValue<number | string>(
    '@settings/STORY_SHORTS_FEEDBACK_ASK_ME_LATER_TIMESTAMP',
    (found) => found !== null && Number.isFinite(Number(found)),
  ),
  STORY_SHORTS_PEEKABOO_SEEN: storedFlag('@settings/STORY_SHORTS_PEEKABOO_SEEN'),
}
