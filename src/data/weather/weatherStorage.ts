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
import { LocalStorageKeys } from './constants'
import type { WeatherLocation, WeatherModel } from './WeatherModel'

const { WEATHER_EXP, PREFERRED_LOCATION, PREVIOUS_LOCATIONS, SEARCH_TIP, STORED_ZIPS } = LocalStorageKeys

/** The stored weather of a zip code; what is no record counts as none. */
export async function fetchWeatherDataFromLocalStorage(
  zip: string,
  source: SOURCE,
): Promise<WeatherModel | null> {
  if (source !== SOURCE.NETWORK) return (await import('@/mocks/weather')).mockWeatherData
  const stored = await LocalStorageWrapper.get<WeatherModel>(zip)
  return typeof stored === 'object' ? stored : null
}

export async function saveWeatherDataInLocalStorage(zip: string, record: WeatherModel): Promise<void> {
  // Listed first, or a record could stay behind that nothing removes.
  await LocalStorageWrapper.update<string[]>(STORED_ZIPS, (zips) => [...new Set(zips).add(zip)])
  await LocalStorageWrapper.set({ [zip]: record })
}

/** Before the common expiry moves on, or weather of weeks ago would count as fresh with the rest. */
export async function removeStoredWeather(): Promise<void> {
  let zips: string[] = []
  await LocalStorageWrapper.update<string[]>(STORED_ZIPS, (stored) => {
    zips = stored ?? []
    return []
  })
  await LocalStorageWrapper.remove(...zips)
}

export const fetchWeatherExpirationTimeFromLocalStorage = () => LocalStorageWrapper.get<number>(WEATHER_EXP)

export const saveWeatherExpirationTimeInLocalStorage = () =>
  LocalStorageWrapper.set({ [WEATHER_EXP]: Date.now() + selectWeatherExpirationDurationConfig() })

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

export const getCurrentLocationInLocalStorage = () =>
  LocalStorageWrapper.get<WeatherLocation>(PREFERRED_LOCATION)
export const saveCurrentLocationInLocalStorage = (location: WeatherLocation) =>
  LocalStorageWrapper.set({ [PREFERRED_LOCATION]: location })

export const getListOfPreviousLocationsInLocalStorage = () =>
  LocalStorageWrapper.get<WeatherLocation[]>(PREVIOUS_LOCATIONS)
export const savePreviousLocationsInLocalStorage = (list: WeatherLocation[] | null) =>
  LocalStorageWrapper.set({ [PREVIOUS_LOCATIONS]: list })

export const fetchSearchTipShownInLocalStorage = async () =>
  (await LocalStorageWrapper.get<boolean>(SEARCH_TIP)) ?? false
export const fetchSearchTipShown = fetchSearchTipShownInLocalStorage
export const saveSearchTipShownInLocalStorage = (isShown: boolean) =>
  LocalStorageWrapper.set({ [SEARCH_TIP]: isShown })
