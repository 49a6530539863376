/*
 * Takes the introduction through being shown, covered, uncovered and left, by rerendering one
 * mounted tree with new props. The order of the steps matters, as each builds on the state that
 * the previous one left in the component and the store.
 */
import { act, render, screen } from '@testing-library/react'
import { Provider } from 'react-redux'
import { useHidePrompts, usePromptTurns } from '@/components/kit/prompts'
import { selectStoryShortsOnboardingSeen } from '@/data/settings'
import { store } from '@/data/store'
import { analyticsSdk } from '@/platform/analytics'
import { StoryShortsOverlay } from '.'

// In a browser, the real overlay fades out. This mock disappears immediately.
jest.mock('./ShortsOnboardOverlay', () => ({
  ShortsOnboardOverlay: ({ visible }: { visible: boolean }) => visible && 'Swipe Up',
}))

type ScreenProps = { isFocused?: boolean; isCovered?: boolean }

function Shorts({ isFocused = true, isCovered = false }: ScreenProps) {
  usePromptTurns('Shorts')
  useHidePrompts(isCovered)
  return <StoryShortsOverlay isFocused={isFocused}>{null}</StoryShortsOverlay>
}

it('the introduction returns after a consent form has covered it, and ends when the reader leaves the screen', async () => {
  jest.useFakeTimers()
  const sent = jest.spyOn(analyticsSdk, 'logEvent')
  const app = (props: ScreenProps) => (
    <Provider store={store}>
      <Shorts {...props} />
    </Provider>
  )
  const { rerender } = render(app({}))
  // Advancing the timers inside `act` lets pending timers, promises and the renders they cause
  // finish before the text is looked up.
  const show = async (props: ScreenProps) => {
    rerender(app(props))
    await act(() => jest.advanceTimersByTimeAsync(1000))
    return screen.queryByText('Swipe Up') !== null
  }
  expect(await show({})).toBe(true)
  expect(await show({ isCovered: true })).toBe(false)
  expect(await show({})).toBe(true)
  // Being covered doesn't count as seen: the screen kept its focus, so `end` hasn't run.
  expect(selectStoryShortsOnboardingSeen(store.getState())).toBe(false)

  // Losing focus runs the effect's cleanup, which ends the introduction as abandoned and stores
  // that it was seen.
  expect(await show({ isFocused: false })).toBe(false)
  expect(selectStoryShortsOnboardingSeen(store.getState())).toBe(true)
  // Two appearances give one `tooltip_viewed`, because `isOpen` stays true while the introduction
  // is covered.
  expect(sent.mock.calls.map(([name]) => name)).toEqual(['tooltip_viewed', 'tooltip_dismissed'])
})
