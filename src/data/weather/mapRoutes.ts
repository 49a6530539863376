import { selectFfWeatherTrafficMap, selectGoogleMapsKey, selectHasRadar } from '@/config'
import { SCREENS, type Destination } from '@/navigation'
import { hasMaps } from '@/platform/map/hasMaps'
import { MAP_TYPES } from './constants'

/** Screen with the radar, or the weather screen when the app has no radar map. */
export const getRadarRoute = (): Destination =>
  selectFfWeatherTrafficMap() && selectHasRadar()
    ? [SCREENS.WEATHER_MAP, { type: MAP_TYPES.WEATHER }]
    : [SCREENS.MAIN, { screen: SCREENS.WEATHER }]

/** Whether links to traffic open the app's own traffic map. Otherwise, they open the station's website. */
export const hasTrafficMap = () => selectFfWeatherTrafficMap() && hasMaps(selectGoogleMapsKey())
