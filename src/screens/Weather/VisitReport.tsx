import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { selectPropertyConfigLocationZip } from '@/config'
import { SCREENS } from '@/navigation'
import { crashReporter } from '@/platform/crashReporter'
import { logScreenView, Screens, Screens4 } from '@/services/analytics'

type VisitReportProps = {
  /** At the station; empty until its weather is known. */
  city: string
  fetchWeather: (zip: string) => Promise<void>
}

/**
 * Tells analytics and crash reports of one visit to the screen, and is there for as long. The visit counts as one view:
 * with the city once that is known, or without it once it is clear that it does not come, or the reader leaves.
 */
export function VisitReport({ city, fetchWeather }: VisitReportProps) {
  const [hasFetched, setHasFetched] = useState(false)
  const isCounted = useRef(false)
  const count = useEffectEvent(() => {
    if (isCounted.current) return
    isCounted.current = true
    logScreenView({ screen_type: SCREENS.WEATHER, screen_name: `[${city}] ${Screens4.weatherLong}` })
  })
  useEffect(() => {
    if (city || hasFetched) count()
  }, [city, hasFetched])

  const begin = useEffectEvent(() => {
    crashReporter().log(Screens.Weather)
    const noteEnd = () => setHasFetched(true)
    if (!city) fetchWeather(selectPropertyConfigLocationZip()).then(noteEnd, noteEnd)
  })
  useEffect(() => {
    begin()
    return () => count()
  }, [])
  return null
}
