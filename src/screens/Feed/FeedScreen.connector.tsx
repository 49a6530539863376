/*
 * Connects one section's feed in the News tab to the app's data. The route's parameters say which
 * section to show, and hooks add the ad settings, the station's city, the weather flag and the
 * theme.
 */
import type { RouteProp } from '@react-navigation/native'
import { selectTeaserNativeAdInterval, selectTeaserNativeAdStartOffset } from '@/config'
import { useAdUnit } from '@/data/ads'
import { useAppSelector } from '@/data/hooks'
import { selectFeedThemeConfig } from '@/data/theme'
import { selectCity, selectStationDefaultZipWeatherData, useShouldShowWeatherWidget } from '@/data/weather'
import { SCREENS, type NewsTabParams } from '@/navigation'
import { FeedScreen } from './FeedScreen'

export function ConnectedFeedScreen({ route }: { route: RouteProp<NewsTabParams> }) {
  // The parameters are spread first, so a prop below wins over a parameter of the same name. A
  // route without parameters adds nothing, and its ad path is empty.
  return (
    <FeedScreen
      {...route.params}
      testID={SCREENS.NEWS_FEED}
      adUnit={useAdUnit({ path: route.params?.path ?? '' })}
      nativeAdInterval={useAppSelector(selectTeaserNativeAdInterval)}
      nativeAdStartOffset={useAppSelector(selectTeaserNativeAdStartOffset)}
      stationCity={selectCity(useAppSelector(selectStationDefaultZipWeatherData))}
      showsWeather={useShouldShowWeatherWidget().shouldShowWeatherWidget}
      theme={useAppSelector(selectFeedThemeConfig)}
    />
  )
}
