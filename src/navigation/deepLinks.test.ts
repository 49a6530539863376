/*
 * Checks with fake timers which taps `openLink` passes on to a controller that needs two seconds
 * per link.
 */
import { connectDeepLinks, openLink } from './deepLinks'

test('taps on a link that is still opening are ignored, unless another link is tapped in between', async () => {
  jest.useFakeTimers()
  const opened: string[] = []
  connectDeepLinks((url) => {
    opened.push(url)
    return new Promise((done) => setTimeout(done, 2000))
  })
  openLink('/news/ferries')
  openLink('/news/ferries')
  openLink('/news/weather')
  openLink('/news/ferries')
  expect(opened.splice(0)).toEqual(['/news/ferries', '/news/weather', '/news/ferries'])

  // The link opens at 2000 ms and stays blocked until 2500, so the tap at 2100 is ignored and the
  // one at 2600 opens it.
  await jest.advanceTimersByTimeAsync(2100)
  openLink('/news/ferries')
  expect(opened).toEqual([])
  await jest.advanceTimersByTimeAsync(500)
  openLink('/news/ferries')
  expect(opened).toEqual(['/news/ferries'])
})
