import { renderHook, waitFor } from '@testing-library/react'
import { Provider } from 'react-redux'
import { SCREENS } from '@/navigation'
import { sessionEnd } from '@/platform/identity'
import { createLightweightMockedStore } from '@tests/mockedStore'
import { useSessionEnd } from './useSessionEnd'

let mockShown: string
const mockClearCredentials = jest.fn()
jest.mock('@/navigation', () => ({
  ...jest.requireActual<object>('@/navigation'),
  getRootState: () => ({ index: 0, routes: [{ name: mockShown }] }),
  navigate: (screen: string) => {
    mockShown = screen
  },
}))
jest.mock('@/platform/identity', () => ({
  ...jest.requireActual<object>('@/platform/identity'),
  useIdentity: () => ({ clearCredentials: mockClearCredentials }),
}))

it.each([
  ['is open', SCREENS.EDIT_PROFILE, undefined],
  ['opens while the reader is signed out', SCREENS.ME, SCREENS.EDIT_PROFILE],
])('leads back from an account screen that %s', async (_, before, meanwhile) => {
  mockShown = before
  mockClearCredentials.mockImplementation(async () => {
    mockShown = meanwhile ?? mockShown
  })
  const store = createLightweightMockedStore()
  const { unmount } = renderHook(useSessionEnd, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  })
  sessionEnd.announce()
  await waitFor(() => expect(mockShown).toBe(SCREENS.ME))
  unmount()
})
