/*
 * Tests sign-in, restart, renewal and sign-out through the real dialog, with a mocked `fetch` and
 * secure store entries in a map. Responses are queued before the action that requests them, so the
 * tests depend on the number and order of requests. Mounting a second provider over the same map
 * simulates a restart.
 */
import { fireEvent, renderHook, screen, waitFor } from '@testing-library/react'
import { getStoredCredentials, IdentityProvider, useIdentity } from '.'

/**
 * Jest moves `jest.mock` calls above the imports and lets their factories use outer variables only
 * if the names start with `mock`.
 */
const mockEntries = new Map<string, string>()
jest.mock('../secureStore', () => ({
  secureStore: {
    get: async (key: string) => mockEntries.get(key) ?? null,
    set: async (key: string, text: string) => void mockEntries.set(key, text),
    remove: async (key: string) => void mockEntries.delete(key),
  },
}))

const tenant = { domain: 'login.example', clientId: 'app' }
/**
 * Only the middle part, the payload, holds JSON; the tests need no valid header or signature.
 */
const idToken = `h.${Buffer.from(JSON.stringify({ sub: 'auth0|1', email: 'a@b.example' })).toString('base64url')}.s`
const parameters = { scope: 'openid', audience: 'https://profile.example', additionalParameters: {} }
const options = { customScheme: 'https' } as const

const answer = (body: unknown, status = 200) => new Response(JSON.stringify(body), { status })
/**
 * `expires_in` counts seconds, so these tokens last an hour by default.
 */
const tokens = (access_token: string, expires_in = 3600) =>
  answer({ id_token: idToken, access_token, refresh_token: 'refresh', expires_in })
const service = jest.fn<Promise<Response>, Parameters<typeof fetch>>()

const start = () =>
  renderHook(useIdentity, {
    wrapper: ({ children }) => <IdentityProvider {...tenant}>{children}</IdentityProvider>,
  })

async function signIn({ result }: ReturnType<typeof start>, response: Response) {
  // Queue the response first, because the click sends the request. The form's default values
  // satisfy its required fields, so the click alone is enough.
  service.mockResolvedValueOnce(response)
  const credentials = result.current.authorize(parameters, options)
  fireEvent.click(await screen.findByText('Continue'))
  return credentials
}

beforeAll(() => {
  // Responses update the page outside of `act`, so disable React's warnings about that.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false })
  // jsdom has no `showModal`.
  HTMLDialogElement.prototype.showModal = function () {
    this.open = true
  }
})
beforeEach(() => {
  mockEntries.clear()
  // `mockReset` also drops queued responses and the implementation that a test has set, and
  // returns the mock itself.
  global.fetch = service.mockReset()
})

it('keeps the reader signed in after a restart, until a sign-out succeeds', async () => {
  const first = start()
  expect((await signIn(first, tokens('access'))).accessToken).toBe('access')
  first.unmount()
  // No response is queued for this second provider, so its user can come only from the stored
  // session.
  const { result } = start()
  await waitFor(() => expect(result.current.user).toMatchObject({ sub: 'auth0|1', email: 'a@b.example' }))

  // A failed sign-out at the tenant must leave the stored credentials usable.
  service.mockResolvedValueOnce(answer({}, 500))
  await expect(result.current.clearSession({}, options)).rejects.toThrow()
  expect((await result.current.getCredentials())?.accessToken).toBe('access')

  service.mockResolvedValueOnce(answer({}))
  await result.current.clearSession({}, options)
  await result.current.clearCredentials()
  await waitFor(() => expect(result.current.user).toBeNull())
  expect(await result.current.getCredentials()).toBeNull()
})

// The second case is a Wi-Fi login page: its status is 200, but its body isn't JSON. Only the
// first body carries a message for the reader.
it.each([
  ['{"error_description":"Wrong password"}', 403, 'Wrong password'],
  ['<p>Welcome to the harbor Wi-Fi</p>', 200, /^Signing in does not work/],
  ['', 502, /^Signing in does not work/],
])(
  'lets the reader retry after the response %j (%i), and reports a cancellation',
  async (body, status, failure) => {
    // Attach the expectation before cancelling, so that the rejection is handled as soon as it
    // occurs. The failed response itself must not settle this promise.
    const cancelled = expect(signIn(start(), new Response(body, { status }))).rejects.toMatchObject({
      code: 'a0.session.user_cancelled',
    })
    await screen.findByText(failure)
    fireEvent.click(screen.getByText('Cancel'))
    await cancelled
    await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull())
  },
)

it('renews credentials that are about to expire', async () => {
  await expect(getStoredCredentials(tenant, 60)).rejects.toThrow()
  // With 59 seconds left and 60 required, the next call has to renew. The renewed token lasts 3600
  // seconds, so the call after that sends nothing: one sign-in and one renewal make two requests.
  await signIn(start(), tokens('short', 59))
  service.mockResolvedValueOnce(tokens('renewed'))
  expect((await getStoredCredentials(tenant, 60)).accessToken).toBe('renewed')
  expect((await getStoredCredentials(tenant, 60)).accessToken).toBe('renewed')
  expect(service).toHaveBeenCalledTimes(2)
})

it('requests new credentials once for all callers, and drops them after a sign-out', async () => {
  const { result } = start()
  await signIn({ result } as ReturnType<typeof start>, tokens('short', 59))
  const renew = () => getStoredCredentials(tenant, 60)
  // Holds the resolver of the latest request, so the test decides when the service answers.
  let answerLate = (_: Response) => {}
  service.mockImplementation(() => new Promise((resolve) => (answerLate = resolve)))

  const both = Promise.all([renew(), renew()])
  // The sign-in was the first request, so two callers share the second one.
  await waitFor(() => expect(service).toHaveBeenCalledTimes(2))
  // Again 59 seconds, so that the next `renew` has to send a third request.
  answerLate(tokens('renewed', 59))
  expect((await both).map(({ accessToken }) => accessToken)).toEqual(['renewed', 'renewed'])

  const late = expect(renew()).rejects.toThrow('signed out')
  await waitFor(() => expect(service).toHaveBeenCalledTimes(3))
  // Sign out while the third request is still open. Its late answer must neither reach the caller
  // nor restore the session.
  await result.current.clearCredentials()
  answerLate(tokens('late'))
  await late
  expect(await result.current.getCredentials()).toBeNull()
})
