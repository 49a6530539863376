import { figure, listOf, number, recordOf, text, type Kind, type Of } from '@/lib/kinds'
import { remoteDrivingConditions } from './DrivingConditions'
import { forecastPlace, historicAverages, weatherGallery, weatherVideo } from './WeatherModel'

const remoteCurrentConditions = recordOf({
  tempF: figure,
  precipChance: figure,
  wndSpdMph: figure,
  wndDirCardinal: text,
  relHumidity: figure,
  iconCode: figure,
  skyText: text,
})
export type RemoteCurrentConditions = Of<typeof remoteCurrentConditions>

/** Milliseconds since the epoch, or an ISO 8601 date. */
const moment: Kind<number | string> = (found) => number(found) ?? text(found)

/** Fields that start with "modified" hold the meteorologists' corrections. */
const remoteForecastDay = recordOf({
  dayOfWeek: text,
  dateTime: moment,
  origHiTempF: figure,
  modifiedHiTempF: figure,
  origLoTempF: figure,
  modifiedLoTempF: figure,
  origIconCode: figure,
  modifiedIconCode: figure,
  origSkyText: text,
  modifiedSkyText: text,
  uvDescr: text,
  modifiedUvDescription: text,
  phraseDay: text,
  phraseNight: text,
  origPrecipChance: figure,
  wndSpdMph: figure,
  wndDirCardinal: text,
  relHumidity: figure,
  sunrise: text,
  sunset: text,
})
export type RemoteForecastDay = Of<typeof remoteForecastDay>

const remoteForecastHour = recordOf({
  hourNum: number,
  temp: figure,
  iconCode: figure,
  precipChance: figure,
})
export type RemoteForecastHour = Of<typeof remoteForecastHour>

const remoteForecast = recordOf({
  ...forecastPlace,
  current: remoteCurrentConditions,
  weatherForecasts: listOf(remoteForecastDay),
  hourlyForecasts: listOf(remoteForecastHour),
  historicAverages,
})
export type RemoteForecast = Of<typeof remoteForecast>

const remoteVideo = recordOf({ video: weatherVideo })
export type RemoteVideo = Of<typeof remoteVideo>

export const weatherEntry = recordOf({
  uuid: text,
  headline: text,
  /** Text of the forecast in the content service's markup, which has braces instead of angle brackets. */
  richText: text,
  forecast: remoteForecast,
  video: remoteVideo,
  galleries: listOf(weatherGallery),
  drivingConditions: remoteDrivingConditions,
})
export type WeatherEntry = Of<typeof weatherEntry>

/** The app reads only the first entry. */
export type WeatherResponse = { data?: WeatherEntry[] }
