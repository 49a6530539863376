/*
 * Lays out the weather screen: the location box, the scrolling content, the search tip and the
 * drawer with the daily forecast. The weather model decides what the scroll view holds, which is
 * the hero and the sections once there is weather and a loading indicator before that. A press on
 * a day in the hero opens the drawer, which covers the rest of the screen. Data comes in through
 * props, while the drawer, the search tip and the scroll position are handled here.
 */
import { useScrollToTop } from '@react-navigation/native'
import { useDeferredValue, useEffect, useMemo, useRef } from 'react'
import { ActivityIndicator, StyleSheet, useWindowDimensions, View, type ScrollView } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Covered } from '@/components/kit/Covered'
import { ConnectedErrorScreen } from '@/components/kit/ErrorScreen'
import { InViewScrollView } from '@/components/kit/inView'
import { RefreshControl } from '@/components/kit/RefreshControl'
import { SearchTip, useWeatherDrawer, WeatherDrawer, WeatherHeroV2 } from '@/components/weather'
import type { selectWeatherScreenStrings } from '@/data/strings'
import {
  selectBackgroundImageUrl,
  selectCurrentForecastData,
  selectDailyForecast,
  type WeatherModel,
} from '@/data/weather'
import { SCREENS, useAppNavigation } from '@/navigation'
import type { ApplicationTheme } from '@/theme/ApplicationTheme'
import { LocationBox } from './LocationBox'
import { Recommendations } from './sections/Recommendations'
import { useDrivingReport } from './useDrivingReport'
import { useSearchTip } from './useSearchTip'
import { WeatherSections } from './WeatherSections'

type WeatherScreenProps = {
  zipCode: string
  /** Weather for `zipCode`. Undefined until it has loaded. */
  weatherModel?: WeatherModel
  /** Weather at the station, even if another place is shown. */
  stationConfigWeatherModel?: WeatherModel
  /**
   * Matters for the display just while there is no weather. A failed refresh leaves the weather
   * already shown in place.
   */
  hasFailed: boolean
  /**
   * Drives the pull-down spinner once there is weather. During the first load the large indicator
   * stands in for it, so the two do not appear together.
   */
  refreshing: boolean
  /**
   * Serves both the pull-down gesture and the retry button of the error screen.
   */
  refresh: () => void
  ffShowWeatherLocationBox: boolean
  gpsArrowIcon: string
  strings: ReturnType<typeof selectWeatherScreenStrings>
  theme: ApplicationTheme['weatherScreen']
}

export function WeatherScreen({
  zipCode,
  weatherModel,
  stationConfigWeatherModel,
  hasFailed,
  refreshing,
  refresh,
  ffShowWeatherLocationBox,
  gpsArrowIcon,
  strings,
  theme,
}: WeatherScreenProps) {
  const navigation = useAppNavigation()
  // The bottom inset becomes padding of the scrolled content, so the content can run under the
  // system bar while its end can still be scrolled clear of it.
  const { bottom: paddingBottom } = useSafeAreaInsets()
  const { height } = useWindowDimensions()
  const scrollRef = useRef<ScrollView>(null)
  // A press on the tab that is already open scrolls the content to the top.
  useScrollToTop(scrollRef)
  // Scroll back to the top when the place changes.
  useEffect(() => scrollRef.current?.scrollTo({ y: 0, animated: false }), [zipCode])
  const drawer = useWeatherDrawer()
  const reportDriving = useDrivingReport()
  // The tip belongs to the location box, so it needs the box to be switched on, and it waits until
  // the weather has loaded.
  const { showSearchTip, dismissSearchTip } = useSearchTip(ffShowWeatherLocationBox && !!weatherModel)
  // Runs without weather too. The selector must return an object even for undefined, because the
  // next line destructures it.
  const currentForecastData = useMemo(() => selectCurrentForecastData(weatherModel), [weatherModel])
  const { city, stateAbbreviation } = currentForecastData
  // Render the current weather first, so that it appears quickly, and the other sections in the next render.
  const showsRest = useDeferredValue(true, false)

  // Opening the search also dismisses the tip, as a press on the tip itself does.
  const openSearch = () => {
    navigation.navigate(SCREENS.WEATHER_SEARCH_SCREEN)
    dismissSearchTip()
  }

  // The error screen needs three things at once: a failure, no weather and no running refresh.
  // With a failure and no weather, a retry that sets `refreshing` therefore brings back the
  // loading indicator. The content counts as covered just while there is weather, because the
  // drawer is not rendered without it; otherwise a day left open during a change of place would
  // cover the screen with no drawer to close. Comparing with undefined lets a falsy day such as 0
  // count as open.
  return (
    <View style={styles.screen}>
      <Covered isCovered={!!weatherModel && drawer.openedDay !== undefined} style={styles.screen}>
        {ffShowWeatherLocationBox && (
          <LocationBox
            placeholder={city && stateAbbreviation ? `${city}, ${stateAbbreviation}` : ''}
            onPress={openSearch}
          />
        )}
        <View style={styles.screen}>
          {hasFailed && !weatherModel && !refreshing ? (
            <ConnectedErrorScreen retryFunction={refresh} testID="weather-error-screen" />
          ) : (
            <InViewScrollView
              ref={scrollRef}
              style={styles.screen}
              scrollEnabled={!!weatherModel}
              refreshControl={
                <RefreshControl refreshing={refreshing && !!weatherModel} onRefresh={refresh} />
              }
              contentContainerStyle={{ paddingBottom }}
              testID="weather-screen-content"
            >
              {weatherModel ? (
                <>
                  <WeatherHeroV2
                    currentForecastData={currentForecastData}
                    currentForecastBackgroundImageUrl={selectBackgroundImageUrl(weatherModel)}
                    strings={strings.weatherHeroV2}
                    theme={theme.weatherHeroV2}
                    onPressDay={drawer.open}
                  />
                  {showsRest && (
                    <WeatherSections
                      zipCode={zipCode}
                      weatherModel={weatherModel}
                      stationConfigWeatherModel={stationConfigWeatherModel}
                      onDrivingSeen={reportDriving}
                      strings={strings}
                      theme={theme}
                    />
                  )}
                </>
              ) : (
                <View style={[styles.loading, { height, backgroundColor: theme.backgroundColorLoading }]}>
                  <ActivityIndicator size="large" color={theme.accentColor} />
                </View>
              )}
              {showsRest && <Recommendations />}
            </InViewScrollView>
          )}
          <SearchTip
            show={showSearchTip}
            text={strings.searchTip}
            svgSrc={gpsArrowIcon}
            theme={theme.toolTipTheme}
            onPressIn={dismissSearchTip}
          />
        </View>
      </Covered>
      {weatherModel && (
        <WeatherDrawer {...drawer} data={selectDailyForecast(weatherModel)} theme={theme.weatherDrawer} />
      )}
    </View>
  )
}

/**
 * `loading` gets its height from the window when rendered, since `flex` would not fill a scroll
 * view's content. This also pushes the recommendations below the first screenful while the weather
 * loads.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  loading: { alignItems: 'center', justifyContent: 'center' },
})
