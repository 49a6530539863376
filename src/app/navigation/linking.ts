import type { LinkingOptions } from '@react-navigation/native'
import { selectBaseSiteUrl } from '@/config'
import { SCREENS, type RootStackParams } from '@/navigation'

/**
 * Maps paths of the station's site to screens. `enabled` is false, because `deepLinkingController` opens all links, and
 * the browser keeps the URL of its page.
 */
export const linking: LinkingOptions<RootStackParams> = {
  enabled: false,
  prefixes: [selectBaseSiteUrl() ?? ''],
  config: {
    screens: {
      [SCREENS.MAIN]: {
        initialRouteName: SCREENS.NEWS_FEED,
        screens: {
          [SCREENS.NEWS_FEED]: {
            path: 'news',
            alias: [''],
            initialRouteName: 'Top Stories',
            screens: {
              'Top Stories': { path: '', alias: [{ path: '', exact: true }] },
              Sports: { path: 'sports', alias: [{ path: 'sports', exact: true }] },
            },
          },
          [SCREENS.WATCH]: { path: 'watch', alias: ['live'] },
          [SCREENS.WEATHER]: { path: 'weather', alias: [{ path: 'news/weather', exact: true }] },
        },
      },
      [SCREENS.TRAFFIC_MAP]: { path: 'news/traffic', exact: true, alias: ['weather/traffic'] },
      [SCREENS.WEATHER_MAP]: { path: 'weather/radar', exact: true },
    },
  },
}
