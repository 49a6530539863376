import { selectFfWeatherTrafficMap, selectGoogleMapsKey, selectHasRadar } from '@/config'
import { SCREENS, type Destination } from '@/navigation'
import { hasMaps } from '@/platform/map/hasMaps'
import { MAP_TYPES } from './constants'

/** Screen with the radar, or the weather screen when the app has no radar map. */
export const getRadarRoute = (): Destination =>
  selectFfWeatherTrafficMap() && selectHasRadar()
    ? [SCREENS.WEATHER_MAP, { type: MAP_TYPES.WEATHER }]
    : [SCREENS.MAIN, { screen: SCREENS.WEATHER }]

/** Without a traffic map, links to traffic open the page on the station's site. */
export const hasTrafficMap = () => selectFfWeatherTrafficMap() && hasMaps(selectGoogleMapsKey())
