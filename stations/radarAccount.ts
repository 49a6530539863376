import { hosts } from './hosts'

/** The stations share one account at the service that draws the radar map. */
export const radarAccount = {
  wsiLoaderUrl: `${hosts.weatherMaps}/wxwidget.loader.js`,
  wsiCustomerId: '300000012',
}
