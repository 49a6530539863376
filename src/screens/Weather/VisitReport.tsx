import { useEffect, useEffectEvent, useState } from 'react'
import { selectPropertyConfigLocationZip } from '@/config'
import { SCREENS } from '@/navigation'
import { crashReporter } from '@/platform/crashReporter'
import { Screens, Screens4, useAnalyticsScreenView, type ScreenView } from '@/services/analytics'

type VisitReportProps = {
  /** At the station; empty until its weather is known. */
  city: string
  fetchWeather: (zip: string) => Promise<void>
}

/**
 * Tells analytics and crash reports of one visit to the screen, and is there for as long. The visit counts as one view:
 * with the city once that is known, or without it once it is clear that it does not come.
 */
export function VisitReport({ city, fetchWeather }: VisitReportProps) {
  const [hasFetched, setHasFetched] = useState(false)
  const [view, setView] = useState<ScreenView>()
  if (!view && (city || hasFetched))
    setView({ screen_type: SCREENS.WEATHER, screen_name: `[${city}] ${Screens4.weatherLong}` })
  useAnalyticsScreenView(view, { logLine: '' })

  const begin = useEffectEvent(() => {
    crashReporter().log(Screens.Weather)
    const noteEnd = () => setHasFetched(true)
    if (!city) fetchWeather(selectPropertyConfigLocationZip()).then(noteEnd, noteEnd)
  })
  useEffect(() => begin(), [])
  return null
}
