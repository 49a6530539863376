/*
 * Describes the content service's weather answer as nested parsers and derives each TypeScript
 * type from its parser, so the check at run time and the type at compile time can't drift apart.
 * Conditions, days and hours form a forecast, which `weatherEntry` joins with the text, video,
 * galleries and driving conditions. A parser has to stand above the one that uses it, because the
 * `recordOf` calls run while the module loads.
 */
import { numeric, listOf, number, recordOf, string, type Parser, type Parsed } from '@/lib/parsers'
import { remoteDrivingConditions } from './DrivingConditions'
import { forecastPlace, historicAverages, weatherGallery, weatherVideo } from './WeatherModel'

const remoteCurrentConditions = recordOf({
  tempF: numeric,
  precipChance: numeric,
  wndSpdMph: numeric,
  wndDirCardinal: string,
  relHumidity: numeric,
  iconCode: numeric,
  skyText: string,
})
export type RemoteCurrentConditions = Parsed<typeof remoteCurrentConditions>

/** Milliseconds since the epoch, or an ISO 8601 date. */
const moment: Parser<number | string> = (found) => number(found) ?? string(found)

/** Fields that start with "modified" hold the meteorologists' corrections. */
const remoteForecastDay = recordOf({
  dayOfWeek: string,
  dateTime: moment,
  origHiTempF: numeric,
  modifiedHiTempF: numeric,
  origLoTempF: numeric,
  modifiedLoTempF: numeric,
  origIconCode: numeric,
  modifiedIconCode: numeric,
  origSkyText: string,
  modifiedSkyText: string,
  uvDescr: string,
  modifiedUvDescription: string,
  phraseDay: string,
  phraseNight: string,
  origPrecipChance: numeric,
  wndSpdMph: numeric,
  wndDirCardinal: string,
  relHumidity: numeric,
  sunrise: string,
  sunset: string,
})
export type RemoteForecastDay = Parsed<typeof remoteForecastDay>

const remoteForecastHour = recordOf({
  hourNum: number,
  temp: numeric,
  iconCode: numeric,
  precipChance: numeric,
})
export type RemoteForecastHour = Parsed<typeof remoteForecastHour>

/**
 * The place's fields are spread, so they lie directly on the forecast beside `current`, not in an
 * object of their own.
 */
const remoteForecast = recordOf({
  ...forecastPlace,
  current: remoteCurrentConditions,
  weatherForecasts: listOf(remoteForecastDay),
  hourlyForecasts: listOf(remoteForecastHour),
  historicAverages,
})
export type RemoteForecast = Parsed<typeof remoteForecast>

/**
 * The clip is wrapped in a record of its own, so a weather entry holds it at `video.video`.
 */
const remoteVideo = recordOf({ video: weatherVideo })
export type RemoteVideo = Parsed<typeof remoteVideo>

export const weatherEntry = recordOf({
  uuid: string,
  headline: string,
  /** Text of the forecast in the content service's markup, which has braces instead of angle brackets. */
  richText: string,
  forecast: remoteForecast,
  video: remoteVideo,
  galleries: listOf(weatherGallery),
  drivingConditions: remoteDrivingConditions,
})
export type WeatherEntry = Parsed<typeof weatherEntry>

/** The app reads only the first entry. */
export type WeatherResponse = { data?: WeatherEntry[] }
