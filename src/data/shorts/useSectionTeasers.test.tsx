/*
 * Runs `useSectionTeasers` in a real store with the real query middleware, and replaces only
 * `fetch` and the flags. `answer` serves stories named by single letters from arrays, which the
 * steps change to imitate publishing and withdrawing. A test opens the hook, runs its steps, and
 * lets fake time pass after each one, so that requests, polling and store updates settle before
 * the next. The visible titles joined into one string then show order, gaps and duplicates at a
 * glance.
 */
import { configureStore } from '@reduxjs/toolkit'
import { act, renderHook } from '@testing-library/react'
import type { PropsWithChildren } from 'react'
import { Provider } from 'react-redux'
import { serveOnly } from '@/platform/flags/fakeFlags'
import type { RemoteTeaser } from '../feeds'
import { quillmarkApi } from '../quillmarkApi'
import { rootReducer } from '../rootReducer'
import { SECTION_TEASERS_POLLING_INTERVAL, sectionTeasersEndpoint, useSectionTeasers } from '.'

jest.mock('@/platform/flags', () => jest.requireActual('@/platform/flags/fakeFlags'))

/**
 * The mocked service ignores the requested limit for a first page and returns up to nine stories.
 * The limit only applies to later pages.
 */
const FIRST_PAGE = 9
const LIMIT = 3

/** Mocked stories of the local news and of the Top Stories, newest first. */
let local: string[]
let topStories: string[]
/**
 * Requests for the local news, in order: 'first' for a first page, otherwise the offset. Requests
 * for Top Stories are not recorded.
 */
let requests: string[]
let isOnline: boolean
/** If set, responses with later pages wait for this promise. */
let gate: Promise<void> | undefined

/**
 * The two ids differ on purpose. Stories are matched by `storyUuid`, so the same letter on two
 * pages is one story.
 */
const toTeaser = (name: string) =>
  ({ uuid: `teaser ${name}`, storyUuid: name, url: `/${name}`, title: name }) as RemoteTeaser

async function answer(url: string) {
  const { pathname, searchParams } = new URL(url)
  const isLater = pathname.includes('/moreteaserdata/')
  const [offset, limit] = ['offset', 'limit'].map((name) => Number(searchParams.get(name))) as [
    number,
    number,
  ]
  const isHome = pathname.endsWith('/kpal/')
  // Recorded before the offline check, so a failed request is listed too.
  if (!isHome) requests.push(isLater ? `${offset}` : 'first')
  if (!isOnline) throw new TypeError('Network request failed')
  // Top Stories are returned whole, whatever the offset. The stories are picked before the wait
  // below, so a delayed page holds what was published when it was requested.
  const teasers = isHome ? topStories : local.slice(offset, offset + (isLater ? limit : FIRST_PAGE))
  // First and later pages have different response shapes.
  const body = isLater ? { data: teasers.map(toTeaser) } : [{ teasers: teasers.map(toTeaser) }]
  if (isLater) await gate
  return new Response(JSON.stringify(body))
}

/**
 * Each call creates its own store, so cached queries in the state are not shared between tests.
 * Given options override the defaults.
 */
function open(options: Partial<Parameters<typeof useSectionTeasers>[0]> = {}) {
  const store = configureStore({
    reducer: rootReducer,
    // Without the middleware of the API, the store would neither poll nor manage the cached pages.
    middleware: (defaults) => defaults({ immutableCheck: false }).concat(quillmarkApi.middleware),
  })
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>
  const { result } = renderHook(
    () =>
      useSectionTeasers({
        section: '/local',
        limit: LIMIT,
        pollingInterval: SECTION_TEASERS_POLLING_INTERVAL,
        ...options,
      }),
    { wrapper },
  )
  return { store, result }
}

/** Adds 50 ms, because the store notifies its subscribers with a short delay. */
const pass = (ms = 0) => act(() => jest.advanceTimersByTimeAsync(ms + 50))

type Opened = ReturnType<typeof open>

async function addTopStory({ store }: Opened, name: string) {
  topStories.push(name)
  // Fetches Top Stories again even though they are cached, because changing the array alone would
  // not reach the store. The arguments identify the cache entry, so they have to match those of
  // the page to be replaced.
  await store.dispatch(
    sectionTeasersEndpoint.endpoints.getSectionTeasers.initiate(
      { section: '/', limit: LIMIT, offset: 0, titleFallback: 'Top Stories' },
      { forceRefetch: true, subscribe: false },
    ),
  )
}

/**
 * The steps read `result.current` at the moment they run, because every render can return new
 * functions.
 */
const steps = {
  next: ({ result }: Opened) => act(() => result.current.fetchNext()),
  'next twice at once': ({ result }: Opened) =>
    act(async () => void (await Promise.all([result.current.fetchNext(), result.current.fetchNext()]))),
  refresh: async ({ result }: Opened) => act(() => result.current.refreshToLatest()),
  poll: () => pass(SECTION_TEASERS_POLLING_INTERVAL),
  'publish 1': async () => void local.unshift('X'),
  'publish 1 below the lead': async () => void local.splice(1, 0, 'X'),
  'swap a and c': async () => void local.splice(0, 3, 'c', 'b', 'a'),
  'publish 3': async () => void local.unshift('X', 'Y', 'Z'),
  'withdraw 2': async () => void local.splice(3, 2),
  'withdraw all': async () => void local.splice(0),
  'top story a': (opened: Opened) => addTopStory(opened, 'a'),
  'top story j': (opened: Opened) => addTopStory(opened, 'j'),
  'top story X': (opened: Opened) => addTopStory(opened, 'X'),
  'go offline': async () => void (isOnline = false),
  'go online': async () => void (isOnline = true),
  // Tells the query library that the app lost focus. The case that uses this step expects the next
  // poll to find nothing.
  hide: async ({ store }: Opened) => void store.dispatch(quillmarkApi.internalActions.onFocusLost()),
  'refresh while a page comes': async ({ result }: Opened) => {
    // The promise below assigns the real function at once, since its executor runs synchronously.
    let openGate = () => {}
    gate = new Promise((resolve) => (openGate = resolve))
    // Starts a page, lets its request reach the gate, refreshes, and only then releases the
    // response. The late page belongs to the list from before the refresh, so its stories must not
    // appear: the case expects 'Xacdefgh'.
    await act(async () => {
      const page = result.current.fetchNext()
      await jest.advanceTimersByTimeAsync(0)
      act(() => result.current.refreshToLatest())
      openGate()
      await page
    })
    gate = undefined
  },
}

let day = 0
beforeEach(() => {
  // First pages are cached for some seconds. A new date ensures that no test uses the previous test's pages.
  jest.useFakeTimers({ now: new Date(2030, 0, ++day) })
  serveOnly({ baseUrl: 'https://content.test' })
  // Fourteen stories, so the first page is a to i and a few later pages reach the end.
  local = [...'abcdefghijklmn']
  topStories = ['b']
  requests = []
  isOnline = true
  global.fetch = answer as typeof fetch
})
afterEach(() => jest.useRealTimers())

// The first page is a to i, and b is hidden as a Top Story, which leaves 'acdefghi'. Polling never
// changes a filled list; it only sets the hint, and only if the latest page is longer or starts
// with another story. After 'publish 1' the lead is X instead of a, so ' + new' appears, but a
// story below the lead gives no hint. A refresh with a new lead starts over from the first page,
// while one without news keeps the later pages: 'acdefghijkl'.
it.each<[steps: (keyof typeof steps)[], shown: string]>([
  [[], 'acdefghi'],
  [['next'], 'acdefghijkl'],
  [['next', 'next', 'next'], 'acdefghijklmn'],
  [['next twice at once'], 'acdefghijkl'],
  [['publish 1', 'next', 'next'], 'acdefghijklmn'],
  [['publish 3', 'next'], 'acdefghijkl'],
  [['withdraw 2', 'next'], 'acdefghijklmn'],
  [['poll'], 'acdefghi'],
  [['publish 1', 'poll'], 'acdefghi + new'],
  [['publish 1', 'poll', 'next'], 'acdefghijk + new'],
  [['publish 1', 'top story X', 'poll'], 'acdefghi'],
  [['publish 1 below the lead', 'poll'], 'acdefghi'],
  [['publish 1 below the lead', 'poll', 'refresh'], 'aXcdefgh'],
  [['swap a and c', 'poll'], 'acdefghi + new'],
  [['top story a', 'poll'], 'acdefghi'],
  [['withdraw 2', 'poll'], 'acdefghi'],
  [['next', 'withdraw 2', 'poll'], 'acdefghijkl'],
  [['publish 1', 'next', 'poll', 'refresh'], 'Xacdefgh'],
  [['publish 1', 'next', 'poll', 'refresh', 'next'], 'Xacdefghijk'],
  [['next', 'refresh'], 'acdefghijkl'],
  [['publish 1', 'poll', 'refresh while a page comes'], 'Xacdefgh'],
  [['publish 1', 'hide', 'poll'], 'acdefghi'],
  [['next', 'top story j'], 'acdefghijkl'],
  [['next', 'top story j', 'refresh'], 'acdefghikl'],
  [['go offline', 'next'], 'acdefghi, Network request failed'],
  [['go offline', 'next', 'go online', 'next'], 'acdefghijkl'],
  [['withdraw all', 'poll'], 'acdefghi'],
])('%j shows %s', async (names, expected) => {
  const opened = open()
  await pass()
  for (const name of names) {
    await steps[name](opened)
    await pass()
  }
  // Read after the last step, so these are the values of the latest render.
  const { teasers, hasNewDataAvailable, error } = opened.result.current
  const shown = teasers.map(({ title }) => title).join('')
  expect(shown + (hasNewDataAvailable ? ' + new' : '') + (error ? `, ${error}` : '')).toBe(expected)
})

// One call of `fetchNext` has to go on until a visible story arrives. In the first case j, k and l
// are hidden, so it continues to m and n. In the second the whole first page is hidden, so it
// continues to j, k and l.
it.each([
  ['a later page', 'jkl', false, 'abcdefghimn'],
  ['the first page of a lazy list', 'abcdefghi', true, 'jkl'],
])(
  'loads another page when %s contains only Top Stories, which are hidden',
  async (_, atHome, lazy, shown) => {
    // Set before the hook opens, so its first load of Top Stories already has them. This replaces
    // the default, so b is visible in the first case.
    topStories = [...atHome]
    const opened = open({ lazy })
    await pass()
    await steps.next(opened)
    await pass()
    expect(opened.result.current.teasers.map(({ title }) => title).join('')).toBe(shown)
  },
)

it('shows new stories immediately after an empty first page', async () => {
  // Empties the array in place and keeps the stories for later.
  const stories = local.splice(0)
  const { result } = open()
  await pass()
  expect(result.current.teasers).toEqual([])
  local.push(...stories)
  await steps.poll()
  // Nine stories arrive and b is hidden. With no story on screen that could move, they appear
  // without the hint.
  expect(result.current.teasers).toHaveLength(8)
  expect(result.current.hasNewDataAvailable).toBe(false)
})

it('loads no page before the first call of fetchNext when it is lazy', async () => {
  // Polling is off, so each request comes from `fetchNext`. Home stories are not excluded, so b
  // counts and the first page has nine stories.
  const opened = open({ lazy: true, pollingInterval: 0, excludeHomeTeasers: false })
  await pass()
  expect(requests).toEqual([])
  await steps.next(opened)
  await pass()
  expect(opened.result.current.teasers).toHaveLength(9)
  await steps.next(opened)
  await pass()
  expect(opened.result.current.teasers).toHaveLength(12)
  // The second page starts at offset 4 and so repeats e to i. Only j, k and l are new, which makes
  // 12 stories.
  expect(requests).toEqual(['first', '4'])
})

it('sends no request without a content service', async () => {
  serveOnly({ baseUrl: '' })
  const opened = open()
  await pass()
  // Opening the hook stays quiet: it shows neither an error nor a loading state.
  expect(opened.result.current).toMatchObject({ teasers: [], isLoading: false, error: null })
  await steps.next(opened)
  await pass()
  // The message comes from the endpoint, which checks for a base URL before it loads anything.
  expect(opened.result.current.error).toBe('Missing base URL')
  expect(requests).toEqual([])
})
