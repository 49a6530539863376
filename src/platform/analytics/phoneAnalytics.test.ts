/*
 * Tests which arguments the phone's `analyticsSdk` passes to a mocked Firebase module after
 * truncation.
 */
import { logEvent, setUserProperty } from '@react-native-firebase/analytics'
import type * as Analytics from '.'

jest.mock('@react-native-firebase/analytics', () => ({
  getAnalytics: () => 'analytics',
  logEvent: jest.fn(),
  setUserProperty: jest.fn(),
}))

const { analyticsSdk } = jest.requireActual<typeof Analytics>('./index.ts')

it('truncates strings that are too long for the SDK, but never splits an emoji', async () => {
  const title = 'a'.repeat(99)
  // With `bc`, the name has 101 code units and loses the `c`. The emoji takes units 100 and 101,
  // so the cut at 100 leaves only its first half, which is then removed as well.
  await analyticsSdk.logEvent('screen_view', {
    screen_name: `${title}bc`,
    screen: `${title}🌊`,
    content_id: null,
    count: 1,
  })
  expect(logEvent).toHaveBeenCalledWith('analytics', 'screen_view', {
    screen_name: `${title}b`,
    screen: title,
    content_id: null,
    count: 1,
  })

  await analyticsSdk.setUserProperty('app_name', title)
  await analyticsSdk.setUserProperty('user_id_2', null)
  expect(jest.mocked(setUserProperty).mock.calls).toEqual([
    ['analytics', 'app_name', 'a'.repeat(36)],
    ['analytics', 'user_id_2', null],
  ])
})
