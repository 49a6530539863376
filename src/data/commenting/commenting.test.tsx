/*
 * Checks the comment counts that components read from the app's store. Opening a story that a
 * component shows starts a request, which stays pending until the test answers it through
 * `requests`, so that responses can arrive late. The store keeps its state between tests, so each
 * test uses its own story ids.
 */
import { act, renderHook } from '@testing-library/react'
import type { PropsWithChildren } from 'react'
import { Provider } from 'react-redux'
import { selectSpotImSpotId } from '@/config'
import { store } from '../store'
import { setActiveStory } from '../story'
import { CommentingStatus, useCommentsCount } from '.'

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>

/** Functions that respond to the pending requests, by story id. The argument is the story's number of comments. */
const requests: Record<string, (comments: number) => void> = {}
const fetchMock = jest.fn(
  (url: string) =>
    new Promise<Response>((resolve) => {
      const story = new URL(url).searchParams.get('posts_ids')!
      // Replies count as well, so an answer of 4 comments gives a total of 5. A repeated request
      // for a story replaces the function of the earlier one.
      requests[story] = (comments) =>
        resolve(
          new Response(
            JSON.stringify({ counts: { [`${selectSpotImSpotId()}_${story}`]: { comments, replies: 1 } } }),
          ),
        )
    }),
)

beforeEach(() => {
  global.fetch = fetchMock.mockClear() as unknown as typeof fetch
})

const openStory = (at: string) => act(async () => store.dispatch(setActiveStory(at)))

test('components share one request, and a late response does not change another story', async () => {
  const { result } = renderHook(useCommentsCount, { wrapper, initialProps: 'first' })
  renderHook(useCommentsCount, { wrapper, initialProps: 'first' })
  expect(result.current).toEqual({ numComments: '0', numCommentsStatus: CommentingStatus.idle })
  expect(fetchMock).not.toHaveBeenCalled()

  await openStory('first')
  // Two components show this story, but the slice refuses a second request for a story while the
  // first is pending.
  expect(fetchMock).toHaveBeenCalledTimes(1)
  const { result: second } = renderHook(useCommentsCount, { wrapper, initialProps: 'second' })
  await openStory('second')
  expect(fetchMock).toHaveBeenCalledTimes(2)

  await act(async () => requests.first!(70))
  // The late count is stored under the id of `first`. The status stays pending, because `second`
  // is the story in the latest request.
  expect(second.current).toEqual({ numComments: '0', numCommentsStatus: CommentingStatus.pending })
  await act(async () => requests.second!(4))
  expect(second.current).toEqual({ numComments: '5', numCommentsStatus: CommentingStatus.succeeded })
})

test('a story keeps its count while another story covers it, and while the count reloads', async () => {
  const { result } = renderHook(useCommentsCount, { wrapper, initialProps: 'lower' })
  await openStory('lower')
  await act(async () => requests.lower!(11))
  await openStory('upper')
  expect(result.current.numComments).toBe('12')
  await openStory('lower')
  // Starting a request changes only the status and the requested story, so the old count stays
  // until the new one arrives.
  expect(result.current.numComments).toBe('12')
  await act(async () => requests.lower!(12))
  expect(result.current.numComments).toBe('13')
})
