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

async function keepWeather(state: RootState, zip: string, weather: WeatherModel): Promise<void> {
  if (selectWeatherSource(state) !== SOURCE.NETWORK) return
  // What could not be stored is requested again the next time.
  await saveWeatherDataInLocalStorage(zip, weather).catch(() => {})
}

/** For a place beside the requested one: without an answer, nothing. */
async function requestOtherWeather(state: RootState, zip: string): Promise<WeatherModel | undefined> {
  const weather = await requestWeather(state, zip).catch(() => undefined)
  if (weather) await keepWeather(state, zip, weather)
  return weather
}

/** Has the weather at hand that the reader may want next: that of recent places and of the station's own. */
async function renewOtherPlaces(state: RootState, renewed: (string | undefined)[]): Promise<void> {
  const previous = (await getListOfPreviousLocationsInLocalStorage()) ?? []
  for (const zip of [...previous.map((place) => place.zip), selectPropertyConfigLocationZip()])
    if (zip && !renewed.includes(zip)) await requestOtherWeather(state, zip)
}

/**
 * Brings the weather of a zip code and of the reader's chosen place into the store: from the device while
 * the common expiry lies ahead, else from the content service. Then that of the other known places is
 * renewed in the background, on the device alone. The promise fails when there is none for `zipCode`.
 */
export const fetchWeatherData =
  (zipCode: string): WeatherThunk =>
  async (dispatch, getState) => {
    dispatch(setIsFetchingWeather(true))
    try {
      const state = getState()
      const source = selectWeatherSource(state)
      const expirationSource = selectWeatherExpirationSource(state)
      const isExpired = !((await fetchExpirationTime(getState, expirationSource)) > Date.now())

      const stored = isExpired ? null : await readStoredWeather(zipCode, source)
      const weather = stored ?? (await requestWeather(state, zipCode))
      // At once: the reader does not wait for the other places.
      dispatch(setWeatherData({ zip: zipCode, weather }))
      if (!stored) {
        if (isExpired) await removeStoredWeather()
        await keepWeather(state, zipCode, weather)
        if (expirationSource === SOURCE.NETWORK) await saveWeatherExpirationTimeInLocalStorage()
        else saveDebugWeatherExpirationTime(dispatch, getState)
      }

      const chosen = (await getCurrentLocationInLocalStorage())?.zip
      if (chosen && chosen !== zipCode && (isExpired || !state[NAMESPACE].weatherZipCodeMap[chosen])) {
        const other = (await readStoredWeather(chosen, source)) ?? (await requestOtherWeather(state, chosen))
        if (other) dispatch(setWeatherData({ zip: chosen, weather: other }))
      }
      if (isExpired) renewOtherPlaces(state, [zipCode, chosen]).catch(() => {})
    } finally {
      dispatch(setIsFetchingWeather(false))
    }
  }
