/*
 * Tests the steps from a clip's URL to its player: reading the id and start time, escaping them in
 * the page, and matching the page's answers to the player's requests. The player tests use fake
 * timers, so that a timeout passes at once.
 */
import { ShortsPlayer } from './ShortsPlayer'
import { shortsTemplate } from './shortsTemplate'
import { getVideoId, getVideoStart } from './videoUrl'

// Several `t` values are joined with a comma, but two `v` values give no id. An empty `v` falls
// back to the last part of the path.
it.each([
  ['https://www.youtube.com/shorts/dQ-x_9', 'dQ-x_9', '0'],
  ['https://www.youtube.com/watch?v=dQx&t=7', 'dQx', '7'],
  ['https://www.youtube.com/shorts/dQx?v=&t=1&t=2', 'dQx', '1,2'],
  ['https://www.youtube.com/watch?v=a&v=b', '', '0'],
  ['https://www.youtube.com/embed?x=1?v=a', '', '0'],
  ['', '', '0'],
])('%s contains the video id "%s" and the start time "%s"', (url, id, start) => {
  expect([getVideoId(url), getVideoStart(url)]).toEqual([id, start])
})

it("escapes the video id and the start time in the page's script", () => {
  const attack = '</script><script>x()</script>\u2028"\\'
  const page = shortsTemplate({ videoId: attack, videoStart: attack })
  const plain = shortsTemplate({ videoId: 'a', videoStart: '0' })
  // The page has closing script tags of its own, so their number is compared with that of a page
  // with plain values.
  expect(page.split('</script').length).toBe(plain.split('</script').length)
  expect(page).not.toMatch(/\u2028|<script>x/)
})

describe('the player', () => {
  beforeEach(() => jest.useFakeTimers())
  afterEach(() => jest.useRealTimers())

  it('settles each request once, even if the page does not respond', async () => {
    const scripts: string[] = []
    const player = new ShortsPlayer()
    player.connect((script) => scripts.push(script))
    const answers = [player.getCurrentTime(), player.getDuration(), player.getPlayerState()]
    const [time, duration] = scripts.map((script) => /messageId: '(\d+)'/.exec(script)![1]!)
    // The answers arrive in another order than the requests, so only the message id can match
    // them.
    player.resolve(duration!, 40)
    player.resolve(time!, 12.5)
    player.resolve(time!, 99)
    // The request for the state has no answer and must have been rejected by now.
    jest.advanceTimersByTime(5000)
    expect(await Promise.allSettled(answers)).toMatchObject([
      { value: 12.5 },
      { value: 40 },
      { reason: new Error('Timeout waiting for player state') },
    ])
  })

  it('ignores commands before its page is connected', () => {
    expect(() => new ShortsPlayer().play()).not.toThrow()
  })
})
