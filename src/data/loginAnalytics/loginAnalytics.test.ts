/*
 * Checks what the login events report: the content group of a prompt, the outcome of a successful
 * sign-in and the reason for a failed one. The account request is mocked and `logEvent` is a spy,
 * so the tests read the outcome from the arguments of the latest event.
 */
import { getAnalytics4 } from '@/services/analytics'
import { fetchUserDataDirect } from '../profile'
import { reportAuthSuccess, resolveAppleAuthFailureOutcome, sendLoginPromptShownAnalytics } from '.'

// Jest moves this call above the imports, so the code under test also gets the mocked function.
jest.mock('../profile', () => ({ fetchUserDataDirect: jest.fn() }))
const logEvent = jest.spyOn(getAnalytics4(), 'logEvent').mockResolvedValue()

test('a prompt without a content group gets the group "Home"', () => {
  sendLoginPromptShownAnalytics({
    stationId: 'KPAL',
    contentGroup: '',
    contentGroupSection: '',
    identityPromptType: 'app_login_drawer',
  })
  expect(logEvent).toHaveBeenLastCalledWith(
    'login_prompt_shown',
    { station: 'KPAL' },
    { identity_prompt_type: 'app_login_drawer', content_group: 'Home', content_group_section: null },
  )
})

describe('a sign-in counts as', () => {
  // The hint alone would mean a new account. It decides only where the account fails to load;
  // `logins_count` takes precedence otherwise.
  const first = { appleReturnedEmail: true, hadMatchingStoredProfile: false }
  it.each([
    ['new_account', 'if it is the first one', { logins_count: 1 }, {}],
    ['existing_account', 'if it is a later one', { logins_count: 2 }, {}],
    ['existing_account', 'if the account has no number of sign-ins', {}, {}],
    ['existing_account', 'if the account fails to load', undefined, {}],
    [
      'new_account',
      'if the account fails to load, but Apple has returned an email address',
      undefined,
      { appleHint: first },
    ],
    [
      'existing_account',
      'if the account fails to load, but its profile is stored on this device',
      undefined,
      { appleHint: { ...first, hadMatchingStoredProfile: true } },
    ],
    [
      'account_linked',
      'if the Apple sign-in has linked two accounts',
      { logins_count: 1 },
      { appleHint: { accountLinked: true } },
    ],
    [
      'account_linked',
      'if the caller reports this outcome',
      { logins_count: 1 },
      { outcome: 'account_linked' },
    ],
  ])('%s %s', async (outcome, _, account, told) => {
    const answer = jest.mocked(fetchUserDataDirect)
    // An empty account is still truthy and loads without a count, whereas undefined stands for a
    // failed load.
    if (account) answer.mockResolvedValueOnce(account as never)
    else answer.mockRejectedValueOnce(new Error('No network'))
    await reportAuthSuccess({
      authenticationProvider: 'Apple',
      actionSource: 'me_screen',
      baseUrl: '',
      ...told,
    })
    // The spy keeps the calls of earlier cases, so only the last one counts. Its third argument
    // holds the event's parameters.
    expect(logEvent.mock.lastCall![2]).toMatchObject({ outcome, authentication_provider: 'Apple' })
    answer.mockReset()
  })
})

// In the JSON case, `error` is preferred to `code`, and the parsed line break plus the space after
// it shrink to one space. The long message becomes 'word ' fifty times and is cut to 100
// characters, which is twenty times; the final space remains because trimming comes before the
// cut.
it.each([
  ['no error object', null, 'unknown'],
  ['a string', 'access_denied', 'unknown'],
  ['a code', Object.assign(new Error('Closed'), { code: 'ERR_REQUEST_CANCELED' }), 'ERR_REQUEST_CANCELED'],
  ['a plain object', { error: 'access_denied' }, 'access_denied'],
  ['JSON in its message', new Error('Failed: {"error":"invalid\\n grant","code":"x"}'), 'invalid grant'],
  ['invalid JSON in its message', new Error('Failed: {error}'), 'Failed: {error}'],
  ['a missing token', new Error('An empty access token came'), 'empty_access_token'],
  ['a missing code', new Error('Missing authorization code from Apple'), 'missing_authorization_code'],
  ['a long message', new Error('word\r\n\t'.repeat(50)), 'word '.repeat(20)],
])('returns the reason for a failure with %s', (_, error, outcome) => {
  expect(resolveAppleAuthFailureOutcome(error)).toBe(outcome)
})
