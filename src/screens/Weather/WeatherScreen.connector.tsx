/*
 * Chooses the zip code, reads its weather from the store and passes both to the screen with the
 * flags, strings and theme. `fetchWeather` is the shared way to load: `useFreshWeather` gets it
 * for the shown place, and `VisitReport` gets it for the station's.
 */
import { useIsFocused } from '@react-navigation/native'
import { useCallback } from 'react'
import { selectFfShowWeatherLocationBox, selectGpsArrowIcon, selectPropertyConfigLocationZip } from '@/config'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import { selectWeatherScreenStrings } from '@/data/strings'
import { selectWeatherScreenThemeConfig } from '@/data/theme'
import {
  fetchWeatherData,
  selectCity,
  selectCurrentStoredLocation,
  selectStationDefaultZipWeatherData,
  selectWeatherData,
  setRefreshedAt,
} from '@/data/weather'
import { useFreshWeather } from './useFreshWeather'
import { VisitReport } from './VisitReport'
import { WeatherScreen } from './WeatherScreen'

/** Shows the weather for the place that the reader has chosen, or otherwise for the station's place. */
export function ConnectedWeatherScreen() {
  const dispatch = useAppDispatch()
  const chosenZip = useAppSelector(selectCurrentStoredLocation)?.zip
  // A missing zip and an empty one both fall back to the station's.
  const zipCode = chosenZip || selectPropertyConfigLocationZip()
  const weatherModel = useAppSelector((state) => selectWeatherData(state, zipCode))
  const stationConfigWeatherModel = useAppSelector(selectStationDefaultZipWeatherData)
  // The identity stays the same between renders, so hooks that depend on it do not start over.
  const fetchWeather = useCallback(
    async (zip: string, isRefresh?: boolean) => {
      // The refresh time is stored after the fetch has ended, and not at all if the dispatch
      // throws. `VisitReport` passes no second argument, so its load does not count as a refresh.
      await dispatch(fetchWeatherData(zip, isRefresh))
      if (isRefresh) dispatch(setRefreshedAt(Date.now()))
    },
    [dispatch],
  )

  // `VisitReport` is mounted while the screen has focus, so gaining focus begins a new visit and
  // losing it ends one. The hooks written inside the JSX run unconditionally, and must not be
  // moved behind a condition.
  return (
    <>
      {useIsFocused() && (
        <VisitReport city={selectCity(stationConfigWeatherModel)} fetchWeather={fetchWeather} />
      )}
      <WeatherScreen
        {...useFreshWeather(zipCode, fetchWeather)}
        zipCode={zipCode}
        weatherModel={weatherModel}
        stationConfigWeatherModel={stationConfigWeatherModel}
        ffShowWeatherLocationBox={useAppSelector(selectFfShowWeatherLocationBox)}
        gpsArrowIcon={useAppSelector(selectGpsArrowIcon)}
        strings={useAppSelector(selectWeatherScreenStrings)}
        theme={useAppSelector(selectWeatherScreenThemeConfig)}
      />
    </>
  )
}
