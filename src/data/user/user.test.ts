/*
 * Checks the sign-in invitation against real storage keys, and the small helpers that read an
 * account. The invitation's cases run through `initAuthenticationCheck`, so each covers both the
 * decision and the counter that it updates. The helpers are pure functions and need no storage.
 */
import { LocalStorageWrapper } from '@/platform/keyValueStore'
import {
  fetchUserScreenName,
  getAppleUserIdentifierForCredentialStateCheck,
  initAuthenticationCheck,
  weatherNewsLetterSubscription,
} from '.'

/**
 * Must equal the key under which the app stores the counter; otherwise the check would read no
 * count and the last expectation would miss the update.
 */
const COUNT = '@userRegistration/AUTHENTICATION_SCREEN_LAUNCH_COUNT'

beforeEach(() => localStorage.clear())

describe('the invitation to sign in', () => {
  const usual = { flow: true, prompt: true, limit: 2, gap: 10, hasLoggedIn: false }

  // The columns after the title are the changes to `usual`, the app launches, the invitations
  // shown so far and the expected answer. Launch 0 is due because 0 % 10 is 0. With an interval of
  // 0, 10 % 0 is NaN, which never equals 0, so only the first launch counts.
  it.each([
    ['is not shown if the registration is disabled', { flow: false }, 1, 0, false],
    ['is not shown if the prompt is disabled', { prompt: false }, 1, 0, false],
    ['is not shown if a reader has signed in before', { hasLoggedIn: true }, 1, 0, false],
    ['is shown at the first launch, even if it has reached its limit', {}, 1, 5, true],
    ['is shown before the first launch was counted', {}, 0, 0, true],
    ['is not shown at the ninth launch if the interval is ten', {}, 9, 1, false],
    ['is shown at the tenth launch if the interval is ten', {}, 10, 1, true],
    ['is not shown at the twentieth launch if it has reached its limit', {}, 20, 2, false],
    ['is shown at the first launch even if the interval is 0', { gap: 0 }, 1, 0, true],
    ['is not shown at later launches if the interval is 0', { gap: 0 }, 10, 0, false],
  ])('%s', async (_, change, launches, shown, isDue) => {
    const { flow, prompt, limit, gap, hasLoggedIn } = { ...usual, ...change }
    await LocalStorageWrapper.set({
      '@app/APP_LAUNCH_COUNT': launches,
      [COUNT]: shown,
      '@userRegistration/USER_HAS_LOGGED_IN': hasLoggedIn,
    })
    expect(await initAuthenticationCheck(flow, prompt, limit, gap)).toBe(isDue)
    // An invitation that is not due must leave the counter alone, or it would use up the limit
    // unseen.
    expect(await LocalStorageWrapper.get(COUNT)).toBe(isDue ? shown + 1 : shown)
  })
})

it.each([
  ['on', true],
  ['On', false],
  ['off', false],
  [undefined, false],
])('with the weather newsletter setting %p, the reader is subscribed: %p', (choice, isSubscribed) => {
  // The cast lets values such as 'On' pass the type check, to show that the comparison is exact.
  const user_metadata = { user_weathernewsletter: choice as 'on' }
  expect(weatherNewsLetterSubscription({ user_metadata })).toBe(isSubscribed)
})

it('has no screen name for an account that is not loaded yet', () => {
  expect(fetchUserScreenName({})).toBe('')
})

it.each([
  ['an account without identities has no Apple id', undefined, undefined],
  [
    'an account without an Apple sign-in has no Apple id',
    [{ connection: 'google-oauth2', user_id: 'google|1' }],
    undefined,
  ],
  [
    'finds the Apple id whatever the letter case of the connection',
    [{ connection: 'Apple', user_id: 'apple|7.f' }],
    '7.f',
  ],
  [
    'finds the Apple id if the name of the connection contains "apple"',
    [{ connection: 'sign-in-with-apple', user_id: '7.f' }],
    '7.f',
  ],
  [
    'does not use the second Apple sign-in of an account',
    [
      { connection: 'apple', user_id: '' },
      { connection: 'apple', user_id: 'apple|8' },
    ],
    undefined,
  ],
])('%s', (_, identities, id) => {
  // The cases leave out `isSocial`, which the lookup does not read, so it is filled in here.
  const linked = identities?.map((identity) => ({ ...identity, isSocial: true }))
  expect(getAppleUserIdentifierForCredentialStateCheck(linked)).toBe(id)
})
