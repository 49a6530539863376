import { getAnalytics4 } from '@/services/analytics'
import { fetchUserDataDirect } from '../profile'
import { reportAuthSuccess, resolveAppleAuthFailureOutcome, sendLoginPromptShownAnalytics } from '.'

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
  const first = { appleReturnedEmail: true, hadMatchingStoredProfile: false }
  it.each([
    ['new_account', 'the first one', { logins_count: 1 }, {}],
    ['existing_account', 'a later one', { logins_count: 2 }, {}],
    ['existing_account', 'an account that does not tell', {}, {}],
    ['existing_account', 'no answer', undefined, {}],
    ['new_account', 'no answer, an address from Apple', undefined, { appleHint: first }],
    [
      'existing_account',
      'no answer, known here',
      undefined,
      { appleHint: { ...first, hadMatchingStoredProfile: true } },
    ],
    ['account_linked', 'Apple, linked', { logins_count: 1 }, { appleHint: { accountLinked: true } }],
    ['account_linked', 'told by the caller', { logins_count: 1 }, { outcome: 'account_linked' }],
  ])('%s: %s', async (outcome, _, account, told) => {
    const answer = jest.mocked(fetchUserDataDirect)
    if (account) answer.mockResolvedValueOnce(account as never)
    else answer.mockRejectedValueOnce(new Error('No network'))
    await reportAuthSuccess({
      authenticationProvider: 'Apple',
      actionSource: 'me_screen',
      baseUrl: '',
      ...told,
    })
    expect(logEvent.mock.lastCall![2]).toMatchObject({ outcome, authentication_provider: 'Apple' })
    answer.mockReset()
  })
})

it.each([
  ['nothing', null, 'unknown'],
  ['a text', 'access_denied', 'unknown'],
  ['a code', Object.assign(new Error('Closed'), { code: 'ERR_REQUEST_CANCELED' }), 'ERR_REQUEST_CANCELED'],
  ['a plain object', { error: 'access_denied' }, 'access_denied'],
  ['JSON within the message', new Error('Failed: {"error":"invalid\\n grant","code":"x"}'), 'invalid grant'],
  ['broken JSON', new Error('Failed: {error}'), 'Failed: {error}'],
  ['no token', new Error('An empty access token came'), 'empty_access_token'],
  ['no code', new Error('Missing authorization code from Apple'), 'missing_authorization_code'],
  ['a long message', new Error('word\r\n\t'.repeat(50)), 'word '.repeat(20)],
])('returns the reason for a failure with %s', (_, error, outcome) => {
  expect(resolveAppleAuthFailureOutcome(error)).toBe(outcome)
})
