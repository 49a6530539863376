/*
 * Checks how responses of the weather service become the app's model, partly through `service` and
 * a local server, partly with small handmade inputs. The server runs for the whole file, and `ask`
 * sends its requests there. Most of the handmade inputs are incomplete, corrected, invalid or
 * already mapped. Tests that depend on the time set a fake clock, which is removed after each
 * test.
 */
import { selectWeatherIconMapConfig } from '@/config'
import { MOCK_WEATHER_RESPONSE } from '@/mocks/weather'
import { LocalStorageWrapper } from '@/platform/keyValueStore'
import { startLocalServices, type LocalServices } from '../../../local-services/server'
import {
  mapDailyForecastsToModel,
  mapDrivingConditionsToModel,
  mapHourlyForecastsToModel,
  mapWeatherDataToModel,
  parseHourFromTimeString,
  service,
  stringOrNull,
} from '.'

// jsdom does not support `crypto.randomUUID`.
jest.mock('expo-crypto', () => ({ randomUUID: () => 'ppid' }))

const tables = selectWeatherIconMapConfig()

let services: LocalServices
beforeAll(async () => {
  // Port 0 makes the system pick a free port, so the address is known only after the start.
  services = await startLocalServices({ port: 0 })
})
afterAll(() => services.close())
// Done here and not at the end of the tests, so that a failed expectation cannot leave the next
// test with a fake clock.
afterEach(() => jest.useRealTimers())

/**
 * Reads `services.url` at the time of the call, because `services` is not set until `beforeAll`
 * has run.
 */
const ask = (zipCode: string) =>
  service({
    zipCode,
    iconMapConfig: tables,
    apiBaseUrl: `${services.url}/services/content.brakmont.example`,
    includeDrivingConditions: true,
  })

/** Paths of all fields without a value. */
function gaps(value: unknown, path = ''): string[] {
  // 0 and false count as values. An empty list is not reported either, because it has no entries
  // to visit.
  if (value == null || value === '') return [path]
  if (typeof value !== 'object') return []
  return Object.entries(value).flatMap(([key, part]) => gaps(part, `${path}.${key}`))
}

it('fills every field of the model from a complete response', async () => {
  // These fields may be empty even in a complete response. The pattern matches anywhere in a path,
  // so it covers the current conditions as well as each hour.
  const optional = /phraseNight|severity|summary/
  const answered = await ask('98199')
  expect(gaps(answered).filter((path) => !optional.test(path))).toEqual([])
  expect(answered.forecast).toMatchObject({ city: 'Port Alden', stateAbbreviation: 'WA' })
  expect(answered.htmlText).toMatch(/^<p><strong>Today:<\/strong>/)

  const mocked = await mapWeatherDataToModel(MOCK_WEATHER_RESPONSE.data![0]!, tables)
  expect(gaps(mocked).filter((path) => !optional.test(path))).toEqual([])
})

it('fails for a zip code without weather', async () => {
  jest.spyOn(console, 'error').mockImplementation()
  await expect(ask('00000')).rejects.toThrow()
})

it.each([
  [{}],
  [{ forecast: {}, video: {}, drivingConditions: {} }],
  [{ forecast: { current: {}, weatherForecasts: [{}], hourlyForecasts: [{}] } }],
])('maps the incomplete response %j', async (entry) => {
  const record = await mapWeatherDataToModel(entry, tables)
  expect(record.video).toBeUndefined()
  expect(record.drivingConditions).toBeUndefined()
  // Finds missing values that ended up inside a text, such as "undefined°" or "Invalid Date".
  // Fields that are simply undefined do not matter, because `JSON.stringify` omits them.
  expect(JSON.stringify(record)).not.toMatch(/undefined|Invalid|NaN/)
})

it('maps the weather and its video even if the PPID cannot be read', async () => {
  jest.spyOn(LocalStorageWrapper, 'get').mockRejectedValueOnce(new Error('The disk is broken'))
  const url = 'https://video.test/weather.m3u8'
  // The URL must match exactly, so this also shows that nothing is appended to it without a PPID.
  expect(await mapWeatherDataToModel({ headline: 'Rain', video: { video: { url } } }, tables)).toMatchObject({
    headline: 'Rain',
    video: { url },
  })
})

// 0 and the empty string are falsy but must still get the unit, so a check for truthiness would
// fail here.
it.each([
  [0, '0°'],
  ['72', '72°'],
  [88.5, '88.5°'],
  ['', '°'],
  [null, null],
  [undefined, null],
])('formats %p as %p', (value, text) => {
  expect(stringOrNull(value, '°')).toBe(text)
})

it.each([
  ['23:40', ['11pm', '12am', '1am']],
  ['11:10', ['11am', '12pm', '1pm']],
])('labels the hours from %s', (time, labels) => {
  // A time without a zone is local time, so the expected labels hold wherever the tests run.
  jest.useFakeTimers({ now: new Date(`2026-07-20T${time}`) })
  const hours = mapHourlyForecastsToModel([{ hourNum: 1 }, { hourNum: 2 }, { hourNum: 3 }, {}], tables)
  expect(hours!.map((hour) => hour.time)).toEqual([...labels, ''])
})

it('labels the hours by local time when daylight saving time ends', () => {
  // The tests may run in any time zone, so `getHours` is replaced by the hour in Los Angeles. With
  // `h23`, midnight is 0 and not 24.
  const clock = new Intl.DateTimeFormat('en', {
    hour: 'numeric',
    hourCycle: 'h23',
    timeZone: 'America/Los_Angeles',
  })
  // This is 90 minutes before the clocks go back from 2:00 to 1:00.
  jest.useFakeTimers({ now: new Date('2026-11-01T00:30-07:00') })
  const getHours = jest.spyOn(Date.prototype, 'getHours').mockImplementation(function (this: Date) {
    return Number(clock.format(this))
  })
  const hours = mapHourlyForecastsToModel(
    [1, 2, 3, 4].map((hourNum) => ({ hourNum })),
    tables,
  )
  getHours.mockRestore()
  // The second hour is 1:30 before the change and the third is 1:30 after it, so "1am" appears
  // twice.
  expect(hours!.map((hour) => hour.time)).toEqual(['12am', '1am', '1am', '2am'])
})

it.each([
  ['2026-07-20', 'July 20'],
  ['2026-07-20T13:00:00', 'July 20'],
  [new Date('2026-07-20T13:00:00').getTime(), 'July 20'],
  ['soon', ''],
])('formats the date %p as %p', (dateTime, dateString) => {
  expect(mapDailyForecastsToModel([{ dateTime }], tables)).toMatchObject([{ dateString }])
})

it("prefers the meteorologists' corrections, except zeros and empty strings", () => {
  const [day, next] = mapDailyForecastsToModel(
    [
      {
        origHiTempF: 31,
        modifiedHiTempF: 0,
        origLoTempF: 20,
        modifiedLoTempF: 18,
        origSkyText: 'Snow',
        modifiedSkyText: '',
        origIconCode: 83,
        modifiedIconCode: 85,
      },
      { origHiTempF: 31, modifiedHiTempF: 34 },
    ],
    tables,
  )!
  // The corrections 0 and '' give way to 31 and "Snow", while 18 and 85 replace the original
  // values.
  expect(day).toMatchObject({ hiTempFString: '31°', loTempFStringV2: '18˚', skyText: 'Snow', iconCode: 85 })
  expect(next).toMatchObject({ hiTempF: 34, hiTempFString: '34°', hiTempFStringV2: '34˚' })
  expect(day!.iconUrl).toMatch(/^https:.*\.svg$/)
  expect(day!.weatherBackgroundColor).toBe(tables.backgroundImageConfig[85]!.backgroundColor)
})

it('leaves driving conditions unchanged that are already mapped', () => {
  const block = MOCK_WEATHER_RESPONSE.data![0]!.drivingConditions!
  // The old `factors` must lose against the block's `contributingFactors`, and `ddiIndex` must
  // supply the score.
  const mapped = mapDrivingConditionsToModel({
    ...block,
    current: { ...block.current, factors: [{ type: 'old' }], ddiIndex: 4.6 },
  })
  expect(mapped).toMatchObject({
    current: {
      riskLevel: 'Moderate Risk',
      score: 4.6,
      factors: [{ type: 'wind', description: '13 mph' }, {}, {}],
    },
    hourly: [{ time: '5:00 PM', hour: 17, riskLevel: 'Moderate Risk', score: 2 }, {}, {}],
  })
  // The round trip through JSON imitates storage. The mapped data has no `contributingFactors` or
  // `hourlyForecast` any more, so the second mapping has to fall back to `factors` and `hourly`.
  expect(mapDrivingConditionsToModel(JSON.parse(JSON.stringify(mapped)))).toEqual(mapped)
})

// 12 is the special case: 12 PM stays 12, while 12 AM becomes 0. A time without AM or PM is not
// recognized.
it.each([
  ['5:00 PM', 17],
  ['12 PM', 12],
  ['12:30 am', 0],
  ['7am', 7],
  ['17:00', undefined],
  ['noon', undefined],
  [undefined, undefined],
])('reads %p as hour %p', (text, hour) => {
  expect(parseHourFromTimeString(text)).toBe(hour)
})

it('drops invalid items of lists, and replaces missing lists by empty ones', async () => {
  // The cast allows null in places where the types forbid it but a response could still contain
  // it.
  const nothing = null as never
  const model = await mapWeatherDataToModel(
    {
      galleries: nothing,
      drivingConditions: { current: {}, hourlyForecast: [nothing, { time: '5:00 PM' }] },
      forecast: { weatherForecasts: [nothing, { dayOfWeek: 'Monday' }, { dayOfWeek: nothing }] },
    },
    tables,
  )
  expect(model.galleries).toEqual([])
  expect(model.drivingConditions?.hourly).toMatchObject([{ hour: 17 }])
  // A null item disappears, but an item with one invalid field stays and loses only that field.
  expect(model.forecast?.dailyForecasts).toMatchObject([{ dayOfWeek: 'Monday' }, { dayOfWeek: undefined }])
})
