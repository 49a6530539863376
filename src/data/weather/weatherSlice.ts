import { original, type PayloadAction } from '@reduxjs/toolkit'
import { copyWithStructuralSharing } from '@reduxjs/toolkit/query'
import { createAppSlice } from '../createAppSlice'
import { DEFAULT_STATE, NAMESPACE, type WeatherState } from './constants'
import type { WeatherModel } from './WeatherModel'

/** The weather by zip code, and the places of which the reader wants to know it. */
export const weatherSlice = createAppSlice({
  name: NAMESPACE,
  initialState: DEFAULT_STATE,
  reducers: (create) => {
    const set = <Field extends keyof WeatherState>(field: Field) =>
      create.reducer((state, { payload }: PayloadAction<WeatherState[Field]>) => ({
        ...state,
        [field]: payload,
      }))

    return {
      setIsFetchingWeather: set('isFetchingWeather'),
      setCurrentStoredLocationAction: set('currentStoredLocation'),
      setListOfPreviousLocationsAction: set('previousStoredLocations'),
      setAutocompleteCityList: set('autoCompleteCityList'),
      setWeatherData: create.reducer(
        (state, { payload: { zip, weather } }: PayloadAction<{ zip: string; weather: WeatherModel }>) => {
          state.isFetchingWeather = false
          // What is still the same stays the same object, and nothing that shows it is drawn anew.
          const known = original(state)?.weatherZipCodeMap[zip]
          state.weatherZipCodeMap[zip] = copyWithStructuralSharing<WeatherModel>(known, weather)
        },
      ),
    }
  },
})

export const {
  setIsFetchingWeather,
  setCurrentStoredLocationAction,
  setListOfPreviousLocationsAction,
  setAutocompleteCityList,
  setWeatherData,
} = weatherSlice.actions
