import { selectWeatherExpirationDurationConfig } from '@/config'
import { SOURCE } from '../debug'
import { stored } from '../stored'
import { formatDate } from './mapForecastToModel'
import { hasTemperature, type WeatherModel } from './WeatherModel'

export const fetchWeatherExpirationTimeFromLocalStorage = stored.WEATHER_EXP.get
export const saveWeatherExpirationTimeInLocalStorage = () =>
  stored.WEATHER_EXP.set(Date.now() + selectWeatherExpirationDurationConfig())

/**
 * Reads the stored weather of a zip code. Returns null if it has no temperature or its age is unknown.
 *
 * An earlier version of the app stored no `fetchedAt`, only one expiration time for all places. The age is then
 * estimated from that time, and counts as unknown if the estimated date is not the forecast's date.
 */
export async function fetchWeatherDataFromLocalStorage(
  zip: string,
  source = SOURCE.NETWORK,
): Promise<WeatherModel | null> {
  if (source !== SOURCE.NETWORK) return (await import('@/mocks/weather')).mockWeatherData
  const record = await stored.weatherOf(zip).get()
  if (!record || !hasTemperature(record)) return null
  if (record.fetchedAt) return record
  const expiry = (await fetchWeatherExpirationTimeFromLocalStorage()) ?? 0
  const fetchedAt = expiry - selectWeatherExpirationDurationConfig()
  return record.forecast?.dateString === formatDate(fetchedAt) ? { ...record, fetchedAt } : null
}

export const saveWeatherDataInLocalStorage = (zip: string, record: WeatherModel) =>
  stored.weatherOf(zip).set(record)

export const getCurrentLocationInLocalStorage = stored.PREFERRED_LOCATION.get
export const saveCurrentLocationInLocalStorage = stored.PREFERRED_LOCATION.set

export const getListOfPreviousLocationsInLocalStorage = stored.PREVIOUS_LOCATIONS.get
export const savePreviousLocationsInLocalStorage = stored.PREVIOUS_LOCATIONS.set

export const fetchSearchTipShownInLocalStorage = async () => (await stored.SEARCH_TIP.get()) ?? false
export const fetchSearchTipShown = fetchSearchTipShownInLocalStorage
export const saveSearchTipShownInLocalStorage = stored.SEARCH_TIP.set
