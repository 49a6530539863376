import {
  figure,
  listOf,
  needed,
  number,
  oneOf,
  openRecordOf,
  or,
  orNull,
  recordOf,
  text,
  type Of,
} from '@/lib/kinds'
import { mapDrivingConditionsToModel } from './mapDrivingConditionsToModel'

export type * from './DrivingConditions'

/** A number or a numeric string: the weather service sends both. */
export type Figure = Of<typeof figure>

const textOrNull = orNull(text)

const currentConditions = recordOf({
  tempF: figure,
  tempFString: textOrNull,
  /** Fields ending in V2 contain the ring "˚" instead of the degree sign "°". */
  tempFStringV2: textOrNull,
  precipChance: figure,
  precipChanceString: textOrNull,
  windMph: figure,
  windMphString: textOrNull,
  windDirection: text,
  humidity: figure,
  humidityString: textOrNull,
  iconCode: figure,
  iconUrl: text,
  backgroundImageUrl: text,
  weatherBackgroundColor: text,
  skyText: text,
})
export type CurrentConditions = Of<typeof currentConditions>

const forecastDay = recordOf({
  dayOfWeek: text,
  /** For example "July 20". */
  dateString: or(text, ''),
  hiTempF: figure,
  hiTempFString: textOrNull,
  hiTempFStringV2: textOrNull,
  loTempF: figure,
  loTempFString: textOrNull,
  loTempFStringV2: textOrNull,
  iconCode: figure,
  iconUrl: text,
  skyText: text,
  phraseDay: text,
  phraseNight: text,
  uvDescription: text,
  precipChanceString: textOrNull,
  windMph: figure,
  windMphString: textOrNull,
  windDirection: text,
  humidityString: textOrNull,
  backgroundImageUrl: text,
  weatherBackgroundColor: text,
  /** Sunrise and sunset in local time, for example "06:32:49 am". */
  sunrise: text,
  sunset: text,
})
export type ForecastDay = Of<typeof forecastDay>

const forecastHour = recordOf({
  /** Position of the hour, counted from 1 for the hour in which the forecast was fetched. */
  relHourNum: number,
  twelveHourNum: number,
  meridiem: oneOf('am', 'pm'),
  /** For example "12pm". */
  time: or(text, ''),
  temp: figure,
  temperature: or(text, ''),
  temperatureV2: or(text, ''),
  iconCode: figure,
  iconUrl: or(text, ''),
  precipChanceString: textOrNull,
})
export type ForecastHour = Of<typeof forecastHour>

export const historicAverages = recordOf({
  recordHighTemperatureF: figure,
  recordLowTemperatureF: figure,
  recordHighTemperatureDate: text,
  recordLowTemperatureDate: text,
})
export type HistoricAverages = Of<typeof historicAverages>

export const forecastPlace = {
  zipCode: text,
  city: text,
  stateAbbreviation: text,
  latitude: text,
  longitude: text,
}

const weatherForecast = recordOf({
  ...forecastPlace,
  /** Day on which the forecast was fetched, for example "Monday, July 20". */
  dateString: or(text, ''),
  current: currentConditions,
  /** Daily forecasts, starting with today. */
  dailyForecasts: listOf(forecastDay),
  hourlyForecasts: listOf(forecastHour),
  historicAverages,
})
export type WeatherForecast = Of<typeof weatherForecast>

export const weatherVideo = recordOf({
  type: text,
  uuid: text,
  title: text,
  caption: text,
  alt: text,
  thumbUrl: text,
  url: text,
  mp4Url: text,
})
export type WeatherVideo = Of<typeof weatherVideo>

const galleryImage = recordOf({ name: or(text, ''), url: needed(text), oname: text, id: text, index: number })
export const weatherGallery = recordOf({
  name: or(text, ''),
  id: or(text, ''),
  images: listOf(galleryImage),
})
export type WeatherGallery = Of<typeof weatherGallery>

/** Weather of one zip code. The store and the device's storage hold the same format. */
export const weatherModel = recordOf({
  /** Milliseconds since the epoch. Undefined for built-in weather. */
  fetchedAt: number,
  uuid: text,
  headline: text,
  /** Text of the latest forecast. */
  htmlText: text,
  forecast: weatherForecast,
  video: weatherVideo,
  galleries: listOf(weatherGallery),
  drivingConditions: mapDrivingConditionsToModel,
})
export type WeatherModel = Of<typeof weatherModel>

/** Whether the weather has any temperature. Without one, it would be stored and shown as fresh for an hour. */
export const hasFigures = ({ forecast }: WeatherModel) =>
  [
    forecast?.current?.tempF,
    forecast?.dailyForecasts?.[0]?.hiTempF,
    forecast?.hourlyForecasts?.[0]?.temp,
  ].some((figure) => figure !== undefined)

/**
 * A place that the reader can choose, titled "City, ST". `zip` is trimmed, so that a blank zip code counts as missing.
 */
export const weatherLocation = openRecordOf({
  title: or(text, ''),
  zip: needed((found) => text(found)?.trim()),
})
export type WeatherLocation = Of<typeof weatherLocation>

export type AutocompleteCityList = {
  /** Start time of the search in milliseconds since the epoch. 0 for the empty list. */
  lastUpdate: number
  payload?: WeatherLocation[]
}
