import { selectWeatherIconMapConfig } from '@/config'
import { daylightShare } from '@/lib/sunTimes'
import { weatherBackgroundOf } from './weatherIcons'
import type { ForecastDay, ForecastHour, WeatherModel } from './WeatherModel'

const MINUTE = 60_000
export const HOUR = 60 * MINUTE
/** So many hours after it was made, a record tells nothing of use. */
const HOURS_OF_USE = 24

/** `setMinutes` would lead from the second hour after one, when summer time ends, to the first. */
const startOfHour = (at: number) => at - new Date(at).getMinutes() * MINUTE - (at % MINUTE)
const dayOf = (at: number) => new Date(at).getDay()

/** On the phone's calendar, which also names the days and the hours: where the place's own begins is not served. */
export const isOfToday = (at: number) => dayOf(at) === dayOf(Date.now())

/** An hour's weather as it was forecast; all but its temperature and rain is known in words for the whole day only. */
const conditionsOf = (hour: ForecastHour, today: ForecastDay | undefined) => ({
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

/** Whether the sun is up for the whole hour. */
function isLight({ sunrise, sunset }: ForecastDay, hour: number) {
  const passed = (at: number) => daylightShare(sunrise, sunset, new Date(at))
  return passed(hour) > 0 && passed(hour + HOUR - MINUTE) < 1
}

/** An hour's own icon and picture: those of the day, or of the afternoon, would show the sun at night. */
const skyOf = ({ iconCode, iconUrl }: ForecastHour) => ({
  iconCode,
  iconUrl,
  ...weatherBackgroundOf(selectWeatherIconMapConfig(), iconCode),
})

function withoutPast(record: WeatherModel, now: number): WeatherModel | undefined {
  const { fetchedAt = now, forecast, htmlText } = record
  const hoursAgo = (now - startOfHour(fetchedAt)) / HOUR
  if (hoursAgo <= 0 || !forecast) return record
  if (hoursAgo >= HOURS_OF_USE) return undefined

  const isTodays = isOfToday(fetchedAt)
  const dailyForecasts = forecast.dailyForecasts?.slice(isTodays ? 0 : 1)
  const today = dailyForecasts?.[0]
  const hourlyForecasts = forecast.hourlyForecasts?.slice(hoursAgo)
  const hour = hourlyForecasts?.[0]
  const isMeasured = hoursAgo === 1 || !hour
  const current = isMeasured ? forecast.current : conditionsOf(hour, today)
  const isDark = !today || !isLight(today, now)
  return {
    ...record,
    htmlText: isTodays ? htmlText : undefined,
    drivingConditions: isMeasured ? record.drivingConditions : undefined,
    forecast: {
      ...forecast,
      current: current && hour && isDark ? { ...current, ...skyOf(hour) } : current,
      dailyForecasts,
      hourlyForecasts,
      historicAverages: isTodays ? forecast.historicAverages : undefined,
    },
  }
}

const latest = new WeakMap<WeatherModel, { hour: number; rest?: WeatherModel }>()

/**
 * What a record tells of this hour and the next ones: the hours begin with the present one, and the days with today.
 * It stays the same object until the hour is over.
 */
export function fromNowOn(record: WeatherModel): WeatherModel | undefined {
  const hour = startOfHour(Date.now())
  const known = latest.get(record)
  if (known?.hour === hour) return known.rest
  const rest = withoutPast(record, hour)
  latest.set(record, { hour, rest })
  return rest
}
