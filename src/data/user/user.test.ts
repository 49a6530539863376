import { LocalStorageWrapper } from '@/platform/keyValueStore'
import {
  fetchUserScreenName,
  getAppleUserIdentifierForCredentialStateCheck,
  initAuthenticationCheck,
  weatherNewsLetterSubscription,
} from '.'

const COUNT = '@userRegistration/AUTHENTICATION_SCREEN_LAUNCH_COUNT'

beforeEach(() => localStorage.clear())

describe('the invitation to sign in', () => {
  const usual = { flow: true, prompt: true, limit: 2, gap: 10, hasLoggedIn: false }

  it.each([
    ['the flow is off', { flow: false }, 1, 0, false],
    ['the prompt is off', { prompt: false }, 1, 0, false],
    ['somebody has signed in before', { hasLoggedIn: true }, 1, 0, false],
    ['first launch, whatever was shown', {}, 1, 5, true],
    ['before the first launch was counted', {}, 0, 0, true],
    ['a launch between', {}, 9, 1, false],
    ['its turn', {}, 10, 1, true],
    ['its turn, limit reached', {}, 20, 2, false],
    ['no gap, first launch', { gap: 0 }, 1, 0, true],
    ['no gap, later launch', { gap: 0 }, 10, 0, false],
  ])('%s', async (_, change, launches, shown, isDue) => {
    const { flow, prompt, limit, gap, hasLoggedIn } = { ...usual, ...change }
    await LocalStorageWrapper.set({
      '@app/APP_LAUNCH_COUNT': launches,
      [COUNT]: shown,
      '@userRegistration/USER_HAS_LOGGED_IN': hasLoggedIn,
    })
    expect(await initAuthenticationCheck(flow, prompt, limit, gap)).toBe(isDue)
    expect(await LocalStorageWrapper.get(COUNT)).toBe(isDue ? shown + 1 : shown)
  })
})

it.each([
  ['on', true],
  ['On', false],
  ['off', false],
  [undefined, false],
])('with the weather newsletter setting %p, the reader is subscribed: %p', (choice, isSubscribed) => {
  const user_metadata = { user_weathernewsletter: choice as 'on' }
  expect(weatherNewsLetterSubscription({ user_metadata })).toBe(isSubscribed)
})

it('has no screen name for an account that is not loaded yet', () => {
  expect(fetchUserScreenName({})).toBe('')
})

it.each([
  ['no identities', undefined, undefined],
  ['no Apple sign-in', [{ connection: 'google-oauth2', user_id: 'google|1' }], undefined],
  ['any letter case', [{ connection: 'Apple', user_id: 'apple|7.f' }], '7.f'],
  ['part of a longer name', [{ connection: 'sign-in-with-apple', user_id: '7.f' }], '7.f'],
  [
    'the first entry alone',
    [
      { connection: 'apple', user_id: '' },
      { connection: 'apple', user_id: 'apple|8' },
    ],
    undefined,
  ],
])("finds the reader's id at Apple: %s", (_, identities, id) => {
  const linked = identities?.map((identity) => ({ ...identity, isSocial: true }))
  expect(getAppleUserIdentifierForCredentialStateCheck(linked)).toBe(id)
})
