/*
 * Checks when the invitation appears, using the real store and a stored launch count; only the
 * screen's focus is mocked. `open` prepares the launch count and the settings, renders the hook,
 * and lets the delay pass on fake timers. Its result stays live, so a test can change the settings
 * afterwards and read the new value.
 */
import { act, renderHook } from '@testing-library/react'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { usePromptTurns } from '@/components/kit/prompts'
import { setNotificationSettings, type StoredSettings } from '@/data/notifications'
import { store } from '@/data/store'
import { stored } from '@/data/stored'
import { useShouldShowOptInCard } from './useShouldShowOptInCard'

// The hook is rendered without a navigator, so its focus has to be supplied here.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}))

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>

/**
 * Starting point of each case: notifications declined, and the card never dismissed. The cases
 * share one store, so all four fields are written each time to replace what an earlier case left.
 */
const DECLINED: StoredSettings = {
  hasRequestedPermissions: true,
  OSPermissions: false,
  optInCardDismissedCount: 0,
  optInCardDismissedAt: 0,
}

async function open(launch: number, settings: StoredSettings) {
  // Has to be stored before rendering, because the hook reads the count only once, when it mounts.
  await stored.APP_LAUNCH_COUNT.set(launch)
  await store.dispatch(setNotificationSettings({ ...DECLINED, ...settings }))
  const useInvitation = () => {
    usePromptTurns('Newsfeed')
    return useShouldShowOptInCard()
  }
  const { result } = renderHook(useInvitation, { wrapper })
  // Lets the hook read the launch count.
  await act(() => jest.advanceTimersByTimeAsync(0))
  // No card may appear in the first 4900 ms, even in cases that expect one. The next 200 ms bring
  // the total to 5100, when a card that is due must be visible.
  await act(() => jest.advanceTimersByTimeAsync(4900))
  expect(result.current).toBe(false)
  await act(() => jest.advanceTimersByTimeAsync(200))
  return result
}

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

// After a dismissal at launch 4, the card is due when the launch count minus 4 equals `interval -
// 1`. Only launch 13 gives the expected 9; launches 12 and 14 give 8 and 10. The last case also
// uses launch 13, so that only its three dismissals can hide the card.
it.each([
  ['is hidden at the first launch', 1, {}, false],
  ['is shown at the second launch', 2, {}, true],
  ['is hidden until the system has asked for the permission', 2, { hasRequestedPermissions: false }, false],
  ['is hidden while notifications are allowed', 2, { OSPermissions: true }, false],
  [
    'is hidden in the launch in which it was dismissed',
    4,
    { optInCardDismissedCount: 1, optInCardDismissedAt: 4 },
    false,
  ],
  [
    'is hidden eight launches after its dismissal',
    12,
    { optInCardDismissedCount: 1, optInCardDismissedAt: 4 },
    false,
  ],
  [
    'is shown nine launches after its dismissal',
    13,
    { optInCardDismissedCount: 1, optInCardDismissedAt: 4 },
    true,
  ],
  [
    'is hidden ten launches after its dismissal',
    14,
    { optInCardDismissedCount: 1, optInCardDismissedAt: 4 },
    false,
  ],
  ['is hidden after its third dismissal', 13, { optInCardDismissedCount: 3, optInCardDismissedAt: 4 }, false],
])('the invitation to allow notifications %s', async (_, launch, settings, shows) => {
  expect((await open(launch, settings)).current).toBe(shows)
})

it('the invitation disappears when notifications are allowed, and waits again when they no longer are', async () => {
  const shows = await open(2, {})
  await act(() => store.dispatch(setNotificationSettings({ OSPermissions: true })))
  expect(shows.current).toBe(false)
  // The card is due again, but its delay has only just restarted.
  await act(() => store.dispatch(setNotificationSettings({ OSPermissions: false })))
  expect(shows.current).toBe(false)
})
