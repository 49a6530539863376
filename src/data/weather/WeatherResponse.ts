import type {
  DrivingConditions,
  Figure,
  HistoricAverages,
  WeatherForecast,
  WeatherModel,
  WeatherVideo,
} from './WeatherModel'

export type RemoteCurrentConditions = {
  tempF?: Figure
  precipChance?: Figure
  wndSpdMph?: Figure
  wndDirCardinal?: string
  relHumidity?: Figure
  iconCode?: Figure
  skyText?: string
}

/** The meteorologists' corrections are the fields that begin with "modified". */
export type RemoteForecastDay = {
  dayOfWeek?: string
  dateTime?: Figure
  origHiTempF?: Figure
  modifiedHiTempF?: Figure
  origLoTempF?: Figure
  modifiedLoTempF?: Figure
  origIconCode?: Figure
  modifiedIconCode?: Figure
  origSkyText?: string
  modifiedSkyText?: string
  uvDescr?: string
  modifiedUvDescription?: string
  phraseDay?: string
  phraseNight?: string
  origPrecipChance?: Figure
  wndSpdMph?: Figure
  wndDirCardinal?: string
  relHumidity?: Figure
  sunrise?: string
  sunset?: string
}

export type RemoteForecastHour = { hourNum?: number; temp?: Figure; iconCode?: Figure; precipChance?: Figure }

export type RemoteForecast = Pick<
  WeatherForecast,
  'zipCode' | 'city' | 'stateAbbreviation' | 'latitude' | 'longitude'
> & {
  current?: RemoteCurrentConditions
  weatherForecasts?: RemoteForecastDay[]
  hourlyForecasts?: RemoteForecastHour[]
  historicAverages?: HistoricAverages
}

export type RemoteVideo = { video?: WeatherVideo }

/** The service's own form; a record that has been mapped already fits it too. */
export type RemoteDrivingConditions = {
  current?: Partial<DrivingConditions['current']> & { riskLabel?: string; ddiIndex?: number }
  contributingFactors?: { type?: string; label?: string; value?: string }[]
  hourlyForecast?: { time?: string; riskLabel?: string; ddiIndex?: number }[]
  hourly?: DrivingConditions['hourly']
}

export type WeatherEntry = Pick<WeatherModel, 'uuid' | 'headline' | 'galleries'> & {
  /** The forecast in words, in the content service's brace markup. */
  richText?: string
  forecast?: RemoteForecast
  video?: RemoteVideo
  drivingConditions?: RemoteDrivingConditions
}

/** Only the first entry counts. */
export type WeatherResponse = { data?: WeatherEntry[] }
