/*
 * Turns one zip code into a weather model: requests it from the content service, takes the first
 * entry of the response and maps it with the icon tables. A source other than the network reads
 * mock data through a dynamic import instead. The place search uses an endpoint of its own and
 * returns the places together with a time.
 */
import { constructDomainName } from '@/config'
import { listOf } from '@/lib/parsers'
import { encodeText } from '@/lib/urls'
import { SOURCE } from '../debug'
import { HttpClient } from '../http'
import { mapWeatherDataToModel } from './mapWeatherDataToModel'
import type { IconMapConfig } from './weatherIcons'
import { weatherLocation, type AutocompleteCityList, type WeatherModel } from './WeatherModel'
import type { WeatherResponse } from './WeatherResponse'

type WeatherRequest = {
  zipCode: string
  source?: SOURCE
  iconMapConfig: IconMapConfig
  apiBaseUrl: string
  includeDrivingConditions?: boolean
}

/** The content service has responded, but has no weather for the zip code. */
export class UnknownZipCodeError extends Error {}

/** Fetches the weather of a zip code. */
export async function service({
  zipCode,
  source = SOURCE.NETWORK,
  iconMapConfig,
  apiBaseUrl,
  includeDrivingConditions = false,
}: WeatherRequest): Promise<WeatherModel> {
  const include = includeDrivingConditions ? '?include=drivingConditions' : ''
  const url = `${apiBaseUrl}/weather/zipcode/${encodeText(zipCode)}${include}`
  const { data }: WeatherResponse =
    source === SOURCE.NETWORK
      ? await new HttpClient().fetchV2({ url })
      : (await import('@/mocks/weather')).MOCK_WEATHER_RESPONSE
  // An empty list and missing `data` both end in the error below, so callers can tell "no weather"
  // from a failed request by its class.
  const entry = data?.[0]
  if (!entry) throw new UnknownZipCodeError(`No weather for ${zipCode}`)
  const weather = await mapWeatherDataToModel(entry, iconMapConfig)
  // The time is taken after mapping and replaces any `fetchedAt` in the mapped weather. Mock
  // weather is returned as mapped.
  return source === SOURCE.NETWORK ? { ...weather, fetchedAt: Date.now() } : weather
}

export const fetchWeatherDataFromNetwork = service

const places = listOf(weatherLocation)

/** Searches for places whose name starts with the text. */
export async function getAutocompleteCityList(
  weatherZipcodeService: string,
  text: string,
  siteSlug: string,
  limit = 15,
  lastUpdate = Date.now(),
): Promise<AutocompleteCityList> {
  // `lastUpdate` defaults to the moment of the call, before this request starts, not to the
  // arrival of the response.
  const { results } = await new HttpClient().fetchV2<{ results?: unknown }>({
    url: `${weatherZipcodeService}/autocomplete?text=${encodeText(text)}&limit=${limit}`,
    headers: { Origin: constructDomainName(siteSlug) },
  })
  // If the parser yields nothing, the payload is an empty list. Places with an empty title are
  // dropped, so there can be fewer than `limit`.
  return { lastUpdate, payload: (places(results) ?? []).filter(({ title }) => title) }
}
