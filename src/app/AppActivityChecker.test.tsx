import { renderHook, waitFor } from '@testing-library/react'
import { Provider } from 'react-redux'
import { retryMoments } from '@/data/retryMoments'
import { store } from '@/data/store'
import type { IdentityUser } from '@/platform/identity'
import { simulator } from '@/platform/simulator.web'
import { AppActivityChecker } from './AppActivityChecker'

const mockUser: IdentityUser = { sub: 'auth0|1' }
jest.mock('@/platform/identity', () => ({
  ...jest.requireActual<object>('@/platform/identity'),
  useIdentity: () => ({ user: mockUser }),
  getStoredCredentials: async () => ({
    idToken: `h.${Buffer.from(JSON.stringify(mockUser)).toString('base64url')}.s`,
    accessToken: 'access',
  }),
}))

const toldId = () =>
  simulator.lists.analytics?.findLast((entry) => 'userId' in (entry as { userId?: string }))

it('tells analytics who reads, once there is a network after a start without one', async () => {
  global.fetch = jest
    .fn(async () => new Response(JSON.stringify({ user_id: 'auth0|1' })))
    .mockRejectedValueOnce(new TypeError('Failed to fetch'))
  renderHook(AppActivityChecker, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  })
  await waitFor(() => expect(toldId()).toEqual({ userId: '' }))

  await waitFor(() => {
    retryMoments.announce()
    expect(toldId()).toEqual({ userId: 'auth0|1' })
  })
})
