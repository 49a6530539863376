/*
 * Drives `fetchWeatherData` and `useWeatherRefresh` through a real store, with a fake `fetch`, a
 * clock set by hand and the browser's local storage. Each test chooses which places fail, stay
 * silent or lack a temperature, moves the clock, and then checks which zip codes were requested
 * and which weather is shown. The fake response puts the time of the request into the city's name,
 * so `cityOf` also tells which response is on display. Storage, store and clock are reset before
 * each test, but the map of running loads belongs to the module and outlives a test.
 */
import { renderHook, waitFor } from '@testing-library/react'
import { createElement, type PropsWithChildren } from 'react'
import { Provider } from 'react-redux'
import { MOCK_WEATHER_RESPONSE, mockWeatherData } from '@/mocks/weather'
import { serveOnly } from '@/platform/flags/fakeFlags'
import { LocalStorageWrapper } from '@/platform/keyValueStore'
import { setWeatherExpirationDuration, setWeatherExpirationSource, setWeatherSource, SOURCE } from '../debug'
import { retryEvents } from '../connection/retryEvents'
import { createAppStore } from '../store'
import {
  fetchWeatherData,
  formatDate,
  selectCity,
  selectIsFetchingWeather,
  selectStationDefaultZipWeatherData,
  selectWeatherData,
  useWeatherRefresh,
  type WeatherLocation,
} from '.'

jest.mock('@/platform/crashReporter', () => ({ reportError: () => {} }))
jest.mock('@/platform/flags', () => jest.requireActual('@/platform/flags/fakeFlags'))
// jsdom does not support `crypto.randomUUID`.
jest.mock('expo-crypto', () => ({ randomUUID: () => 'ppid' }))

const HOUR = 3_600_000
const STATION = '98199'

/** Replaced by a new store to simulate a restart of the app. */
let store: ReturnType<typeof createAppStore>
/**
 * The result of `Date.now`. It changes only when a test assigns it, so weather doesn't age while
 * fake timers advance.
 */
let now: number
let requested: string[]
/**
 * Zip codes answered with status 500, not answered at all (`silent`), or answered without a
 * temperature (`blank`). The fake `fetch` reads these lists at each request, so a test can change
 * them midway.
 */
let failing: string[]
let silent: string[]
let blank: string[]

const stored = (key: string) => LocalStorageWrapper.get(key)
const cityOf = (zip: string) => selectCity(selectWeatherData(store.getState(), zip))
const remember = (...zips: string[]) =>
  LocalStorageWrapper.set({ PREVIOUS_LOCATIONS: zips.map((zip): WeatherLocation => ({ title: zip, zip })) })

/** Returns the zip codes that a fetch requests from the content service, including requests in the background. */
async function requestsOf(zip: string) {
  requested = []
  await store.dispatch(fetchWeatherData(zip))
  // The thunk resolves as soon as the requested place is done and doesn't wait for the others.
  // These turns of the event loop let the background loads finish, so that their zip codes are in
  // the result. If the thunk rejects, they are skipped. Real timers are necessary here.
  for (let turn = 0; turn < 20; turn++) await new Promise((resolve) => setTimeout(resolve))
  return requested
}

beforeEach(() => {
  localStorage.clear()
  serveOnly()
  store = createAppStore()
  // Without an offset, this is noon in local time, so that tests can add several hours without
  // crossing midnight, when weather expires.
  now = Date.parse('2026-07-20T12:00')
  failing = []
  silent = []
  blank = []
  requested = []
  jest.spyOn(Date, 'now').mockImplementation(() => now)
  // In each response, the name of the city contains the requested zip code and the time of the request.
  global.fetch = jest.fn(async (url, init) => {
    const zip = String(url).split('/').pop()!
    requested.push(zip)
    // Settles only when the caller aborts the request, so such a fetch ends through the caller's
    // time limit or not at all.
    if (silent.includes(zip)) return new Promise((_, fail) => init?.signal?.addEventListener('abort', fail))
    if (failing.includes(zip)) return new Response('', { status: 500 })
    const current = { tempF: blank.includes(zip) ? null : 70 }
    return new Response(JSON.stringify({ data: [{ forecast: { city: `${zip} at ${now}`, current } }] }))
  }) as typeof fetch
})

it('requests all known places after an hour, and none before', async () => {
  await remember('10001', '10002')
  expect(await requestsOf('10001')).toEqual(['10001', '10002', STATION])
  const first = now

  now += HOUR - 1
  expect(await requestsOf('10001')).toEqual([])
  expect(await requestsOf('10002')).toEqual([])
  expect(cityOf('10002')).toBe(`10002 at ${first}`)

  // The weather is now exactly 3,600,000 ms old. Its age must be less than the duration to be
  // fresh, so it expires at this very millisecond.
  now += 1
  expect(await requestsOf('10002')).toEqual(['10002', '10001', STATION])
  expect(cityOf('10002')).toBe(`10002 at ${now}`)
})

it('requests the weather again after midnight, when the text and records of the day are missing', async () => {
  now = Date.parse('2026-07-20T23:20')
  await requestsOf(STATION)
  now += HOUR / 2
  expect(await requestsOf(STATION)).toEqual([])
  // It is 00:05 on the next day. The weather is only 45 minutes old, so it is the change of date
  // that makes it expire, not its age.
  now += HOUR / 4
  expect(await requestsOf(STATION)).toEqual([STATION])
})

it('tracks the age of the weather for each place', async () => {
  await requestsOf(STATION)
  now += HOUR / 2
  expect(await requestsOf('10003')).toEqual(['10003'])
  // At 13:00, the weather of 10003 is 30 minutes old and the station's is 60. The shared
  // expiration time was last saved at 12:30, and must not prolong the station's weather.
  now += HOUR / 2
  store = createAppStore()
  expect(await requestsOf('10003')).toEqual([])
  expect(await requestsOf(STATION)).toEqual([STATION])
})

it('renews weather that was fetched while the clock was ahead', async () => {
  now += HOUR / 2
  await requestsOf(STATION)
  // The weather now carries a time 30 minutes in the future. A plain subtraction would give a
  // negative age, which is below the duration, and the weather would pass as fresh.
  now -= HOUR / 2
  expect(await requestsOf(STATION)).toEqual([STATION])
  expect(await requestsOf(STATION)).toEqual([])
})

it('neither reuses nor shows weather that is weeks old', async () => {
  await remember('10001')
  await requestsOf(STATION)
  // This leads to 10 August, 8:00, which is a Monday like 20 July. Comparing only the days of the
  // week would take this weather for today's.
  now += 500 * HOUR
  failing = ['10001']
  await requestsOf(STATION)
  expect(cityOf('10001')).toBe('')

  failing = []
  expect(await requestsOf('10001')).toEqual(['10001'])
  expect(cityOf('10001')).toBe(`10001 at ${now}`)
})

it("reads the name of the station's city even from weather that is too old to be shown", async () => {
  await requestsOf(STATION)
  const city = cityOf(STATION)
  now += 25 * HOUR
  expect(cityOf(STATION)).toBe('')
  expect(selectCity(selectStationDefaultZipWeatherData(store.getState()))).toBe(city)
})

// Weather without `fetchedAt` is fresh if the shared expiration time minus one hour lies less than
// an hour back. With 0.5, that is half an hour ago, so it is fresh. With -2, it is three hours
// ago, so it has expired. With 2.5, it is 1.5 hours ahead, which counts as expired, too.
it.each([
  { madeHoursAgo: 0, expiresInHours: 0.5, isShown: true, isRequested: false },
  { madeHoursAgo: 3, expiresInHours: -2, isShown: true, isRequested: true },
  // The clock was ahead when the weather was stored.
  { madeHoursAgo: 0, expiresInHours: 2.5, isShown: true, isRequested: true },
  // The weather is old, but a later request for another place has renewed the shared expiration time.
  { madeHoursAgo: 72, expiresInHours: 0.5, isShown: false, isRequested: true },
  { madeHoursAgo: 0, expiresInHours: undefined, isShown: false, isRequested: true },
])(
  'uses the shared expiration time for weather that an earlier version of the app has stored: %j',
  async ({ madeHoursAgo, expiresInHours, isShown, isRequested }) => {
    const forecast = {
      city: 'Tarrow',
      dateString: formatDate(now - madeHoursAgo * HOUR),
      current: { tempF: 70 },
    }
    const expiry = expiresInHours && now + expiresInHours * HOUR
    await LocalStorageWrapper.set({ [STATION]: { forecast }, WEATHER_EXP: expiry })
    // With the request failing, only the stored weather can be shown. The rejection is then caught
    // below, and the zip codes recorded until then are compared.
    failing = [STATION]
    expect(await requestsOf(STATION).catch(() => requested)).toEqual(isRequested ? [STATION] : [])
    expect(cityOf(STATION)).toBe(isShown ? 'Tarrow' : '')

    failing = []
    now += HOUR
    await requestsOf(STATION)
    // The shared time is saved after the other places have loaded, so it is renewed only when the
    // requested weather had expired.
    expect(await stored('WEATHER_EXP')).toBe(now + HOUR)
  },
)

it('shows the stored weather until newer weather has loaded', async () => {
  await requestsOf(STATION)
  const before = now
  // It is 23:00 on the same day: the weather has expired, but is still recent enough to be shown.
  now += 11 * HOUR
  store = createAppStore()
  failing = [STATION]
  await expect(requestsOf(STATION)).rejects.toThrow('500')
  expect(cityOf(STATION)).toBe(`${STATION} at ${before}`)
})

it('sends one request for concurrent fetches of the same place', async () => {
  await LocalStorageWrapper.set({ PREFERRED_LOCATION: { title: 'Tarrow, WA', zip: '98604' } })
  requested = []
  // Each of the three calls also loads the chosen place in the background. `pendingLoads` lets
  // them share one request per zip code. The order of the two places doesn't matter, hence the
  // sorting.
  await Promise.all([STATION, '98604', STATION].map((zip) => store.dispatch(fetchWeatherData(zip))))
  expect(requested.sort()).toEqual([STATION, '98604'].sort())
})

it('refreshes fresh weather while an earlier request is still running, and ignores its late response', async () => {
  const serve = global.fetch
  let respond = () => {}
  // The executor runs at once, so `respond` already resolves `isDue` when the next line is
  // reached.
  const isDue = new Promise<void>((resolve) => (respond = resolve))
  global.fetch = async (...request) => {
    const response = await serve(...request)
    await isDue
    return response
  }
  const earlier = store.dispatch(fetchWeatherData(STATION))
  // The first load reads storage before it sends its request. Wait for the request, so that it is
  // made at 12:00, before the clock moves.
  await waitFor(() => expect(requested).toEqual([STATION]))

  global.fetch = serve
  for (const minutes of [1, 2]) {
    now += minutes * 60_000
    await store.dispatch(fetchWeatherData(STATION, true))
    expect(cityOf(STATION)).toBe(`${STATION} at ${now}`)
  }
  // The late response belongs to a request of 12:00, while the store holds weather of 12:03. The
  // latter has the lower age, so the response is dropped.
  respond()
  await earlier
  expect(cityOf(STATION)).toBe(`${STATION} at ${now}`)
  expect(requested).toEqual([STATION, STATION, STATION])
})

it('fails only when the requested place fails, and keeps its old weather', async () => {
  await remember('10001')
  failing = ['10001', STATION]
  await requestsOf('10002')
  expect(cityOf('10002')).toBe(`10002 at ${now}`)

  const before = now
  now += 2 * HOUR
  failing = ['10002']
  await expect(requestsOf('10002')).rejects.toThrow('500')
  expect(cityOf('10002')).toBe(`10002 at ${before}`)
  expect(await stored('10002')).not.toBeNull()
  expect(selectIsFetchingWeather(store.getState())).toBe(false)

  failing = []
  // The previous place and the station's place had failed, too, so they may be requested along
  // with this one. Only the requested place matters here.
  expect(await requestsOf('10002')).toContain('10002')
})

it.each(['{half', '"text"', 'null', '5', '{}', '[]'])(
  'requests the weather again when the stored value is %s',
  async (text) => {
    await requestsOf(STATION)
    // Written past the wrapper, so that the text reaches storage unchanged. The new store then has
    // no weather in memory and must read this value.
    localStorage.setItem(STATION, text)
    store = createAppStore()
    expect(await requestsOf(STATION)).toEqual([STATION])
    expect(await stored(STATION)).toMatchObject({ forecast: { city: `${STATION} at ${now}` } })
  },
)

it('shows weather without temperatures unless better weather is known, and requests the weather again', async () => {
  blank = ['10005']
  await requestsOf('10005')
  expect(cityOf('10005')).toBe(`10005 at ${now}`)
  // Weather without a temperature goes only into the store, so it can't replace better weather in
  // storage.
  expect(await stored('10005')).toBeNull()

  blank = []
  now += 60_000
  expect(await requestsOf('10005')).toEqual(['10005'])
  const before = now
  expect(cityOf('10005')).toBe(`10005 at ${before}`)

  blank = ['10005']
  now += HOUR
  await expect(requestsOf('10005')).rejects.toThrow('No forecast for 10005')
  expect(cityOf('10005')).toBe(`10005 at ${before}`)

  // The known weather is too old to be shown.
  now += 24 * HOUR
  // The last complete weather is 25 hours old by now. The selector no longer returns it, so
  // nothing better is known and the response without a temperature is accepted.
  await requestsOf('10005')
  expect(cityOf('10005')).toBe(`10005 at ${now}`)
})

it('also loads the chosen place when the feed requests another one', async () => {
  await LocalStorageWrapper.set({ PREFERRED_LOCATION: { title: 'Tarrow, WA', zip: '98604' } })
  for (const hour of ['first', 'next']) {
    // The name of the pass is part of both arrays, so a failure tells which pass it comes from.
    expect([hour, ...(await requestsOf(STATION))]).toEqual([hour, STATION, '98604'])
    expect(cityOf('98604')).toBe(`98604 at ${now}`)
    now += HOUR
  }
})

it.each(['98604', '', ' '])(
  'requests each place with a zip code only once, even if weather expires immediately (chosen: "%s")',
  async (zip) => {
    // An age of 0 is not less than a duration of 0, so weather is never fresh, and only the set of
    // requested zip codes prevents a second request.
    serveOnly({ weatherWidgetConfig: { expiration: 0 } })
    await remember('10001', zip, '10001', STATION)
    await LocalStorageWrapper.set({ PREFERRED_LOCATION: { title: 'Tarrow, WA', zip } })
    // For `''` and `' '`, this leaves 10001 and the station's place: a blank zip code must not be
    // requested. 10001 is remembered twice, but expected once.
    const all = ['10001', STATION, zip.trim()].filter(Boolean).sort()
    for (const asked of all) expect((await requestsOf(asked)).sort()).toEqual(all)
  },
)

it('does not wait for other places that never respond', async () => {
  // No other test may use these zip codes, because their requests stay pending after this test.
  silent = ['10008', '10009']
  await remember('10008')
  await requestsOf(STATION)
  expect(cityOf(STATION)).toBe(`${STATION} at ${now}`)

  now += HOUR
  await LocalStorageWrapper.set({ PREFERRED_LOCATION: { title: 'Tarrow, WA', zip: '10009' } })
  // Not awaited, so the check below shows that the station's weather arrives while the requests
  // for both silent places are open.
  void store.dispatch(fetchWeatherData(STATION))
  await waitFor(() => expect(cityOf(STATION)).toBe(`${STATION} at ${now}`))
  expect(selectIsFetchingWeather(store.getState())).toBe(false)
})

it('stops waiting when the requested weather never arrives', async () => {
  silent = ['10004']
  jest.useFakeTimers({ doNotFake: ['Date'] })
  // The handler is attached at once, because the promise rejects while the timers advance, before
  // anything awaits it.
  const fetched = store.dispatch(fetchWeatherData('10004')).catch(() => {})
  await jest.advanceTimersByTimeAsync(60_000)
  await fetched
  jest.useRealTimers()
  expect(selectIsFetchingWeather(store.getState())).toBe(false)
})

it('renews the weather while the app stays open, and retries after a failure', async () => {
  const wrapper = ({ children }: PropsWithChildren) => createElement(Provider, { store, children })
  jest.useFakeTimers({ doNotFake: ['Date'] })
  const { unmount } = renderHook(() => useWeatherRefresh(), { wrapper })
  const waitAMinute = () => jest.advanceTimersByTimeAsync(60_000)
  failing = [STATION]
  await waitAMinute()
  failing = []
  await waitAMinute()
  expect(cityOf(STATION)).toBe(`${STATION} at ${now}`)
  await waitAMinute()
  now += HOUR
  await waitAMinute()
  expect(cityOf(STATION)).toBe(`${STATION} at ${now}`)
  // One request failed, one was the retry, and one followed after the hour. The minute in between,
  // with fresh weather, added none.
  expect(requested).toEqual([STATION, STATION, STATION])
  unmount()
  jest.useRealTimers()
})

// A failed request rejects, whereas a response without a temperature resolves. `fetchWeatherData`
// reports both to `pausedPlaces` as failures, so both must lead to the same pauses.
it.each([
  { reason: 'fails', setPlaces: (zips: string[]) => (failing = zips) },
  { reason: 'has no forecast', setPlaces: (zips: string[]) => (blank = zips) },
])(
  'requests a chosen place that $reason less and less often, and immediately when the reader returns',
  async ({ setPlaces }) => {
    await LocalStorageWrapper.set({ PREFERRED_LOCATION: { title: 'Nowhere, WA', zip: '98604' } })
    const wrapper = ({ children }: PropsWithChildren) => createElement(Provider, { store, children })
    jest.useFakeTimers({ doNotFake: ['Date'] })
    const { unmount } = renderHook(() => useWeatherRefresh(), { wrapper })
    setPlaces(['98604'])
    const countAsked = () => requested.filter((zip) => zip === '98604').length
    await jest.advanceTimersByTimeAsync(30 * 60_000)
    expect(countAsked()).toBe(5)
    retryEvents.announce()
    await jest.advanceTimersByTimeAsync(10)
    expect(countAsked()).toBe(6)
    // Pauses apply only to places loaded in the background. A place that is asked for directly is
    // requested even during its pause.
    await store.dispatch(fetchWeatherData('98604')).catch(() => {})
    expect(countAsked()).toBe(7)

    // Both places fail for a while. When the station's place loads again, the pause of the chosen place ends too.
    now += HOUR
    setPlaces(['98604', STATION])
    await jest.advanceTimersByTimeAsync(20 * 60_000)
    setPlaces([])
    await jest.advanceTimersByTimeAsync(2 * 60_000)
    expect(cityOf('98604')).toBe(`98604 at ${now}`)
    unmount()
    jest.useRealTimers()
  },
)

it('sends few requests while only the weather fails to load, and retries when the network returns', async () => {
  const wrapper = ({ children }: PropsWithChildren) => createElement(Provider, { store, children })
  jest.useFakeTimers({ doNotFake: ['Date'] })
  const { unmount } = renderHook(() => useWeatherRefresh(), { wrapper })
  const serve = global.fetch
  global.fetch = jest.fn((url) => {
    // Here the whole URL is recorded, not the zip code, since only the number of requests counts.
    requested.push(String(url))
    return Promise.reject(new TypeError('Failed to fetch'))
  })
  for (let second = 0; second < 300; second += 5) {
    retryEvents.trackRequest(true, '/live')
    await jest.advanceTimersByTimeAsync(5000)
  }
  // Without pauses between retries, each of the 60 responses from `/live` would cause a request.
  expect(requested.length).toBeLessThanOrEqual(12)

  // Up to now, `/live` has only succeeded. A failure followed by a success is what tells that the
  // network has returned, and that must cut the pause short.
  retryEvents.trackRequest(false, '/live')
  await jest.advanceTimersByTimeAsync(15_000)
  global.fetch = serve
  retryEvents.trackRequest(true, '/live')
  await jest.advanceTimersByTimeAsync(10)
  expect(cityOf(STATION)).toBe(`${STATION} at ${now}`)
  unmount()
  jest.useRealTimers()
})

it('shows the built-in weather for any place, without storing it', async () => {
  await requestsOf('20001')
  now += HOUR
  store.dispatch(setWeatherSource(SOURCE.MOCK))
  store.dispatch(setWeatherExpirationSource(SOURCE.MOCK))
  store.dispatch(setWeatherExpirationDuration(HOUR))
  const answered = MOCK_WEATHER_RESPONSE.data![0]!.uuid
  // In the first round, no expiration time is set yet, so the sample from storage has expired and
  // the built-in response replaces it. That sets the shared time to 14:00. In the next two rounds
  // the sample is therefore fresh and stays, even for a zip code that is new.
  for (const [zip, uuid] of [
    ['20001', answered],
    ['20001', mockWeatherData.uuid],
    ['20002', mockWeatherData.uuid],
  ] as const) {
    expect(await requestsOf(zip)).toEqual([])
    expect(selectWeatherData(store.getState(), zip)).toMatchObject({ uuid })
  }
  // At 14:00 the shared time has been reached, so the response is loaded and the time becomes
  // 15:00. Half an hour back, at 13:30, that is more than one duration ahead, which counts as
  // expired, too.
  for (const step of [HOUR, -HOUR / 2]) {
    now += step
    await requestsOf('20002')
    expect(selectWeatherData(store.getState(), '20002')).toMatchObject({ uuid: answered })
    await requestsOf('20002')
    expect(selectWeatherData(store.getState(), '20002')).toMatchObject({ uuid: mockWeatherData.uuid })
  }
  expect(await stored('20002')).toBeNull()

  store.dispatch(setWeatherSource(SOURCE.NETWORK))
  store.dispatch(setWeatherExpirationSource(SOURCE.NETWORK))
  // The sample on display has no `fetchedAt`, so the weather stored at 12:00 is read instead. At
  // 13:30 it is 90 minutes old and has to be requested again.
  expect(await requestsOf('20001')).toContain('20001')
  expect(cityOf('20001')).toBe(`20001 at ${now}`)
})
