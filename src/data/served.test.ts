/*
 * Feeds damaged data to the app's requests and stored values, and checks that the valid parts
 * survive. A request first runs against the local services, whose response `answerRequest` keeps
 * in `answer`. `findInvalidResults` then replaces one value at a time, reads again, and collects
 * the paths that made reading fail and the types that came out wrong. The requests share `answer`,
 * so they must run one after another, and `beforeEach` clears it.
 */
import { demo } from '@stations/demo'
import { constructDomainName, selectWeatherIconMapConfig } from '@/config'
import { LocalStorageWrapper, type StoredValue } from '@/platform/keyValueStore'
import { knownReaders } from '../../local-services/readers'
import { createServices } from '../../local-services/services'
import { alertsEndpoint } from './alerts'
import { requestMessagesCount } from './commenting/requests'
import { SOURCE } from './debug'
import { navigationEndpoint, searchEndpoint } from './explore'
import { getTeasers } from './feeds'
import { HttpClient } from './http'
import { DEFAULT_SETTINGS } from './notifications/NotificationSettings'
import { requestUserAccount } from './profile'
import { socialApi, type VideoShortsPage } from './socialApi'
import { store } from './store'
import { stored } from './stored'
import { service as fetchStory } from './story'
import { NO_PAGES, withFirstPage } from './videoShorts/clipPages'
import { requestShowtimes, requestWatchTeasers } from './watch/requests'
import { getAutocompleteCityList, service as fetchWeather } from './weather'

// jsdom can't create UUIDs.
jest.mock('expo-crypto', () => ({ randomUUID: () => 'ppid' }))

type Path = string[]
const isHolder = (value: unknown): value is object => typeof value === 'object' && value !== null

/** Paths of all values. For arrays, only the paths of the first item. */
const placesIn = (value: unknown, path: Path = []): Path[] => {
  // `slice(0, undefined)` keeps all fields of an object. Primitives and null have no parts, but
  // their own path is still returned, and so is the empty path of the whole value.
  const parts = isHolder(value) ? Object.entries(value).slice(0, Array.isArray(value) ? 1 : undefined) : []
  return [path, ...parts.flatMap(([name, part]) => placesIn(part, [...path, name]))]
}

/**
 * Follows the path and copies each object or array on the way, so the valid data stays unchanged
 * for the next round. With the path `['data', '0']`, it copies the root and the `data` array, then
 * puts `slip` in the first place.
 */
function withInvalidValue(value: unknown, [name, ...rest]: Path, slip: unknown): unknown {
  if (name === undefined) return slip
  const copy: Record<string, unknown> = Array.isArray(value)
    ? ([...value] as never)
    : { ...(value as object) }
  copy[name] = withInvalidValue(copy[name], rest, slip)
  return copy
}

/**
 * Replaces list positions, so `data.0.title` and `data.1.title` both become `data.*.title`.
 */
const general = (path: Path) => path.join('.').replace(/\b\d+\b/g, '*')

/** Path and type of each value. Skips null and undefined, which are allowed everywhere. */
const kindsIn = (value: unknown, path: Path = []): string[] => {
  if (value === null || value === undefined) return []
  if (!isHolder(value)) return [`${general(path)}: ${typeof value}`]
  return Object.entries(value).flatMap(([name, part]) => kindsIn(part, [...path, name]))
}

/**
 * Undefined must not be added: in place of the whole response, it would make `answerRequest` ask
 * the local services again.
 */
const INVALID_VALUES = [null, 7, 'text', true, [], {}, [null], [7], [{}]]

/**
 * Passes copies of `validData` to `read`, each with one invalid value. Returns the paths where an invalid
 * value made `read` fail, and the values that `read` returned with a wrong type.
 */
async function findInvalidResults(validData: unknown, read: (found: unknown) => Promise<unknown>) {
  // The types read from valid data are the measure. If they include `title: string`, a model with
  // the title 7 adds `title: number` to `wrong`, while a field that is left out adds nothing.
  const kinds = new Set(kindsIn(await read(validData)))
  const failing = new Set<string>()
  const wrong = new Set<string>()
  for (const place of placesIn(validData))
    for (const slip of INVALID_VALUES)
      try {
        const model = await read(withInvalidValue(validData, place, slip))
        for (const kind of kindsIn(model)) if (!kinds.has(kind)) wrong.add(kind)
      } catch {
        // One failing value is enough to list the path, even if the others can be read.
        failing.add(general(place))
      }
  return { failing: [...failing], wrong: [...wrong] }
}

const services = createServices()
afterAll(() => services.close())

let answer: unknown
/** Responds with `answer`. If `answer` is undefined, first sets it to the response of the local services. */
async function answerRequest(input: string | Request, init?: RequestInit): Promise<Response> {
  // Null is one of the invalid values and must be served as it is, so only undefined counts as not
  // set.
  if (answer === undefined) {
    const {
      host,
      pathname: path,
      searchParams: query,
    } = new URL(typeof input === 'string' ? input : input.url)
    // Without `init`, as when a Request object is passed alone, the request counts as a GET
    // without authorization.
    const headers = { authorization: (init?.headers as Record<string, string>)?.Authorization ?? '' }
    const method = init?.method ?? 'GET'
    const { body } = await services.respond({
      method,
      host,
      path,
      query,
      headers,
      body: String(init?.body ?? ''),
    })
    // Keeps at most two items of each list, at every depth, because the reviver also runs for
    // nested values. `placesIn` leads only to the first, so a valid item can stand beside the
    // damaged one.
    answer = JSON.parse(String(body), (_, value) => (Array.isArray(value) ? value.slice(0, 2) : value))
  }
  return new Response(JSON.stringify(answer))
}

beforeEach(() => {
  answer = undefined
  global.fetch = answerRequest as typeof fetch
  jest.spyOn(console, 'error').mockImplementation()
})

const { getNavigation } = navigationEndpoint.endpoints
const { getSearch } = searchEndpoint.endpoints
const { getAlerts } = alertsEndpoint.endpoints
const { getVideoShorts } = socialApi.endpoints

/** Valid fields and types that are missing in the responses of the local services. The tests accept them, too. */
const ALSO_VALID = /(severity|summary|videoUrl|callLetters): string$|recordLowTemperatureF: number$/
const storyId = services.content.newsroom.all().find(({ videoSeconds }) => videoSeconds)!.uuid

const { stationUUID } = demo.config
const { siteSlug } = demo.config.propertyConfig
const baseUrl = 'https://content.brakmont.example'
const { initialized: _isNeverStored, ...storedSettings } = DEFAULT_SETTINGS
const section = { source: SOURCE.NETWORK, section: '/', path: '/', siteSlug, baseUrl }
const [account] = knownReaders()
/**
 * Without `forceRefetch`, the query cache could return the first valid model again, and the
 * damaged responses would not be read.
 */
const once = { forceRefetch: true, subscribe: false }

async function dataOf(query: PromiseLike<{ data?: unknown; error?: unknown }>) {
  const { data, error } = await query
  // A query resolves with its error instead of rejecting. `findInvalidResults` notices only
  // exceptions, so the error is thrown here.
  if (error) throw error
  return data
}

const requests = {
  weather: () =>
    fetchWeather({
      zipCode: '98199',
      iconMapConfig: selectWeatherIconMapConfig(),
      apiBaseUrl: baseUrl,
      includeDrivingConditions: true,
    }),
  places: () => getAutocompleteCityList(baseUrl, 'port', 'example', 15, 1),
  story: () => fetchStory(baseUrl, storyId, SOURCE.NETWORK, 'https://example.com'),
  firstStories: () => getTeasers({ ...section, isRefreshing: true }),
  moreStories: () => getTeasers(section),
  sections: () => dataOf(store.dispatch(getNavigation.initiate(undefined, once))),
  search: () => dataOf(store.dispatch(getSearch.initiate({ query: 'ferry' }, once))),
  alerts: () => dataOf(store.dispatch(getAlerts.initiate(undefined, once))),
  videos: () =>
    requestWatchTeasers(
      new HttpClient(),
      `${baseUrl}/v2/watch`,
      {
        siteSlug,
        sectionSlug: '/',
        pageSize: 2,
        offset: 0,
        featuredOnly: false,
        featuredType: 2,
        videoType: [1, 2, 3],
        sectionName: 'Local',
        sectionDisplayName: 'Local',
      },
      { imageBaseUrl: '', width: 390 },
    ),
  programGuide: () =>
    requestShowtimes(new HttpClient(), {
      baseUrl: constructDomainName('example'),
      stationUUID,
      ffEnableWatchV2: true,
      stationDisplayName: 'KPAL',
    }),
  videoShorts: async () => {
    const page = await dataOf(store.dispatch(getVideoShorts.initiate({ callLetters: 'KPAL', page: 0 }, once)))
    // Includes the step that adds the page to the list of clips, so damaged entries must not break
    // that either.
    return withFirstPage(NO_PAGES, page as VideoShortsPage)
  },
  account: () =>
    requestUserAccount(new HttpClient(), {
      siteSlug: 'example',
      baseUrl,
      userId: account!.user_id,
      accessToken: `demo.${btoa(JSON.stringify(account!.email))}`,
    }),
  numberOfComments: () => requestMessagesCount(new HttpClient(), 'post', 'spot'),
}

// Each row names the paths where an invalid value makes the request fail; the empty string is the
// whole response. An empty list means that even a response replaced as a whole causes no error.
// The order matters: a path is found before those inside it.
it.each<[keyof typeof requests, string[]]>([
  ['weather', ['', 'data', 'data.*']],
  ['places', ['']],
  ['story', ['', 'data', 'data.*', 'data.*.richText']],
  ['firstStories', ['']],
  ['moreStories', ['']],
  ['sections', []],
  ['search', ['', 'data']],
  ['alerts', ['', 'data']],
  ['videos', ['']],
  ['programGuide', ['', 'channel', 'programme']],
  ['videoShorts', []],
  ['account', ['']],
  ['numberOfComments', []],
])('keeps the valid parts of a response: %s', async (name, needed) => {
  const request = requests[name]
  await request()
  // `answer` is passed before the callback first replaces it, so `findInvalidResults` keeps the
  // valid response as its source.
  const invalidResults = await findInvalidResults(answer, (served) => {
    answer = served
    return request()
  })
  expect(invalidResults.failing).toEqual(needed)
  expect(invalidResults.wrong.filter((kind) => !ALSO_VALID.test(kind))).toEqual([])
})

// Damaged storage must not make `get` fail, so the rows list no exceptions. Each sample is first
// written and read back undamaged, to learn the valid types.
it.each<[string, Pick<StoredValue<unknown>, 'key' | 'get'>, () => unknown]>([
  ['weather', stored.weatherOf('98199'), requests.weather],
  ['places', stored.PREVIOUS_LOCATIONS, () => [{ title: 'Port Alden, WA', zip: '98199' }]],
  ['notifications', stored.NOTIFICATIONS, () => ({ ...storedSettings, OSPermissions: true })],
  ['subtitles', stored.SUBTITLES, () => ({ enabled: true, language: 'en', loaded: true })],
  ['read stories', stored.READ_HISTORY, () => ['a', 'b']],
  ['ad id', stored.PPID, () => ({ ppid: 'a', version: 1 })],
])('keeps the valid parts of a stored value: %s', async (_, value, sample) => {
  const invalidResults = await findInvalidResults(await sample(), async (found) => {
    // Writes past the stored value's own methods, so that `get` meets data of any shape.
    await LocalStorageWrapper.set({ [value.key]: found })
    return value.get()
  })
  expect(invalidResults.failing).toEqual([])
  expect(invalidResults.wrong.filter((kind) => !ALSO_VALID.test(kind))).toEqual([])
})
