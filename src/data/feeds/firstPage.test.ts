import { askForFirstPage, fetchFirstPage } from './firstPage'

const top = { baseUrl: 'https://content.test', siteSlug: 'kpal', path: '/' }

const service = jest.fn<Promise<Response>, []>()
beforeEach(() => {
  jest.useFakeTimers()
  jest.spyOn(console, 'error').mockImplementation(() => {})
  let answers = 0
  global.fetch = service
    .mockReset()
    .mockImplementation(async () => new Response(JSON.stringify([`answer ${++answers}`])))
})
afterEach(() => jest.useRealTimers())

it('hands a page that was asked for ahead to the first who needs it', async () => {
  askForFirstPage(top)
  expect(await fetchFirstPage({ ...top, path: '/news/local' })).toEqual(['answer 2'])
  expect(await fetchFirstPage(top)).toEqual(['answer 1'])
  expect(await fetchFirstPage(top)).toEqual(['answer 3'])
})

it('asks anew when the page has failed by then, or has grown old behind a question', async () => {
  service.mockRejectedValueOnce(new TypeError('Failed to fetch'))
  askForFirstPage(top)
  await jest.advanceTimersByTimeAsync(100)
  expect(await fetchFirstPage(top)).toEqual(['answer 1'])

  askForFirstPage(top)
  await jest.advanceTimersByTimeAsync(60_000)
  expect(await fetchFirstPage(top)).toEqual(['answer 3'])
})
