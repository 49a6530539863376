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

const FIRST_PAGE = 4
const LIMIT = 3

/** What the content service holds now, newest first. */
let local: string[]
let topStories: string[]
let requests: string[]
let isOnline: boolean
/** While set, answers of later pages wait for it. */
let gate: Promise<void> | undefined

const toTeaser = (name: string) =>
  ({ uuid: `teaser ${name}`, storyUuid: name, url: `/${name}`, title: name }) as RemoteTeaser

async function answer(url: string) {
  const { pathname, searchParams } = new URL(url)
  const isLater = pathname.includes('/moreteaserdata/')
  const offset = Number(searchParams.get('offset'))
  const isHome = pathname.endsWith('/kpal/')
  if (!isHome) requests.push(isLater ? `${offset}` : 'first')
  if (!isOnline) throw new TypeError('Network request failed')
  const teasers = isHome ? topStories : local.slice(offset, offset + (isLater ? LIMIT : FIRST_PAGE))
  const body = isLater ? { data: teasers.map(toTeaser) } : [{ teasers: teasers.map(toTeaser) }]
  if (isLater) await gate
  return new Response(JSON.stringify(body))
}

function open(options: Partial<Parameters<typeof useSectionTeasers>[0]> = {}) {
  const store = configureStore({
    reducer: rootReducer,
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

/** The store tells of its changes a little later. */
const pass = (ms = 0) => act(() => jest.advanceTimersByTimeAsync(ms + 50))

type Opened = ReturnType<typeof open>

const steps = {
  next: ({ result }: Opened) => act(() => result.current.fetchNext()),
  'next twice at once': ({ result }: Opened) =>
    act(async () => void (await Promise.all([result.current.fetchNext(), result.current.fetchNext()]))),
  refresh: async ({ result }: Opened) => act(() => result.current.refreshToLatest()),
  poll: () => pass(SECTION_TEASERS_POLLING_INTERVAL),
  'publish 1': async () => void local.unshift('A'),
  'publish 3': async () => void local.unshift('A', 'B', 'C'),
  'withdraw all': async () => void local.splice(0),
  'top story 6': async ({ store }: Opened) => {
    topStories.push('6')
    await store.dispatch(
      sectionTeasersEndpoint.endpoints.getSectionTeasers.initiate(
        { section: '/', limit: LIMIT, offset: 0, titleFallback: 'Top Stories' },
        { forceRefetch: true, subscribe: false },
      ),
    )
  },
  'go offline': async () => void (isOnline = false),
  'go online': async () => void (isOnline = true),
  hide: async ({ store }: Opened) => void store.dispatch(quillmarkApi.internalActions.onFocusLost()),
  'refresh while a page comes': async ({ result }: Opened) => {
    let openGate = () => {}
    gate = new Promise((resolve) => (openGate = resolve))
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
  // A first page is shared for some seconds, but not with the next test.
  jest.useFakeTimers({ now: new Date(2030, 0, ++day) })
  serveOnly({ baseUrl: 'https://content.test' })
  local = ['1', '2', '3', '4', '5', '6', '7', '8', '9']
  topStories = ['2']
  requests = []
  isOnline = true
  global.fetch = answer as typeof fetch
})
afterEach(() => jest.useRealTimers())

it.each<[steps: (keyof typeof steps)[], shown: string]>([
  [[], '1 3 4'],
  [['next'], '1 3 4 5 6 7'],
  [['next', 'next', 'next'], '1 3 4 5 6 7 8 9'],
  [['next twice at once'], '1 3 4 5 6 7'],
  [['publish 1', 'next', 'next'], '1 3 4 5 6 7 8 9'],
  [['publish 3', 'next'], '1 3 4 5 6 7'],
  [['poll'], '1 3 4'],
  [['publish 1', 'poll'], '1 3 4 + new'],
  [['publish 1', 'poll', 'next'], '1 3 4 5 6 + new'],
  [['publish 1', 'next', 'poll', 'refresh'], 'A 1 3'],
  [['publish 1', 'next', 'poll', 'refresh', 'next'], 'A 1 3 4 5 6'],
  [['next', 'refresh'], '1 3 4 5 6 7'],
  [['publish 1', 'poll', 'refresh while a page comes'], 'A 1 3'],
  [['publish 1', 'hide', 'poll'], '1 3 4'],
  [['next', 'top story 6'], '1 3 4 5 6 7'],
  [['next', 'top story 6', 'refresh'], '1 3 4 5 7'],
  [['go offline', 'next'], '1 3 4, Network request failed'],
  [['go offline', 'next', 'go online', 'next'], '1 3 4 5 6 7'],
  [['withdraw all', 'poll'], '1 3 4'],
])('%j shows %s', async (names, expected) => {
  const opened = open()
  await pass()
  for (const name of names) {
    await steps[name](opened)
    await pass()
  }
  const { teasers, hasNewDataAvailable, error } = opened.result.current
  const shown = teasers.map(({ title }) => title).join(' ')
  expect(shown + (hasNewDataAvailable ? ' + new' : '') + (error ? `, ${error}` : '')).toBe(expected)
})

it.each([
  ['a later page', ['5', '6', '7'], false, '1 2 3 4 8 9'],
  ['the first page, which nobody has asked for before,', ['1', '2', '3', '4'], true, '5 6 7'],
])('goes on where %s brings only Top Stories, which are left out', async (_, atHome, lazy, shown) => {
  topStories = atHome
  const opened = open({ lazy })
  await pass()
  await steps.next(opened)
  await pass()
  expect(opened.result.current.teasers.map(({ title }) => title).join(' ')).toBe(shown)
})

it('shows at once what comes after an empty first page', async () => {
  const stories = local.splice(0)
  const { result } = open()
  await pass()
  expect(result.current.teasers).toEqual([])
  local.push(...stories)
  await steps.poll()
  expect(result.current.teasers).toHaveLength(3)
  expect(result.current.hasNewDataAvailable).toBe(false)
})

it('waits for the first call when it is lazy', async () => {
  const opened = open({ lazy: true, pollingInterval: 0, excludeHomeTeasers: false })
  await pass()
  expect(requests).toEqual([])
  await steps.next(opened)
  await pass()
  expect(opened.result.current.teasers).toHaveLength(4)
  await steps.next(opened)
  await pass()
  expect(opened.result.current.teasers).toHaveLength(7)
  expect(requests).toEqual(['first', '4'])
})

it('sends nothing without a content service', async () => {
  serveOnly({ baseUrl: '' })
  const opened = open()
  await pass()
  expect(opened.result.current).toMatchObject({ teasers: [], isLoading: false, error: null })
  await steps.next(opened)
  await pass()
  expect(opened.result.current.error).toBe('Missing base URL')
  expect(requests).toEqual([])
})
