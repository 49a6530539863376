/*
 * Checks which failures of the sign-out page reach the caller of useSignOut. The hook runs against
 * the real store, while the identity and navigation hooks are replaced.
 */
import { renderHook } from '@testing-library/react'
import { Provider } from 'react-redux'
import { store } from '@/data/store'
import { useSignOut } from './useSignOut'

/**
 * Jest moves `jest.mock` calls to the top of the file and lets their factories use outer variables
 * only if the name starts with `mock`.
 */
const mockClearSession = jest.fn()
jest.mock('@/platform/identity', () => ({
  ...jest.requireActual<object>('@/platform/identity'),
  useIdentity: () => ({ clearSession: mockClearSession, clearCredentials: async () => {} }),
}))
jest.mock('@/navigation', () => ({
  ...jest.requireActual<object>('@/navigation'),
  // Without route params, the hook's effect doesn't start a sign-out of its own.
  useAppNavigation: () => ({}),
  useAppRoute: () => ({}),
}))

test('rejects if the sign-out page fails, but not if the reader closes it', async () => {
  const { result } = renderHook(useSignOut, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  })
  mockClearSession.mockRejectedValueOnce(
    Object.assign(new Error('User cancelled the Auth'), { code: 'USER_CANCELLED' }),
  )
  await expect(result.current()).resolves.toBeUndefined()
  mockClearSession.mockRejectedValueOnce(new Error('Network error'))
  await expect(result.current()).rejects.toThrow('Network error')
})
