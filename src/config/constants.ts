/** Actions of the buttons in start-up prompts. */
export const ActionType = {
  DEPRECATE: 'DOWNLOAD',
  UPGRADE: 'UPDATE',
  CCPA_DISMISS: 'CCPA_DISMISS',
  CCPA_MANAGE: 'CCPA_MANAGE',
  IDFA: 'IDFA',
  SKIP: 'SKIP',
} as const
export type ActionType = (typeof ActionType)[keyof typeof ActionType]

/**
 * Actions that open a page for updating the app, for example in the app store. The prompt stays open afterwards, so
 * that the reader can't continue with the outdated version.
 */
export const BLOCKING_ACTIONS: ActionType[] = [ActionType.UPGRADE, ActionType.DEPRECATE]

export const Platforms = { ANDROID: 'android', IOS: 'ios' } as const

/** Values of `type` in the alerts of the content service. */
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

// Placeholders in strings of the remote configuration.
export const optInTemplate = '<%= stationDisplayName %>'
export const surveyTemplate = /{{STATION}}/g
export const faqOrContactTemplate = '{{domain}}'

// Paths of these screens on the station's website. Not read by the app.
export const watchScreenUrlComponent = '/watch'
export const galleryUrlComponent = '/gallery'
export const weatherScreenUrlComponent = '/weather'
