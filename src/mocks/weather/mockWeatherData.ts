/*
 * Builds the weather in the form the store holds, with finished strings, icon URLs and background
 * colors, so no mapper has to run on it. Days, hours and history come from the shared samples. The
 * helpers look up icons and backgrounds in the app's default configuration and format the dates,
 * and `periods` turns the days into the forecast text. Everything is computed once, when the
 * module is loaded.
 */
import {
  DEFAULT_WEATHER_BACKGROUND_IMAGE_CONFIG,
  DEFAULT_WEATHER_CONDITION_ICON_CODE_TO_NAME,
  DEFAULT_WEATHER_CONDITION_ICON_NAME_TO_URL,
} from '@/config'
import type { WeatherModel } from '@/data/weather/WeatherModel'
import {
  nightPhrase,
  sampleDays,
  sampleGalleries,
  sampleHeadline,
  sampleHistory,
  sampleHours,
  samplePlace,
  sampleVideo,
} from './sample'

/**
 * The order matters: `getMonth` counts from 0 for January and is used as the index.
 */
const months = [
  ...['January', 'February', 'March', 'April', 'May', 'June', 'July'],
  ...['August', 'September', 'October', 'November', 'December'],
]
/**
 * Uses the time zone of the device, so near midnight the date can differ from the station's. A
 * time on March 2 gives "March 2".
 */
const dateOf = (at: number) => `${months[new Date(at).getMonth()]} ${new Date(at).getDate()}`

/**
 * Goes from code to name to URL. The `!` marks check nothing at run time: an unknown code gives
 * undefined here, not an error.
 */
const iconUrlOf = (code: number) =>
  DEFAULT_WEATHER_CONDITION_ICON_NAME_TO_URL[DEFAULT_WEATHER_CONDITION_ICON_CODE_TO_NAME[code]!]!

/**
 * Spread into the current weather and each day; the hours need only the icon. Unlike `iconUrlOf`,
 * this throws for a code without a background, so each code in the sample days must be in that
 * configuration.
 */
const lookOf = (iconCode: number) => ({
  iconCode,
  iconUrl: iconUrlOf(iconCode),
  backgroundImageUrl: DEFAULT_WEATHER_BACKGROUND_IMAGE_CONFIG[iconCode]!.imageUrl,
  weatherBackgroundColor: DEFAULT_WEATHER_BACKGROUND_IMAGE_CONFIG[iconCode]!.backgroundColor,
})

const [today] = sampleDays

/**
 * Seven days give 14 texts, day and night in turn. `paragraphs` keeps the first 13, which drops
 * the last night. Only the text is limited to seven days; `dailyForecasts` has all sample days.
 */
const periods = sampleDays.slice(0, 7).flatMap(({ dayOfWeek, phraseDay, low }, nth) => {
  const [day, night] = nth === 0 ? ['Today', 'Tonight'] : [dayOfWeek, `${dayOfWeek} Night`]
  return [`${day}: ${phraseDay}`, `${night}: ${nightPhrase(low)}`]
})
/** Forecast for 7 days and 6 nights. Like the newsroom's texts, it starts and ends with blank lines. */
const paragraphs = ['<br/>', ...periods.slice(0, 13), '<br/>', '']

/** Weather for any zip code, in the format of the store. */
export const mockWeatherData: WeatherModel = {
  uuid: '2b1d6c0e-7d8f-4c5b-a0a4-6f5b9f0e3d17',
  headline: sampleHeadline,
  htmlText: paragraphs.map((text) => `<p>${text}</p>`).join(''),
  forecast: {
    ...samplePlace,
    dateString: `${today!.dayOfWeek}, ${dateOf(today!.at)}`,
    current: {
      tempF: 71,
      tempFString: '71°',
      tempFStringV2: '71˚',
      precipChance: '10',
      precipChanceString: '10%',
      windMph: today!.wind,
      windMphString: `${today!.wind} mph`,
      windDirection: today!.windDirection,
      humidity: today!.humidity,
      humidityString: `${today!.humidity}%`,
      skyText: today!.skyText,
      ...lookOf(today!.iconCode),
    },
    dailyForecasts: sampleDays.map((day) => ({
      dayOfWeek: day.dayOfWeek,
      hiTempF: day.high,
      hiTempFString: `${day.high}°`,
      hiTempFStringV2: `${day.high}˚`,
      loTempF: day.low,
      loTempFString: `${day.low}°`,
      loTempFStringV2: `${day.low}˚`,
      ...lookOf(day.iconCode),
      skyText: day.skyText,
      phraseDay: day.phraseDay,
      phraseNight: day.phraseNight,
      uvDescription: day.uv,
      precipChanceString: `${day.precipitation}%`,
      dateString: dateOf(day.at),
      windMph: day.wind,
      windMphString: `${day.wind} mph`,
      windDirection: day.windDirection,
      humidityString: `${day.humidity}%`,
      sunrise: day.sunrise,
      sunset: day.sunset,
    })),
    hourlyForecasts: sampleHours.map(({ hourNum, hourOfDay, temp, iconCode, precipitation }) => {
      // The remainder is 0 at midnight and at noon, and `||` turns it into 12. Hour 0 becomes
      // "12am", 12 becomes "12pm" and 13 becomes "1pm".
      const twelveHourNum = hourOfDay % 12 || 12
      const meridiem = hourOfDay < 12 ? 'am' : 'pm'
      // `temperature` and `temperatureV2` look alike but end in different characters, a degree
      // sign and a ring above. The same holds for the other V2 strings, so don't merge them.
      return {
        relHourNum: hourNum,
        twelveHourNum,
        meridiem,
        time: `${twelveHourNum}${meridiem}`,
        temp,
        temperature: `${temp}°`,
        temperatureV2: `${temp}˚`,
        iconCode,
        iconUrl: iconUrlOf(iconCode),
        precipChanceString: `${precipitation}%`,
      }
    }),
    historicAverages: sampleHistory,
  },
  drivingConditions: {
    current: {
      headline: 'Heavy Rain',
      description: 'Put off your drive if you can.',
      riskLevel: 'High Risk',
      score: 4,
      ddiCategory: 'Wet',
      observationTime: today!.at,
      factors: [
        { type: 'wind', label: 'Wind Speed', description: '21 mph' },
        { type: 'precipitation', label: 'Precipitation', description: '0.34 in/hr' },
        { type: 'visibility', label: 'Visibility', description: '2 Miles' },
      ],
    },
    hourly: [
      { time: '5:00 PM', riskLevel: 'High Risk', score: 4 },
      { time: '6:00 PM', riskLevel: 'Low Risk', score: 1 },
      { time: '7:00 PM', riskLevel: 'Safe', score: 0 },
    ],
  },
  // As in a real URL, the first two parameters are from the video platform, and the last one is from the app's ads.
  video: {
    ...sampleVideo,
    url: `${sampleVideo.url}?expires=1893456000&signature=5d1f0c9a&ad.ppid=mock-reader`,
  },
  galleries: sampleGalleries,
}
