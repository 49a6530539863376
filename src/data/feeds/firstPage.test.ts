/*
 * Exercises the sharing of first pages with fake timers and a mocked `fetch` whose default
 * responses are numbered. The number in a title thus tells whether a caller got a shared response
 * or caused a new request.
 */
import { prefetchFirstPage, fetchFirstPage } from './firstPage'

const top = { baseUrl: 'https://content.test', siteSlug: 'kpal', path: '/' }

const service = jest.fn<Promise<Response>, []>()
/**
 * The map of requested pages outlives a test. Starting each test a day later makes the pages left
 * in it expire.
 */
let day = 0
beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2030, 0, ++day) })
  jest.spyOn(console, 'error').mockImplementation(() => {})
  let answers = 0
  global.fetch = service
    .mockReset()
    .mockImplementation(async () => answerWith([{ title: `answer ${++answers}`, teasers: [] }]))
})
afterEach(() => jest.useRealTimers())

const answerWith = (body: unknown) => new Response(JSON.stringify(body))
const titleOf = async (page: ReturnType<typeof fetchFirstPage>) => (await page)[0]?.title

// The prefetched page is first used at 20 seconds, so it is shared until 30. The use at 29 seconds
// does not extend this, and at exactly 30 a new request is sent.
it('shares a prefetched page with all callers for a while, except when refreshing', async () => {
  prefetchFirstPage(top)
  await jest.advanceTimersByTimeAsync(20_000)
  expect(await titleOf(fetchFirstPage({ ...top, path: '/news/local' }))).toBe('answer 2')
  expect(await titleOf(fetchFirstPage(top))).toBe('answer 1')
  await jest.advanceTimersByTimeAsync(9000)
  expect(await titleOf(fetchFirstPage(top))).toBe('answer 1')
  await jest.advanceTimersByTimeAsync(1000)
  expect(await titleOf(fetchFirstPage(top))).toBe('answer 3')
  expect(await titleOf(fetchFirstPage(top, true))).toBe('answer 4')
  expect(await titleOf(fetchFirstPage(top))).toBe('answer 4')
})

// The 14 seconds of loading exceed the 10 seconds of sharing, which start only when the response
// arrives.
it('shares a response even if it took long to arrive', async () => {
  service.mockImplementationOnce(async () => {
    await new Promise((resolve) => setTimeout(resolve, 14_000))
    return answerWith([{ title: 'late', teasers: [] }])
  })
  const first = titleOf(fetchFirstPage(top))
  await jest.advanceTimersByTimeAsync(14_000)
  expect(await first).toBe('late')
  expect(await titleOf(fetchFirstPage(top))).toBe('late')
})

// The first request finishes last, so its caller receives the newer response too.
it('does not replace a newer response by a late one', async () => {
  service.mockImplementationOnce(async () => {
    await new Promise((resolve) => setTimeout(resolve, 5000))
    return answerWith([{ title: 'outdated', teasers: [] }])
  })
  const early = titleOf(fetchFirstPage(top, true))
  expect(await titleOf(fetchFirstPage(top, true))).toBe('answer 1')
  await jest.advanceTimersByTimeAsync(5000)
  expect(await early).toBe('answer 1')
})

it('sends a new request when the prefetched page has failed or expired', async () => {
  service.mockRejectedValueOnce(new TypeError('Failed to fetch'))
  prefetchFirstPage(top)
  await jest.advanceTimersByTimeAsync(100)
  expect(await titleOf(fetchFirstPage(top))).toBe('answer 1')

  // The second prefetch gets answer 2. It expires unused after 60 seconds, so the next caller gets
  // answer 3.
  await jest.advanceTimersByTimeAsync(60_000)
  prefetchFirstPage(top)
  await jest.advanceTimersByTimeAsync(60_000)
  expect(await titleOf(fetchFirstPage(top))).toBe('answer 3')
})

// After the clock is set back, the page seems to have about 24 hours left. That is more than the
// 60 seconds possible, so it is not used.
it('sends a new request when the clock was ahead during the last one', async () => {
  const today = Date.now()
  jest.setSystemTime(today + 24 * 3_600_000)
  expect(await titleOf(fetchFirstPage(top))).toBe('answer 1')
  jest.setSystemTime(today)
  expect(await titleOf(fetchFirstPage(top))).toBe('answer 2')
})

// Respectively no list, a list without a valid group, and stories without any id.
it.each([{}, ['no group'], [{ teasers: [{ title: 'Without an id' }] }]])(
  'rejects the response %j, and does not share it',
  async (unusable) => {
    service.mockResolvedValueOnce(answerWith(unusable))
    await expect(fetchFirstPage(top)).rejects.toThrow()
    expect(await titleOf(fetchFirstPage(top))).toBe('answer 1')
  },
)
