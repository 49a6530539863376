/** A figure of the weather service, which sends numbers and texts alike. */
export type Figure = number | string

export type CurrentConditions = {
  tempF?: Figure
  tempFString: string | null
  /** Fields ending in V2 have the ring "˚" in place of the degree sign "°". */
  tempFStringV2: string | null
  precipChance?: Figure
  precipChanceString: string | null
  windMph?: Figure
  windMphString: string | null
  windDirection?: string
  humidity?: Figure
  humidityString: string | null
  iconCode?: Figure
  iconUrl?: string
  backgroundImageUrl?: string
  weatherBackgroundColor?: string
  skyText?: string
}

export type ForecastDay = {
  dayOfWeek?: string
  /** "July 20" */
  dateString: string
  hiTempF?: Figure
  hiTempFString: string | null
  hiTempFStringV2: string | null
  loTempF?: Figure
  loTempFString: string | null
  loTempFStringV2: string | null
  iconCode?: Figure
  iconUrl?: string
  skyText?: string
  phraseDay?: string
  phraseNight?: string
  uvDescription?: string
  precipChanceString: string | null
  windMph?: Figure
  windMphString: string | null
  windDirection?: string
  humidityString: string | null
  backgroundImageUrl?: string
  weatherBackgroundColor?: string
  /** Local clock times such as "06:32:49 am". */
  sunrise?: string
  sunset?: string
}

export type ForecastHour = {
  /** 1 for the hour in which the record was made, counting up. */
  relHourNum?: number
  twelveHourNum?: number
  meridiem?: 'am' | 'pm'
  /** "12pm" */
  time: string
  temp?: Figure
  temperature: string
  temperatureV2: string
  iconCode?: Figure
  iconUrl: string
  precipChanceString: string | null
}

export type HistoricAverages = {
  recordHighTemperatureF?: string
  recordLowTemperatureF?: string
  recordHighTemperatureDate?: string
  recordLowTemperatureDate?: string
}

export type WeatherForecast = {
  zipCode?: string
  city?: string
  stateAbbreviation?: string
  latitude?: string
  longitude?: string
  /** The day on which the record was made: "Monday, July 20". */
  dateString: string
  current?: CurrentConditions
  /** The first is today. */
  dailyForecasts?: ForecastDay[]
  hourlyForecasts?: ForecastHour[]
  historicAverages?: HistoricAverages
}

export type WeatherVideo = {
  type?: string
  uuid?: string
  title?: string
  caption?: string
  alt?: string
  thumbUrl?: string
  url?: string
  mp4Url?: string
}

export type WeatherGalleryImage = { name: string; url: string; oname?: string; id?: string; index?: number }

export type WeatherGallery = { name: string; id: string; images?: WeatherGalleryImage[] }

export type DrivingFactor = { type?: string; label?: string; description?: string; severity?: string }

export type DrivingHour = {
  /** "5:00 PM" */
  time?: string
  hour?: number
  riskLevel?: string
  summary?: string
  score?: number
}

export type DrivingConditions = {
  current: {
    headline?: string
    description?: string
    severity?: string
    summary?: string
    /** In words, such as "High Risk". */
    riskLevel?: string
    /** The risk from 0 to 6. */
    score?: number
    ddiCategory?: string
    observationTime?: number
    factors: DrivingFactor[]
  }
  hourly: DrivingHour[]
}

/** The weather of one zip code, as it is shown and as it is stored on the device. */
export type WeatherModel = {
  uuid?: string
  headline?: string
  /** The latest forecast in words. */
  htmlText?: string
  forecast?: WeatherForecast
  video?: WeatherVideo
  galleries?: WeatherGallery[]
  drivingConditions?: DrivingConditions
}

/** A place that the reader can choose; the title is "City, ST". */
export type WeatherLocation = { title: string; zip: string }

export type AutocompleteCityList = {
  /** When the search began, in milliseconds since the epoch; 0 for the empty list. */
  lastUpdate: number
  payload?: WeatherLocation[]
}
