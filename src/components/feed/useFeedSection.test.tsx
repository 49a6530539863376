/*
 * Runs the hook with the real store against a fake `fetch` that plays back a script. Each test
 * fills `answers` before it opens a section; each request takes the next entry, and `whenDone`
 * waits until `unanswered` is back to 0. The tests then compare the section's state, the titles in
 * the store and the calls to the mocked message functions. They share one store, so each test
 * opens sections with titles that no other test uses.
 */
import { act, renderHook, waitFor } from '@testing-library/react'
import type { PropsWithChildren } from 'react'
import { Provider } from 'react-redux'
import { hideSnackBar, showLoadingFailure } from '@/components/kit/snackBar'
import { selectFormattedTeasers, TeaserType } from '@/data/feeds'
import { retryEvents } from '@/data/connection/retryEvents'
import { store } from '@/data/store'
import { serveOnly } from '@/platform/flags/fakeFlags'
import { simulator } from '@/platform/simulator.web'
import { useFeedSection } from './useFeedSection'
import { FeedListStates } from './useFeedlistState'

jest.mock('@/platform/flags', () => jest.requireActual('@/platform/flags/fakeFlags'))
/**
 * Jest moves `jest.mock` calls above the other statements, and lets their factories use outer
 * variables only if the names start with `mock`.
 */
let mockIsInFront = true
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => mockIsInFront,
}))

jest.mock('@/components/kit/snackBar', () => ({
  showLoadingFailure: jest.fn(),
  hideSnackBar: jest.fn(),
}))

/**
 * First pages and refreshes answer with an array of groups, later pages with an object that has
 * `data`.
 */
const FIRST = [{ title: 'Music', teasers: [{ uuid: 'first', storyUuid: 's1', title: 'First' }] }]
/** This teaser links to another page, not to a story. */
const SECOND = { data: [{ uuid: 'second', url: '/watch', title: 'Second' }] }
const NOTHING = { data: [] }

/**
 * An object is sent as a successful JSON response, a number is the status of an empty error
 * response, and 'offline' makes `fetch` reject without a response.
 */
let answers: (object | number | 'offline')[]
let requests: string[]
let unanswered = 0
beforeEach(() => {
  requests = []
  showFailure.mockReset().mockReturnValue(BAR)
  jest.mocked(hideSnackBar).mockReset()
  jest.spyOn(console, 'error').mockImplementation(() => {})
  global.fetch = async (url) => {
    requests.push(String(url))
    // Taken before the wait, so answers follow the order in which requests start, not the order in
    // which they end.
    const answer = answers.shift()
    unanswered += 1
    await new Promise((resolve) => setTimeout(resolve))
    unanswered -= 1
    if (answer === 'offline') throw new TypeError('Failed to fetch')
    if (typeof answer === 'number') return new Response('{}', { status: answer })
    return new Response(JSON.stringify(answer))
  }
})

const showFailure = jest.fn()
const BAR = { message: '', closeText: '', prefixLabel: '' }

async function openSection(title: string, { isTopic = true } = {}) {
  // Created once, outside the render callback. The hook's callbacks and effects depend on this
  // object, so a new one at each render would rebuild the list each time.
  const feed = { sectionConfig: { title, section: `/${title}`, path: `/news/${title}` } }
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>
  const { result, rerender } = renderHook(() => useFeedSection(feed, isTopic ? showFailure : undefined), {
    wrapper,
  })
  await waitFor(() => expect(result.current.state).not.toBe(FeedListStates.loading))
  const shown = () =>
    selectFormattedTeasers(store.getState(), feed.sectionConfig.section).flatMap((item) =>
      'title' in item ? item.title : [],
    )
  return { section: result, shown, rerender }
}

/** Runs an action and waits for all responses, including the responses to follow-up requests. */
const whenDone = (step: () => unknown) =>
  act(async () => {
    step()
    do await new Promise((resolve) => setTimeout(resolve))
    while (unanswered > 0)
  })

it('shows an error instead of the list when the first page fails, and can load the page again', async () => {
  answers = [500, 'offline', FIRST]
  const { section, shown } = await openSection('art')
  expect(section.current.state).toBe(FeedListStates.error)
  await whenDone(() => section.current.load())
  expect(section.current.state).toBe(FeedListStates.error)
  // A failed first page is visible as the error state, so `fetchPage` shows no message for
  // `isInit` pages.
  expect(showFailure).not.toHaveBeenCalled()

  await whenDone(() => section.current.load())
  expect(section.current.state).toBe(FeedListStates.ready)
  expect(shown()).toEqual(['First'])
})

it('loads a missing first page when the network returns, and later shows that page without a network', async () => {
  answers = ['offline', FIRST, 'offline']
  const { section } = await openSection('film')
  expect(section.current.state).toBe(FeedListStates.error)
  // A successful request tells `retryEvents` that the network is back, and the hook then loads the
  // page by itself.
  await whenDone(() => retryEvents.trackRequest(true, '/live'))
  expect(section.current.state).toBe(FeedListStates.ready)
  expect(requests).toHaveLength(2)

  // The store still has the story from the first visit, so the failed third request ends in
  // `ready` instead of `error`.
  const again = await openSection('film')
  expect([again.section.current.state, again.shown()]).toEqual([FeedListStates.ready, ['First']])
})

it('keeps the stories when a later page fails, and shows the failure once unless the reader retries', async () => {
  answers = [FIRST, 503, 503, 'offline', SECOND, NOTHING]
  const { section, shown } = await openSection('music')
  const loadNext = () => whenDone(() => section.current.paging.loadNext())
  await loadNext()
  await loadNext()
  expect(showFailure.mock.calls).toEqual([[true, expect.any(Function), expect.any(Function)]])
  // Argument 1 is `retry`. It counts as requested by the reader, so its failure is shown although
  // the section has already failed. 'offline' gives no error code, hence `false`.
  await whenDone(showFailure.mock.lastCall![1])
  expect(showFailure.mock.calls.slice(1)).toEqual([[false, expect.any(Function), expect.any(Function)]])
  expect([section.current.state, shown()]).toEqual([FeedListStates.ready, ['First']])

  await loadNext()
  expect(shown()).toEqual(['First', 'Second'])
  await loadNext()
  // The end is known by now, so this call sends nothing. The six requests are one first page, two
  // failures, one failed retry and two later pages.
  await loadNext()
  expect(section.current.isEndReached).toBe(true)
  expect(requests).toHaveLength(6)
})

it('shows failed refreshes in a row once in a section, but each time in a topic', async () => {
  answers = [FIRST, 500, 500, FIRST, 500]
  const { section } = await openSection('theatre', { isTopic: false })
  const refresh = () => whenDone(() => section.current.refresh())
  await refresh()
  await refresh()
  expect(showLoadingFailure).toHaveBeenCalledTimes(1)
  expect(hideSnackBar).not.toHaveBeenCalled()
  await refresh()
  // The successful refresh clears the failure, which hides the bar and lets the next failure show
  // a new one.
  expect(hideSnackBar).toHaveBeenCalledTimes(1)
  await refresh()
  expect(showLoadingFailure).toHaveBeenCalledTimes(2)

  answers = [FIRST, 'offline', 'offline']
  const topic = await openSection('dance')
  await whenDone(() => topic.section.current.refresh())
  await whenDone(() => topic.section.current.refresh())
  expect(showFailure).toHaveBeenCalledTimes(2)
})

it('adds the rows that are enabled while the list is visible', async () => {
  answers = [FIRST]
  await openSection('food')
  const types = () => selectFormattedTeasers(store.getState(), '/food').map(({ teaserType }) => teaserType)
  expect(types()).toEqual([TeaserType.Teaser])
  // With these values, an ad follows the first story. The list is rebuilt from the stories in the
  // store, without another request.
  act(() => serveOnly({ teaserConfig: { adInterval: 0, adStartOffset: 1 } }))
  expect(types()).toEqual([TeaserType.Teaser, TeaserType.DfpAd])
})

it('hides the message about the connection when the network returns', async () => {
  answers = [FIRST, 'offline']
  const { section } = await openSection('sports')
  await whenDone(() => section.current.refresh())
  expect(showFailure).toHaveBeenCalledTimes(1)
  act(() => simulator.send('appState', 'background'))
  act(() => simulator.send('appState', 'active'))
  expect(hideSnackBar).not.toHaveBeenCalled()
  // Move the clock by a minute. An earlier test has simulated the network's return too, and `retryEvents` can ignore a
  // second return within a minute.
  const aMinuteLater = performance.now() + 60_000
  jest.spyOn(performance, 'now').mockReturnValue(aMinuteLater)
  act(() => retryEvents.trackRequest(true, '/live'))
  expect(hideSnackBar).toHaveBeenCalledWith(BAR)
})

it('shows a failure again when the reader returns to the section, unless they had closed the message', async () => {
  answers = [FIRST, 'offline']
  const { section, rerender } = await openSection('chess')
  await whenDone(() => section.current.refresh())
  const leaveAndReturn = () => {
    // The loop assigns the outer variable itself: the section first loses the focus, then gets it
    // back.
    for (mockIsInFront of [false, true]) rerender()
  }
  leaveAndReturn()
  expect(showFailure).toHaveBeenCalledTimes(2)
  // Argument 2 is `onClose`. It marks the failure as closed but keeps it, so a return finds
  // nothing to show.
  act(() => void showFailure.mock.lastCall![2]())
  leaveAndReturn()
  expect(showFailure).toHaveBeenCalledTimes(2)
})

it('refreshes after the page that is still loading', async () => {
  answers = [FIRST, SECOND, [{ teasers: [{ uuid: 'third', storyUuid: 's3', title: 'Third' }] }]]
  const { section, shown } = await openSection('opera')
  await whenDone(() => {
    // The next page must start first. The refresh is then turned down without reaching `fetch`,
    // kept as `pendingPage` and repeated once the page has arrived, which makes three requests in
    // all.
    section.current.paging.loadNext()
    void section.current.refresh()
  })
  expect(shown()).toEqual(['Third'])
  expect(requests).toHaveLength(3)
})
