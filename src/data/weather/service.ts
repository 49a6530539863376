import { constructDomainName } from '@/config'
import { recordsOf } from '@/lib/recordsOf'
import { SOURCE } from '../debug'
import { HttpClient } from '../http'
import { mapWeatherDataToModel } from './mapWeatherDataToModel'
import type { IconMapConfig } from './weatherIcons'
import type { AutocompleteCityList, WeatherLocation, WeatherModel } from './WeatherModel'
import type { WeatherEntry, WeatherResponse } from './WeatherResponse'

export type WeatherRequest = {
  zipCode: string
  source?: SOURCE
  iconMapConfig: IconMapConfig
  apiBaseUrl: string
  includeDrivingConditions?: boolean
}

/** An entry without a single figure would be shown, and kept, as the weather of the next hour. */
const hasFigures = ({ forecast }: WeatherEntry) =>
  [
    forecast?.current?.tempF,
    forecast?.weatherForecasts?.[0]?.origHiTempF,
    forecast?.hourlyForecasts?.[0]?.temp,
  ].some((figure) => figure != null)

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
      ? await new HttpClient().fetchV2({ url })
      : (await import('@/mocks/weather')).MOCK_WEATHER_RESPONSE
  const entry = data?.[0]
  if (!entry || !hasFigures(entry)) throw new Error(`No weather for ${zipCode}`)
  return mapWeatherDataToModel(entry, iconMapConfig)
}

export const fetchWeatherDataFromNetwork = service

const isPlace = ({ title, zip }: WeatherLocation) => typeof title === 'string' && typeof zip === 'string'

/** Places whose name begins with the text. */
export async function getAutocompleteCityList(
  weatherZipcodeService: string,
  text: string,
  siteSlug: string,
  limit = 15,
  lastUpdate = Date.now(),
): Promise<AutocompleteCityList> {
  const { results } = await new HttpClient().fetchV2<{ results?: WeatherLocation[] }>({
    url: `${weatherZipcodeService}/autocomplete?text=${encodeURIComponent(text)}&limit=${limit}`,
    headers: { Origin: constructDomainName(siteSlug) },
  })
  return { lastUpdate, payload: recordsOf(results).filter(isPlace) }
}
