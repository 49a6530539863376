/** What the button of a start-up prompt does. */
export const ActionType = {
  DEPRECATE: 'DOWNLOAD',
  UPGRADE: 'UPDATE',
  CCPA_DISMISS: 'CCPA_DISMISS',
  CCPA_MANAGE: 'CCPA_MANAGE',
  IDFA: 'IDFA',
  SKIP: 'SKIP',
} as const
export type ActionType = (typeof ActionType)[keyof typeof ActionType]

/** These lead to the store; the prompt stays before the app. */
export const HOLDING_ACTIONS: ActionType[] = [ActionType.UPGRADE, ActionType.DEPRECATE]

export const Platforms = { ANDROID: 'android', IOS: 'ios' } as const

/** The `type` of an alert from the content service. */
export const AlertTypes = {
  GENERAL: 'general-alert',
  SCHOOL_CLOSURE: 'school-closure',
  BREAKING_NEWS: 'breaking-news',
  ELECTIONS: 'elections',
  RADAR: 'radar',
  WEATHER_ALERT: 'weather',
  LIVE_EVENT: 'live-event',
  TOWN_HALL: 'town-hall',
} as const
export type AlertTypes = (typeof AlertTypes)[keyof typeof AlertTypes]

export const AlertReasons = {
  SCHOOL_CLOSURE: 'SCHOOL CLOSURE',
  BREAKING_NEWS: 'BREAKING NEWS',
  ELECTION: 'ELECTIONS',
} as const

// Placeholders in texts of the remote configuration.
export const optInTemplate = '<%= stationDisplayName %>'
export const surveyTemplate = /{{STATION}}/g
export const faqOrContactTemplate = '{{domain}}'

// Follow the station's site in the content URL of ad requests.
export const watchScreenUrlComponent = '/watch'
export const galleryUrlComponent = '/gallery'
export const weatherScreenUrlComponent = '/weather'
