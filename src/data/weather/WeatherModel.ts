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

/** A figure of the weather service, which sends numbers and texts alike. */
export type Figure = Of<typeof figure>

const textOrNull = orNull(text)

const currentConditions = recordOf({
  tempF: figure,
  tempFString: textOrNull,
  /** Fields ending in V2 have the ring "˚" in place of the degree sign "°". */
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
  /** "July 20" */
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
  /** Local clock times such as "06:32:49 am". */
  sunrise: text,
  sunset: text,
})
export type ForecastDay = Of<typeof forecastDay>

const forecastHour = recordOf({
  /** 1 for the hour in which the record was made, counting up. */
  relHourNum: number,
  twelveHourNum: number,
  meridiem: oneOf('am', 'pm'),
  /** "12pm" */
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
  /** The day on which the record was made: "Monday, July 20". */
  dateString: or(text, ''),
  current: currentConditions,
  /** The first is today. */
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

/** The weather of one zip code, as it is shown and as it is stored on the device. */
export const weatherModel = recordOf({
  /** In milliseconds since the epoch; built-in weather has none. */
  fetchedAt: number,
  uuid: text,
  headline: text,
  /** The latest forecast in words. */
  htmlText: text,
  forecast: weatherForecast,
  video: weatherVideo,
  galleries: listOf(weatherGallery),
  drivingConditions: mapDrivingConditionsToModel,
})
export type WeatherModel = Of<typeof weatherModel>

/** A record without a single figure would be shown, and kept, as the weather of the next hour. */
export const hasFigures = ({ forecast }: WeatherModel) =>
  [
    forecast?.current?.tempF,
    forecast?.dailyForecasts?.[0]?.hiTempF,
    forecast?.hourlyForecasts?.[0]?.temp,
  ].some((figure) => figure !== undefined)

/** A place that the reader can choose; the title is "City, ST". A zip code of blanks is none. */
export const weatherLocation = openRecordOf({
  title: or(text, ''),
  zip: needed((found) => text(found)?.trim()),
})
export type WeatherLocation = Of<typeof weatherLocation>

export type AutocompleteCityList = {
  /** When the search began, in milliseconds since the epoch; 0 for the empty list. */
  lastUpdate: number
  payload?: WeatherLocation[]
}
