import type { CombinedSettingsConfig } from '@/config'

export const NAMESPACE = '@settings'

export const SETTING_TYPE = {
  INFO: 'INFO',
  LINK: 'LINK',
  TOGGLE: 'TOGGLE',
  WEBVIEW: 'WEBVIEW',
  KETCH_PROMPT: 'KETCH_PROMPT',
} as const

export type SettingType = keyof typeof SETTING_TYPE

/** The kinds whose value may change while the app runs. */
export const MUTABLE_SETTINGS: SettingType[] = [SETTING_TYPE.TOGGLE]

/** The items that the login sheet shows as links. */
export const SETTINGS_LEGAL_LINK_FF_KEY = {
  termsAndConditions: 'terms-and-conditions-btn',
  privacyPolicy: 'privacy-policy-btn',
} as const

/** One item of the settings screens: a link has its address as the value, a toggle a boolean. */
export type SettingsConfigItem = Omit<CombinedSettingsConfig[string], 'value'> & { value?: string | boolean }

export type StoryShortsFeedbackChoice = 'keep' | 'switch' | 'ask_me_later'

export type SettingsState = {
  shortsEnabled: boolean
  showWeatherWidget: boolean
  shortsTooltipDismissed: boolean
  /** Shown during this run of the app. */
  shortsTooltipWasViewed: boolean
  videoShortsEnabled: boolean
  videoShortsTooltipSeen: boolean
  videoShortsBottomNavTooltipSeen: boolean
  storyShortsOnboardingSeen: boolean
  storyShortsFeedbackChoice: StoryShortsFeedbackChoice | null
  /** Milliseconds since the epoch. */
  storyShortsFeedbackAskMeLaterTimestamp: number | null
  storyShortsPeekabooSeen: boolean
  /** The items that the remote configuration offers, by id. */
  settings: Record<string, SettingsConfigItem>
}

export const DEFAULT_STATE: SettingsState = {
  shortsEnabled: false,
  showWeatherWidget: false,
  shortsTooltipDismissed: false,
  shortsTooltipWasViewed: false,
  videoShortsEnabled: false,
  videoShortsTooltipSeen: false,
  videoShortsBottomNavTooltipSeen: false,
  storyShortsOnboardingSeen: false,
  storyShortsFeedbackChoice: null,
  storyShortsFeedbackAskMeLaterTimestamp: null,
  storyShortsPeekabooSeen: false,
  settings: {},
}

/** Where the reader's preferences lie on the device. */
export const LocalStorageKeys = {
  SHOW_WEATHER_WIDGET: 'SHOW_WEATHER_WIDGET',
  OVERRIDE_WEATHER_WIDGET_DEFAULT: 'OVERRIDE_WEATHER_WIDGET_DEFAULT',
  OVERRIDE_SHORTS_DEFAULT: 'OVERRIDE_SHORTS_DEFAULT',
  PUSH_NOTIFICATIONS_ENABLED: '@notifications/PUSH_NOTIFICATIONS_ENABLED',
  AUTOPLAY_ON_WIFI: '@settings/AUTOPLAY_ON_WIFI',
  AUTOPLAY_NEXT: '@settings/AUTOPLAY_NEXT',
  PUSH_NOTIFICATIONS_RESPONDED: '@settings/PUSH_NOTIFICATIONS_RESPONDED',
  PUSH_NOTIFICATIONS_REGISTERED: '@settings/PUSH_NOTIFICATIONS_REGISTERED',
  CAPTIONS_ENABLED: '@settings/CAPTIONS_ENABLED',
  NEWS_BRIEF_SIGNUP: '@settings/NEWS_BRIEF_SIGNUP',
  NEWS_BRIEF_SIGNUP_LAUNCH_COUNT: '@settings/NEWS_BRIEF_SIGNUP_LAUNCH_COUNT',
  CCPA_HAS_SEEN_MODAL: '@ccpa/HAS_SEEN_MODAL',
  SILENT_MODE: '@settings/SILENT_MODE',
  SHORTS_ENABLED: '@settings/SHORTS_ENABLED',
  SHORTS_TOOLTIP_DISMISSED: '@settings/SHORTS_TOOLTIP_DISMISSED',
  VIDEO_SHORTS_ENABLED: '@settings/VIDEO_SHORTS_ENABLED',
  VIDEO_SHORTS_TOOLTIP_SEEN: '@settings/VIDEO_SHORTS_TOOLTIP_SEEN',
  VIDEO_SHORTS_BOTTOM_NAV_TOOLTIP_SEEN: '@settings/VIDEO_SHORTS_BOTTOM_NAV_TOOLTIP_SEEN',
  STORY_SHORTS_TOGGLE_COUNT: '@settings/STORY_SHORTS_TOGGLE_COUNT',
  STORY_SHORTS_ONBOARDING_SEEN: '@settings/STORY_SHORTS_ONBOARDING_SEEN',
  STORY_SHORTS_FEEDBACK_ASK_ME_LATER_TIMESTAMP: '@settings/STORY_SHORTS_FEEDBACK_ASK_ME_LATER_TIMESTAMP',
  STORY_SHORTS_FEEDBACK_CHOICE: '@settings/STORY_SHORTS_FEEDBACK_CHOICE',
  STORY_SHORTS_PEEKABOO_SEEN: '@settings/STORY_SHORTS_PEEKABOO_SEEN',
} as const
