import { selectWeatherIconMapConfig } from '@/config'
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

/** Current conditions: temperature and chance of rain from the hourly forecast, the rest from the day's forecast. */
const toCurrentConditions = (hour: ForecastHour, today: ForecastDay | undefined) => ({
  tempF: hour.temp,
  tempFString: hour.temperature,
  tempFStringV2: hour.temperatureV2,
  precipChanceString: hour.precipChanceString,
  windMphString: today?.windMphString ?? null,
  windDirection: today?.windDirection,
  humidityString: today?.humidityString ?? null,
  skyText: today?.skyText,
  iconCode: today?.iconCode,
  iconUrl: today?.iconUrl,
  backgroundImageUrl: today?.backgroundImageUrl,
  weatherBackgroundColor: today?.weatherBackgroundColor,
})

/** Whether the sun is up during the whole hour. */
function isLight({ sunrise, sunset }: ForecastDay, hour: number) {
  const passed = (at: number) => daylightShare(sunrise, sunset, new Date(at))
  return passed(hour) > 0 && passed(hour + HOUR - MINUTE) < 1
}

/** Icon and background from the hourly forecast. At night, the icon of the day's forecast would show the sun. */
const getHourIcon = ({ iconCode, iconUrl }: ForecastHour) => ({
  iconCode,
  iconUrl,
  ...weatherBackgroundOf(selectWeatherIconMapConfig(), iconCode),
})

function withoutPast(record: WeatherModel, now: number): WeatherModel | undefined {
  const { fetchedAt = now, forecast, htmlText } = record
  const hoursAgo = (now - startOfHour(fetchedAt)) / HOUR
  if (hoursAgo <= 0 || !forecast) return record
  if (hoursAgo >= MAX_AGE_HOURS) return undefined

  const isTodays = isToday(fetchedAt)
  const dailyForecasts = forecast.dailyForecasts?.slice(isTodays ? 0 : 1)
  const today = dailyForecasts?.[0]
  const hourlyForecasts = forecast.hourlyForecasts?.slice(hoursAgo)
  const hour = hourlyForecasts?.[0]
  const isStillCurrent = hoursAgo === 1 || !hour
  const current = isStillCurrent ? forecast.current : toCurrentConditions(hour, today)
  const isDark = !today || !isLight(today, now)
  return {
    ...record,
    htmlText: isTodays ? htmlText : undefined,
    drivingConditions: isStillCurrent ? record.drivingConditions : undefined,
    forecast: {
      ...forecast,
      current: current && hour && isDark ? { ...current, ...getHourIcon(hour) } : current,
      dailyForecasts,
      hourlyForecasts,
      historicAverages: isTodays ? forecast.historicAverages : undefined,
    },
  }
}

const latest = new WeakMap<WeatherModel, { hour: number; rest?: WeatherModel }>()

/**
 * Removes past hours and days from the weather, so that the forecasts start with the current hour and with today.
 * Returns undefined for weather that is too old. Until the hour is over, repeated calls return the same object.
 */
export function removePastForecasts(record: WeatherModel): WeatherModel | undefined {
  const hour = startOfHour(Date.now())
  const known = latest.get(record)
  if (known?.hour === hour) return known.rest
  const rest = withoutPast(record, hour)
  latest.set(record, { hour, rest })
  return rest
}
