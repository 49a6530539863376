import { selectWeatherExpirationDurationConfig, selectWeatherIconMapConfig } from '@/config'
import { daylightShare } from '@/lib/sunTimes'
import { weatherBackgroundOf } from './weatherIcons'
import type { ForecastDay, ForecastHour, WeatherModel } from './WeatherModel'

const MINUTE = 60_000
export const HOUR = 60 * MINUTE
/** Weather that was fetched this many hours ago is too old to be shown. */
const MAX_AGE_HOURS = 24

/** Subtracts the minutes, because `setMinutes(0)` can return the wrong hour when daylight saving time ends. */
const startOfHour = (at: number) => at - new Date(at).getMinutes() * MINUTE - (at % MINUTE)
const dayOf = (at: number) => new Date(at).getDay()

/**
 * Compares only the days of the week, so callers must also check how long ago `at` was. Uses the device's time zone,
 * because the content service does not send the time zone of the weather's place.
 */
export const isToday = (at: number) => dayOf(at) === dayOf(Date.now())

/** Whether the sun is up during the whole hour. */
function isLight({ sunrise, sunset }: ForecastDay, hour: number) {
  const passed = (at: number) => daylightShare(sunrise, sunset, new Date(at))
  return passed(hour) > 0 && passed(hour + HOUR - MINUTE) < 1
}

/** Sky from the hourly forecast, because at night the icon of the day's forecast would show the sun. */
const getNightSky = ({ iconCode, iconUrl }: ForecastHour, today: ForecastDay | undefined) => ({
  iconCode,
  iconUrl,
  ...weatherBackgroundOf(selectWeatherIconMapConfig(), iconCode),
  // The hourly forecast has no `skyText`. The day's text describes the hour only if both have the same icon.
  skyText: iconUrl === today?.iconUrl ? today.skyText : undefined,
})

/**
 * Current conditions: temperature and chance of rain from the hourly forecast, the rest from the day's forecast. At
 * night, the sky comes from the hourly forecast, too.
 */
function toCurrentConditions(hour: ForecastHour, today: ForecastDay | undefined, now: number) {
  const sky = today && isLight(today, now) ? today : getNightSky(hour, today)
  return {
    tempF: hour.temp,
    tempFString: hour.temperature,
    tempFStringV2: hour.temperatureV2,
    precipChanceString: hour.precipChanceString,
    windMphString: today?.windMphString ?? null,
    windDirection: today?.windDirection,
    humidityString: today?.humidityString ?? null,
    skyText: sky.skyText,
    iconCode: sky.iconCode,
    iconUrl: sky.iconUrl,
    backgroundImageUrl: sky.backgroundImageUrl,
    weatherBackgroundColor: sky.weatherBackgroundColor,
  }
}

function withoutPast(record: WeatherModel, now: number, hasExpired: boolean): WeatherModel | undefined {
  const { fetchedAt = now, forecast, htmlText } = record
  const hoursAgo = (now - startOfHour(fetchedAt)) / HOUR
  if (hoursAgo <= 0) return record
  if (hoursAgo >= MAX_AGE_HOURS) return undefined

  const isTodays = isToday(fetchedAt)
  const dailyForecasts = forecast?.dailyForecasts?.slice(isTodays ? 0 : 1)
  const hourlyForecasts = forecast?.hourlyForecasts?.slice(hoursAgo)
  const hour = hourlyForecasts?.[0]
  return {
    ...record,
    htmlText: isTodays ? htmlText : undefined,
    drivingConditions: hasExpired ? undefined : record.drivingConditions,
    forecast: forecast && {
      ...forecast,
      current: hasExpired && hour ? toCurrentConditions(hour, dailyForecasts?.[0], now) : forecast.current,
      dailyForecasts,
      hourlyForecasts,
      historicAverages: isTodays ? forecast.historicAverages : undefined,
    },
  }
}

const latest = new WeakMap<WeatherModel, { hour: number; hasExpired: boolean; rest?: WeatherModel }>()

/**
 * Removes past hours and days from the weather, so that the forecasts start with the current hour and with today. In
 * expired weather, the forecast also replaces the current conditions. Returns undefined for weather that is too old.
 * Until the hour is over, repeated calls return the same object.
 */
export function removePastForecasts(record: WeatherModel): WeatherModel | undefined {
  const hour = startOfHour(Date.now())
  // Weather that expires during this hour remains current until the next one. Otherwise, the forecast would appear for a
  // moment while new weather loads.
  const hasExpired = hour - (record.fetchedAt ?? hour) >= selectWeatherExpirationDurationConfig()
  const known = latest.get(record)
  if (known?.hour === hour && known.hasExpired === hasExpired) return known.rest
  const rest = withoutPast(record, hour, hasExpired)
  latest.set(record, { hour, hasExpired, rest })
  return rest
}
