import { hosts } from '../stations/hosts'

/**
 * What the flag service serves to the demo: features that are off by default are on here, so that a
 * newcomer sees the whole app. The dialogs of a first launch stay off: each fresh browser would open with them.
 */
export const demoFlags: Record<string, unknown> = {
  // News feed
  defaultShowWeatherWidget: true,
  ffEnableCustomTeaser: true,
  customTeaserConfig: {
    imageUri: `${hosts.assets}/flavors/kpal/graphics/harbor-lights-promo.jpg`,
    webUrl: 'https://www.example.com/harbor-lights',
    sectionTitle: 'COMMUNITY',
    teaserIndex: 1,
    clickSection: 'home_feed',
    handlerType: 'default',
    allowedOrigins: [],
    deepLinkPath: '/harbor-lights',
  },

  // Stories
  ffEnableBookmarking: true,
  ffEnableStoryReadAloud: true,

  // Story shorts and video shorts. The classic feed stays the default view; readers find the switch.
  ffEnableShortsToggle: true,
  // Hides the switch, which has no other view to show yet. It goes away once the shorts screen exists.
  shortsToggleOverride: true,
  ffEnableGeneralAlertScrollerShorts: true,
  weatherWidgetShortsIndex: 2,
  ffShowVideoShortsTab: true,
  ffShowVideoShortsToggle: true,

  // Watch
  ffEnableWatchV2: true,

  // Weather
  ffDrivingConditionsWidget: true,
  ffDrivingConditionsAd: true,

  // Accounts
  ffUserRegistration: true,

  ffEnableTabletMode: true,
}
