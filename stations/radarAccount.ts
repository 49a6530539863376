import { hosts } from './hosts'

/** The stations share one account at the radar map service. */
export const radarAccount = {
  wsiLoaderUrl: `${hosts.weatherMaps}/wxwidget.loader.js`,
  wsiCustomerId: '300000012',
}
