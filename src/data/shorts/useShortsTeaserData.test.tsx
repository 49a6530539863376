/*
 * Runs `useShortsTeaserData` against a mocked server and compares the resulting items by title.
 * `answer` builds the responses from `topStories` and `local`, which a test can change before it
 * calls `open`. Time is faked, so loading, retries and timers advance only through `settle` or an
 * explicit step. `pagesAsked` counts the requests for later pages, which shows how far a search
 * for the first story went.
 */
import { configureStore } from '@reduxjs/toolkit'
import { act, renderHook } from '@testing-library/react'
import type { PropsWithChildren } from 'react'
import { Provider } from 'react-redux'
import { serveOnly } from '@/platform/flags/fakeFlags'
import { isTeaser, TeaserType, type RemoteTeaser } from '../feeds'
import { quillmarkApi } from '../quillmarkApi'
import { rootReducer } from '../rootReducer'
import { setStoryShortsFeedbackAskMeLaterTimestamp, setStoryShortsFeedbackChoice } from '../settings'
import { useShortsTeaserData, type ShortsSource } from '.'

jest.mock('@/platform/flags', () => jest.requireActual('@/platform/flags/fakeFlags'))

/**
 * Numbers start at 1: `names('T', 3)` gives T1, T2 and T3.
 */
const names = (prefix: string, count: number) =>
  Array.from({ length: count }, (_, at) => `${prefix}${at + 1}`)

/** Mocked stories of the Top Stories and of the local news, newest first. */
let topStories: string[]
let local: string[]
let pagesAsked: number

const toTeaser = (name: string) =>
  ({ uuid: `teaser ${name}`, storyUuid: name, url: `/${name}`, title: name }) as RemoteTeaser

/**
 * A first page has at most 20 local stories and does not count in `pagesAsked`. Any other path
 * gives `false`, which the mocked `fetch` turns into a 404.
 */
function answer(url: string) {
  const { pathname, searchParams } = new URL(url)
  if (pathname.includes('/moreteaserdata/')) {
    pagesAsked += 1
    const offset = Number(searchParams.get('offset'))
    return { data: local.slice(offset, offset + Number(searchParams.get('limit'))).map(toTeaser) }
  }
  if (pathname.endsWith('/kpal/')) return [{ teasers: topStories.map(toTeaser) }]
  return pathname.includes('/news/local') && [{ teasers: local.slice(0, 20).map(toTeaser) }]
}

/**
 * Each call creates its own store, so no settings or loaded pages carry over in memory.
 */
async function open(source?: ShortsSource) {
  const store = configureStore({
    reducer: rootReducer,
    middleware: (defaults) => defaults({ immutableCheck: false }).concat(quillmarkApi.middleware),
  })
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>
  const { result } = renderHook(() => useShortsTeaserData(source), { wrapper })
  await settle()
  return { store, result }
}

/**
 * Three seconds are shorter than the polling interval of 30 seconds, so settling after `open` does
 * not yet trigger a check for newer stories.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(3000))

type Result = Awaited<ReturnType<typeof open>>['result']
const shown = ({ current }: Result) =>
  current.feedItems.map((item) => (isTeaser(item) ? item.title : TeaserType[item.teaserType]))

let day = 0
beforeEach(() => {
  // First pages are cached for some seconds. A new date ensures that no test uses the previous test's pages.
  jest.useFakeTimers({ now: new Date(2030, 0, ++day) })
  localStorage.clear()
  serveOnly({ defaultShowWeatherWidget: false })
  topStories = names('T', 5)
  // T2 is also a Top Story, so it shows whether duplicates are removed. Where it is hidden, the
  // index of a story equals its number: L1 is at 0, M1 at 1 and M25 at 25.
  local = ['L1', 'T2', ...names('M', 70)]
  pagesAsked = 0
  global.fetch = async (input) => {
    const body = answer(input instanceof Request ? input.url : String(input))
    return new Response(JSON.stringify(body), { status: body ? 200 : 404 })
  }
})
afterEach(() => jest.useRealTimers())

it('puts ads and the feedback card among the Top Stories, and appends the local news without duplicates', async () => {
  const { result } = await open()
  expect(shown(result)).toEqual(['T1', 'T2', 'T3', 'DfpAd', 'T4', 'T5', 'ShortsFeedback'])
  await act(() => result.current.fetchMore())
  await settle()
  const list = shown(result)
  // The feedback card stood last at index 6 while the list was short. With the local news it moves
  // to index 9, after seven stories and two ads. T2 is missing between L1 and M1, because it is
  // already among the Top Stories.
  expect(list.slice(4, 11)).toEqual(['T4', 'T5', 'L1', 'DfpAd', 'M1', 'ShortsFeedback', 'M2'])
})

// The last column is the expected number of later pages. T2 is found although it is a Top Story,
// because the hook keeps the story it has to start at. For the removed story, the search goes on
// until the list stops growing, and then falls back to index 3.
it.each([
  ['a story of the first page', { initialStoryUuid: 'M3' }, 'M3', 0],
  ['a Top Story', { initialStoryUuid: 'T2' }, 'T2', 0],
  ['a story two pages on', { initialStoryUuid: 'M40' }, 'M40', 2],
  ['a position on the next page', { initialIndex: 25 }, 'M25', 1],
  ['the given position if its story was removed', { initialStoryUuid: 'gone', initialIndex: 3 }, 'M3', 4],
])('starts at %s', async (_, target, first, pages) => {
  const { result } = await open({ section: '/local', ...target })
  expect(shown(result)[0]).toBe(first)
  expect(pagesAsked).toBe(pages)
})

it('starts at the chosen story even if the stories load only after a retry', async () => {
  const stories = local
  local = []
  const { result } = await open({ section: '/local', initialStoryUuid: 'M3' })
  // The search ends after one request that leaves the list empty, so the hook reports no loading
  // and waits. The start is still undefined, which lets M3 be found after the retry.
  expect(result.current).toMatchObject({ feedItems: [], isLoading: false })
  local = stories
  act(() => result.current.retry())
  await settle()
  expect(shown(result)[0]).toBe('M3')
})

it('leaves out only the story that the reader has open', async () => {
  const { result } = await open({ section: '/local', excludeStoryUuid: 'M2' })
  // T2 is absent for another reason: a section's list hides the Top Stories.
  expect(shown(result).slice(0, 5)).toEqual(['L1', 'M1', 'M3', 'DfpAd', 'M4'])
})

it('shows no ads or special pages without stories, so that the retry button has room', async () => {
  topStories = []
  serveOnly({
    ffEnableCustomTeaser: true,
    customTeaserConfig: { imageUri: 'https://a.example/a.png', webUrl: 'https://a.example' },
  })
  expect(shown((await open()).result)).toEqual([])
})

it('asks for feedback again three days after "later", and immediately if that date is in the future', async () => {
  const { store, result } = await open()
  const answerAt = (time: number) =>
    act(() => store.dispatch(setStoryShortsFeedbackAskMeLaterTimestamp(time)))
  await act(() => store.dispatch(setStoryShortsFeedbackChoice('ask_me_later')))
  // This is ten seconds short of three days ago, so the card becomes due during the 11 seconds
  // below. Nothing is dispatched in that time, so the hook has to update by itself.
  await answerAt(Date.now() - 72 * 60 * 60_000 + 10_000)
  expect(shown(result)).not.toContain('ShortsFeedback')
  await act(() => jest.advanceTimersByTimeAsync(11_000))
  expect(shown(result)).toContain('ShortsFeedback')

  await answerAt(Date.now())
  expect(shown(result)).not.toContain('ShortsFeedback')
  await answerAt(Date.now() + 365 * 24 * 60 * 60_000)
  expect(shown(result)).toContain('ShortsFeedback')
})
