/*
 * Tests `NetworkImpl` and the request functions behind it with a mocked `fetch`, so no request
 * leaves the machine. Each test queues an answer, calls a method, and then checks the result, the
 * arguments that reached `fetch`, or the errors that the simulator has collected. The `beforeEach`
 * hook replaces the mock's behaviour, the error list and the client, so tests don't depend on
 * their order.
 */
import { selectPropertyConfigId } from '@/config'
import { simulator } from '@/platform/simulator.web'
import type { UserAccount } from '../profile/types'
import { NetworkError, NetworkImpl, USER_AGENT } from '.'

const fetchMock = jest.fn()
/**
 * Imitates the parts of a `Response` that the tests need. Strings are sent as they are, which
 * allows broken JSON and HTML; other values are serialised. Unlike a real response, its text can
 * be read repeatedly, so one answer can serve several calls.
 */
const answer = (body: unknown, status = 200) => ({
  status,
  ok: status >= 200 && status < 300,
  text: async () => (typeof body === 'string' ? body : JSON.stringify(body)),
})

const url = 'https://content.test/stories'
/**
 * The list is missing until the first report, because `beforeEach` empties `simulator.lists`.
 */
const reports = () => simulator.lists.errors ?? []
const lastCall = () => fetchMock.mock.lastCall as [string, RequestInit]

let network: NetworkImpl

beforeEach(() => {
  // `mockReset` returns the mock itself, after dropping its recorded calls and any answers still
  // queued by the previous test.
  global.fetch = fetchMock.mockReset()
  simulator.lists = {}
  // A new client starts outside mock mode, even if the previous test has switched it on.
  network = new NetworkImpl()
})

describe('fetchV2', () => {
  test('sends headers, parameters and body, and returns the response body', async () => {
    fetchMock.mockResolvedValue(answer({ id: 7 }))
    // The URL already has a query, so the parameters must be joined with "&", not a second "?".
    // The space becomes "+", the "&" in the value becomes "%26", and the undefined parameter is
    // left out.
    const request = {
      url: `${url}?a=1`,
      method: 'POST',
      headers: { 'x-id': '1' },
      params: { find: 'rain & snow', page: 2, none: undefined },
      body: { text: 'hello' },
    } as const
    await expect(network.fetchV2(request)).resolves.toEqual({ id: 7 })
    expect(lastCall()).toEqual([
      `${url}?a=1&find=rain+%26+snow&page=2`,
      expect.objectContaining({
        method: 'POST',
        headers: { 'Content-Type': 'application/json', 'User-Agent': USER_AGENT, 'x-id': '1' },
        body: '{"text":"hello"}',
      }),
    ])
  })

  test('allows a request to override the User-Agent', async () => {
    fetchMock.mockResolvedValue(answer({ id: 7 }))
    await network.fetchV2({ url, headers: { 'User-Agent': 'other' } })
    // `toEqual` compares the whole object, so this also checks that a request without a body gets
    // no Content-Type.
    expect(lastCall()[1].headers).toEqual({ 'User-Agent': 'other' })
  })

  // The third column is the error's `response`. A complete answer that is no JSON keeps its status
  // and text, even with status 200. JSON that breaks off counts as no response, like a failed
  // connection.
  test.each([
    ['an error status', answer({ error: 'gone' }, 410), { status: 410, data: { error: 'gone' } }],
    ['an error page', answer('<html>', 502), { status: 502, data: '<html>' }],
    ['the sign-in page of a Wi-Fi network', answer('<html>'), { status: 200, data: '<html>' }],
    ['an incomplete response', answer('{"id": 7, "na'), undefined],
    ['a failed connection', new TypeError('Failed to fetch'), undefined],
  ])('rejects after %s and reports the error once, without the request', async (_, outcome, response) => {
    fetchMock.mockImplementation(async () => {
      if (outcome instanceof Error) throw outcome
      return outcome
    })
    // Puts the secret in both a header and the body, so that the last check notices either of them
    // in a report.
    const request = { url, headers: { Authorization: 'Bearer secret' }, body: { password: 'secret' } }
    // Turns the rejection into a value. If the request succeeded by mistake, the value would be no
    // `NetworkError` and the next check would fail.
    const failure = (await network.fetchV2(request).catch((error) => error)) as NetworkError
    expect(failure).toBeInstanceOf(NetworkError)
    expect(failure.response).toEqual(response)
    expect(reports()).toEqual([
      expect.objectContaining({ category: 'Network Error', message: failure.message }),
    ])
    expect(JSON.stringify(reports())).not.toContain('secret')
  })

  test('times out, with a default timeout for requests without one', async () => {
    // This `fetch` never settles by itself. Only the client's abort signal ends it, so the test
    // would hang if no signal were triggered.
    fetchMock.mockImplementation(
      (_url, { signal }: RequestInit) =>
        new Promise((_resolve, reject) =>
          signal!.addEventListener('abort', () => reject(new Error('aborted'))),
        ),
    )
    const failure = await network.fetchV2({ url, timeout: 5 }).catch((error) => error)
    expect(failure).toMatchObject({ message: 'Request timeout', response: undefined })

    // Switched on only now, because the 5 ms timeout above runs on the real clock.
    jest.useFakeTimers()
    // Attaches the expectation before the clock moves. Otherwise, the promise would reject while
    // nothing handles it.
    const limited = expect(network.fetchV2({ url })).rejects.toThrow('Request timeout')
    // Also runs promise callbacks between timers. The default timeout must end within these 15
    // seconds.
    await jest.advanceTimersByTimeAsync(15_000)
    await limited
    jest.useRealTimers()
  })

  // 'null', '0' and 'false' are valid JSON, but their parsed values are falsy and are rejected
  // just like a body without text.
  test.each(['', 'null', '0', 'false'])('treats the body %p as empty', async (body) => {
    fetchMock.mockResolvedValue(answer(body))
    await expect(network.fetchV2({ url })).rejects.toThrow(`Response is empty for call: ${url}`)
    expect(reports()).toHaveLength(1)
  })
})

describe('mock mode', () => {
  // With null, no mock response is set at all. The last row has no `statusText`, so the message
  // falls back to 'Network Error', although the response has data.
  test.each([
    [null, `Response is empty in mocks for call: ${url}`],
    [{ status: 404, statusText: 'Nobody home' }, 'Nobody home'],
    [{ status: 500, data: { id: 1 } }, 'Network Error'],
  ])('for the response %p, fails with the message %p', async (response, message) => {
    network.toggleMockMode()
    if (response) network.setMockResponse(response)
    await expect(network.fetchV2({ url })).rejects.toThrow(message)
  })

  test('responds without the network; status 0 counts as 200', async () => {
    network.toggleMockMode()
    network.setMockResponse({ status: 0, data: { id: 1 } })
    await expect(network.fetchV2({ url })).resolves.toEqual({ id: 1 })
    expect(fetchMock).not.toHaveBeenCalled()
  })
})

describe('getMessagesCount', () => {
  // Comments and replies are added, 3 + 4 = 7, and returned as a string. Without `comments` the
  // result is empty, not '4'.
  test.each([
    [{ counts: { spot_post: { comments: 3, replies: 4 } } }, '7'],
    [{ counts: { spot_post: { replies: 4 } } }, ''],
    [{ counts: {} }, ''],
    [{}, ''],
  ])('reads %j as %p', async (body, count) => {
    fetchMock.mockResolvedValue(answer(body))
    await expect(network.getMessagesCount('post', 'spot')).resolves.toBe(count)
  })

  test('sends no request without a post', async () => {
    await expect(network.getMessagesCount('', 'spot')).resolves.toBeUndefined()
    expect(fetchMock).not.toHaveBeenCalled()
  })
})

describe('getShowtimes', () => {
  const query = {
    baseUrl: 'https://site.test',
    stationUUID: 'station-1',
    ffEnableWatchV2: true,
    stationDisplayName: 'News 8',
  }

  // The answers are consumed in order: the 500 goes to the first provider, the schedule to the
  // second.
  test('requests the schedule from a second provider when the first one fails', async () => {
    const programme = { channel: '1', start: '20260105190000', title: { value: 'Quiz' }, category: [] }
    fetchMock
      .mockResolvedValueOnce(answer({ error: 'down' }, 500))
      .mockResolvedValueOnce(answer({ channel: [{ id: '1' }], programme: [programme] }))
    const { showtimes } = await network.getShowtimes(query)
    expect(showtimes).toEqual([expect.objectContaining({ title: 'Quiz', isLive: false })])
    // The "$" right after the time shows that the first request names no provider. Only the second
    // one adds `providerName`.
    expect(fetchMock.mock.calls[0][0]).toMatch(
      /^https:\/\/site\.test\/api\/rest\/audience\/epg\/station-1\?startDateTime=\d{4}-\d\d-\d\dT\d\d:\d\dZ$/,
    )
    expect(lastCall()[0]).toMatch(/Z&providerName=gracenote$/)
  })

  test('rejects with the error of the second provider', async () => {
    // The two statuses differ, so that the check can tell whose error comes through.
    fetchMock.mockResolvedValueOnce(answer('', 500)).mockResolvedValueOnce(answer('', 503))
    await expect(network.getShowtimes(query)).rejects.toMatchObject({ response: { status: 503 } })
    expect(fetchMock).toHaveBeenCalledTimes(2)
  })
})

test.each([
  [
    'sendResetPasswordEmail',
    () => network.sendResetPasswordEmail('https://site.test', 'client', 'reader@mail.test', 'site'),
  ],
  ['deleteUserAccount', () => network.deleteUserAccount('auth|1', 'site', 'https://site.test', 'access')],
])('%s accepts a plain-text response, but not an HTML page', async (_, send) => {
  fetchMock.mockResolvedValue(answer('Done. Have a nice day.'))
  await expect(send()).resolves.toBeUndefined()
  // The line break before the tag makes sure that leading white space doesn't hide an HTML page.
  fetchMock.mockResolvedValue(answer('\n<!doctype html>Welcome to our Wi-Fi'))
  await expect(send()).rejects.toThrow('Failed to parse response')
})

describe('getOpenWebCodeB', () => {
  // Without a `screen_name_id`, the request is expected to send `user_id`, here "auth|1", instead.
  const account = (nickname: string, screen_name_id?: string): UserAccount => ({
    user_id: 'auth|1',
    email: 'reader@mail.test',
    email_verified: true,
    picture: 'https://pictures.test/1.png',
    user_metadata: { nickname, screen_name_id },
  })
  // The body is Base64. `atob` gives one character per byte, so text beyond ASCII would show up
  // here as other characters.
  const sentText = () => atob(lastCall()[1].body as string)

  // The names cover three ranges: "ł" lies outside Latin-1, the fox needs a surrogate pair, and
  // "ë" is inside Latin-1 but outside ASCII.
  test.each(['Paweł', 'Ann 🦊', 'Zoë'])('sends the nickname %s', async (nickname) => {
    fetchMock.mockResolvedValue(answer('code-b'))
    // Passes the property in lower case; the request must contain it in its configured form.
    const codeB = network.getOpenWebCodeB(
      account(nickname, 'screen-1'),
      selectPropertyConfigId().toLowerCase(),
      'a',
    )
    await expect(codeB).resolves.toBe('code-b')
    // Allows only printable ASCII, from space to "~". The names must therefore arrive escaped, and
    // `JSON.parse` below restores them.
    expect(sentText()).toMatch(/^[ -~]*$/)
    expect(JSON.parse(sentText())).toMatchObject({
      user_id: 'screen-1',
      user_name: nickname,
      display_name: nickname,
      property: selectPropertyConfigId(),
    })
    expect(lastCall()[1].headers).toEqual({ 'Content-Type': 'text/plain' })
  })

  test('sends an ASCII account as plain JSON, its fields in the order that the service expects', async () => {
    fetchMock.mockResolvedValue(answer('code-b'))
    await network.getOpenWebCodeB(account('Ann'), 'kpal', 'a')
    // Compares the text, because comparing parsed objects would ignore the order of the fields.
    expect(sentText()).toBe(
      '{"code_a":"a","user_id":"auth|1","user_name":"Ann","display_name":"Ann","email":"reader@mail.test",' +
        '"email_verified":true,"picture":"https://pictures.test/1.png","property":"KPAL"}',
    )
  })

  test('rejects with a string, and reports nothing', async () => {
    fetchMock.mockResolvedValue(answer('', 500))
    // `toMatch` accepts only strings, so this fails if the promise rejects with an `Error` object.
    await expect(network.getOpenWebCodeB(account('Ann'), 'kpal', 'a')).rejects.toMatch(
      /^Error getting OpenWeb code: .*500/,
    )
    expect(reports()).toEqual([])
  })
})
