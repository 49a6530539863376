/** Values for `MOCK_WEATHER_RESPONSE` and `mockWeatherData`: a mild week with one stormy day, starting today. */

const DAY = 86_400_000
/**
 * Read once when the module loads, so every date below counts from the same moment and keeps its
 * time of day.
 */
const today = Date.now()

/**
 * The values are read by position. The names here only document them, so a new or moved column
 * must change in the same way in the destructuring of `sampleDays`. Swapped `high` and `low` would
 * still compile.
 */
type SampleDay = [
  iconCode: number,
  high: number,
  low: number,
  uv: string,
  precipitation: number,
  wind: number,
  windDirection: string,
  humidity: number,
]

/**
 * The first row is today, and the row number also sets the date, sunrise and sunset. The storm is
 * in the fourth row, three days from now.
 */
const days: SampleDay[] = [
  [66, 74, 58, 'Very High', 10, 8, 'WSW', 62],
  [65, 78, 59, 'Very High', 0, 6, 'SW', 55],
  [65, 81, 61, 'Extreme', 0, 5, 'S', 51],
  [96, 76, 60, 'Very High', 50, 13, 'SSW', 74],
  [69, 70, 57, 'Very High', 20, 11, 'W', 70],
  [67, 68, 56, 'Very High', 20, 9, 'WNW', 72],
  [66, 72, 57, 'Very High', 10, 7, 'NW', 64],
  [66, 75, 58, 'Very High', 10, 7, 'NNW', 60],
  [65, 79, 60, 'Extreme', 0, 5, 'N', 53],
  [69, 73, 59, 'Very High', 20, 9, 'SW', 68],
]

/**
 * Needs an entry for each icon code in `days`. Without one, `skyText` would be undefined and
 * `phraseDay` would start with the word "undefined", as `!` only silences the compiler.
 */
const skyTexts: Record<number, string> = {
  65: 'Mostly Sunny',
  66: 'Partly Cloudy',
  67: 'Cloudy',
  69: 'Mostly Cloudy',
  96: 'Scattered Storms',
}

/**
 * Starts with Sunday because `getDay()` returns 0 for it.
 */
const weekdays = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday']

export const nightPhrase = (low: number) =>
  `Clouds drift in from the harbor and thin out before dawn. Low ${low}, cooler in the valleys. Calm winds.`

/**
 * For the third row, `nth` is 2: `at` is 172,800,000 ms from now, sunrise is 05:32:12, sunset is
 * 08:48:40 and `phraseNight` is empty. The minutes are not padded, but ten rows keep them within
 * 30–39 and 41–50.
 */
export const sampleDays = days.map(
  ([iconCode, high, low, uv, precipitation, wind, windDirection, humidity], nth) => ({
    at: today + nth * DAY,
    dayOfWeek: weekdays[new Date(today + nth * DAY).getDay()]!,
    iconCode,
    skyText: skyTexts[iconCode]!,
    high,
    low,
    phraseDay:
      `${skyTexts[iconCode]} over Skerry Sound. High near ${high} away from the water. ` +
      `Winds ${windDirection} at ${wind} mph, with stronger gusts on the spit.`,
    phraseNight: nth < 2 ? nightPhrase(low) : '',
    uv,
    precipitation,
    wind,
    windDirection,
    humidity,
    sunrise: `05:${30 + nth}:12 am`,
    sunset: `08:${50 - nth}:40 pm`,
  }),
)

/** Hours from noon to 11 a.m. on the next day. The night has its own icons. */
export const sampleHours = Array.from({ length: 24 }, (_, nth) => {
  // Wraps at midnight: `nth` 0 gives 12, 12 gives 0 and 23 gives 11.
  const hourOfDay = (12 + nth) % 24
  const isNight = hourOfDay >= 17 || hourOfDay <= 2
  // The temperature follows a cosine that peaks at 15:00 with 74 and is lowest at 3:00 with 58,
  // the high and low of today's row. Noon gives 71.66, rounded to 72.
  return {
    hourNum: nth + 1,
    hourOfDay,
    temp: Math.round(66 + 8 * Math.cos(((hourOfDay - 15) / 12) * Math.PI)),
    iconCode: isNight ? (nth % 2 ? 99 : 103) : nth % 2 ? 66 : 69,
    precipitation: nth < 8 ? 20 : 10,
  }
})

export const samplePlace = {
  zipCode: '98199',
  city: 'Port Alden',
  stateAbbreviation: 'WA',
  latitude: '47.65',
  longitude: '-122.40',
}

export const sampleVideo = {
  type: 'Video',
  uuid: '0c6e1f0a-9d0b-4f7e-8a53-2f1f5f0f8b21',
  title: 'First Forecast',
  caption: 'The mock forecast',
  alt: 'A meteorologist before a map',
  thumbUrl: 'https://content.brakmont.example/resources/images/16x9/1280/986/center/90/weathercast-radar.png',
  url: 'https://content.brakmont.example/resources/video/weathercast-218.m3u8',
  mp4Url: 'http://content.brakmont.example/resources/video/weathercast.mp4',
}

/**
 * Flags are the string 'true', not booleans, and a flag that doesn't apply is absent. The second
 * gallery's image has no `index`.
 */
export const sampleGalleries = [
  {
    name: 'Weather Cams',
    id: '5b8f3a52-5c1e-4c0c-9b1e-7a6d2c9e4f10',
    locked: 'true',
    cams: 'true',
    images: [
      { name: 'harbor.jpg', url: '/resources/maps/harbor.jpg', oname: 'harbor.jpg', id: 'c1', index: 0 },
    ],
  },
  {
    name: 'Radar Maps',
    id: 'a3d9c7e4-1f60-4b8e-8d25-60b1e9f4c738',
    locked: 'true',
    Radar: 'true',
    images: [{ name: 'Skerry County Radar', url: '/resources/maps/radar.jpg', oname: 'radar.jpg', id: 'c2' }],
  },
]

/**
 * The temperatures are strings here, but numbers in `sampleDays`.
 */
export const sampleHistory = {
  recordHighTemperatureF: '96',
  recordLowTemperatureF: '41',
  recordHighTemperatureDate: '1961-07-20',
  recordLowTemperatureDate: '1990-07-20',
}

export const sampleHeadline = 'A mild week with one stormy day'
