import { renderHook } from '@testing-library/react'
import { useAuth0 } from 'react-native-auth0'
import type * as Identity from '.'

jest.mock('react-native-auth0', () => ({ useAuth0: jest.fn() }))

const onPhone = jest.requireActual<typeof Identity>('./index.ts')

it('stays the same when only a failure of the provider is new', () => {
  const operations = { user: null, getCredentials: jest.fn() }
  jest
    .mocked(useAuth0)
    .mockImplementation(() => ({ ...operations }) as unknown as ReturnType<typeof useAuth0>)
  const { result, rerender } = renderHook(onPhone.useIdentity)
  const { getCredentials } = result.current
  rerender()
  expect(result.current.getCredentials).toBe(getCredentials)
})
