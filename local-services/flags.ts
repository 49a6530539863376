import { DEFAULT_ALERT_TYPES } from '../src/config/remoteConfig/alertTypes'
import { hosts } from '../stations/hosts'

const tab = (name: string, slug: string, path: string, screenID = name) => ({ name, screenID, slug, path })

/**
 * Flags that the demo serves. They enable features that are off by default, so that a newcomer sees the whole app. The
 * dialogs of a first launch stay off, because they would open in every new browser session.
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

  // The classic feed stays the default view, and readers can switch to shorts.
  ffEnableShortsToggle: true,
  ffEnableGeneralAlertScrollerShorts: true,
  weatherWidgetShortsIndex: 2,
  ffShowVideoShortsTab: true,
  bottomNavBar: [
    tab('Newsfeed', 'newsfeed', 'news'),
    tab('Watch', 'watch', 'watch'),
    tab('Clips', 'videoshorts', 'clips', 'VideoShorts'),
    tab('Weather', 'weather', 'weather'),
    tab('Me', 'me', 'me'),
  ],
  ffShowVideoShortsToggle: true,

  ffEnableWatchV2: true,

  // Adds a type for election nights to the default types.
  alertTypes: {
    ...DEFAULT_ALERT_TYPES,
    elections: {
      heading: 'ELECTIONS',
      buttonText: 'See More',
      lightModeColor: '#1F6CD1',
      darkModeColor: '#1F6CD1',
      chevronColor: '#1F6CD1',
      buttonColor: '#1F6CD1',
    },
  },

  // Introduction to the home-screen widget
  ffEnableWidgets: true,

  // Weather screen
  ffDrivingConditionsWidget: true,
  ffDrivingConditionsAd: true,

  ffUserRegistration: true,

  ffEnableTabletMode: true,
}
