import { renderHook } from '@testing-library/react'
import { CredentialsManagerError, useAuth0 } from 'react-native-auth0'
import type * as Identity from '.'

const mockGetCredentials = jest.fn()
jest.mock('react-native-auth0', () => ({
  __esModule: true,
  default: class {
    credentialsManager = { getCredentials: mockGetCredentials }
  },
  useAuth0: jest.fn(),
  CredentialsManagerError: class extends Error {},
}))

const onPhone = jest.requireActual<typeof Identity>('./index.ts')
const tenant = { domain: 'login.example', clientId: 'app' }
const failWith = (type: string) =>
  mockGetCredentials.mockRejectedValue(Object.assign(new CredentialsManagerError(type as never), { type }))

const useIdentity = () => {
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
  expect(onEnd).toHaveBeenCalledTimes(isOver ? 2 : 0)
  stop()
})
