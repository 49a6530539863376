/*
 * Invents a consistent weather report for a known zip code. Everything rests on one function that
 * derives a day's high, low and sky from the place and its local date; the hourly and daily
 * forecasts both call it, so they agree with each other and between requests on the same day. The
 * report then takes its current conditions from the first hour and the first day. A search over
 * the same list of places finds the zip codes to ask for.
 */
import { random, uuid } from '../random'
import type { Newsroom } from './newsroom'
import { playlistUrl } from './watch'
import { places, type Place } from './weatherPlaces'
import { drivingOf } from './weatherRoads'
import { skyOf, storm } from './weatherSkies'

const DAY = 86_400_000
const HOUR = 3_600_000

/** Average high temperature in the demo station's city by month, in °F. */
const highs = [47, 50, 54, 59, 65, 70, 76, 76, 71, 61, 52, 46]
const winds = ['SW', 'WSW', 'S', 'W', 'NNW', 'SSW', 'N', 'NW']
/**
 * Ordered from weak to strong, because the daily forecast picks by position.
 */
const uvWords = ['Low', 'Moderate', 'High', 'Very High']

/**
 * Formats in the time zone of the place, not of the server, so each place has its own date and
 * hour.
 */
const clock = ({ timezone }: Place, options: Intl.DateTimeFormatOptions, locale = 'en-US') =>
  new Intl.DateTimeFormat(locale, { timeZone: timezone, ...options })
/**
 * The h23 cycle gives 0 to 23 with midnight as 0. The 12-hour default of en-US would add AM or PM,
 * which `Number` turns into NaN.
 */
const hourAt = (place: Place, at: number) =>
  Number(clock(place, { hour: 'numeric', hourCycle: 'h23' }).format(at))
/** Formats a local date as "2026-07-20". */
const calendarDay = (place: Place, at: number) => clock(place, {}, 'en-CA').format(at)

/**
 * Weather of one local day. The generator is returned along with the results, so that the daily
 * forecast can draw its remaining values from the same seed.
 */
function dayOf(place: Place, at: number) {
  const date = calendarDay(place, at)
  // Zip code and date form the seed: any moment of the same local day leads to the same numbers,
  // and another place or day to others.
  const luck = random(`day ${place.zip} ${date}`)
  // For a July day with a `warmth` of 0, the base is 76. A draw of 4 makes the high 80, and a draw
  // of 10 on the next line makes the low 70. The low stays under the high because at least 8 is
  // subtracted.
  const high = highs[new Date(at).getMonth()]! + place.warmth + luck.between(-4, 4)
  const low = high - luck.between(8, 14)
  // The first place in the list has a storm today, whatever its seed says. The comparison is by
  // identity, so callers must pass the object from `places` and not a copy.
  const isStormy = place === places[0] && date === calendarDay(place, Date.now())
  // A date without a time is parsed as midnight UTC, so the division gives a whole day number.
  return { luck, high, low, sky: isStormy ? storm : skyOf(place, Date.parse(date) / DAY, high) }
}

function forecastDay(place: Place, at: number, nth: number) {
  const { luck, high, low, sky } = dayOf(place, at)
  const month = new Date(at).getMonth()
  // Months count from 0, so this covers May to September. It decides the UV index and the hours of
  // sunrise and sunset.
  const isSummer = month > 3 && month < 9
  // A sky with its own wind speed keeps it, even a speed of 0; otherwise one is drawn.
  const wind = sky.wind ?? luck.between(4, 18)
  const windDirection = luck.pick(winds)
  // The UV index is above 'Low' only on a summer day with a rain chance under 50. The night phrase
  // is filled for the first two days and empty after that.
  return {
    dayOfWeek: clock(place, { weekday: 'long' }).format(at),
    // At the stations, 20:00 UTC is noon or in the afternoon, so the date is the same in most time zones.
    dateTime: `${calendarDay(place, at)}T20:00:00Z`,
    origHiTempF: high,
    origLoTempF: low,
    origIconCode: sky.day,
    origSkyText: sky.text,
    uvDescr: uvWords[isSummer && sky.rain < 50 ? luck.between(1, 3) : 0],
    phraseDay: `${sky.text}. High near ${high}. Winds ${windDirection} at ${wind} mph.`,
    phraseNight: nth < 2 ? `Clouds drift in from the sound. Low ${low}.` : '',
    origPrecipChance: sky.rain,
    wndSpdMph: wind,
    wndDirCardinal: windDirection,
    relHumidity: luck.between(58, 92),
    sunrise: `0${isSummer ? 5 : 7}:${luck.between(10, 40)}:12 am`,
    sunset: `0${isSummer ? 8 : 5}:${luck.between(10, 50)}:40 pm`,
  }
}

function forecastHour(place: Place, now: number, nth: number) {
  const at = now + nth * HOUR
  const hour = hourAt(place, at)
  // Looked up for each hour, because the 24 hours run past midnight and the later ones need the
  // next day's high and low.
  const { high, low, sky } = dayOf(place, at)
  // The temperature is highest at 3 p.m. and lowest at 3 a.m.
  const warmth = (1 + Math.cos(((hour - 15) / 12) * Math.PI)) / 2
  // With a low of 66 and a high of 76, 9 a.m. lies halfway and gives 71. The sine makes the rain
  // chance vary from hour to hour, in steps of ten: a sky with 40 gives 49.1 for `nth` 2, rounded
  // to 50. For a dry sky, the sum can round to -10, which the limits turn into 0.
  return {
    hourNum: nth + 1,
    temp: Math.round(low + (high - low) * warmth),
    iconCode: hour >= 7 && hour < 19 ? sky.day : sky.night,
    precipChance: Math.min(100, Math.max(0, Math.round((sky.rain + 10 * Math.sin(nth)) / 10) * 10)),
    skyText: sky.text,
  }
}

/**
 * Wraps pairs of title and scene as an image gallery. The ids count from c1 while `index` counts
 * from 0.
 */
const gallery = (name: string, folder: string, images: [string, string][]) => ({
  name,
  id: uuid(name),
  locked: 'true',
  images: images.map(([title, scene], index) => ({
    name: title,
    url: `/resources/${folder}/${scene}.jpg`,
    oname: `${scene}.jpg`,
    id: `c${index + 1}`,
    index,
  })),
})

/**
 * Created once when the module loads and put into every weather report, as are the maps, so a
 * change to the object would show up in all of them.
 */
export const cameras = gallery('Weather Cams', 'cams', [
  ['Lower Quay', 'harbor'],
  ['Halvor Pass', 'mountains'],
  ['Tolle River Bridge', 'bridge'],
  ['Signal Hill', 'sunset'],
])

export const maps = gallery('Radar Maps', 'maps', [
  ['Skerry County Radar', 'radar'],
  ['Washington Radar', 'radar-state'],
  ['Pacific Satellite', 'storm'],
])

/** Weather of a zip code in the content service's format. Undefined for an unknown zip code. */
export function weatherOf(zip: string, newsroom: Newsroom, withDriving: boolean) {
  const place = places.find((candidate) => candidate.zip === zip)
  if (!place) return undefined

  // One timestamp serves hours and days, so both lists start from the same moment even if the
  // clock passes midnight meanwhile.
  const now = Date.now()
  const hours = Array.from({ length: 24 }, (_, nth) => forecastHour(place, now, nth))
  const days = Array.from({ length: 10 }, (_, nth) => forecastDay(place, now + nth * DAY, nth))
  // Both lists have a fixed length above zero, which is why the assertions on `current` and
  // `today` below hold.
  const [current] = hours
  const [today] = days
  const headline = newsroom.inSection('/weather')[0]?.title ?? 'First Forecast'

  // Hours carry no wind or humidity, so the current conditions take those from today. The record
  // dates keep today's month and day under another year: "2026-07-20" loses its first four
  // characters and becomes "1961-07-20". `drivingConditions` is missing altogether, not null,
  // unless it was asked for.
  return {
    uuid: uuid(`weather ${zip}`),
    headline,
    richText:
      days
        .slice(0, 7)
        .map((day, nth) => `{p}{strong}${nth === 0 ? 'Today' : day.dayOfWeek}:{/strong} ${day.phraseDay}{/p}`)
        .join('') + '{p}See what is coming on the {a href="/weather/radar"}live radar{/a}.{/p}',
    forecast: {
      zipCode: zip,
      city: place.city,
      stateAbbreviation: place.state,
      latitude: place.latitude.toFixed(2),
      longitude: place.longitude.toFixed(2),
      current: {
        tempF: current!.temp,
        precipChance: current!.precipChance,
        wndSpdMph: today!.wndSpdMph,
        wndDirCardinal: today!.wndDirCardinal,
        relHumidity: today!.relHumidity,
        iconCode: current!.iconCode,
        skyText: current!.skyText,
      },
      weatherForecasts: days,
      hourlyForecasts: hours,
      historicAverages: {
        recordHighTemperatureF: today!.origHiTempF + 17,
        recordLowTemperatureF: String(today!.origLoTempF - 19),
        recordHighTemperatureDate: `1961${calendarDay(place, now).slice(4)}`,
        recordLowTemperatureDate: `1990${calendarDay(place, now).slice(4)}`,
      },
    },
    video: {
      video: {
        type: 'Video',
        uuid: uuid(`weathercast ${zip}`),
        title: `First Forecast: ${place.city}`,
        caption: 'The KPAL 8 First Forecast',
        alt: 'A meteorologist before a map of Skerry County',
        thumbUrl: `https://content.brakmont.example/resources/images/16x9/1280/986/center/90/weathercast-${zip}-radar.jpg`,
        url: playlistUrl(`weathercast-${200 + place.nth}`),
        mp4Url: 'https://content.brakmont.example/resources/video/weathercast.mp4',
      },
    },
    galleries: [cameras, maps],
    ...(withDriving
      ? { drivingConditions: drivingOf(dayOf(place, now).sky, today!.wndSpdMph, place.timezone) }
      : {}),
  }
}

/**
 * Finds places whose name or zip code starts with the text. The demo station's own place comes first. All places are
 * invented, so any other name finds all of them. An unknown zip code finds none.
 */
export function autocomplete(text: string, limit: number) {
  const wanted = text.trim().toLowerCase()
  // Every string starts with an empty one, so without this check a blank search would match all
  // places.
  if (!wanted) return []
  // City and state match with or without the comma between them, since people type both.
  const found = places.filter(
    ({ city, state, zip }) =>
      zip.startsWith(wanted) ||
      `${city}, ${state}`.toLowerCase().startsWith(wanted) ||
      `${city} ${state}`.toLowerCase().startsWith(wanted),
  )
  // One leading digit is enough to treat the text as a zip code, which keeps a mistyped code from
  // listing every place.
  const isZipCode = /^\d/.test(wanted)
  return (found.length > 0 || isZipCode ? found : places)
    .slice(0, limit)
    .map(({ city, state, zip }) => ({ title: `${city}, ${state}`, zip }))
}
