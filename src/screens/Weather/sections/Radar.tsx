import { SectionHeading } from '@/components/weather'
import { InteractiveRadar } from '@/components/weather/map'
import {
  selectPropertyConfigLocationLatitude,
  selectPropertyConfigLocationLongitude,
  selectWeatherMapZoomLevel,
} from '@/config'
import { useAppSelector } from '@/data/hooks'
import { Locators } from '@/theme/Locators'

/** The radar around the station, whatever place is shown. */
export const Radar = ({ heading }: { heading: string }) => (
  <>
    <SectionHeading testID={Locators.InteractiveRadarTitle}>{heading}</SectionHeading>
    <InteractiveRadar
      latitude={selectPropertyConfigLocationLatitude()}
      longitude={selectPropertyConfigLocationLongitude()}
      weatherMapZoomLevel={useAppSelector(selectWeatherMapZoomLevel)}
    />
  </>
)
