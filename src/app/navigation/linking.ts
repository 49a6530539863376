import type { LinkingOptions } from '@react-navigation/native'
import { selectBaseSiteUrl } from '@/config'
import { SCREENS, type RootStackParams } from '@/navigation'

/**
 * The addresses of the screens on the station's site. The library itself follows none: every link goes
 * to the deep-link controller, also the one that starts the app, and the browser keeps its page's address.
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
