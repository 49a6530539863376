/*
 * Runs the phone's identity module against an in-memory SDK. `mockSdk.stored` plays the phone's
 * credential storage and `renew` the provider's answer, so a test sets these two, mounts the
 * provider through `open` or `start`, and then compares the hook's `user` with what is stored. All
 * tests share the one `mockSdk`, which `beforeEach` resets only in part: the `webAuth` mocks keep
 * their recorded calls.
 */
import { act, cleanup, renderHook, waitFor } from '@testing-library/react'
import { CredentialsManagerError } from 'react-native-auth0'
import type * as Identity from '.'

type Stored = { idToken: string; accessToken: string }

const mockSdk = {
  stored: null as Stored | null,
  renew: jest.fn<Promise<Stored>, []>(),
  webAuth: { authorize: jest.fn(), resumeSession: jest.fn(async (): Promise<Stored | null> => null) },
  credentialsManager: {
    hasValidCredentials: async () => mockSdk.stored !== null,
    async getCredentials(_: unknown, minSeconds: number, _parameters: object, isForced: boolean) {
      // Any minimum from 0 up counts as expired here, so 60 renews and -1 returns the stored
      // credentials unless forced. If `renew` rejects, the assignment doesn't happen and `stored`
      // keeps its old value.
      if (isForced || minSeconds >= 0) mockSdk.stored = await mockSdk.renew()
      return mockSdk.stored
    },
    async saveCredentials(credentials: Stored) {
      mockSdk.stored = credentials
    },
    async clearCredentials() {
      mockSdk.stored = null
    },
  },
}
jest.mock('react-native-auth0', () => ({
  __esModule: true,
  // A constructor that returns an object makes `new` yield that object, so every client shares the
  // state of `mockSdk`. An arrow function could not be called with `new`.
  default: function Auth0() {
    return mockSdk
  },
  CredentialsManagerError: class extends Error {},
}))

const onPhone = jest.requireActual<typeof Identity>('./index.tsx')
const tenant = { domain: 'login.example', clientId: 'app' }

/**
 * Builds a token of three parts, of which only the middle one holds data: the reader's `sub` as
 * base64url JSON. The access token equals `sub`, so 'robin' also serves as a token.
 */
const credentialsOf = (sub: string): Stored => ({
  idToken: `h.${Buffer.from(JSON.stringify({ sub })).toString('base64url')}.s`,
  accessToken: sub,
})
const failure = (type: string) => Object.assign(new CredentialsManagerError(type as never), { type })

/**
 * Returns the live result object. Read `current` again after each change, because a copy of it
 * would keep the old `user`.
 */
const open = () =>
  renderHook(onPhone.useIdentity, {
    wrapper: ({ children }) => <onPhone.IdentityProvider {...tenant}>{children}</onPhone.IdentityProvider>,
  }).result

/**
 * Needs stored credentials or a resumed sign-in, because it waits for a user and would time out
 * while signed out.
 */
async function start() {
  const result = open()
  await waitFor(() => expect(result.current.user).toBeTruthy())
  return result
}

beforeEach(() => {
  mockSdk.stored = credentialsOf('robin')
  // The reset also drops one-time answers that an earlier test left unused. Without its own
  // answer, a test is offline.
  mockSdk.renew.mockReset().mockRejectedValue(failure('NO_NETWORK'))
})

it('restores the reader without a network', async () => {
  const identity = await start()
  await expect(identity.current.getCredentials()).rejects.toThrow('NO_NETWORK')
  expect(identity.current.user).toEqual({ sub: 'robin' })
})

it.each([
  ['reports that nobody is signed in', async (): Promise<boolean> => false, null],
  [
    'leaves the reader undefined if the phone cannot read the credentials',
    () => Promise.reject(new Error('No keys')),
    undefined,
  ],
])('%s', async (_, hasCredentials, user) => {
  jest.spyOn(mockSdk.credentialsManager, 'hasValidCredentials').mockImplementationOnce(hasCredentials)
  // Forgets calls from earlier tests, which would otherwise satisfy the wait below at once.
  mockSdk.webAuth.resumeSession.mockClear()
  const identity = open()
  await waitFor(() => expect(mockSdk.webAuth.resumeSession).toHaveBeenCalled())
  // Lets pending updates finish. `user` starts as undefined, so the second case could otherwise
  // pass before a wrong value arrives.
  await act(async () => {})
  expect(identity.current.user).toBe(user)
})

it('accepts a sign-in that finished while the app was closed', async () => {
  mockSdk.webAuth.resumeSession.mockResolvedValueOnce(credentialsOf('wren'))
  const identity = await start()
  // `start` may return while the stored robin is still shown, so this waits for the resumed wren
  // to replace him.
  await waitFor(() => expect(identity.current.user).toEqual({ sub: 'wren' }))
  expect(mockSdk.stored).toEqual(credentialsOf('wren'))
})

it('signs the reader in after Android has closed the window that started the sign-in', async () => {
  mockSdk.stored = null
  let answer = (_: Stored) => {}
  mockSdk.webAuth.authorize.mockReturnValueOnce(new Promise<Stored>((resolve) => (answer = resolve)))
  const signIn = open().current.authorize({} as never, {} as never)
  // Unmounts the provider while `authorize` is pending. The result must therefore reach the
  // provider mounted next, not only the one that started the sign-in.
  cleanup()
  const identity = open()
  // Waits until the new provider has found nobody signed in, so the later user can only come from
  // the answer.
  await waitFor(() => expect(identity.current.user).toBeNull())
  answer(credentialsOf('wren'))
  await act(async () => void (await signIn))
  expect(identity.current.user).toEqual({ sub: 'wren' })
})

it.each([
  ['returns credentials', async () => credentialsOf('robin')],
  ['fails', () => Promise.reject(failure('RENEW_FAILED'))],
])('signs out and signs another reader in, even if a pending renewal then %s', async (_, end) => {
  const onEnd = jest.fn()
  const stop = onPhone.sessionEnd.onEnd(onEnd)
  const identity = await start()
  let answer = () => {}
  // Holds the renewal open until `answer` is called, after the sign-out and the new sign-in. Only
  // then does `end` decide whether it succeeds or fails.
  mockSdk.renew.mockReturnValueOnce(new Promise<void>((resolve) => (answer = resolve)).then(end))
  const renewal = onPhone.getStoredCredentials(tenant, 60)

  await act(() => identity.current.clearCredentials())
  expect(identity.current.user).toBeNull()
  expect(mockSdk.stored).toBeNull()
  mockSdk.webAuth.authorize.mockResolvedValueOnce(credentialsOf('wren'))
  await act(async () => void (await identity.current.authorize({} as never, {} as never)))

  answer()
  await expect(renewal).rejects.toThrow()
  expect(identity.current.user).toEqual({ sub: 'wren' })
  // When a pending renewal succeeds, the fake itself writes robin's credentials to `stored`. This
  // check requires that wren's are there in the end.
  expect(mockSdk.stored).toEqual(credentialsOf('wren'))
  // A late RENEW_FAILED belongs to the session that the reader has already left, so it must not
  // end wren's.
  expect(onEnd).not.toHaveBeenCalled()
  stop()
})

it.each([
  ['RENEW_FAILED', true],
  ['NO_REFRESH_TOKEN', true],
  ['DPOP_KEY_MISSING', true],
  ['NO_NETWORK', false],
  ['API_ERROR', false],
])('reports the end of the session after the error %s: %s', async (type, isOver) => {
  const onEnd = jest.fn()
  const stop = onPhone.sessionEnd.onEnd(onEnd)
  mockSdk.renew.mockRejectedValue(failure(type))
  await expect(onPhone.getStoredCredentials(tenant, 60)).rejects.toThrow(type)
  expect(onEnd).toHaveBeenCalledTimes(isOver ? 1 : 0)

  // The failed renewal left `stored` unchanged, so `start` still finds robin and the hook meets
  // the same error.
  const credentials = (await start()).current.getCredentials()
  if (isOver) expect(await credentials).toBeNull()
  else await expect(credentials).rejects.toThrow(type)
  stop()
})

it('renews a refused token once for all requests', async () => {
  mockSdk.renew.mockResolvedValue({ ...credentialsOf('robin'), accessToken: 'renewed' })
  // With -1 the fake renews only when forced, so the renewal has to come from 'robin' being the
  // refused token. Five requests must cause one renewal, not five.
  const requests = Array.from({ length: 5 }, () => onPhone.getStoredCredentials(tenant, -1, 'robin'))
  for (const { accessToken } of await Promise.all(requests)) expect(accessToken).toBe('renewed')
  expect(mockSdk.renew).toHaveBeenCalledTimes(1)
})
