import {
  numeric,
  listOf,
  required,
  number,
  oneOf,
  openRecordOf,
  withDefault,
  orNull,
  recordOf,
  string,
  type Parsed,
} from '@/lib/parsers'
import { mapDrivingConditionsToModel } from './mapDrivingConditionsToModel'

export type * from './DrivingConditions'

/** A number or a numeric string: the weather service sends both. */
export type Numeric = Parsed<typeof numeric>

const textOrNull = orNull(string)

const currentConditions = recordOf({
  tempF: numeric,
  tempFString: textOrNull,
  /** Fields ending in V2 contain the ring "˚" instead of the degree sign "°". */
  tempFStringV2: textOrNull,
  precipChance: numeric,
  precipChanceString: textOrNull,
  windMph: numeric,
  windMphString: textOrNull,
  windDirection: string,
  humidity: numeric,
  humidityString: textOrNull,
  iconCode: numeric,
  iconUrl: string,
  backgroundImageUrl: string,
  weatherBackgroundColor: string,
  skyText: string,
})
export type CurrentConditions = Parsed<typeof currentConditions>

const forecastDay = recordOf({
  dayOfWeek: string,
  /** For example "July 20". */
  dateString: withDefault(string, ''),
  hiTempF: numeric,
  hiTempFString: textOrNull,
  hiTempFStringV2: textOrNull,
  loTempF: numeric,
  loTempFString: textOrNull,
  loTempFStringV2: textOrNull,
  iconCode: numeric,
  iconUrl: string,
  skyText: string,
  phraseDay: string,
  phraseNight: string,
  uvDescription: string,
  precipChanceString: textOrNull,
  windMph: numeric,
  windMphString: textOrNull,
  windDirection: string,
  humidityString: textOrNull,
  backgroundImageUrl: string,
  weatherBackgroundColor: string,
  /** Sunrise and sunset in local time, for example "06:32:49 am". */
  sunrise: string,
  sunset: string,
})
export type ForecastDay = Parsed<typeof forecastDay>

const forecastHour = recordOf({
  /** 1 for the hour in which the forecast was fetched, 2 for the next hour. */
  relHourNum: number,
  twelveHourNum: number,
  meridiem: oneOf('am', 'pm'),
  /** For example "12pm". */
  time: withDefault(string, ''),
  temp: numeric,
  temperature: withDefault(string, ''),
  temperatureV2: withDefault(string, ''),
  iconCode: numeric,
  iconUrl: withDefault(string, ''),
  precipChanceString: textOrNull,
})
export type ForecastHour = Parsed<typeof forecastHour>

export const historicAverages = recordOf({
  recordHighTemperatureF: numeric,
  recordLowTemperatureF: numeric,
  recordHighTemperatureDate: string,
  recordLowTemperatureDate: string,
})
export type HistoricAverages = Parsed<typeof historicAverages>

export const forecastPlace = {
  zipCode: string,
  city: string,
  stateAbbreviation: string,
  latitude: string,
  longitude: string,
}

const weatherForecast = recordOf({
  ...forecastPlace,
  /** Day on which the forecast was fetched, for example "Monday, July 20". */
  dateString: withDefault(string, ''),
  current: currentConditions,
  /** Daily forecasts, starting with today. */
  dailyForecasts: listOf(forecastDay),
  hourlyForecasts: listOf(forecastHour),
  historicAverages,
})
export type WeatherForecast = Parsed<typeof weatherForecast>

export const weatherVideo = recordOf({
  type: string,
  uuid: string,
  title: string,
  caption: string,
  alt: string,
  thumbUrl: string,
  url: string,
  mp4Url: string,
})
export type WeatherVideo = Parsed<typeof weatherVideo>

const galleryImage = recordOf({
  name: withDefault(string, ''),
  url: required(string),
  oname: string,
  id: string,
  index: number,
})
export const weatherGallery = recordOf({
  name: withDefault(string, ''),
  id: withDefault(string, ''),
  images: listOf(galleryImage),
})
export type WeatherGallery = Parsed<typeof weatherGallery>

/** Weather of one zip code. The store and the device's storage hold the same format. */
export const weatherModel = recordOf({
  /** Milliseconds since the epoch. Undefined in the built-in sample and in weather stored by earlier versions. */
  fetchedAt: number,
  uuid: string,
  headline: string,
  /** The meteorologists' written forecast. */
  htmlText: string,
  forecast: weatherForecast,
  video: weatherVideo,
  galleries: listOf(weatherGallery),
  drivingConditions: mapDrivingConditionsToModel,
})
export type WeatherModel = Parsed<typeof weatherModel>

/**
 * Weather without any temperature is incomplete, but can still have a weathercast and cameras. The app shows it only if
 * there is no better weather, never stores it, and keeps requesting the complete weather.
 */
export const hasTemperature = (weather: WeatherModel | undefined) =>
  [
    weather?.forecast?.current?.tempF,
    weather?.forecast?.dailyForecasts?.[0]?.hiTempF,
    weather?.forecast?.hourlyForecasts?.[0]?.temp,
  ].some((figure) => figure !== undefined)

/**
 * A place that the reader can choose, titled "City, ST". `zip` is trimmed, so that a blank zip code counts as missing.
 */
export const weatherLocation = openRecordOf({
  title: withDefault(string, ''),
  zip: required((found) => string(found)?.trim()),
})
export type WeatherLocation = Parsed<typeof weatherLocation>

export type AutocompleteCityList = {
  /** Start time of the search in milliseconds since the epoch. 0 for the empty list. */
  lastUpdate: number
  payload?: WeatherLocation[]
}
