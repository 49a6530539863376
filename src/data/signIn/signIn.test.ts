/*
 * Checks which of the reader's data sign-in, sign-out and account deletion remove or keep, also
 * when the identity provider or the network fails. Each test passes its own identity operations,
 * while the secure store is a map in memory and the update of the ad identity is a mock. The map
 * is not emptied between tests, so the Apple profile stored by the test about names is still there
 * for the first deletion test to remove.
 */
import { SpotIMAPI } from '@/platform/comments'
import { secureStore } from '@/platform/secureStore'
import {
  clearReaderData,
  deleteAuth0Account,
  isAuthLoginUserCancellation,
  loginWithApple,
  loginWithAuth0,
  logoutWithAuth0,
  persistFirstTimeAppleProfile,
} from '.'
import { NetworkImpl } from '../network'
import { updateUID } from '../ppid'

jest.mock('@/platform/secureStore', () => {
  // Jest moves this mock above the imports, so the factory has to create the map itself. A
  // constant of the module would not be initialized yet.
  const entries = new Map<string, string>()
  return {
    secureStore: {
      get: async (key: string) => entries.get(key) ?? null,
      set: async (key: string, text: string) => void entries.set(key, text),
      remove: async (key: string) => void entries.delete(key),
    },
  }
})
jest.mock('../ppid', () => ({ updateUID: jest.fn(async () => {}) }))

/**
 * Only the middle part of the token carries data: the `sub` as JSON in base64. A deletion compares
 * it with the `sub` of `user`.
 */
const credentialsOf = (sub: string) => ({
  idToken: `h.${btoa(JSON.stringify({ sub }))}.s`,
  accessToken: 'access',
})
const credentials = credentialsOf('auth0|1')
const browserClosed = Object.assign(new Error('Closed'), { code: 'a0.session.user_cancelled' })

const signOut = () => ({
  clearSession: jest.fn(async () => {}),
  clearCredentials: jest.fn(async () => {}),
  dispatch: jest.fn(),
  resetProfileCache: () => ({ type: 'reset' }),
})

beforeEach(() => jest.clearAllMocks())

test('a cancelled sign-in can still be distinguished from a failed one', async () => {
  const authorize = async () => {
    throw browserClosed
  }
  // `loginWithAuth0` throws a new error with the original one as its `cause`, so the cancellation
  // must be recognized from the wrapper.
  const failure = await loginWithAuth0({ authorize }).catch((error: unknown) => error)
  expect(isAuthLoginUserCancellation(failure)).toBe(true)
})

test('names that Apple sends only once are sent again for the same reader only', async () => {
  const exchange = jest.fn(async (_: { userProfile?: string }) => credentials)
  const names = { givenName: ' Robin ', familyName: null }
  await persistFirstTimeAppleProfile({ user: 'one', email: 'r@a.example', fullName: names })
  const storedProfile = JSON.parse((await secureStore.get('apple_sign_in_profile'))!)
  expect(storedProfile).toMatchObject({ fullName: 'Robin', givenName: ' Robin ', familyName: null })

  for (const user of ['one', 'other']) {
    // As at a later sign-in, the credential has no `fullName`. Reader `one` matches the
    // `appleUserId` of the stored profile and gets its names. Reader `other` doesn't match, so
    // both names are null and no profile is sent.
    const appleCredential = { user, authorizationCode: 'code' }
    await loginWithApple({ authorizeWithExchangeNativeSocial: exchange, appleCredential, storedProfile })
  }
  const [first, second] = exchange.mock.calls.map(([{ userProfile }]) => userProfile)
  expect(JSON.parse(first!)).toEqual({ name: { firstName: ' Robin ', lastName: null } })
  expect(second).toBeUndefined()
})

test('a sign-out keeps credentials and ad identity only if the sign-out page fails', async () => {
  const logout = jest.spyOn(SpotIMAPI, 'logout')
  const refused = signOut()
  refused.clearSession.mockRejectedValueOnce(browserClosed)
  await expect(logoutWithAuth0(refused)).rejects.toBe(browserClosed)
  expect(refused.clearCredentials).not.toHaveBeenCalled()
  expect(logout).toHaveBeenCalled()
  expect(refused.dispatch).toHaveBeenCalledWith({ type: 'reset' })
  expect(updateUID).not.toHaveBeenCalled()

  const operations = signOut()
  // The sign-out neither waits for the comment service nor passes on its rejection, so the
  // remaining cleanup still happens.
  logout.mockRejectedValueOnce(new Error('No network'))
  await logoutWithAuth0(operations)
  expect(operations.clearCredentials).toHaveBeenCalled()
  expect(updateUID).toHaveBeenCalledWith('')
  expect(operations.dispatch).toHaveBeenCalledWith({ type: 'reset' })
})

test('a deletion removes the reader even if the sign-out page fails; a refused deletion changes nothing', async () => {
  const deletion = jest.spyOn(NetworkImpl.prototype, 'deleteUserAccount')
  const operations = {
    ...signOut(),
    getCredentials: async () => credentials,
    user: { sub: 'auth0|1', email: 'r@a.example' },
    onAccountDeleted: jest.fn(async () => {}),
  }
  deletion.mockRejectedValueOnce(new Error('500'))
  // The error surfaces only after the credentials were read again and still have the `sub` of this
  // reader.
  await expect(deleteAuth0Account(operations)).rejects.toThrow('500')
  expect(operations.clearCredentials).not.toHaveBeenCalled()

  deletion.mockResolvedValueOnce()
  // The page is opened after the local removal and its failure is swallowed, so the deletion still
  // resolves.
  operations.clearSession.mockRejectedValueOnce(browserClosed)
  await deleteAuth0Account(operations)
  expect(operations.clearCredentials).toHaveBeenCalled()
  expect(updateUID).toHaveBeenCalledWith('')
  expect(await secureStore.get('apple_sign_in_profile')).toBeNull()
  expect(operations.onAccountDeleted).toHaveBeenCalled()
})

test.each([
  ['somebody else has signed in', credentialsOf('auth0|2')],
  ['the reader has signed out, and somebody else may be signing in', null],
])('the outcome of a deletion is ignored when %s', async (_, latest) => {
  const deletion = jest.spyOn(NetworkImpl.prototype, 'deleteUserAccount')
  const getCredentials = jest.fn(async () => latest)
  const operations = { ...signOut(), getCredentials, user: { sub: 'auth0|1' }, onAccountDeleted: jest.fn() }
  // The read before the request returns the reader's own credentials, the read after it returns
  // `latest`. The `sub` is then `auth0|2` or undefined instead of `auth0|1`.
  getCredentials.mockResolvedValueOnce(credentials)
  deletion.mockResolvedValueOnce()
  await deleteAuth0Account(operations)
  getCredentials.mockResolvedValueOnce(credentials)
  // A refusal must not surface here either: the changed `sub` ends the deletion before the
  // request's error is rethrown.
  deletion.mockRejectedValueOnce(new Error('500'))
  await deleteAuth0Account(operations)
  expect(operations.clearCredentials).not.toHaveBeenCalled()
  expect(operations.clearSession).not.toHaveBeenCalled()
  expect(operations.onAccountDeleted).not.toHaveBeenCalled()
})

test('the outcome of a deletion is ignored when the reader has signed out and in again, maybe with a new account', async () => {
  const operations = {
    ...signOut(),
    // The credentials stay the same, so comparing the `sub` would notice nothing. Only the
    // sign-out event, emitted while the request runs, stops the local removal.
    getCredentials: async () => credentials,
    user: { sub: 'auth0|1' },
    onAccountDeleted: jest.fn(),
  }
  jest
    .spyOn(NetworkImpl.prototype, 'deleteUserAccount')
    .mockImplementationOnce(() => clearReaderData(signOut()))
  await deleteAuth0Account(operations)
  expect(operations.onAccountDeleted).not.toHaveBeenCalled()
})
