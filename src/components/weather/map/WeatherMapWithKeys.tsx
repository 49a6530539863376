import { selectWsiMapId, selectWsiMemberId } from '@/config'
import { WeatherMap, type WeatherMapProps } from './WeatherMap'

/** Radar map that uses the station's account at the radar service. */
export const WeatherMapWithKeys = (props: Omit<WeatherMapProps, 'memberId' | 'mapId'>) => (
  <WeatherMap {...props} memberId={selectWsiMemberId()} mapId={selectWsiMapId()} />
)
