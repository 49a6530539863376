/*
 * Tests alerts from the served JSON to what components see: the mapping to the model, the
 * filtering of duplicates and dismissed alerts, and the shared poll. `serve` sets the response,
 * `run` requests it once without a component, and `shown` reads the ids from the store's cache.
 * The store, the storage and the simulator are shared by the tests, so each test starts by
 * resetting them.
 */
import { act, renderHook, waitFor } from '@testing-library/react'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { AlertTypes, selectAlertFallbackImages, selectAlertTypes, selectBaseSiteUrl } from '@/config'
import { LocalStorageWrapper } from '@/platform/keyValueStore'
import { simulator } from '@/platform/simulator.web'
import { quillmarkApi } from '../quillmarkApi'
import { store } from '../store'
import {
  alertsEndpoint,
  mapAlertsResponseToModel,
  removeDismissedAlertItem,
  saveDismissedAlertUUIDInLocalStorage,
  useAlerts,
  type RemoteAlert,
} from '.'

const fetchMock = jest.fn<Promise<Response>, []>()
/**
 * Creates a new `Response` for each request, because a body can be read only once.
 */
const serve = (urgent: string[], general: string[] = []) => {
  const items = (uuids: string[]) => uuids.map((uuid) => ({ uuid, type: 'weather', headline: 'Wind' }))
  fetchMock.mockImplementation(
    async () => new Response(JSON.stringify({ data: [{ urgent: items(urgent), general: items(general) }] })),
  )
}
/**
 * `forceRefetch` sends a request even when alerts are cached, so a test can run several requests
 * in a row.
 */
const run = () =>
  store.dispatch(
    alertsEndpoint.endpoints.getAlerts.initiate(undefined, { forceRefetch: true, subscribe: false }),
  )
const shown = () => {
  const { data } = alertsEndpoint.endpoints.getAlerts.select()(store.getState())
  return { urgent: data?.urgent.map(({ uuid }) => uuid), general: data?.general.map(({ uuid }) => uuid) }
}
const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>

beforeEach(() => {
  localStorage.clear()
  store.dispatch(quillmarkApi.util.resetApiState())
  simulator.lists = {}
  global.fetch = fetchMock.mockReset() as typeof fetch
})

describe('the model of an alert', () => {
  const site = selectBaseSiteUrl() ?? ''
  // The default headline keeps an item from being skipped for lack of text. It comes first in the
  // spread, so an item can replace it.
  const map = (item: RemoteAlert) =>
    mapAlertsResponseToModel([{ headline: 'Late buses', ...item }], site, 'default.png')[0]!
  const images = selectAlertFallbackImages()
  const heading = (type: string) => selectAlertTypes()[type]?.heading

  it.each([
    ['general-alert', images.general, AlertTypes.GENERAL],
    ['school-closure', images.schoolClosure, AlertTypes.SCHOOL_CLOSURE],
    ['breaking-news', images.breakingNews, AlertTypes.BREAKING_NEWS],
    ['weather', images.weatherAlert, AlertTypes.WEATHER_ALERT],
    ['live-event', images.liveEvent, AlertTypes.LIVE_EVENT],
    ['radar', 'default.png', AlertTypes.RADAR],
    ['town-hall', 'default.png', AlertTypes.TOWN_HALL],
  ])('of the type %s has an image, and the heading of that type', (type, uri, alertType) => {
    expect(map({ type })).toMatchObject({ image: { uri }, alertType, reason: heading(type) })
    // The expected heading comes from the same configuration as the model. Without this check, a
    // type with no heading would pass by comparing undefined with undefined.
    expect(heading(type)).toBeTruthy()
  })

  // Elections have an image and a type of their own but no heading. An unknown or absent type
  // counts as general, yet gets the default image, not the one for general alerts.
  it.each([
    ['elections', images.elections, AlertTypes.ELECTIONS],
    ['volcano', 'default.png', AlertTypes.GENERAL],
    [undefined, 'default.png', AlertTypes.GENERAL],
  ])('of the type %s has no heading, button or colours', (type, uri, alertType) => {
    const alert = map({ type })
    expect(alert).toMatchObject({ image: { uri }, alertType })
    expect([alert.reason, alert.buttonText, alert.theme.lightModeColor]).toEqual([
      undefined,
      undefined,
      undefined,
    ])
  })

  it('makes its own link and image absolute, and leaves secondary links unchanged', () => {
    const secondaryLinks = [{ text: 'Radar', url: '/weather/radar' }]
    const alert = map({
      type: 'radar',
      thumbnail: '/a.jpg',
      primaryLink: { url: '/news/a' },
      secondaryLinks,
    })
    expect(alert).toMatchObject({
      deepLink: `${site}/news/a`,
      image: { uri: `${site}/a.jpg` },
      alertSecondaryLinks: secondaryLinks,
    })
    const elsewhere = 'https://other.example/a.jpg'
    expect(map({ thumbnail: elsewhere, primaryLink: { url: elsewhere } })).toMatchObject({
      deepLink: elsewhere,
      image: { uri: elsewhere },
    })
    // An empty link stays empty. If it were made absolute, the alert would lead to the station's
    // site.
    expect(map({ primaryLink: { url: '' } }).deepLink).toBe('')
    expect(map({ primaryLink: null }).deepLink).toBe('')
  })

  it('contains plain text, and is skipped without headline and summary', () => {
    // The first three items have no usable text and are dropped. The last has only a summary,
    // which then serves as the title too.
    const served = [
      {},
      { headline: ' ', summary: '' },
      null,
      { headline: 'Wind &amp; rain', summary: 'Ferries aren&#8217;t running.' },
      { headline: '', summary: 'Boil your water.' },
    ] as RemoteAlert[]
    expect(mapAlertsResponseToModel(served, site, '').map(({ title, text }) => [title, text])).toEqual([
      ['Wind & rain', 'Ferries aren’t running.'],
      ['Boil your water.', 'Boil your water.'],
    ])
  })

  it('has no secondary links without a label', () => {
    const secondaryLinks = [{ url: '/watch' }, { text: 'Map &amp; list', url: '/map' }, { text: ' ' }]
    expect(map({ secondaryLinks }).alertSecondaryLinks).toEqual([{ text: 'Map & list', url: '/map' }])
    expect(map({ secondaryLinks: null }).alertSecondaryLinks).toEqual([])
  })
})

it('removes duplicate urgent alerts', async () => {
  serve(['a', 'b', 'a'])
  await run()
  expect(shown().urgent).toEqual(['a', 'b'])
})

describe('dismissed alerts', () => {
  it('are removed from the urgent alerts only', async () => {
    await saveDismissedAlertUUIDInLocalStorage('a')
    serve(['a', 'b'], ['a'])
    await run()
    expect(shown()).toEqual({ urgent: ['b'], general: ['a'] })
  })

  // The cache is empty here, so `dropDismissedAlerts` returns before it reads the storage. The one
  // rejected read is therefore left for the filter in `transformResponse`.
  it('do not hide any urgent alert when the storage cannot be read', async () => {
    jest.spyOn(LocalStorageWrapper, 'get').mockRejectedValueOnce(new Error('The disk is full'))
    serve(['a'])
    await run()
    expect(shown().urgent).toEqual(['a'])
  })

  it('disappear at once, and do not return when later requests fail', async () => {
    serve(['a', 'b', 'c'])
    await run()
    await store.dispatch(removeDismissedAlertItem('a'))
    expect(shown().urgent).toEqual(['b', 'c'])

    // This only writes to the storage, so `b` is still in the cached list when the next request
    // starts.
    await saveDismissedAlertUUIDInLocalStorage('b')
    // A body without a `data` array counts as a failed request, so the cached alerts are kept and
    // an error is reported.
    fetchMock.mockResolvedValue(new Response('{}'))
    await run()
    // The query does not wait for the thunk that removes dismissed alerts from the cache, so `b`
    // can disappear slightly after `run` resolves.
    await waitFor(() => expect(shown().urgent).toEqual(['c']))
    expect(simulator.lists.errors).toEqual([expect.objectContaining({ category: 'Alert Fetch Error' })])
  })

  // The saves overlap, so each has to build on the one before it, or ids would be lost. Of the 101
  // ids, `alert 0` is the oldest and is dropped; the rest stay in order.
  it('are all stored when dismissed at the same time, up to the newest hundred', async () => {
    const uuids = Array.from({ length: 101 }, (_, at) => `alert ${at}`)
    await Promise.all(uuids.map(saveDismissedAlertUUIDInLocalStorage))
    expect(await LocalStorageWrapper.get('ALERTS_DISMISSED')).toEqual(uuids.slice(1))
  })
})

test('all components share one poll every ten seconds, which keeps the alerts when it fails, pauses in the background and continues at once', async () => {
  jest.useFakeTimers()
  try {
    const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000))
    serve(['a'])
    const first = renderHook(useAlerts, { wrapper })
    const second = renderHook(useAlerts, { wrapper })
    await pass(1)
    // Both hooks are mounted, but they share one cached query and so one request.
    expect(fetchMock).toHaveBeenCalledTimes(1)
    expect(first.result.current).toMatchObject({ isVisible: true, isExpanded: false })

    fetchMock.mockRejectedValue(new Error('Offline'))
    await pass(20)
    // By now 21 seconds have passed, with polls at 10 and 20 seconds. Both failed, and the alert
    // from the first request is still visible.
    expect(fetchMock).toHaveBeenCalledTimes(3)
    expect(first.result.current.isVisible).toBe(true)

    act(() => simulator.send('appState', 'background'))
    await pass(60)
    expect(fetchMock).toHaveBeenCalledTimes(3)

    // Unlike a failure, a successful response with no alerts does replace the cached list.
    serve([])
    act(() => simulator.send('appState', 'active'))
    await pass(9)
    // The fourth request is sent on the return to the foreground, and the ten seconds start again
    // from there: nothing more after nine, the fifth request after ten.
    expect(fetchMock).toHaveBeenCalledTimes(4)
    expect(second.result.current.isVisible).toBe(false)
    await pass(1)
    expect(fetchMock).toHaveBeenCalledTimes(5)

    first.unmount()
    second.unmount()
    await pass(60)
    expect(fetchMock).toHaveBeenCalledTimes(5)
  } finally {
    // Runs even when an expectation fails, so that fake timers do not leak into other tests.
    jest.useRealTimers()
  }
})
