import type { CombinedSettingsConfig } from '@/config'

export const NAMESPACE = '@settings'

export const SETTING_TYPE = {
  INFO: 'INFO',
  LINK: 'LINK',
  TOGGLE: 'TOGGLE',
  WEBVIEW: 'WEBVIEW',
  KETCH_PROMPT: 'KETCH_PROMPT',
} as const

type SettingType = keyof typeof SETTING_TYPE

/** The kinds whose value may change while the app runs. */
export const MUTABLE_SETTINGS: SettingType[] = [SETTING_TYPE.TOGGLE]

/** The items that the login sheet shows as links. */
export const SETTINGS_LEGAL_LINK_FF_KEY = {
  termsAndConditions: 'terms-and-conditions-btn',
  privacyPolicy: 'privacy-policy-btn',
} as const

/** One item of the settings screens: a link has its address as the value, a toggle a boolean. */
export type SettingsConfigItem = Omit<CombinedSettingsConfig[string], 'value'> & { value?: string | boolean }

type StoryShortsFeedbackChoice = 'keep' | 'switch' | 'ask_me_later'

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
