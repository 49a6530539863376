import type { AutocompleteCityList, WeatherLocation, WeatherModel } from './WeatherModel'

export const NAMESPACE = '@weather'

export const MAX_NUMBER_OF_PREVIOUS_LOCATIONS = 3

/** Values of the map screen's `type` parameter. */
export const MAP_TYPES = { WEATHER: 'Weather', TRAFFIC: 'Traffic' } as const

export type MapType = (typeof MAP_TYPES)[keyof typeof MAP_TYPES]

export type WeatherState = {
  isFetchingWeather: boolean
  weatherZipCodeMap: Record<string, WeatherModel>
  /** Time at which the reader last refreshed the Weather screen. The radar and the cameras then load again, too. */
  refreshedAt?: number
  autoCompleteCityList?: AutocompleteCityList | null
  currentStoredLocation?: WeatherLocation | null
  /** Previously chosen places, latest first. */
  previousStoredLocations?: WeatherLocation[] | null
}

export const EMPTY_CITY_LIST: AutocompleteCityList = { lastUpdate: 0, payload: [] }

export const DEFAULT_STATE: WeatherState = {
  isFetchingWeather: false,
  weatherZipCodeMap: {},
  autoCompleteCityList: EMPTY_CITY_LIST,
}
