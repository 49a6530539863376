import { renderHook, waitFor } from '@testing-library/react'
import { Provider } from 'react-redux'
import { retryMoments } from '@/data/retryMoments'
import { store } from '@/data/store'
import type { IdentityUser } from '@/platform/identity'
import { simulator } from '@/platform/simulator.web'
import { AppActivityChecker } from './AppActivityChecker'

let mockUser: IdentityUser | null = null
let mockIsOnline = false
const mockGetCredentials = async () => {
  if (!mockIsOnline) throw new Error('No network')
  mockUser = { sub: 'auth0|1' }
}
jest.mock('@/platform/identity', () => ({
  ...jest.requireActual<object>('@/platform/identity'),
  useIdentity: () => ({ user: mockUser, getCredentials: mockGetCredentials }),
  getStoredCredentials: async () => ({
    idToken: `h.${Buffer.from(JSON.stringify(mockUser)).toString('base64url')}.s`,
    accessToken: 'access',
  }),
}))

const toldId = () =>
  simulator.lists.analytics?.findLast((entry) => 'userId' in (entry as { userId?: string }))

it('knows a reader again whom a start without a network has lost, and tells analytics', async () => {
  global.fetch = jest
    .fn(async () => new Response(JSON.stringify({ user_id: 'auth0|1' })))
    .mockRejectedValueOnce(new TypeError('Failed to fetch'))
  const { rerender } = renderHook(AppActivityChecker, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  })
  await waitFor(() => expect(toldId()).toEqual({ userId: '' }))

  mockIsOnline = true
  await waitFor(() => {
    retryMoments.announce()
    rerender()
    expect(toldId()).toEqual({ userId: 'auth0|1' })
  })
})
