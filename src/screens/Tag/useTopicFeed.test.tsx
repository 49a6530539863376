/*
 * Runs the real hook and the real store against a scripted `fetch`, so that only the service, the
 * snack bar and the focus event are simulated. Each test lists its answers before it opens a
 * topic, then drives the hook step by step and compares the state, the titles in the store and the
 * last snack bar. Nothing resets the store between tests, so each test opens a topic of its own.
 */
import { act, renderHook, waitFor } from '@testing-library/react'
import type { PropsWithChildren } from 'react'
import { Provider } from 'react-redux'
import { showSnackBar } from '@/components/kit/snackBar'
import { selectFormattedTeasers } from '@/data/feeds'
import { store } from '@/data/store'
import { linkToNetworkSettings } from '@/platform/systemSettings'
import { getTopicSection } from './topicSection'
import { useTopicFeed } from './useTopicFeed'

jest.mock('@/components/kit/snackBar', () => ({ showSnackBar: jest.fn(), hideSnackBar: jest.fn() }))
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // No navigator surrounds the hook here, so mounting counts as gaining focus and unmounting as
  // losing it.
  useFocusEffect: (effect: () => void) => jest.requireActual('react').useEffect(effect, [effect]),
}))

/**
 * The first page arrives as titled groups of teasers, later pages as a flat list under `data`.
 */
const FIRST = [{ title: 'Music', teasers: [{ uuid: 'first', storyUuid: 's1', title: 'First' }] }]
const SECOND = { data: [{ uuid: 'second', storyUuid: 's2', title: 'Second' }] }
const NOTHING = { data: [] }

let answers: (object | number | 'offline')[]
let requests: string[]
beforeEach(() => {
  requests = []
  // The tests count the snack bars, so calls from an earlier test must be gone.
  jest.mocked(showSnackBar).mockReset()
  jest.spyOn(console, 'error').mockImplementation(() => {})
  global.fetch = async (url) => {
    requests.push(String(url))
    // Taken before the wait, so that answers follow the order in which requests start. A number
    // becomes an HTTP status, "offline" a rejection without any response.
    const answer = answers.shift()
    await new Promise((resolve) => setTimeout(resolve))
    if (answer === 'offline') throw new TypeError('Failed to fetch')
    if (typeof answer === 'number') return new Response('{}', { status: answer })
    return new Response(JSON.stringify(answer))
  }
})

async function openTopic(title: string) {
  // Created once, outside the render callback. A new object on each render would rerun the hook's
  // focus effect, whose cleanup marks the reader as returned and thereby hides the error.
  const feed = { sectionConfig: getTopicSection(title) }
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>
  const { result } = renderHook(() => useTopicFeed(feed), { wrapper })
  await waitFor(() => expect(result.current.hasLoaded || result.current.isInError).toBe(true))
  const shown = () =>
    selectFormattedTeasers(store.getState(), feed.sectionConfig.section).flatMap((item) =>
      'title' in item ? item.title : [],
    )
  return { topic: result, shown }
}

/** Does something in the topic and waits for what it asks of the service. */
const whenDone = (step: () => unknown) =>
  act(async () => {
    step()
    // Outlasts the zero-length timer in `fetch`, and stays inside `act` so that React applies the
    // resulting updates before the next check.
    await new Promise((resolve) => setTimeout(resolve, 20))
  })

const lastBar = () => jest.mocked(showSnackBar).mock.lastCall![0]

it('tells of a first page that fails in place of the list, and asks for it again', async () => {
  answers = [500, 'offline', FIRST]
  const { topic, shown } = await openTopic('R&B')
  expect(topic.current.isInError).toBe(true)
  await whenDone(() => topic.current.retry())
  expect(topic.current.isInError).toBe(true)
  // A failed first page has its own error state in place of the list, so a snack bar would report
  // it twice.
  expect(showSnackBar).not.toHaveBeenCalled()

  await whenDone(() => topic.current.retry())
  expect(topic.current.isInError).toBe(false)
  expect(shown()).toEqual(['First'])
  // The set reduces the requests to one entry, which proves that the first try and both retries
  // ask for the same encoded path.
  expect(new Set(requests)).toEqual(new Set([expect.stringMatching(/\/teaserdata\/\w+\/topic\/R%26B\/$/)]))
})

it('keeps the stories when a later page fails, and offers what may help', async () => {
  answers = [FIRST, 503, 503, 'offline', SECOND, NOTHING]
  const { topic, shown } = await openTopic('Music')
  await whenDone(() => topic.current.loadNext())
  expect(lastBar()).toMatchObject({ message: 'loadingError', closeText: 'retryCloseButton' })
  await whenDone(() => topic.current.loadNext())
  // The second 503 comes while the feed is already marked as failed, and scrolling caused it, so
  // the reader is not told again.
  expect(showSnackBar).toHaveBeenCalledTimes(1)
  // Pressing retry counts as asking for the page, so this failure does show a bar, now for the
  // lost connection.
  await whenDone(() => lastBar().closeCallback!())
  expect(lastBar()).toMatchObject({
    message: 'connectionError',
    closeText: 'settingsCloseButton',
    closeCallback: linkToNetworkSettings,
  })
  expect([topic.current.isInError, shown()]).toEqual([false, ['First']])

  await whenDone(() => topic.current.loadNext())
  expect(shown()).toEqual(['First', 'Second'])
  await whenDone(() => topic.current.loadNext())
  await whenDone(() => topic.current.loadNext())
  expect(topic.current.isEndReached).toBe(true)
  // Opening the topic, five calls of `loadNext` and one retry make seven steps, but the last finds
  // the end reached and sends nothing.
  expect(requests).toHaveLength(6)
})
