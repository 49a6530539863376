/*
 * Tests what `AppActivityChecker` passes on once the identity service knows the reader. The
 * component runs as a hook, because it renders nothing, and uses the app's real store. Tests set
 * `mockUser` and `fetch` before they call `start`, and then read the results from the simulator's
 * lists or the store. The store is shared, so tests that need a fresh account request reset the
 * API state first.
 */
import { renderHook, waitFor } from '@testing-library/react'
import { Provider } from 'react-redux'
import { auth0Api } from '@/data/profile'
import { retryEvents } from '@/data/connection/retryEvents'
import { store } from '@/data/store'
import { fetchUserHasLoggedInFromLocalStorage, selectUserDetails } from '@/data/user'
import type { Identity } from '@/platform/identity'
import { simulator } from '@/platform/simulator.web'
import { AppActivityChecker } from './AppActivityChecker'

const reader = { sub: 'auth0|1' }
/**
 * Undefined until the session is restored, null if nobody is signed in.
 */
let mockUser: Identity['user']
jest.mock('@/platform/identity', () => ({
  ...jest.requireActual<object>('@/platform/identity'),
  useIdentity: () => ({ user: mockUser }),
  // The token has three parts separated by dots. Only the middle one carries data: the mocked user
  // as base64url JSON.
  getStoredCredentials: async () => ({
    idToken: `h.${Buffer.from(JSON.stringify(mockUser)).toString('base64url')}.s`,
    accessToken: 'access',
  }),
}))

const start = () =>
  renderHook(AppActivityChecker, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  })

it.each([
  ["the reader's id, without waiting for the account", reader, 'auth0|1', 'true'],
  ['that nobody is signed in', null, null, 'false'],
])('once the session is restored, reports to analytics %s', async (_, known, id, isLoggedIn) => {
  // Every request fails, so the reports can't depend on a loaded account.
  global.fetch = jest.fn().mockRejectedValue(new TypeError('Failed to fetch'))
  simulator.lists.analytics = []
  const reported = () => simulator.lists.analytics?.filter((entry) => !('event' in (entry as object)))
  mockUser = undefined
  const { rerender, unmount } = start()
  // With an undefined user, the effect that calls `setReader` does nothing yet.
  expect(reported()).toEqual([])

  mockUser = known
  rerender()
  await waitFor(() =>
    expect(reported()).toEqual([
      { userId: id },
      { userProperty: 'user_id_2', value: id },
      { userProperty: 'logged_in', value: isLoggedIn },
    ]),
  )
  unmount()
})

it('stores the account and updates the ad identity after a sign-in on any screen', async () => {
  global.fetch = jest.fn(async () => new Response('{"user_id":"auth0|1","email":"r@a.example"}'))
  // Drops any cached account, so that the request is made again.
  store.dispatch(auth0Api.util.resetApiState())
  mockUser = reader
  const { unmount } = start()
  await waitFor(() => expect(simulator.lists.uid2).toEqual(['identity made']))
  expect(selectUserDetails(store.getState()).email).toBe('r@a.example')
  expect(await fetchUserHasLoggedInFromLocalStorage()).toBe(true)
  unmount()
})

it('loads the account when the network returns after an offline start', async () => {
  // The rejection applies to the first call only. Later calls use the function above it, which
  // creates a new response each time, because a body can be read only once.
  global.fetch = jest
    .fn(async () => new Response(JSON.stringify({ user_id: 'auth0|1' })))
    .mockRejectedValueOnce(new TypeError('Failed to fetch'))
  const account = () => auth0Api.endpoints.findAccountById.select(reader.sub)(store.getState())
  store.dispatch(auth0Api.util.resetApiState())
  mockUser = reader
  start()
  await waitFor(() => expect(account().isError).toBe(true))
  // `waitFor` runs this block until it passes, so the announcement is repeated if an earlier one
  // had no effect.
  await waitFor(() => {
    retryEvents.announce()
    expect(account().data).toMatchObject({ user_id: 'auth0|1' })
  })
})
