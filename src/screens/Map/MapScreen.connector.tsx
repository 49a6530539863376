/*
 * Feeds the map screen from the route and the station's configuration. The route's type selects
 * the map and the name under which the screen view is logged.
 */
import {
  selectPropertyConfigLocationLatitude,
  selectPropertyConfigLocationLongitude,
  selectWeatherMapZoomLevel,
} from '@/config'
import { useAppSelector } from '@/data/hooks'
import { MAP_TYPES } from '@/data/weather'
import { SCREENS, useAppRoute } from '@/navigation'
import { Screens4, useAnalyticsScreenView } from '@/services/analytics'
import { MapScreen } from './MapScreen'

/** The maps always show the station's area, even if the reader has chosen another place for the weather. */
export function ConnectedMapScreen() {
  const { params, path = '' } = useAppRoute<typeof SCREENS.TRAFFIC_MAP | typeof SCREENS.WEATHER_MAP>()
  const type = params?.type
  // Any type other than traffic, even a missing one, is logged as the weather map. The path falls
  // back to an empty string.
  useAnalyticsScreenView({
    screen_type: type === MAP_TYPES.TRAFFIC ? SCREENS.TRAFFIC_MAP : SCREENS.WEATHER_MAP,
    screen_name: Screens4.map,
    screen_class: path,
  })

  return (
    <MapScreen
      type={type}
      latitude={selectPropertyConfigLocationLatitude()}
      longitude={selectPropertyConfigLocationLongitude()}
      zoomLevel={useAppSelector(selectWeatherMapZoomLevel)}
    />
  )
}
