/*
 * Tests the profile API from the hooks and endpoints down to the HTTP requests, using the real
 * store. Only the identity module and `fetch` are replaced: `mockUser` is the reader that the
 * hooks see, and `mockIdToken` is what the requests get as stored credentials. Most tests set both
 * with `signIn`, install a fake service as `global.fetch`, and then check the results or the
 * recorded requests. The store is shared by the tests, so its API state is reset before each one.
 */
import { act, renderHook, waitFor } from '@testing-library/react'
import type { PropsWithChildren } from 'react'
import { Provider } from 'react-redux'
import type { IdentityUser } from '@/platform/identity'
import { acceptTerms } from '../commenting'
import { store } from '../store'
import {
  auth0Api,
  checkMergeStatus,
  fetchUserDataDirect,
  getAuth0BaseUrl,
  getDeleteUserAccountEndpoint,
  useFindAccountByIdQuery,
  useUpdateUserAccountMutation,
  type MetadataChange,
} from '.'

/**
 * Jest moves `jest.mock` above the imports, and lets its factory use outer variables only if their
 * names start with `mock`. The mocked functions read these two when they are called, so a test can
 * change them at any time.
 */
let mockUser: IdentityUser | null = null
let mockIdToken: string | null = null
jest.mock('@/platform/identity', () => ({
  useIdentity: () => ({ user: mockUser }),
  getStoredCredentials: async (_tenant: object, _minSeconds: number, refusedToken?: string) => {
    if (mockIdToken === null) throw new Error('No credentials are stored')
    // Reporting `access` as refused gives `renewed`. Any other call gives `access` again.
    return { idToken: mockIdToken, accessToken: refusedToken === 'access' ? 'renewed' : 'access' }
  },
}))

/**
 * Has the three-part form of a JWT. Only the middle part carries data: the claims as base64url
 * JSON.
 */
const idToken = (claims: object) => `h.${Buffer.from(JSON.stringify(claims)).toString('base64url')}.s`

/**
 * Changing these variables renders nothing, so a mounted hook sees the new reader only after a
 * rerender.
 */
function signIn(sub: string) {
  mockUser = { sub }
  mockIdToken = idToken({ sub })
}

/**
 * Creates a new `Response` for each call, because a response body can be read only once.
 */
const answerWith = (body: unknown, init?: ResponseInit) =>
  jest.fn(async (..._request: Parameters<typeof fetch>) => new Response(JSON.stringify(body), init))

/** Responds to each reader with that reader's account. */
const profileService = () =>
  jest.fn(async (...[, init]: Parameters<typeof fetch>) => {
    const { id } = JSON.parse(init!.body as string)
    return new Response(JSON.stringify({ user_id: id }))
  })

beforeEach(() => {
  mockUser = null
  mockIdToken = null
  store.dispatch(auth0Api.util.resetApiState())
})

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>

it('clears the account after a sign-out and fetches it again after the next sign-in', async () => {
  const service = (global.fetch = profileService())
  signIn('auth0|1')
  const { result, rerender } = renderHook(useFindAccountByIdQuery, { wrapper })
  await waitFor(() => expect(result.current.data?.user_id).toBe('auth0|1'))

  mockUser = null
  mockIdToken = null
  rerender()
  act(() => void store.dispatch(auth0Api.util.resetApiState()))
  expect(result.current.data).toBeUndefined()

  // The second number is the total of requests so far. The first reader's account is requested
  // again, which shows that the reset emptied the cache.
  for (const [sub, requests] of [
    ['auth0|1', 2],
    ['auth0|2', 3],
  ] as const) {
    signIn(sub)
    rerender()
    // Checked before the new answer arrives: the hook returns `currentData`, which does not keep
    // the previous reader's account while the next one loads.
    expect(result.current.data).not.toEqual(expect.objectContaining({ user_id: 'auth0|1' }))
    await waitFor(() => expect(result.current.data?.user_id).toBe(sub))
    expect(service).toHaveBeenCalledTimes(requests)
  }
})

const updateUserAccount = (change: MetadataChange) =>
  store.dispatch(auth0Api.endpoints.updateUserAccount.initiate(change))

it('applies each change to the latest data, and sends all data with the credentials', async () => {
  let user_metadata: object = {
    nickname: 12345,
    user_newsletter: 'on',
    termsAndCondition: { contests: '2025-05-01' },
    site: { theme: 'dark' },
  }
  const service = (global.fetch = jest.fn(async (...[url, init]: Parameters<typeof fetch>) => {
    // The service replaces the metadata as a whole, so a change that was built from outdated data
    // would erase the changes before it.
    if (String(url).endsWith('/updateUserMetaData')) user_metadata = JSON.parse(init!.body as string).metadata
    return new Response(JSON.stringify({ user_id: 'auth0|1', user_metadata }))
  }))
  signIn('auth0|1')
  // The changes start together, but each must build on the result of the one before. The third
  // returns `undefined` and therefore sends no update, which leaves three updates for four calls.
  await Promise.all([
    updateUserAccount(() => ({ first: 'Robin' })),
    updateUserAccount(({ nickname = '' }) => ({ nickname, user_newsletter: 'off' })),
    updateUserAccount(() => undefined),
    updateUserAccount(acceptTerms(new Date('2026-07-20'))),
  ])

  const changes = service.mock.calls.filter(([url]) => String(url).endsWith('/updateUserMetaData'))
  expect(changes).toHaveLength(3)
  // The last update must contain the results of the earlier ones as well as untouched fields such
  // as `site`. The numeric nickname 12345 is sent as a string.
  const [url, init] = changes[2]!
  expect(url).toBe('https://profile.example.com/api/auth0/updateUserMetaData')
  expect(init!.headers).toMatchObject({ Authorization: 'Bearer access', Property: 'example' })
  expect(JSON.parse(init!.body as string)).toEqual({
    id: 'auth0|1',
    property: 'example',
    metadata: {
      nickname: '12345',
      first: 'Robin',
      user_newsletter: 'off',
      termsAndCondition: { contests: '2025-05-01', openweb: '2026-07-20T00:00:00.000Z' },
      site: { theme: 'dark' },
    },
  })
})

it('does not apply a late change to the next reader', async () => {
  const service = (global.fetch = profileService())
  signIn('auth0|1')
  const { result } = renderHook(useUpdateUserAccountMutation, { wrapper })
  // This function comes from the first render and stays bound to `auth0|1`, even after the next
  // sign-in. Its change then finds `auth0|2` in the credentials, returns `undefined`, and the
  // count of updates stays at 1.
  const [updateOwnAccount] = result.current
  const change = () => act(() => updateOwnAccount(() => ({ user_newsletter: 'off' })))
  const changes = () => service.mock.calls.filter(([url]) => String(url).endsWith('/updateUserMetaData'))
  await change()
  expect(changes()).toHaveLength(1)
  signIn('auth0|2')
  await change()
  expect(changes()).toHaveLength(1)
})

it('shows the changed account, and returns the reason when a change is refused', async () => {
  let nickname = 'Robin'
  const service = (global.fetch = jest.fn(async (...[url, init]: Parameters<typeof fetch>) => {
    // Requests that only fetch the account carry no metadata, hence the optional access below.
    const { metadata } = JSON.parse(init!.body as string)
    if (metadata?.nickname === 'Taken')
      return new Response('{"error":"Screen name already exists"}', { status: 409 })
    if (String(url).endsWith('/updateUserMetaData')) nickname = metadata.nickname
    return new Response(JSON.stringify({ user_metadata: { nickname } }))
  }))
  signIn('auth0|1')
  const { result } = renderHook(useFindAccountByIdQuery, { wrapper })
  const shown = () => result.current.data?.user_metadata.nickname
  const change = (name: string) => updateUserAccount(() => ({ nickname: name }))
  await waitFor(() => expect(shown()).toBe('Robin'))

  await act(() => change('Wren'))
  await waitFor(() => expect(shown()).toBe('Wren'))
  expect((await act(() => change('Taken'))).error).toEqual({
    status: 409,
    data: { error: 'Screen name already exists' },
  })

  // Waits for running queries. The refused change also makes the account load again, and that
  // request must not count after `mockClear`.
  const settled = () => act(() => Promise.all(store.dispatch(auth0Api.util.getRunningQueriesThunk())))
  await settled()
  service.mockClear()
  await act(() => updateUserAccount(() => undefined))
  await settled()
  // The one request fetches the account on which the change is based. As the change returns
  // `undefined`, nothing is saved, the result is null, and no cached account is invalidated.
  expect(service).toHaveBeenCalledTimes(1)
})

// In the first round `access` is refused and `renewed` accepted. In the second both are refused,
// and the error is returned without a third attempt.
it('renews a refused token once', async () => {
  const tokens: unknown[] = []
  let valid = 'Bearer renewed'
  global.fetch = jest.fn(async (...[, init]: Parameters<typeof fetch>) => {
    const { Authorization } = init!.headers as Record<string, string>
    tokens.push(Authorization)
    return new Response('{"user_id":"auth0|1"}', { status: Authorization === valid ? 200 : 401 })
  })
  signIn('auth0|1')
  // Without `forceRefetch`, the second call would be answered from the cache and send no request.
  const ask = () =>
    store.dispatch(auth0Api.endpoints.findAccountById.initiate('auth0|1', { forceRefetch: true }))
  expect((await ask()).data).toMatchObject({ user_id: 'auth0|1' })
  valid = 'none'
  expect((await ask()).error).toMatchObject({ status: 401 })
  expect(tokens).toEqual(['Bearer access', 'Bearer renewed', 'Bearer access', 'Bearer renewed'])
})

// The first case fails when the credentials are read, the second because the claims contain no
// `sub`. Both end before `fetch` is called.
it.each([
  ['no credentials are stored', null, 'Authentication required'],
  ['the token contains no reader', idToken({}), 'Failed to extract user info from token'],
])('sends no request if %s', async (_, token, error) => {
  const service = (global.fetch = answerWith({}))
  mockIdToken = token
  const answer = await store.dispatch(auth0Api.endpoints.findAccountById.initiate('auth0|1'))
  expect(answer.error).toEqual({ status: 401, data: { error, kind: 'UNAUTHORIZED' } })
  expect(service).not.toHaveBeenCalled()
})

describe('the account right after a sign-in', () => {
  const baseUrl = 'https://content.brakmont.example'

  it.each([
    [
      'an error status',
      answerWith({}, { status: 500, statusText: 'Server Error' }),
      'HTTP 500: Server Error',
    ],
    ['a response without an account', answerWith({ message: 'Try later' }), 'The answer is no account'],
    ['a response that is not JSON', jest.fn(async () => new Response('<html>')), 'Failed to parse response'],
    ['a failed connection', jest.fn().mockRejectedValue(new TypeError('Failed')), 'Network request failed'],
  ])('fails after %s', async (_, service, message) => {
    global.fetch = service
    signIn('auth0|1')
    await expect(fetchUserDataDirect(baseUrl)).rejects.toThrow(message)
  })

  it('times out after ten seconds', async () => {
    jest.useFakeTimers()
    // This request never settles by itself. It rejects only when its signal is aborted, so the
    // error must come from the time limit.
    global.fetch = jest.fn(
      (_, init) => new Promise((_resolve, reject) => init!.signal!.addEventListener('abort', reject)),
    )
    signIn('auth0|1')
    // The expectation is attached before the clock moves, so that the rejection is already handled
    // when it occurs.
    const account = expect(fetchUserDataDirect(baseUrl)).rejects.toThrow('Request timeout')
    await jest.advanceTimersByTimeAsync(10_000)
    await account
    jest.useRealTimers()
  })

  it('may have to be merged', async () => {
    const service = (global.fetch = answerWith({
      mergeRequired: true,
      mergePageUrl: 'https://merge.example',
    }))
    // Nobody is signed in here: the merge check works with the token passed to it, not with stored
    // credentials.
    expect((await checkMergeStatus('fresh', baseUrl)).mergeRequired).toBe(true)
    const [url, init] = service.mock.lastCall!
    expect(url).toBe('https://profile.example.com/api/auth0/checkMergeStatus')
    expect(init!.headers).toMatchObject({ 'Content-Type': 'application/json', Authorization: 'Bearer fresh' })
  })
})

// The prefix depends on the environment in the base URL: `qa-platform` gives `qa.`, and `platform`
// gives none. The last row shows that a base URL without a scheme gets no prefix, even if it
// starts with `int.`.
it.each([
  ['example', 'https://mobileapi.qa-platform.example', 'https://qa.profile.example.com/api/auth0'],
  ['example', 'https://mobileapi.platform.example', 'https://profile.example.com/api/auth0'],
  ['example', 'https://int.example.com', 'https://int.profile.example.com/api/auth0'],
  ['example', 'int.example.com', 'https://profile.example.com/api/auth0'],
])('derives the profile URL of %s from %s', (siteSlug, baseUrl, profileUrl) => {
  expect(getAuth0BaseUrl(siteSlug, baseUrl)).toBe(profileUrl)
})

it("encodes the reader's id in the URL that deletes the account", () => {
  // Unencoded, the slashes, `?` and `#` in this id would change the path or cut it short.
  const url = getDeleteUserAccountEndpoint('example', 'https://www.example.com', 'auth0|a/../b?c#d')
  expect(url).toBe('https://profile.example.com/api/auth0/delete/auth0%7Ca%2F..%2Fb%3Fc%23d')
})
