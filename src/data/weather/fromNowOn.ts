import type { ForecastDay, ForecastHour, WeatherModel } from './WeatherModel'

const MINUTE = 60_000
export const HOUR = 60 * MINUTE
/** So many hours after it was made, a record tells nothing of use. */
const HOURS_OF_USE = 24

/** `setMinutes` would lead from the second hour after one, when summer time ends, to the first. */
const startOfHour = (at: number) => at - new Date(at).getMinutes() * MINUTE - (at % MINUTE)
const dayOf = (at: number) => new Date(at).getDay()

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

function withoutPast(record: WeatherModel, now: number): WeatherModel | undefined {
  const { fetchedAt = now, forecast, htmlText } = record
  const hoursAgo = (now - startOfHour(fetchedAt)) / HOUR
  if (hoursAgo <= 0 || !forecast) return record
  if (hoursAgo >= HOURS_OF_USE) return undefined

  const isOfToday = dayOf(fetchedAt) === dayOf(now)
  const dailyForecasts = forecast.dailyForecasts?.slice(isOfToday ? 0 : 1)
  const hourlyForecasts = forecast.hourlyForecasts?.slice(hoursAgo)
  const hour = hourlyForecasts?.[0]
  const isMeasured = hoursAgo === 1 || !hour
  return {
    ...record,
    htmlText: isOfToday ? htmlText : undefined,
    drivingConditions: isMeasured ? record.drivingConditions : undefined,
    forecast: {
      ...forecast,
      current: isMeasured ? forecast.current : conditionsOf(hour, dailyForecasts?.[0]),
      dailyForecasts,
      hourlyForecasts,
      historicAverages: isOfToday ? forecast.historicAverages : undefined,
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
