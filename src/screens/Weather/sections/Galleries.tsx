/*
 * Prepares the galleries for display and hands them to the gallery component with the station's
 * URL and the base URL from the store. The galleries come from the station's weather, so they stay
 * the same when the reader picks another place.
 */
import { useMemo } from 'react'
import { View } from 'react-native'
import { getWeatherData, WeatherGallery } from '@/components/weather'
import { constructStationUrl, selectBaseSiteUrl, selectSiteSlug } from '@/config'
import { selectBaseUrl } from '@/data/config'
import { useAppSelector } from '@/data/hooks'
import type { WeatherModel } from '@/data/weather'
import { Locators } from '@/theme/Locators'

/** The station's weather cameras and maps. */
export function Galleries({ galleries }: Pick<WeatherModel, 'galleries'>) {
  const baseUrl = useAppSelector(selectBaseUrl)
  // `galleries` is undefined until that weather has loaded, so `getWeatherData` has to accept
  // undefined.
  const shown = useMemo(() => getWeatherData(galleries), [galleries])
  return (
    <View testID={Locators.WeatherCameraTeasers}>
      <WeatherGallery
        galleries={shown}
        stationUrl={constructStationUrl(selectSiteSlug() ?? '', selectBaseSiteUrl())}
        baseUrl={baseUrl}
        testID="weather-gallery"
      />
    </View>
  )
}
