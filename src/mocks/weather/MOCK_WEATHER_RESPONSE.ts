/*
 * Arranges the shared sample weather in the shape the content service sends, with its field names
 * and with braces for tags in the text. `mockWeatherData` builds the store's format from the same
 * samples, so a change to the samples shows in both. The driving conditions and the current
 * temperature are written out in each of the two, and the driving conditions differ: moderate risk
 * here, high risk there.
 */
import type { WeatherResponse } from '@/data/weather/WeatherResponse'
import {
  sampleDays,
  sampleGalleries,
  sampleHeadline,
  sampleHistory,
  sampleHours,
  samplePlace,
  sampleVideo,
} from './sample'

/**
 * The first sample day counts as today. It supplies wind, humidity, icon and sky for the current
 * weather and the time of the driving observation, and the text calls it "Today" in place of its
 * weekday. The samples must have at least one day: with an empty list, `today` is undefined and
 * loading this module throws, since `!` only quiets the type checker.
 */
const [today] = sampleDays

/** Response of the content service for any zip code. */
export const MOCK_WEATHER_RESPONSE: WeatherResponse = {
  data: [
    {
      uuid: '9f4f2f2e-3f0b-4a25-9c7d-0d3f3a1f6b52',
      headline: sampleHeadline,
      richText: sampleDays
        .map((day, nth) => `{p}{strong}${nth ? day.dayOfWeek : 'Today'}:{/strong} ${day.phraseDay}{/p}`)
        .join(''),
      forecast: {
        ...samplePlace,
        current: {
          tempF: 71,
          precipChance: '10',
          wndSpdMph: today!.wind,
          wndDirCardinal: today!.windDirection,
          relHumidity: today!.humidity,
          iconCode: today!.iconCode,
          skyText: today!.skyText,
        },
        weatherForecasts: sampleDays.map((day) => ({
          dayOfWeek: day.dayOfWeek,
          dateTime: day.at,
          origHiTempF: day.high,
          origLoTempF: day.low,
          origIconCode: day.iconCode,
          origSkyText: day.skyText,
          uvDescr: day.uv,
          phraseDay: day.phraseDay,
          phraseNight: day.phraseNight,
          origPrecipChance: day.precipitation,
          wndSpdMph: day.wind,
          wndDirCardinal: day.windDirection,
          relHumidity: day.humidity,
          sunrise: day.sunrise,
          sunset: day.sunset,
        })),
        hourlyForecasts: sampleHours.map(({ hourNum, temp, iconCode, precipitation }) => ({
          hourNum,
          temp,
          iconCode,
          precipChance: precipitation,
        })),
        historicAverages: sampleHistory,
      },
      video: { video: sampleVideo },
      galleries: sampleGalleries,
      drivingConditions: {
        current: {
          headline: 'Standing Water',
          description: 'Slow down and keep your distance.',
          riskLabel: 'Moderate Risk',
          ddiIndex: 2,
          ddiCategory: 'Wet',
          observationTime: today!.at,
        },
        contributingFactors: [
          { type: 'wind', label: 'Wind Speed', value: '13 mph' },
          { type: 'precipitation', label: 'Precipitation', value: '0.12 in/hr' },
          { type: 'visibility', label: 'Visibility', value: '4 Miles' },
        ],
        hourlyForecast: [
          { time: '5:00 PM', riskLabel: 'Moderate Risk', ddiIndex: 2 },
          { time: '6:00 PM', riskLabel: 'Low Risk', ddiIndex: 1 },
          { time: '7:00 PM', riskLabel: 'Safe', ddiIndex: 0 },
        ],
      },
    },
  ],
}
