/*
 * Checks what is left of a weather record as time passes. `recordOf` sets the clock and builds the
 * record with `mapForecastToModel`, then each test moves the clock, calls `removePastForecasts`
 * and reads the result through the selectors. The flags are fake and are reset before each test,
 * so a test can choose its own expiration.
 */
import { selectWeatherIconMapConfig } from '@/config'
import { serveOnly } from '@/platform/flags/fakeFlags'
import {
  mapForecastToModel,
  selectBackgroundImageUrl,
  selectCurrentIconUrl,
  selectDailyForecast,
  selectHourlyForecast,
  selectTemperature,
  selectWeatherCondition,
  weatherBackgroundOf,
  weatherIconCodeToUrl,
} from '.'
import { removePastForecasts } from './removePastForecasts'

jest.mock('@/platform/flags', () => jest.requireActual('@/platform/flags/fakeFlags'))

const tables = selectWeatherIconMapConfig()
/**
 * Decides between the icons of day and night: 05:10 is before sunrise, while 08:10 is in daylight.
 */
const sun = { sunrise: '05:40:10 am', sunset: '08:55:20 pm' }

/** Creates weather that was fetched at `madeAt`. The temperature of each hour equals the hour, such as 21 for 9 pm. */
function recordOf(madeAt: string) {
  // Must happen before the mapping, which counts the hour labels from the current time.
  jest.setSystemTime(new Date(madeAt))
  const hour = new Date().getHours()
  const forecast = mapForecastToModel(
    {
      current: { tempF: 100, iconCode: 65, skyText: 'Fair' },
      // Code 99 is a cloudy night. Codes 95 and 101 are thunderstorms at day and at night, with the same icon.
      hourlyForecasts: Array.from({ length: 24 }, (_, nth) => ({
        hourNum: nth + 1,
        temp: (hour + nth) % 24,
        iconCode: hour + nth < 24 ? 99 : 101,
      })),
      weatherForecasts: [
        { dayOfWeek: 'Monday', origIconCode: 65, origSkyText: 'Mostly Sunny', ...sun },
        { dayOfWeek: 'Tuesday', origIconCode: 95, origSkyText: 'Thunderstorms', ...sun },
      ],
      historicAverages: { recordHighTemperatureF: '104' },
    },
    tables,
  )
  // The fake clock stands still, so `fetchedAt` equals `madeAt`. The driving conditions can be
  // empty, because the tests only check whether they are present.
  return { fetchedAt: Date.now(), forecast, drivingConditions: { current: { factors: [] }, hourly: [] } }
}

beforeEach(() => {
  jest.useFakeTimers()
  serveOnly()
})
afterEach(() => jest.useRealTimers())

/**
 * Expected as long as the weather has not expired. The hourly temperatures stay below 24, so 100°
 * can only come from the original current conditions.
 */
const current = { temperature: '100°', icon: 65, words: 'Fair' }

// Age is measured at the start of the hour. At 22:30, that is 50 minutes after the fetch, and the
// weather is still current. At 23:20, it is 110 minutes, and the weather has expired. The next day
// at 20:10, 23 of the 24 hours are over, so one is left. At 21:00, nothing is.
it.each([
  { read: '2026-07-20T21:50', times: ['Now', '10pm', '11pm'], ...current, today: 'Monday' },
  { read: '2026-07-20T22:30', times: ['Now', '11pm', '12am'], ...current, today: 'Monday' },
  // At night, the icon comes from the hourly forecast, otherwise from the daily forecast.
  {
    read: '2026-07-20T23:20',
    times: ['Now', '12am', '1am'],
    temperature: '23°',
    icon: 99,
    words: '',
    today: 'Monday',
  },
  {
    read: '2026-07-21T05:10',
    times: ['Now', '6am', '7am'],
    temperature: '5°',
    icon: 101,
    words: 'Thunderstorms',
    today: 'Tuesday',
  },
  {
    read: '2026-07-21T08:10',
    times: ['Now', '9am', '10am'],
    temperature: '8°',
    icon: 95,
    words: 'Thunderstorms',
    today: 'Tuesday',
  },
  {
    read: '2026-07-21T20:10',
    times: ['Now'],
    temperature: '20°',
    icon: 101,
    words: 'Thunderstorms',
    today: 'Tuesday',
  },
  { read: '2026-07-21T21:00', times: [], temperature: '', icon: undefined, words: '', today: undefined },
  // The weather seems to come from the future, because the device's clock was set back.
  { read: '2026-07-20T19:00', times: ['Now', '10pm', '11pm'], ...current, today: 'Monday' },
])(
  'at $read, shows only the current part of the weather fetched on Monday at 9:10 pm',
  ({ read, times, temperature, icon, words, today }) => {
    const record = recordOf('2026-07-20T21:10')
    jest.setSystemTime(new Date(read))
    const shown = removePastForecasts(record)
    expect(
      selectHourlyForecast('Now', shown)
        .map(({ time }) => time)
        .slice(0, 3),
    ).toEqual(times)
    expect(selectTemperature(shown)).toBe(temperature)
    expect(selectDailyForecast(shown)[0]?.dayOfWeek).toBe(today)
    expect(selectCurrentIconUrl(shown)).toBe(weatherIconCodeToUrl(tables, icon) ?? '')
    expect(selectBackgroundImageUrl(shown)).toBe(weatherBackgroundOf(tables, icon).backgroundImageUrl ?? '')
    expect(selectWeatherCondition(shown)).toBe(words)
    // No forecast can replace the driving conditions, so they disappear together with the original
    // temperature.
    expect(shown?.drivingConditions !== undefined).toBe(temperature === current.temperature)
    // The averages belong to the day of the fetch, so they are dropped at midnight, whether or not
    // the weather has expired.
    expect(shown?.forecast?.historicAverages !== undefined).toBe(today === 'Monday')
    // Compares identity, not content: a second call within the hour must return the same object.
    expect(removePastForecasts(record)).toBe(shown)
  },
)

it('keeps the current conditions until the weather expires, even if the flag arrives after the weather', () => {
  const record = recordOf('2026-07-20T21:10')
  // At 1:00, the start of this hour, the weather is 3 hours and 50 minutes old. That is too old
  // for the default expiration but not for the 4 hours set below.
  jest.setSystemTime(new Date('2026-07-21T01:20'))
  expect(selectTemperature(removePastForecasts(record))).toBe('1°')
  serveOnly({ weatherWidgetConfig: { expiration: 4 * 3_600_000 } })
  // The record and the hour are the same as before, so this fails if the remembered result ignores
  // the changed expiration.
  const shown = removePastForecasts(record)
  expect(selectTemperature(shown)).toBe('100°')
  expect(selectWeatherCondition(shown)).toBe('Fair')
  // Past days are removed even from weather that has not expired, so Tuesday comes first beside
  // conditions measured on Monday.
  expect(selectDailyForecast(shown)[0]?.dayOfWeek).toBe('Tuesday')
})
