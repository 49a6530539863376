import type { PayloadAction } from '@reduxjs/toolkit'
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
        (state, { payload }: PayloadAction<{ zip: string; weather: WeatherModel }>) => ({
          ...state,
          isFetchingWeather: false,
          weatherZipCodeMap: { ...state.weatherZipCodeMap, [payload.zip]: payload.weather },
        }),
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
