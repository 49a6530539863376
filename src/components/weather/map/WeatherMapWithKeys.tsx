import { useCallback, useState } from 'react'
import { useOnReturn } from '@/components/kit/useOnReturn'
import { selectWsiMapId, selectWsiMemberId } from '@/config'
import { ageOf } from '@/lib/ageOf'
import { WeatherMap, type WeatherMapProps } from './WeatherMap'

const MAX_AGE_MS = 5 * 60_000

/**
 * Radar map that uses the station's account at the radar service. Reloads an old map when the reader returns, because
 * the rain has moved on. Never reloads it while the reader is looking at it, because this also resets the zoom.
 */
export function WeatherMapWithKeys(props: Omit<WeatherMapProps, 'memberId' | 'mapId'>) {
  const [loadedAt, setLoadedAt] = useState(() => Date.now())
  const reloadIfOld = useCallback(
    () => setLoadedAt((before) => (ageOf(before) < MAX_AGE_MS ? before : Date.now())),
    [],
  )
  useOnReturn(reloadIfOld)
  return <WeatherMap key={loadedAt} {...props} memberId={selectWsiMemberId()} mapId={selectWsiMapId()} />
}
