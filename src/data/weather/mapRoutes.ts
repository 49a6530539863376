import { selectFfWeatherTrafficMap, selectGoogleMapsKey, selectHasRadar } from '@/config'
import { SCREENS, type Destination } from '@/navigation'
import { hasMaps } from '@/platform/map/hasMaps'
import { MAP_TYPES } from './constants'

/** Where the radar is found: without a map of its own, as near as the weather. */
export const getRadarRoute = (): Destination =>
  selectFfWeatherTrafficMap() && selectHasRadar()
    ? [SCREENS.WEATHER_MAP, { type: MAP_TYPES.WEATHER }]
    : [SCREENS.MAIN, { screen: SCREENS.WEATHER }]

/** Where there is none, the station's site tells of the traffic. */
export const hasTrafficMap = () => selectFfWeatherTrafficMap() && hasMaps(selectGoogleMapsKey())
