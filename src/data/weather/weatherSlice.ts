/*
 * Defines the weather part of the store and the actions that change it. The simple setters replace
 * one field as a whole, while `setWeatherData` replaces the weather of one zip code, keeps the
 * others and ends the fetching state.
 */
import { original, type PayloadAction } from '@reduxjs/toolkit'
import { copyWithStructuralSharing } from '@reduxjs/toolkit/query'
import { createAppSlice } from '../createAppSlice'
import { DEFAULT_STATE, NAMESPACE, type WeatherState } from './constants'
import type { WeatherModel } from './WeatherModel'

/** Weather by zip code, and the places that the reader has chosen. */
export const weatherSlice = createAppSlice({
  name: NAMESPACE,
  initialState: DEFAULT_STATE,
  reducers: (create) => {
    // Ties the payload type to the field name, so each action accepts only what its field can
    // hold.
    const set = <Field extends keyof WeatherState>(field: Field) =>
      create.reducer((state, { payload }: PayloadAction<WeatherState[Field]>) => ({
        ...state,
        [field]: payload,
      }))

    return {
      setIsFetchingWeather: set('isFetchingWeather'),
      setRefreshedAt: set('refreshedAt'),
      setCurrentStoredLocationAction: set('currentStoredLocation'),
      setListOfPreviousLocationsAction: set('previousStoredLocations'),
      setAutocompleteCityList: set('autoCompleteCityList'),
      setWeatherData: create.reducer(
        (state, { payload: { zip, weather } }: PayloadAction<{ zip: string; weather: WeatherModel }>) => {
          // A load that delivers weather needs no further action to end the fetching state. One
          // that delivers none needs `setIsFetchingWeather`.
          state.isFetchingWeather = false
          // Unchanged parts keep their object identity, so that components which show them don't render again.
          const known = original(state)?.weatherZipCodeMap[zip]
          // `original` supplies the stored object instead of the draft's proxy, so real references
          // are compared and reused. For a new zip code `known` is undefined, and the weather is
          // stored as it came.
          state.weatherZipCodeMap[zip] = copyWithStructuralSharing<WeatherModel>(known, weather)
        },
      ),
    }
  },
})

export const {
  setIsFetchingWeather,
  setRefreshedAt,
  setCurrentStoredLocationAction,
  setListOfPreviousLocationsAction,
  setAutocompleteCityList,
  setWeatherData,
} = weatherSlice.actions
