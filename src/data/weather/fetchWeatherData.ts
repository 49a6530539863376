import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit'
import {
  selectFfDrivingConditionsWidget,
  selectPropertyConfigLocationZip,
  selectWeatherIconMapConfig,
} from '@/config'
import { selectBaseUrl } from '../config'
import { selectWeatherExpirationSource, selectWeatherSource, SOURCE } from '../debug'
import type { RootState } from '../rootReducer'
import { NAMESPACE } from './constants'
import { mapDrivingConditionsToModel } from './mapDrivingConditionsToModel'
import { fetchWeatherDataFromNetwork } from './service'
import type { WeatherModel } from './WeatherModel'
import { setIsFetchingWeather, setWeatherData } from './weatherSlice'
import {
  fetchExpirationTime,
  fetchWeatherDataFromLocalStorage,
  getCurrentLocationInLocalStorage,
  getListOfPreviousLocationsInLocalStorage,
  removeStoredWeather,
  saveDebugWeatherExpirationTime,
  saveWeatherDataInLocalStorage,
  saveWeatherExpirationTimeInLocalStorage,
} from './weatherStorage'

export type WeatherThunk = ThunkAction<Promise<void>, RootState, unknown, UnknownAction>

export const requestWeather = (state: RootState, zipCode: string): Promise<WeatherModel> =>
  fetchWeatherDataFromNetwork({
    zipCode,
    source: selectWeatherSource(state),
    iconMapConfig: selectWeatherIconMapConfig(),
    apiBaseUrl: selectBaseUrl(state),
    includeDrivingConditions: selectFfDrivingConditionsWidget(),
  })

async function readStoredWeather(zip: string, source: SOURCE): Promise<WeatherModel | null> {
  const record = await fetchWeatherDataFromLocalStorage(zip, source)
  return record && { ...record, drivingConditions: mapDrivingConditionsToModel(record.drivingConditions) }
}

/** The zip codes whose weather the reader may want next. */
async function otherKnownZips(zipCode: string): Promise<string[]> {
  const previous = (await getListOfPreviousLocationsInLocalStorage()) ?? []
  return [...previous.map(({ zip }) => zip), selectPropertyConfigLocationZip()].filter(
    (zip) => zip && zip !== zipCode,
  )
}

/**
 * Brings a zip code's weather into the store: from the device while the common expiry lies ahead, else
 * from the content service, and then that of the other known places is renewed on the device as well.
 * The promise fails when the weather of `zipCode` cannot be had.
 */
export const fetchWeatherData =
  (zipCode: string): WeatherThunk =>
  async (dispatch, getState) => {
    dispatch(setIsFetchingWeather(true))
    try {
      const state = getState()
      const source = selectWeatherSource(state)
      const expirationSource = selectWeatherExpirationSource(state)

      const keep = async (zip: string, weather: WeatherModel) => {
        if (source !== SOURCE.NETWORK) return
        // What could not be stored is requested again the next time.
        await saveWeatherDataInLocalStorage(zip, weather).catch(() => {})
      }
      const requestOther = (zip: string) => requestWeather(state, zip).catch(() => undefined)

      const isExpired = !((await fetchExpirationTime(getState, expirationSource)) > Date.now())
      const preferred = await getCurrentLocationInLocalStorage()

      let weather = isExpired ? null : await readStoredWeather(zipCode, source)
      if (!weather) {
        weather = await requestWeather(state, zipCode)
        if (isExpired) await removeStoredWeather()
        await keep(zipCode, weather)
        if (expirationSource === SOURCE.NETWORK) await saveWeatherExpirationTimeInLocalStorage()
        else saveDebugWeatherExpirationTime(dispatch, getState)
      }
      if (isExpired)
        for (const zip of await otherKnownZips(zipCode)) {
          const other = await requestOther(zip)
          if (other) await keep(zip, other)
        }

      const zip = preferred?.zip
      if (zip && zip !== zipCode && !state[NAMESPACE].weatherZipCodeMap[zip]) {
        const other = (await readStoredWeather(zip, source)) ?? (await requestOther(zip))
        if (other) dispatch(setWeatherData({ zip, weather: other }))
      }
      dispatch(setWeatherData({ zip: zipCode, weather }))
    } finally {
      dispatch(setIsFetchingWeather(false))
    }
  }
