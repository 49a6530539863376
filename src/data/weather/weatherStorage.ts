import type { UnknownAction } from '@reduxjs/toolkit'
import { selectWeatherExpirationDurationConfig } from '@/config'
import { LocalStorageWrapper } from '@/platform/keyValueStore'
import {
  selectWeatherExpirationDurationFromDebug,
  selectWeatherExpirationTimeFromDebug,
  setWeatherExpirationTime,
  SOURCE,
} from '../debug'
import type { RootState } from '../rootReducer'
import { stored } from '../stored'
import { hasFigures, type WeatherModel } from './WeatherModel'

/** The stored weather of a zip code; what tells nothing counts as none. */
export async function fetchWeatherDataFromLocalStorage(
  zip: string,
  source: SOURCE,
): Promise<WeatherModel | null> {
  if (source !== SOURCE.NETWORK) return (await import('@/mocks/weather')).mockWeatherData
  const record = await stored.weatherOf(zip).get()
  return record && hasFigures(record) ? record : null
}

export async function saveWeatherDataInLocalStorage(zip: string, record: WeatherModel): Promise<void> {
  // Listed first, or a record could stay behind that nothing removes.
  await stored.WEATHER_STORED_ZIPS.update((zips) => [...new Set(zips).add(zip)])
  await stored.weatherOf(zip).set(record)
}

/** Before the common expiry moves on, or weather of weeks ago would count as fresh with the rest. */
export async function removeStoredWeather(): Promise<void> {
  let zips: string[] = []
  await stored.WEATHER_STORED_ZIPS.update((found) => {
    zips = found ?? []
    return []
  })
  await LocalStorageWrapper.remove(...zips)
}

export const fetchWeatherExpirationTimeFromLocalStorage = stored.WEATHER_EXP.get

export const saveWeatherExpirationTimeInLocalStorage = () =>
  stored.WEATHER_EXP.set(Date.now() + selectWeatherExpirationDurationConfig())

/** Until when all stored weather counts as fresh; 0 when there is none. */
export const fetchExpirationTime = async (
  getState: () => RootState,
  expirationSource: SOURCE,
): Promise<number> =>
  expirationSource === SOURCE.NETWORK
    ? ((await fetchWeatherExpirationTimeFromLocalStorage()) ?? 0)
    : selectWeatherExpirationTimeFromDebug(getState())

export function saveDebugWeatherExpirationTime(
  dispatch: (action: UnknownAction) => unknown,
  getState: () => RootState,
): void {
  const duration = selectWeatherExpirationDurationFromDebug(getState())
  if (duration) dispatch(setWeatherExpirationTime(Date.now() + duration))
}

export const getCurrentLocationInLocalStorage = stored.PREFERRED_LOCATION.get
export const saveCurrentLocationInLocalStorage = stored.PREFERRED_LOCATION.set

export const getListOfPreviousLocationsInLocalStorage = stored.PREVIOUS_LOCATIONS.get
export const savePreviousLocationsInLocalStorage = stored.PREVIOUS_LOCATIONS.set

export const fetchSearchTipShownInLocalStorage = async () => (await stored.SEARCH_TIP.get()) ?? false
export const fetchSearchTipShown = fetchSearchTipShownInLocalStorage
export const saveSearchTipShownInLocalStorage = stored.SEARCH_TIP.set
