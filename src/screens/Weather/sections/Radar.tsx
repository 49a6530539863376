/*
 * Shows the interactive radar under a heading, centred by coordinates from the station's
 * configuration. No weather model is passed in, so the map does not depend on the weather having
 * loaded.
 */
import { SectionHeading } from '@/components/weather'
import { InteractiveRadar } from '@/components/weather/map'
import {
  selectHasRadar,
  selectPropertyConfigLocationLatitude,
  selectPropertyConfigLocationLongitude,
  selectWeatherMapZoomLevel,
} from '@/config'
import { useAppSelector } from '@/data/hooks'
import { Locators } from '@/theme/Locators'

/** Radar map of the station's area, even while the screen shows the weather of another place. */
export function Radar({ heading }: { heading: string }) {
  // Has to stay above the early return, because React needs the same hooks in each render.
  const zoomLevel = useAppSelector(selectWeatherMapZoomLevel)
  // The heading is left out together with the map.
  if (!selectHasRadar()) return null
  return (
    <>
      <SectionHeading testID={Locators.InteractiveRadarTitle}>{heading}</SectionHeading>
      <InteractiveRadar
        latitude={selectPropertyConfigLocationLatitude()}
        longitude={selectPropertyConfigLocationLongitude()}
        weatherMapZoomLevel={zoomLevel}
      />
    </>
  )
}
