import { act, renderHook } from '@testing-library/react'
import type { PropsWithChildren } from 'react'
import { Provider } from 'react-redux'
import { selectSpotImSpotId } from '@/config'
import { store } from '../store'
import { setActiveStory } from '../story'
import { CommentingStatus, useCommentsCount } from '.'

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>

/** The requests by story; the test answers them. */
const requests: Record<string, (comments: number) => void> = {}
const ask = jest.fn(
  (url: string) =>
    new Promise<Response>((resolve) => {
      const story = new URL(url).searchParams.get('posts_ids')!
      requests[story] = (comments) =>
        resolve(
          new Response(
            JSON.stringify({ counts: { [`${selectSpotImSpotId()}_${story}`]: { comments, replies: 1 } } }),
          ),
        )
    }),
)

test('all who show the count share one request, and the story that was left does not answer', async () => {
  global.fetch = ask as unknown as typeof fetch
  const { result } = renderHook(useCommentsCount, { wrapper })
  renderHook(useCommentsCount, { wrapper })
  expect(result.current).toEqual({ numComments: '0', numCommentsStatus: CommentingStatus.idle })
  expect(ask).not.toHaveBeenCalled()

  await act(async () => store.dispatch(setActiveStory('first')))
  expect(ask).toHaveBeenCalledTimes(1)
  await act(async () => store.dispatch(setActiveStory('second')))
  expect(ask).toHaveBeenCalledTimes(2)

  await act(async () => requests.second!(4))
  expect(result.current).toEqual({ numComments: '5', numCommentsStatus: CommentingStatus.succeeded })
  await act(async () => requests.first!(70))
  expect(result.current.numComments).toBe('5')

  await act(async () => store.dispatch(setActiveStory('first')))
  expect(result.current.numComments).toBe('0')
})
