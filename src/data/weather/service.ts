import { constructDomainName } from '@/config'
import { SOURCE } from '../debug'
import { HttpClient } from '../http'
import { mapWeatherDataToModel } from './mapWeatherDataToModel'
import type { IconMapConfig } from './weatherIcons'
import type { AutocompleteCityList, WeatherLocation, WeatherModel } from './WeatherModel'
import type { WeatherResponse } from './WeatherResponse'

/** Else weather that never comes would count as on its way until the app starts anew. */
const LONGEST_WAIT_MS = 15_000

export type WeatherRequest = {
  zipCode: string
  source?: SOURCE
  iconMapConfig: IconMapConfig
  apiBaseUrl: string
  includeDrivingConditions?: boolean
}

/** The weather of a zip code; it fails when the content service knows none. */
export async function service({
  zipCode,
  source = SOURCE.NETWORK,
  iconMapConfig,
  apiBaseUrl,
  includeDrivingConditions = false,
}: WeatherRequest): Promise<WeatherModel> {
  const include = includeDrivingConditions ? '?include=drivingConditions' : ''
  const url = `${apiBaseUrl}/weather/zipcode/${encodeURIComponent(zipCode)}${include}`
  const { data }: WeatherResponse =
    source === SOURCE.NETWORK
      ? await new HttpClient().fetchV2({ url, timeout: LONGEST_WAIT_MS })
      : (await import('@/mocks/weather')).MOCK_WEATHER_RESPONSE
  const entry = data?.[0]
  if (!entry) throw new Error(`No weather for ${zipCode}`)
  return mapWeatherDataToModel(entry, iconMapConfig)
}

export const fetchWeatherDataFromNetwork = service

/** Places whose name begins with the text; nothing when the search fails. */
export async function getAutocompleteCityList(
  weatherZipcodeService: string,
  text: string,
  siteSlug: string,
  limit = 15,
): Promise<AutocompleteCityList | undefined> {
  const lastUpdate = Date.now()
  try {
    const { results } = await new HttpClient().fetchV2<{ results?: WeatherLocation[] }>({
      url: `${weatherZipcodeService}/autocomplete?text=${encodeURIComponent(text)}&limit=${limit}`,
      headers: { Origin: constructDomainName(siteSlug) },
    })
    return { lastUpdate, payload: results }
  } catch {
    return undefined // The client has reported it; the list shown stays.
  }
}
