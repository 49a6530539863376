import { connectDeepLinks, openLink } from './deepLinks'

test('more taps on a link that is being opened open nothing more', async () => {
  jest.useFakeTimers()
  const lookUp = jest.fn((_url: string) => new Promise<void>((done) => setTimeout(done, 2000)))
  connectDeepLinks(lookUp)
  openLink('/news/ferries')
  openLink('/news/weather')
  await jest.advanceTimersByTimeAsync(1900)
  openLink('/news/ferries')
  await jest.advanceTimersByTimeAsync(200)
  openLink('/news/ferries')
  expect(lookUp.mock.calls).toEqual([['/news/ferries'], ['/news/weather']])

  await jest.advanceTimersByTimeAsync(1000)
  openLink('/news/ferries')
  expect(lookUp).toHaveBeenCalledTimes(3)
})
