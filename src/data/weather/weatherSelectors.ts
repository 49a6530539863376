/*
 * Reads the weather part of the state in two stages. State selectors find stored values, and
 * `selectWeatherData` also removes past forecasts from the record it finds. Record selectors take
 * such a record and return text to show, so views need no checks for missing data. The last
 * selectors bundle these texts into objects or return the daily and hourly lists.
 */
import { selectPropertyConfigLocationZip } from '@/config'
import { NAMESPACE, type WeatherState } from './constants'
import { removePastForecasts } from './removePastForecasts'
import type { ForecastDay, ForecastHour, WeatherModel } from './WeatherModel'

/**
 * Asks only for the weather part, so a test or caller can pass any state that contains it.
 */
type StateWithWeather = { [NAMESPACE]: WeatherState }

export const selectCurrentStoredLocation = (state: StateWithWeather) => state[NAMESPACE].currentStoredLocation
export const selectPreviousStoredLocations = (state: StateWithWeather) =>
  state[NAMESPACE].previousStoredLocations
export const selectAutocompleteCityList = (state: StateWithWeather) => state[NAMESPACE].autoCompleteCityList
export const selectIsFetchingWeather = (state: StateWithWeather) => state[NAMESPACE].isFetchingWeather
/**
 * A missing time becomes 0, so callers can calculate with the result without a check.
 */
export const selectWeatherRefreshedAt = (state: StateWithWeather) => state[NAMESPACE].refreshedAt ?? 0

/** Weather of a zip code. Without `zip`, the weather of the station's zip code. */
export function selectWeatherData(state: StateWithWeather, zip?: string): WeatherModel | undefined {
  // `||` makes an empty zip fall back to the station's as well, which `??` would not. A zip code
  // without a record gives undefined.
  const record = state[NAMESPACE].weatherZipCodeMap[zip || selectPropertyConfigLocationZip()]
  return record && removePastForecasts(record)
}
/** Weather of the station's zip code, even if it is outdated, because the name of the station's city is still valid. */
export const selectStationDefaultZipWeatherData = (state: StateWithWeather): WeatherModel | undefined =>
  state[NAMESPACE].weatherZipCodeMap[selectPropertyConfigLocationZip()]

/**
 * This selector and the next three go through `selectWeatherData`, so they share its fallback zip
 * code and its removal of past forecasts.
 */
export const selectDrivingConditions = (state: StateWithWeather, zip?: string) =>
  selectWeatherData(state, zip)?.drivingConditions
export const selectCurrentWeatherData = (state: StateWithWeather, zip?: string) =>
  selectWeatherData(state, zip)?.forecast?.current
/**
 * Takes the first day that remains after the removal of past forecasts, which can differ from the
 * first day in the store.
 */
export const selectTodayWeatherData = (state: StateWithWeather, zip?: string) =>
  selectWeatherData(state, zip)?.forecast?.dailyForecasts?.[0]
export const selectHistoricWeatherData = (state: StateWithWeather, zip?: string) =>
  selectWeatherData(state, zip)?.forecast?.historicAverages

// These selectors return a string to show, or an empty string when the weather or the value is missing.

type Read = (record: WeatherModel) => string | null | undefined
/**
 * Wraps a reader so that it accepts a missing record. `??` covers both cases: without a record, or
 * with a record whose forecast has no `city`, `selectCity` returns an empty string.
 */
const text = (read: Read) => (record?: WeatherModel | null) => (record && read(record)) ?? ''

/**
 * Unlike `selectTodayWeatherData`, this takes the record as given and removes nothing. Pass a
 * record from `selectWeatherData`, or the first day may already be over.
 */
const todayOf = (record: WeatherModel): ForecastDay | undefined => record.forecast?.dailyForecasts?.[0]

export const selectCurrentIconUrl = text(({ forecast }) => forecast?.current?.iconUrl)
export const selectCity = text(({ forecast }) => forecast?.city)
export const selectStateAbbreviation = text(({ forecast }) => forecast?.stateAbbreviation)
export const selectTemperature = text(({ forecast }) => forecast?.current?.tempFString)
export const selectTemperatureV2 = text(({ forecast }) => forecast?.current?.tempFStringV2)
export const selectWeatherCondition = text(({ forecast }) => forecast?.current?.skyText)
/** Chance of rain in the current hour, from the hourly forecast. */
export const selectPrecipitation = text(({ forecast }) => forecast?.hourlyForecasts?.[0]?.precipChanceString)
export const selectDate = text(({ forecast }) => forecast?.dateString)
export const selectWind = text(({ forecast }) => forecast?.current?.windMphString)
export const selectWindDirection = text(({ forecast }) => forecast?.current?.windDirection)
export const selectHumidity = text(({ forecast }) => forecast?.current?.humidityString)
/**
 * Comes from the day's forecast, whereas wind and humidity come from the current conditions.
 */
export const selectUv = text((record) => todayOf(record)?.uvDescription)
export const selectBackgroundImageUrl = text(({ forecast }) => forecast?.current?.backgroundImageUrl)
export const selectWeatherBackgroundColor = text(({ forecast }) => forecast?.current?.weatherBackgroundColor)
export const selectVideoThumbnailImageUrl = text(({ video }) => video?.thumbUrl)
export const selectVideoUrl = text(({ video }) => video?.url)
export const selectVideoUuid = text(({ video }) => video?.uuid)
export const selectVideoTitle = text(({ video }) => video?.title)
export const selectLatestForecastHtmlRichText = text(({ htmlText }) => htmlText)

/** For example "88° / 71°". */
export const selectHiLoTemperature = text((record) => {
  // A missing day is replaced by an empty object, so both values are undefined and the result is
  // empty. Once either value is present the separator stays: a high of "88°" alone gives "88° / ".
  const { hiTempFString: high, loTempFString: low } = todayOf(record) ?? {}
  return high || low ? `${high ?? ''} / ${low ?? ''}` : ''
})
/** For example "↑88˚ ↓71˚". */
export const selectHiLoTemperatureV2 = text((record) => {
  // Follows the same rule with arrows: a low of "71˚" alone gives "↑ ↓71˚".
  const { hiTempFStringV2: high, loTempFStringV2: low } = todayOf(record) ?? {}
  return high || low ? `↑${high ?? ''} ↓${low ?? ''}` : ''
})

/**
 * Builds a new object on each call, so used directly as a store selector it would look changed
 * every time. `useWeatherScreenData` therefore memoises it by record. Without a record, every
 * field is an empty string.
 */
export const selectCurrentForecastData = (record?: WeatherModel | null) => ({
  iconUrl: selectCurrentIconUrl(record),
  city: selectCity(record),
  stateAbbreviation: selectStateAbbreviation(record),
  temperature: selectTemperature(record),
  temperatureV2: selectTemperatureV2(record),
  weatherCondition: selectWeatherCondition(record),
  precipitation: selectPrecipitation(record),
  hiLoTemperature: selectHiLoTemperature(record),
  hiLoTemperatureV2: selectHiLoTemperatureV2(record),
  date: selectDate(record),
  wind: selectWind(record),
  windDirection: selectWindDirection(record),
  humidity: selectHumidity(record),
  uv: selectUv(record),
  weatherBackgroundColor: selectWeatherBackgroundColor(record),
})

/**
 * Also a new object on each call, with empty strings when the record has no video.
 */
export const selectWeathercastData = (record?: WeatherModel | null) => ({
  videoThumbnailImageUrl: selectVideoThumbnailImageUrl(record),
  videoUrl: selectVideoUrl(record),
  title: selectVideoTitle(record),
  videoUuid: selectVideoUuid(record),
})

/**
 * One shared array gives records without days the same reference each time, which keeps memoised
 * results and comparisons stable. Nobody may modify it.
 */
const NO_DAYS: ForecastDay[] = []
export const selectDailyForecast = (record?: WeatherModel | null): ForecastDay[] =>
  record?.forecast?.dailyForecasts ?? NO_DAYS

/** Hourly forecast in which the current hour has the given label, such as "Now". */
export function selectHourlyForecast(label: string, record?: WeatherModel | null): ForecastHour[] {
  // The first entry is taken as the current hour, so past hours must already be removed. It is
  // relabelled on a copy, which leaves the record unchanged: times "3 PM" and "4 PM" with the
  // label "Now" become "Now" and "4 PM". Without hours the list is empty.
  const [current, ...later] = record?.forecast?.hourlyForecasts ?? []
  return current ? [{ ...current, time: label }, ...later] : []
}
