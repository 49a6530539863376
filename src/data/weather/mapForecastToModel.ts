/*
 * Turns the content service's forecast into the app's model. `mapForecastToModel` copies the place
 * and hands each part of the response to its own mapper, which returns undefined if that part is
 * missing, so an incomplete response still gives a usable model. Many values are kept twice, raw
 * and as a display string with its unit. Icon codes become URLs and backgrounds through the icon
 * map that the caller passes along. Dates of days come from the response, but today's date and the
 * hour labels come from the device's clock.
 */
import { HOUR } from './removePastForecasts'
import { weatherBackgroundOf, weatherIconCodeToUrl, type IconMapConfig } from './weatherIcons'
import type {
  CurrentConditions,
  Numeric,
  ForecastDay,
  ForecastHour,
  HistoricAverages,
  WeatherForecast,
} from './WeatherModel'
import type {
  RemoteCurrentConditions,
  RemoteForecast,
  RemoteForecastDay,
  RemoteForecastHour,
} from './WeatherResponse'

/** Appends a unit to a number or string. Returns null for other values. */
export const stringOrNull = (value: unknown, suffix: string): string | null =>
  typeof value === 'string' || typeof value === 'number' ? `${value}${suffix}` : null

/** Formats a timestamp as "Monday, July 20". */
export const formatDate = (at: number) =>
  new Date(at).toLocaleDateString('en-US', { weekday: 'long', month: 'long', day: 'numeric' })

/**
 * An empty forecast object still gives a model, in which only `dateString` has a value. That date
 * is the day on which the mapping runs, not a date from the response.
 */
export function mapForecastToModel(
  forecast: RemoteForecast | undefined,
  iconMapConfig: IconMapConfig,
): WeatherForecast | undefined {
  if (!forecast) return undefined
  const { zipCode, city, stateAbbreviation, latitude, longitude } = forecast
  return {
    zipCode,
    city,
    stateAbbreviation,
    latitude,
    longitude,
    dateString: formatDate(Date.now()),
    current: mapCurrentConditionToModel(forecast.current, iconMapConfig),
    dailyForecasts: mapDailyForecastsToModel(forecast.weatherForecasts, iconMapConfig),
    hourlyForecasts: mapHourlyForecastsToModel(forecast.hourlyForecasts, iconMapConfig),
    historicAverages: mapHistoricAveragesToModel(forecast.historicAverages),
  }
}

/**
 * The two temperature strings look alike but are not equal: `tempFString` ends with a degree sign,
 * `tempFStringV2` with the ring character "˚". A missing number gives null instead of a text such
 * as "undefined°".
 */
export function mapCurrentConditionToModel(
  current: RemoteCurrentConditions | undefined,
  iconMapConfig: IconMapConfig,
): CurrentConditions | undefined {
  if (!current) return undefined
  const { tempF, precipChance, wndSpdMph, relHumidity, iconCode } = current
  return {
    tempF,
    tempFString: stringOrNull(tempF, '°'),
    tempFStringV2: stringOrNull(tempF, '˚'),
    precipChance,
    precipChanceString: stringOrNull(precipChance, '%'),
    windMph: wndSpdMph,
    windMphString: stringOrNull(wndSpdMph, ' mph'),
    windDirection: current.wndDirCardinal,
    humidity: relHumidity,
    humidityString: stringOrNull(relHumidity, '%'),
    iconCode,
    iconUrl: weatherIconCodeToUrl(iconMapConfig, iconCode),
    ...weatherBackgroundOf(iconMapConfig, iconCode),
    skyText: current.skyText,
  }
}

/** Formats a date in the device's time zone. Empty for an invalid date. */
function formatDay(format: Intl.DateTimeFormat, dateTime: Numeric | undefined): string {
  // JavaScript parses a date without a time as midnight UTC, which is the evening before in America.
  const isDateOnly = typeof dateTime === 'string' && /^\d{4}-\d\d-\d\d$/.test(dateTime)
  // With `T00:00` and no zone, the date is read as local midnight, so "2026-07-20" remains July 20
  // in any time zone. `?? NaN` also catches null, which `new Date` would otherwise turn into a
  // date around the start of 1970.
  const date = new Date(isDateOnly ? `${dateTime}T00:00` : (dateTime ?? NaN))
  // `format` throws a RangeError for an invalid date, so a text such as "soon" has to be caught
  // first.
  return Number.isNaN(date.getTime()) ? '' : format.format(date)
}

export function mapDailyForecastsToModel(
  days: RemoteForecastDay[] | undefined,
  iconMapConfig: IconMapConfig,
): ForecastDay[] | undefined {
  // Shared by all days of the list, because creating a formatter costs far more than using it.
  const monthAndDay = new Intl.DateTimeFormat('en-US', { month: 'long', day: 'numeric' })
  return days?.map((day) => {
    // A correction of 0 or an empty string means that there is no correction.
    const hiTempF = day.modifiedHiTempF || day.origHiTempF
    const loTempF = day.modifiedLoTempF || day.origLoTempF
    // The icon, its URL and the background all derive from this one code, so a correction changes
    // them together.
    const iconCode = day.modifiedIconCode || day.origIconCode
    return {
      dayOfWeek: day.dayOfWeek,
      dateString: formatDay(monthAndDay, day.dateTime),
      hiTempF,
      hiTempFString: stringOrNull(hiTempF, '°'),
      hiTempFStringV2: stringOrNull(hiTempF, '˚'),
      loTempF,
      loTempFString: stringOrNull(loTempF, '°'),
      loTempFStringV2: stringOrNull(loTempF, '˚'),
      iconCode,
      iconUrl: weatherIconCodeToUrl(iconMapConfig, iconCode),
      skyText: day.modifiedSkyText || day.origSkyText,
      phraseDay: day.phraseDay,
      phraseNight: day.phraseNight,
      uvDescription: day.modifiedUvDescription || day.uvDescr,
      precipChanceString: stringOrNull(day.origPrecipChance, '%'),
      windMph: day.wndSpdMph,
      windMphString: stringOrNull(day.wndSpdMph, ' mph'),
      windDirection: day.wndDirCardinal,
      humidityString: stringOrNull(day.relHumidity, '%'),
      ...weatherBackgroundOf(iconMapConfig, iconCode),
      sunrise: day.sunrise,
      sunset: day.sunset,
    }
  })
}

/**
 * Returns the time labels of an hour. `hourNum` is 1 for the current hour. The labels are correct even if daylight
 * saving time starts or ends before that hour.
 */
function getHourLabels(hourNum: number | undefined, now: number) {
  // Applies to 0 as well as to a missing number. The result then has no `twelveHourNum` or
  // `meridiem`.
  if (!hourNum) return { time: '' }
  // Adds real elapsed time instead of counting up the hour of the day. At 23:40, an `hourNum` of 2
  // leads to 0:40, so `hourOfDay` is 0.
  const hourOfDay = new Date(now + (hourNum - 1) * HOUR).getHours()
  // Midnight and noon both leave a remainder of 0, which becomes 12: 0 gives "12am", 12 gives
  // "12pm" and 13 gives "1pm".
  const twelveHourNum = hourOfDay % 12 || 12
  const meridiem = hourOfDay >= 12 ? 'pm' : 'am'
  return { twelveHourNum, meridiem, time: `${twelveHourNum}${meridiem}` } as const
}

/**
 * `hourNum` is counted from the moment of this call, so a response must be mapped soon after it
 * arrives. Mapped an hour later, its labels would be an hour off.
 */
export function mapHourlyForecastsToModel(
  hours: RemoteForecastHour[] | undefined,
  iconMapConfig: IconMapConfig,
): ForecastHour[] | undefined {
  // Read once, so that all labels stay consistent even if a new hour starts during the mapping.
  const now = Date.now()
  return hours?.map(({ hourNum, temp, iconCode, precipChance }) => ({
    relHourNum: hourNum,
    ...getHourLabels(hourNum, now),
    temp,
    temperature: stringOrNull(temp, '°') ?? '',
    temperatureV2: stringOrNull(temp, '˚') ?? '',
    iconCode,
    iconUrl: weatherIconCodeToUrl(iconMapConfig, iconCode) ?? '',
    precipChanceString: stringOrNull(precipChance, '%'),
  }))
}

/**
 * Copies just these four values, so other fields of the response do not reach the model.
 */
export function mapHistoricAveragesToModel(historic?: HistoricAverages): HistoricAverages | undefined {
  if (!historic) return undefined
  const {
    recordHighTemperatureF,
    recordLowTemperatureF,
    recordHighTemperatureDate,
    recordLowTemperatureDate,
  } = historic
  return {
    recordHighTemperatureF,
    recordLowTemperatureF,
    recordHighTemperatureDate,
    recordLowTemperatureDate,
  }
}
