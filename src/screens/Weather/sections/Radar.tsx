import { SectionHeading } from '@/components/weather'
import { InteractiveRadar } from '@/components/weather/map'
import {
  selectHasRadar,
  selectPropertyConfigLocationLatitude,
  selectPropertyConfigLocationLongitude,
  selectWeatherMapZoomLevel,
} from '@/config'
import { useAppSelector } from '@/data/hooks'
import { selectWeatherRefreshedAt } from '@/data/weather'
import { Locators } from '@/theme/Locators'

/** Radar map of the station's area, even while the screen shows the weather of another place. */
export function Radar({ heading }: { heading: string }) {
  const zoomLevel = useAppSelector(selectWeatherMapZoomLevel)
  const refreshedAt = useAppSelector(selectWeatherRefreshedAt)
  if (!selectHasRadar()) return null
  return (
    <>
      <SectionHeading testID={Locators.InteractiveRadarTitle}>{heading}</SectionHeading>
      <InteractiveRadar
        // Reload the map when the reader refreshes the weather.
        key={refreshedAt}
        latitude={selectPropertyConfigLocationLatitude()}
        longitude={selectPropertyConfigLocationLongitude()}
        weatherMapZoomLevel={zoomLevel}
      />
    </>
  )
}
