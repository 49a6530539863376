/*
 * Reads the weather record of the current place from the store and derives what the forecast views
 * show. `useWeatherModel` supplies the record to the other two hooks, whose memoised results are
 * computed again when it changes.
 */
import { useMemo } from 'react'
import { useAppSelector } from '../hooks'
import { selectWeatherScreenStrings } from '../strings'
import {
  selectCurrentForecastData,
  selectCurrentStoredLocation,
  selectDailyForecast,
  selectHourlyForecast,
  selectWeatherData,
  selectWeathercastData,
} from './weatherSelectors'

/** Weather of the place that the reader has chosen, or of the station's place. */
export const useWeatherModel = () =>
  useAppSelector((state) => selectWeatherData(state, selectCurrentStoredLocation(state)?.zip))

export function useDailyHourlyForecast() {
  const record = useWeatherModel()
  const label = useAppSelector((state) => selectWeatherScreenStrings(state).hourlyForecast.currentHourString)
  // `selectHourlyForecast` builds a new array on each call, so the memo keeps the same array
  // between renders.
  const hourlyForecastData = useMemo(() => selectHourlyForecast(label, record), [label, record])
  // The daily list needs no memo, because its selector returns the record's own array or one
  // shared empty array.
  return { hourlyForecastData, dailyForecastData: selectDailyForecast(record) }
}

export function useWeatherScreenData() {
  const record = useWeatherModel()
  return useMemo(
    () => ({
      weathercastData: selectWeathercastData(record),
      currentForecastData: selectCurrentForecastData(record),
      dailyForecastData: selectDailyForecast(record),
    }),
    [record],
  )
}
