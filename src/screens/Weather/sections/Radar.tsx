import { useCallback, useState } from 'react'
import { useOnReturn } from '@/components/kit/useOnReturn'
import { SectionHeading } from '@/components/weather'
import { InteractiveRadar } from '@/components/weather/map'
import {
  selectHasRadar,
  selectPropertyConfigLocationLatitude,
  selectPropertyConfigLocationLongitude,
  selectWeatherMapZoomLevel,
} from '@/config'
import { useAppSelector } from '@/data/hooks'
import { ageOf } from '@/lib/ageOf'
import { Locators } from '@/theme/Locators'

const MAX_AGE_MS = 3_600_000

/** Radar map of the station's area, even while the screen shows the weather of another place. */
export function Radar({ heading }: { heading: string }) {
  const zoomLevel = useAppSelector(selectWeatherMapZoomLevel)
  // Reload an old map when the reader returns. After a night, it would still show the rain of the evening before.
  const [loadedAt, setLoadedAt] = useState(() => Date.now())
  const reloadIfOld = useCallback(
    () => setLoadedAt((before) => (ageOf(before) < MAX_AGE_MS ? before : Date.now())),
    [],
  )
  useOnReturn(reloadIfOld)

  if (!selectHasRadar()) return null
  return (
    <>
      <SectionHeading testID={Locators.InteractiveRadarTitle}>{heading}</SectionHeading>
      <InteractiveRadar
        key={loadedAt}
        latitude={selectPropertyConfigLocationLatitude()}
        longitude={selectPropertyConfigLocationLongitude()}
        weatherMapZoomLevel={zoomLevel}
      />
    </>
  )
}
