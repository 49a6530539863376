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

/** Types of settings whose value can change while the app is running. */
export const MUTABLE_SETTINGS: SettingType[] = [SETTING_TYPE.TOGGLE]

/** Keys of the settings that the login sheet shows as links. */
export const SETTINGS_LEGAL_LINK_FF_KEY = {
  termsAndConditions: 'terms-and-conditions-btn',
  privacyPolicy: 'privacy-policy-btn',
} as const

/** An item of the settings screens. For a link, `value` is the URL. For a toggle, `value` is a boolean. */
export type SettingsConfigItem = Omit<CombinedSettingsConfig[string], 'value'> & { value?: string | boolean }

type StoryShortsFeedbackChoice = 'keep' | 'switch' | 'ask_me_later'

export type SettingsState = {
  shortsEnabled: boolean
  showWeatherWidget: boolean
  shortsTooltipDismissed: boolean
  /** Whether the tooltip about the story shorts has been shown since the app started. */
  shortsTooltipWasViewed: boolean
  videoShortsEnabled: boolean
  videoShortsTooltipSeen: boolean
  videoShortsBottomNavTooltipSeen: boolean
  storyShortsOnboardingSeen: boolean
  storyShortsFeedbackChoice: StoryShortsFeedbackChoice | null
  /** Time at which the reader answered "Ask me later", in milliseconds since the epoch. */
  storyShortsFeedbackAskMeLaterTimestamp: number | null
  storyShortsPeekabooSeen: boolean
  /** Settings that the remote configuration offers, by id. */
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
