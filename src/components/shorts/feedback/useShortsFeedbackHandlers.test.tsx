/*
 * Checks that of two answers given in quick succession, the first one counts.
 */
import { act, renderHook } from '@testing-library/react'
import { Provider } from 'react-redux'
import { selectStoryShortsFeedbackChoice } from '@/data/settings'
import { store } from '@/data/store'
import { LocalStorageWrapper } from '@/platform/keyValueStore'
import { useShortsFeedbackHandlers } from './useShortsFeedbackHandlers'

it('keeps an answer when the reader swipes on before it is stored', async () => {
  const writes: (() => void)[] = []
  // Each write stays pending until its resolver in `writes` is called, so the swipe arrives while
  // the first answer is still being stored.
  jest
    .spyOn(LocalStorageWrapper, 'set')
    .mockImplementation(() => new Promise<void>((resolve) => writes.push(resolve)))
  const { result } = renderHook(useShortsFeedbackHandlers, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  })
  await act(async () => {
    void result.current.onKeepUsingShorts()
    void result.current.onAskMeLater('swipe')
  })
  // Lets the pending writes finish before the choice is read.
  await act(async () => writes.forEach((finish) => finish()))
  expect(selectStoryShortsFeedbackChoice(store.getState())).toBe('keep')
})
