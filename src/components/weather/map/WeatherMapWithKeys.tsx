import { selectWsiMapId, selectWsiMemberId } from '@/config'
import { WeatherMap, type WeatherMapProps } from './WeatherMap'

/** The radar map with the station's account. */
export const WeatherMapWithKeys = (props: Omit<WeatherMapProps, 'memberId' | 'mapId'>) => (
  <WeatherMap {...props} memberId={selectWsiMemberId()} mapId={selectWsiMapId()} />
)
