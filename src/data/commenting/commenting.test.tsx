import { NavigationRouteContext } from '@react-navigation/native'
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

beforeEach(() => {
  global.fetch = ask.mockClear() as unknown as typeof fetch
})

test('all who show the count share one request, and the story that was left does not answer', async () => {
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

  await act(async () => store.dispatch(setActiveStory('third')))
  expect(result.current.numComments).toBe('0')
})

test('a story keeps its number below another one, and while that is asked for anew', async () => {
  const inScreen = ({ children }: PropsWithChildren) => (
    <NavigationRouteContext value={{ key: 'a', name: 'Story', params: { uuid: 'lower' } }}>
      {wrapper({ children })}
    </NavigationRouteContext>
  )
  const { result } = renderHook(useCommentsCount, { wrapper: inScreen })
  const shown = async (step: () => unknown) => {
    await act(async () => step())
    return result.current.numComments
  }
  expect(await shown(() => store.dispatch(setActiveStory('lower')))).toBe('0')
  expect(await shown(() => requests.lower!(11))).toBe('12')
  expect(await shown(() => store.dispatch(setActiveStory('upper')))).toBe('12')
  expect(await shown(() => requests.upper!(2))).toBe('12')
  expect(await shown(() => store.dispatch(setActiveStory('lower')))).toBe('12')
  expect(await shown(() => requests.lower!(12))).toBe('13')
})
