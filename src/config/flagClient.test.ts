/*
 * Runs the flag client against a fake fetch: the evaluate address returns the initial flags, and
 * other addresses take the next queued change. Fake timers decide when the client asks again or
 * stops waiting.
 */
import { simulator } from '@/platform/simulator.web'
import { LaunchDarkly } from './flagClient'
import { defaultRemoteConfig } from './remoteConfig'

type Answer = { version: number; flags: Record<string, unknown> }

const service = {
  evaluate: async (): Promise<Answer> => ({ version: 1, flags: {} }),
  changes: [] as Answer[],
}
const never = new Promise<never>(() => {})

// The evaluate function is not reset here, so each test must set it before it activates a client.
// Clearing the lists keeps the errors of one test out of the next.
beforeEach(() => {
  jest.useFakeTimers()
  simulator.lists = {}
  service.changes = []
  global.fetch = jest.fn(async (url: string) => {
    // The queue is read when the request is made. A request that finds it empty stays pending,
    // even if a change is pushed later.
    const answer = url.endsWith('/evaluate')
      ? await service.evaluate()
      : await (service.changes.shift() ?? never)
    return { ok: true, json: async () => answer }
  }) as unknown as typeof fetch
})
afterEach(() => jest.useRealTimers())

async function clientServed(flags: Record<string, unknown>) {
  service.evaluate = async () => ({ version: 1, flags })
  const client = new LaunchDarkly()
  await client.activate()
  return client
}

// The sentinel selects the default as a whole value or as a list item, but inside an object it
// stays as served. Wrong types are replaced field by field: a list as limit gives the default 18,
// while adInterval keeps its served 9.
test.each([
  ['uses a served string', 'adsDefaultHomeSection', 'Front', 'Front'],
  ['uses a served object without merging the default into it', 'teaserConfig', { limit: 3 }, { limit: 3 }],
  [
    'uses the default for the sentinel',
    'adsDefaultHomeSection',
    'USE_FROM_APP',
    defaultRemoteConfig.adsDefaultHomeSection,
  ],
  [
    'uses the default for a list that contains the sentinel',
    'webViewSections',
    ['/a', 'USE_FROM_APP'],
    defaultRemoteConfig.webViewSections,
  ],
  [
    'uses the default object for the sentinel',
    'teaserConfig',
    'USE_FROM_APP',
    defaultRemoteConfig.teaserConfig,
  ],
  [
    'keeps a sentinel inside an object',
    'exploreConfig',
    { searchPlaceholder: 'USE_FROM_APP' },
    { searchPlaceholder: 'USE_FROM_APP' },
  ],
  [
    'replaces only the invalid field of a served object',
    'teaserConfig',
    { limit: [3], adInterval: 9 },
    { limit: 18, adInterval: 9 },
  ],
  [
    'uses the default for a value of another type',
    'topStoriesSectionSize',
    'many',
    defaultRemoteConfig.topStoriesSectionSize,
  ],
] as const)('%s', async (_, key, served, expected) => {
  const client = await clientServed({ [key]: served })
  expect(client.get(key)).toEqual(expected)
})

test('the service receives the station, so that it can serve a value to a single station', async () => {
  await clientServed({})
  const context = JSON.parse(String(jest.mocked(fetch).mock.calls[0]![1]!.body))
  expect(context).toMatchObject({ user: { flavor: 'kpal' }, application: { flavor: 'kpal' } })
})

test('a flag that changes while the app is running has its new value at the next read', async () => {
  const client = await clientServed({ topStoriesSectionSize: 6 })
  expect(client.get('topStoriesSectionSize')).toBe(6)
  service.changes.push({ version: 2, flags: { topStoriesSectionSize: 7 } })
  // The async variant also lets promises settle between timers, which the awaited steps of a fetch
  // need.
  await jest.advanceTimersByTimeAsync(1000)
  expect(client.get('topStoriesSectionSize')).toBe(7)
})

// The last column is how far the clock moves before activation must have finished: a rejection
// needs no time, while a silent service is given 5000 ms. Activation must resolve in both cases,
// because the test awaits it without catching an error.
test.each([
  ['fails', () => Promise.reject(new Error('No network')), 0],
  ['never responds', () => never, 5000],
])('when the service %s, the app uses its defaults and reports one error', async (_, evaluate, ms) => {
  service.evaluate = evaluate
  const client = new LaunchDarkly()
  const activated = client.activate()
  await jest.advanceTimersByTimeAsync(ms)
  await activated
  expect(simulator.lists.errors).toEqual([expect.objectContaining({ category: 'App Level Error' })])
  expect(client.get('topStoriesSectionSize')).toBe(defaultRemoteConfig.topStoriesSectionSize)
})
