import { LocalStorageWrapper } from '@/platform/keyValueStore'
import { stored } from '../stored'
import { MAX_NUMBER_OF_PREVIOUS_LOCATIONS } from './constants'
import { hasFigures, type WeatherModel } from './WeatherModel'

/** The recent places, the station's own, and one that the reader has just left. */
const MAX_NUMBER_OF_STORED_PLACES = MAX_NUMBER_OF_PREVIOUS_LOCATIONS + 2

/** The stored weather of a zip code; what tells nothing counts as none, and so does weather of unknown age. */
export async function fetchWeatherDataFromLocalStorage(zip: string): Promise<WeatherModel | null> {
  const record = await stored.weatherOf(zip).get()
  return record?.fetchedAt && hasFigures(record) ? record : null
}

export async function saveWeatherDataInLocalStorage(zip: string, record: WeatherModel): Promise<void> {
  let left: string[] = []
  // Listed first, or a record could stay behind that nothing removes.
  await stored.WEATHER_STORED_ZIPS.update((zips) => {
    const latest = [...new Set([zip, ...(zips ?? [])])]
    left = latest.splice(MAX_NUMBER_OF_STORED_PLACES)
    return latest
  })
  await LocalStorageWrapper.remove(...left)
  await stored.weatherOf(zip).set(record)
}

export const getCurrentLocationInLocalStorage = stored.PREFERRED_LOCATION.get
export const saveCurrentLocationInLocalStorage = stored.PREFERRED_LOCATION.set

export const getListOfPreviousLocationsInLocalStorage = stored.PREVIOUS_LOCATIONS.get
export const savePreviousLocationsInLocalStorage = stored.PREVIOUS_LOCATIONS.set

export const fetchSearchTipShownInLocalStorage = async () => (await stored.SEARCH_TIP.get()) ?? false
export const fetchSearchTipShown = fetchSearchTipShownInLocalStorage
export const saveSearchTipShownInLocalStorage = stored.SEARCH_TIP.set
