import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { selectPropertyConfigLocationZip } from '@/config'
import { SCREENS } from '@/navigation'
import { crashReporter } from '@/platform/crashReporter'
import { logScreenView, Screens, Screens4 } from '@/services/analytics'

type VisitReportProps = {
  /** City of the station. Empty until the station's weather has loaded. */
  city: string
  fetchWeather: (zip: string) => Promise<void>
}

/**
 * Logs a visit to the weather screen. The analytics event contains the city, so it waits until the city has loaded or
 * failed to load, or until the reader leaves.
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

  const startVisit = useEffectEvent(() => {
    crashReporter().log(Screens.Weather)
    const handleFetchEnd = () => setHasFetched(true)
    if (!city) fetchWeather(selectPropertyConfigLocationZip()).then(handleFetchEnd, handleFetchEnd)
  })
  useEffect(() => {
    startVisit()
    return () => count()
  }, [])
  return null
}
