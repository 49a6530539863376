/*
 * Checks what `fromNowOn` leaves of a single record when it is read at various later times.
 * `recordOf` sets the clock to the time of the record and builds it there, then the test moves the
 * clock to the time of reading and looks at the result through the selectors. The temperature of
 * each hour equals the hour on the clock, so a displayed figure reveals which hour it was taken
 * from.
 */
import { selectWeatherIconMapConfig } from '@/config'
import {
  mapForecastToModel,
  selectCurrentIconUrl,
  selectDailyForecast,
  selectHourlyForecast,
  selectTemperature,
  selectWeatherCondition,
} from '.'
import { fromNowOn } from './fromNowOn'

/** Made at a time, with the hour of each temperature as its figure. */
function recordOf(madeAt: string) {
  jest.setSystemTime(new Date(madeAt))
  const hour = new Date().getHours()
  const forecast = mapForecastToModel(
    {
      current: { tempF: 100, iconCode: 65, skyText: 'Mostly Sunny' },
      hourlyForecasts: Array.from({ length: 24 }, (_, nth) => ({
        hourNum: nth + 1,
        temp: (hour + nth) % 24,
        iconCode: 99,
      })),
      weatherForecasts: [
        { dayOfWeek: 'Monday', origIconCode: 65, origSkyText: 'Mostly Sunny' },
        { dayOfWeek: 'Tuesday', origIconCode: 82, origSkyText: 'Rain' },
      ],
      historicAverages: { recordHighTemperatureF: '104' },
    },
    selectWeatherIconMapConfig(),
  )
  return { fetchedAt: Date.now(), forecast }
}

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

// The record counts from 21:00. At 22:05 one hour has passed, and the measured 100° still holds.
// At 23:20 it is two, so the forecast for 23:00 applies. At 8:10 it is eleven: (21 + 11) % 24 = 8.
// After 24 hours nothing is left.
it.each([
  { read: '2026-07-20T21:50', times: ['Now', '10pm', '11pm'], temperature: '100°', today: 'Monday' },
  { read: '2026-07-20T22:05', times: ['Now', '11pm', '12am'], temperature: '100°', today: 'Monday' },
  { read: '2026-07-20T23:20', times: ['Now', '12am', '1am'], temperature: '23°', today: 'Monday' },
  { read: '2026-07-21T08:10', times: ['Now', '9am', '10am'], temperature: '8°', today: 'Tuesday' },
  { read: '2026-07-21T21:00', times: [], temperature: '', today: undefined },
  // The clock was wrong, or has been put back.
  { read: '2026-07-20T19:00', times: ['Now', '10pm', '11pm'], temperature: '100°', today: 'Monday' },
])('the weather of Monday, 9:10 pm, at $read', ({ read, times, temperature, today }) => {
  // This also sets the clock, so it has to come before the time of reading is set.
  const record = recordOf('2026-07-20T21:10')
  jest.setSystemTime(new Date(read))
  const shown = fromNowOn(record)
  expect(
    selectHourlyForecast('Now', shown)
      .map(({ time }) => time)
      .slice(0, 3),
  ).toEqual(times)
  expect(selectTemperature(shown)).toBe(temperature)
  const [day] = selectDailyForecast(shown)
  expect(day?.dayOfWeek).toBe(today)
  expect(selectCurrentIconUrl(shown)).toBe(day?.iconUrl ?? '')
  expect(selectWeatherCondition(shown)).toBe(day?.skyText ?? '')
  expect(shown?.forecast?.historicAverages !== undefined).toBe(today === 'Monday')
  // A second call within the hour must return the same object. An `undefined` result is remembered
  // in the same way.
  expect(fromNowOn(record)).toBe(shown)
})
