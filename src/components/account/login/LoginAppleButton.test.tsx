/*
 * Clicks the real button against the real store, while the Apple dialog, token exchange, merge
 * check and navigation are mocked. `beforeEach` prepares a sign-in that succeeds, a test replaces
 * some of those answers, and `press` then renders and clicks. The results are read from the
 * store's in-progress flag, the calls of `close`, the snack bar mocks and the logged outcomes. The
 * tests share one store, so each has to leave the flag false for the next.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'
import { Provider } from 'react-redux'
import { selectAuth0CallbackUrl } from '@/config'
import { checkMergeStatus } from '@/data/profile'
import { store } from '@/data/store'
import { selectAppleLoginFlowInProgress } from '@/data/user'
import { push, type WebviewScreenParams } from '@/navigation'
import { requestAppleSignIn } from '@/platform/appleSignIn'
import { getAnalytics4 } from '@/services/analytics'
import { LoginAppleButton } from './LoginAppleButton'
import { showSignInFailureSnackbar, showSignInSuccessSnackbar } from './signInSnackBars'

const mockExchange = jest.fn()
const mockClearCredentials = jest.fn(async () => {})
jest.mock('@/platform/identity', () => ({
  ...jest.requireActual<object>('@/platform/identity'),
  // The mocks are read when the button renders, not when the module is loaded. By then the
  // constants above have been initialised.
  useIdentity: () => ({
    user: null,
    authorizeWithExchangeNativeSocial: mockExchange,
    clearCredentials: mockClearCredentials,
  }),
}))
jest.mock('@/platform/appleSignIn', () => ({ requestAppleSignIn: jest.fn() }))
jest.mock('@/platform/secureStore', () => ({ secureStore: { get: async () => null, set: async () => {} } }))
jest.mock('@/data/profile', () => ({
  ...jest.requireActual('@/data/profile'),
  checkMergeStatus: jest.fn(),
  fetchUserDataDirect: async () => ({ logins_count: 1 }),
}))
jest.mock('@/navigation', () => ({ ...jest.requireActual('@/navigation'), push: jest.fn() }))
jest.mock('./signInSnackBars', () => ({
  showSignInFailureSnackbar: jest.fn(),
  showSignInSuccessSnackbar: jest.fn(),
}))

const logEvent = jest.spyOn(getAnalytics4(), 'logEvent')
/**
 * Keeps the logged events whose third argument has an outcome, as pairs such as ['auth_success',
 * 'new_account']. Events without an outcome are dropped, so the tests need not list them.
 */
const outcomes = () =>
  logEvent.mock.calls.flatMap(([event, , extra]) => (extra?.outcome ? [[event, extra.outcome]] : []))
const isRunning = () => selectAppleLoginFlowInProgress(store.getState())
const close = jest.fn()
const credential = { user: 'one', email: 'sol@apple.example', authorizationCode: 'code' }

beforeEach(() => {
  // This clears the recorded calls but keeps the implementations. The default answers are
  // therefore set again below, or a rejection from one test would carry over into the next.
  jest.clearAllMocks()
  jest.mocked(requestAppleSignIn).mockResolvedValue(credential)
  jest.mocked(checkMergeStatus).mockResolvedValue({ mergeRequired: false, mergePageUrl: '' })
  mockExchange.mockResolvedValue({ idToken: 'id', accessToken: 'access' })
})

async function press() {
  render(
    <Provider store={store}>
      <LoginAppleButton isDarkMode={false} stationId="KPAL" onBottomSheetDismiss={close} />
    </Provider>,
  )
  // The async `act` also runs the promise callbacks that follow the click, so the sign-in has gone
  // as far as the mocks let it when `press` returns.
  await act(async () => void fireEvent.click(screen.getByRole('button')))
}

test('the whole app shows the reader as signed out until the merge check has finished', async () => {
  // The promise stays pending until the test calls `settle`, which holds the sign-in inside the
  // merge check. The executor runs at once, so the empty function is replaced before the click.
  let settle = (_: { mergeRequired: boolean; mergePageUrl: string }) => {}
  jest.mocked(checkMergeStatus).mockReturnValue(new Promise((resolve) => (settle = resolve)))
  await press()
  expect(isRunning()).toBe(true)
  await act(async () => settle({ mergeRequired: false, mergePageUrl: '' }))
  expect(isRunning()).toBe(false)
  expect(close.mock.calls).toEqual([[true]])
  expect(showSignInSuccessSnackbar).toHaveBeenCalled()
  expect(outcomes()).toEqual([['auth_success', 'new_account']])
})

// Each row has a name, a function that changes the default answers, the expected outcomes and the
// expected number of failure messages. A closed dialog is still logged, but with 0 messages.
test.each([
  [
    'a closed dialog, and shows no message',
    () =>
      jest
        .mocked(requestAppleSignIn)
        .mockRejectedValue(Object.assign(new Error('Closed'), { code: 'ERR_REQUEST_CANCELED' })),
    ['ERR_REQUEST_CANCELED'],
    0,
  ],
  [
    'a response without a token',
    () => mockExchange.mockResolvedValue({ accessToken: '' }),
    ['empty_access_token'],
    1,
  ],
  [
    'a rejected sign-in',
    () => mockExchange.mockRejectedValue({ error: 'invalid_grant' }),
    ['invalid_grant'],
    1,
  ],
  [
    'an account without an email address, even if the sign-in also fails',
    () => {
      // Both steps are set to fail here, which could produce two reports. The missing email
      // address has to win, and 'invalid_grant' must not be logged as well.
      jest.mocked(requestAppleSignIn).mockResolvedValue({ ...credential, email: null })
      mockExchange.mockRejectedValue({ error: 'invalid_grant' })
    },
    ['deleted_apple_account_email_failure'],
    1,
  ],
])('reports only one failure for %s', async (_, fail, reported, messages) => {
  fail()
  await press()
  expect(outcomes()).toEqual(reported.map((outcome) => ['auth_failure', outcome]))
  expect(showSignInFailureSnackbar).toHaveBeenCalledTimes(messages)
  expect(close).not.toHaveBeenCalled()
  expect(isRunning()).toBe(false)
})

describe('the page that asks whether to merge two accounts', () => {
  async function openPage() {
    jest
      .mocked(checkMergeStatus)
      .mockResolvedValue({ mergeRequired: true, mergePageUrl: 'https://profile.example.com/merge' })
    await press()
    // [[]] means one call without arguments: the sheet has closed, but not as signed in. The flag
    // is still true because the page has not answered yet.
    expect([close.mock.calls, isRunning()]).toEqual([[[]], true])
    return jest.mocked(push).mock.lastCall![1] as WebviewScreenParams
  }
  const answer = `${selectAuth0CallbackUrl()}?status=`

  test.each([
    ['signs the reader in after the accounts were linked', answer + 'linked', { status: 'linked' }, true],
    [
      'does not sign the reader in if the accounts stay separate',
      answer + 'use_existing',
      { status: 'use_existing' },
      false,
    ],
    [
      'ignores the result of a redirect to another site',
      'https://elsewhere.example/?status=linked',
      { status: 'linked' },
      false,
    ],
    ['does not sign the reader in if the page is closed without an answer', undefined, {}, false],
  ])('%s', async (_, url, query, isSignedIn) => {
    const page = await openPage()
    await act(async () => {
      // A redirect is followed by the dismissal of the page, so a 'linked' answer must survive the
      // later `onDismiss`. The row without a URL only dismisses.
      if (url) page.onRedirectIntercepted!(url, query)
      page.onDismiss!()
    })
    expect(isRunning()).toBe(false)
    expect(mockClearCredentials).toHaveBeenCalledTimes(isSignedIn ? 0 : 1)
    // The first call comes from opening the page. After a linked answer a second call with true
    // follows; otherwise the credentials are cleared once and no outcome is logged.
    expect(close.mock.calls).toEqual(isSignedIn ? [[], [true]] : [[]])
    expect(outcomes()).toEqual(isSignedIn ? [['auth_success', 'account_linked']] : [])
  })
})
