import { useCallback, useState, type ReactElement } from 'react'
import { StyleSheet } from 'react-native'
import { Covered } from '@/components/kit/Covered'
import { useOnReturn } from '@/components/kit/useOnReturn'
import { useTimeLimit } from '@/components/kit/useTimeLimit'
import { useAppSelector } from '@/data/hooks'
import { selectWeatherRefreshedAt } from '@/data/weather'
import { ageOf, MAX_AGE_MS } from '@/lib/ageOf'

/** A picture takes a moment to appear after it has loaded. Until then, the earlier version has to stay. */
const APPEARANCE_MS = 200

type Version = {
  /** When this version of the picture was requested. */
  time: number
  /** False while an earlier version covers this one. */
  isShown: boolean
  /** Call this when the version has loaded. */
  onLoad: () => void
}

/**
 * Renders a picture that changes often, such as the radar, and fills its parent. Loads the latest version when the
 * reader refreshes the weather, and when the reader returns to an old picture. The shown version stays until the latest
 * one has loaded, so without a network the reader keeps it.
 */
export function LatestPicture({ children }: { children: (version: Version) => ReactElement }) {
  const refreshedAt = useAppSelector(selectWeatherRefreshedAt)
  const [returnedAt, setReturnedAt] = useState(() => Date.now())
  const latest = Math.max(returnedAt, refreshedAt)
  const reloadIfOld = useCallback(() => {
    if (ageOf(latest) >= MAX_AGE_MS) setReturnedAt(Date.now())
  }, [latest])
  useOnReturn(reloadIfOld)

  const [shown, setShown] = useState(latest)
  const [loaded, setLoaded] = useState<number>()
  useTimeLimit(loaded === latest && shown !== latest, APPEARANCE_MS, () => setShown(latest), latest)
  return [...new Set([latest, shown])].map((time) => (
    <Covered key={time} isCovered={time !== shown} style={StyleSheet.absoluteFill}>
      {children({ time, isShown: time === shown, onLoad: () => time === latest && setLoaded(time) })}
    </Covered>
  ))
}
