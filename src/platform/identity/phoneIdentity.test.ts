/*
 * Runs the phone's identity module against a fake `react-native-auth0`. The hook and
 * `getStoredCredentials` end up at the same mocked function, so a failure set once by `failWith`
 * reaches both, and the tests compare what each caller and the `sessionEnd` listeners get to see.
 */
import { render, renderHook } from '@testing-library/react'
import { createElement, type PropsWithChildren } from 'react'
import { CredentialsManagerError, useAuth0 } from 'react-native-auth0'
import type * as Identity from '.'

const mockGetCredentials = jest.fn()
jest.mock('react-native-auth0', () => ({
  __esModule: true,
  default: class {
    /**
     * Jest hoists the mock above `mockGetCredentials`, so the constant may be read only when a
     * client is constructed, not when the factory runs.
     */
    credentialsManager = { getCredentials: mockGetCredentials }
  },
  Auth0Provider: ({ children }: PropsWithChildren) => children,
  useAuth0: jest.fn(),
  CredentialsManagerError: class extends Error {},
}))

const onPhone = jest.requireActual<typeof Identity>('./index.ts')
const tenant = { domain: 'login.example', clientId: 'app' }
/**
 * The fake error class keeps only its message, so `type` is added separately. The message repeats
 * it for `toThrow(type)`.
 */
const failWith = (type: string) =>
  mockGetCredentials.mockRejectedValue(Object.assign(new CredentialsManagerError(type as never), { type }))

const useIdentity = () => {
  // Builds a new object on each render, so a stable `getCredentials` can't come from a stable
  // `useAuth0` result.
  jest
    .mocked(useAuth0)
    .mockImplementation(
      () => ({ user: null, getCredentials: mockGetCredentials }) as unknown as ReturnType<typeof useAuth0>,
    )
  return renderHook(onPhone.useIdentity)
}

it('stays the same when only a failure of the provider is new', () => {
  const { result, rerender } = useIdentity()
  const { getCredentials } = result.current
  rerender()
  expect(result.current.getCredentials).toBe(getCredentials)
})

it.each([
  ['RENEW_FAILED', true],
  ['NO_REFRESH_TOKEN', true],
  ['DPOP_KEY_MISSING', true],
  ['NO_NETWORK', false],
  ['API_ERROR', false],
])('after %s the session is over: %s', async (type, isOver) => {
  const onEnd = jest.fn()
  const stop = onPhone.sessionEnd.onEnd(onEnd)
  failWith(type)
  await expect(onPhone.getStoredCredentials(tenant, 60)).rejects.toThrow(type)
  expect(onEnd).toHaveBeenCalledTimes(isOver ? 1 : 0)

  const credentials = useIdentity().result.current.getCredentials()
  if (isOver) expect(await credentials).toBeNull()
  else await expect(credentials).rejects.toThrow(type)
  // Both calls report the end: RENEW_FAILED counts 1, then 2, while NO_NETWORK stays at 0.
  expect(onEnd).toHaveBeenCalledTimes(isOver ? 2 : 0)
  stop()
})

it('takes a sign-in that has ended without the app, once the earlier reader is known', () => {
  const resumeSession = jest.fn().mockRejectedValue(new Error('Refused'))
  const provide = (isLoading: boolean) =>
    jest
      .mocked(useAuth0)
      .mockReturnValue({ isLoading, resumeSession } as unknown as ReturnType<typeof useAuth0>)
  const provider = () => createElement(onPhone.IdentityProvider, tenant)
  provide(true)
  const { rerender } = render(provider())
  expect(resumeSession).not.toHaveBeenCalled()
  provide(false)
  rerender(provider())
  // Another render while loading is over must not resume again, even though the first attempt was
  // rejected.
  rerender(provider())
  expect(resumeSession).toHaveBeenCalledTimes(1)
})
