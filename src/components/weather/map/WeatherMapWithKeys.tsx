import { useCallback, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Covered } from '@/components/kit/Covered'
import { useOnReturn } from '@/components/kit/useOnReturn'
import { selectWsiMapId, selectWsiMemberId } from '@/config'
import { useAppSelector } from '@/data/hooks'
import { selectWeatherRefreshedAt } from '@/data/weather'
import { ageOf } from '@/lib/ageOf'
import { WeatherMap, type WeatherMapProps } from './WeatherMap'

const MAX_AGE_MS = 5 * 60_000

/**
 * Radar map that uses the station's account at the radar service. Reloads when the reader refreshes the weather. Also
 * reloads an old map when the reader returns, because the rain has moved on. Otherwise, the map stays as it is, because
 * a reload resets the zoom.
 */
export function WeatherMapWithKeys(props: Omit<WeatherMapProps, 'memberId' | 'mapId' | 'onLoad'>) {
  const refreshedAt = useAppSelector(selectWeatherRefreshedAt)
  const [returnedAt, setReturnedAt] = useState(() => Date.now())
  const latest = Math.max(returnedAt, refreshedAt)
  const reloadIfOld = useCallback(() => {
    if (ageOf(latest) >= MAX_AGE_MS) setReturnedAt(Date.now())
  }, [latest])
  useOnReturn(reloadIfOld)

  const [shown, setShown] = useState(latest)
  // The latest map loads behind the shown one. Without a network, the reader keeps the shown map.
  const maps = [...new Set([latest, shown])]
  return (
    <View className="h-full w-full">
      {maps.map((time) => (
        <Covered key={time} isCovered={time !== shown} style={StyleSheet.absoluteFill}>
          <WeatherMap
            {...props}
            memberId={selectWsiMemberId()}
            mapId={selectWsiMapId()}
            onLoad={() => setShown(time)}
            testID={time === shown ? props.testID : 'next-weather-map'}
          />
        </Covered>
      ))}
    </View>
  )
}
