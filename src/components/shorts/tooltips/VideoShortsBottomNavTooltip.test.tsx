/*
 * Runs the tooltip of the video shorts tab against the app's store with fake timers, to check how
 * long it stays and when it is stored as seen. Both tests use the same store, so state left by one
 * reaches the next.
 */
import { act, render, screen } from '@testing-library/react'
import { Provider } from 'react-redux'
import { usePromptTurns } from '@/components/kit/prompts'
import { setBottomTabBarHeight } from '@/data/app'
import { selectVideoShortsBottomNavTooltipSeen, setVideoShortsBottomNavTooltipSeen } from '@/data/settings'
import { store } from '@/data/store'
import { serveOnly } from '@/platform/flags/fakeFlags'
import { simulator } from '@/platform/simulator.web'
import { VideoShortsBottomNavTooltip } from '.'

jest.mock('@/platform/flags', () => jest.requireActual('@/platform/flags/fakeFlags'))
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}))

function Tabs() {
  usePromptTurns('Newsfeed')
  return <VideoShortsBottomNavTooltip />
}

const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))
const isShown = () => screen.queryByTestId('video-shorts-bottom-nav-tooltip') !== null

const openTabs = () =>
  render(<Tabs />, { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> })

beforeEach(() => {
  jest.useFakeTimers()
  serveOnly({
    ffShowVideoShortsTab: true,
    bottomNavBar: [{ name: 'Clips', screenID: 'VideoShorts', slug: 'clips' }],
  })
})

it('stays for five seconds, even if the alerts fail to load again', async () => {
  // Each request fails after 500 ms, so the alerts never load.
  const ask = jest.fn(
    () => new Promise((_, reject) => setTimeout(reject, 500, new TypeError('Failed to fetch'))),
  )
  global.fetch = ask as unknown as typeof fetch
  openTabs()
  await wait(7000)
  const asked = ask.mock.calls.length
  // The tooltip needs a tab bar height above 0 to be due, so its delay of 1000 ms starts here.
  act(() => void store.dispatch(setBottomTabBarHeight(60)))
  await wait(1000)
  expect(isShown()).toBe(true)
  // Leads to 5900 ms after the height was set: 1000 ms of delay and 4900 of the 5000 ms on screen.
  // The next 200 ms pass the limit at 6000.
  await wait(4900)
  // Proves that a request was repeated in the meantime; otherwise the test would not cover a
  // reload.
  expect(ask.mock.calls.length).toBeGreaterThan(asked)
  expect(isShown()).toBe(true)
  await wait(200)
  expect(isShown()).toBe(false)
})

it('counts as seen when the reader leaves the app while it is visible', async () => {
  act(() => void store.dispatch(setBottomTabBarHeight(60)))
  // The end of the tooltip in the test above stores it as seen, which would keep it hidden here.
  await act(() => store.dispatch(setVideoShortsBottomNavTooltipSeen(false)))
  openTabs()
  await wait(1000)
  expect(isShown()).toBe(true)
  await act(async () => simulator.send('appState', 'background'))
  expect(selectVideoShortsBottomNavTooltipSeen(store.getState())).toBe(true)
})
