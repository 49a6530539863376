/*
 * Drives the video player on the `/kit/` page with taps, keyboard and mouse, and checks the result
 * with `expectPlaying`, `expectPaused` and `getPlayback`. A test opens an example through the
 * URL's hash, narrows its locators to the test id of one player, and then causes a change. App
 * events such as going to the background are sent through `window.platform`, and server trouble
 * comes from `services.faults`. A fault has to be set before the step that makes the request, and
 * cleared before a retry that should succeed.
 */
import type { Page } from '@playwright/test'
import { expectPaused, expectPlaying, getPlayback } from '../playback'
import { expect, test } from '../fixtures'

/**
 * The hash selects the example, so `'videos'` opens `/kit/#videos`. Calling this again with
 * another example on the same page would change just the hash, without loading the document anew.
 */
const open = (page: Page, example: string) => page.goto(`/kit/#${example}`)

/**
 * Reads the list once, without polling, so a caller first waits for the step that logs the event.
 * A missing platform or list yields an empty array, and the test then fails at its own assertion
 * instead of inside the browser.
 */
const getVideoPlays = (page: Page) =>
  page.evaluate(() =>
    ((window.platform?.lists.analytics ?? []) as { event: string; params: Record<string, string> }[])
      .filter(({ event }) => event === 'video_play')
      .map(({ params }) => params),
  )

test('one video plays at a time, none below the alerts, and none restarts by itself', async ({ page }) => {
  // Installed before the page loads, so that the page's timers start on the fake clock that
  // `runFor` moves later.
  await page.clock.install()
  await open(page, 'videos')
  const [harbor, city] = [page.getByTestId('harbor'), page.getByTestId('city')]
  await harbor.getByLabel('Play video').tap()
  await expectPlaying(harbor)
  await city.getByLabel('Play video').tap()
  await expectPlaying(city)
  await expectPaused(harbor)

  // Labels match by substring unless `exact` is set, so a plain `'Play'` would also find a button
  // labelled `'Play video'`.
  await harbor.getByLabel('Play', { exact: true }).tap()
  await expectPlaying(harbor)
  await expectPaused(city)

  await page.getByText('Open alerts').tap()
  await expectPaused(harbor)
  await page.getByText('Close alerts').tap()
  // Runs the timers that fall due within a second, so a delayed restart would show up in the two
  // checks below.
  await page.clock.runFor(1000)
  await expectPaused(harbor)
  await expectPaused(city)
})

test('the first tap on a playing video only shows its buttons; the keyboard and the time bar also work', async ({
  page,
}) => {
  await open(page, 'videos')
  const harbor = page.getByTestId('harbor')
  await harbor.getByLabel('Play video').tap()
  await expectPlaying(harbor)
  // This tap must not pause the film, which is why the same check is repeated after it.
  await harbor.tap()
  await expectPlaying(harbor)

  await harbor.getByLabel('Pause').focus()
  await page.keyboard.press('Space')
  await expectPaused(harbor)
  // The second press comes without a new `focus()`, so it relies on the focus staying on a control
  // that reacts to the key.
  await page.keyboard.press('Space')
  await expectPlaying(harbor)

  const time = harbor.getByLabel('Time')
  const { x, y, width } = (await time.boundingBox())!
  await page.mouse.move(x + 20, y + 10)
  await page.mouse.down()
  // The intermediate steps send several move events, as a hand would, instead of one jump to the
  // middle.
  await page.mouse.move(x + width / 2, y + 10, { steps: 5 })
  // The drag continues outside the bar.
  await page.mouse.move(x + width / 2, y - 300)
  await page.mouse.up()
  // Another test sees this film end soon after a seek to 35.5 seconds, so the middle of the bar is
  // at about 18. The limit of 17 leaves some room.
  await expect.poll(async () => (await getPlayback(harbor)).time).toBeGreaterThan(17)
  // The bar has to move on from the value it shows after the release. A bar stuck at the place
  // where it was dropped would fail here.
  const shown = Number(await time.inputValue())
  await expect.poll(async () => Number(await time.inputValue())).toBeGreaterThan(shown)
})

test('a video keeps playing when it enters and leaves full screen', async ({ page }) => {
  await open(page, 'videos')
  const harbor = page.getByTestId('harbor')
  await harbor.getByLabel('Play video').tap()
  await expectPlaying(harbor)
  const before = await getPlayback(harbor)
  // A tap near the corner, instead of the default centre, brings up the buttons, among them the
  // one for full screen.
  await harbor.tap({ position: { x: 20, y: 20 } })
  await harbor.getByLabel('Full screen').tap()
  await expect(page.getByText('full screen', { exact: true })).toBeAttached()
  // The browser enters full screen asynchronously. Until then the expression is undefined, and the
  // poll tries again.
  await expect.poll(() => page.evaluate(() => document.fullscreenElement?.clientHeight)).toBe(844)
  await expectPlaying(harbor)
  expect((await getPlayback(harbor)).time).toBeGreaterThan(before.time)

  // Leave full screen through the browser, not with the app's button.
  await page.evaluate(() => document.exitFullscreen())
  await expect(page.getByText('in place')).toBeVisible()
  await expectPlaying(harbor)
})

test('an ad plays first; the video is reported once, without the time that the reader skipped', async ({
  page,
  services,
}) => {
  await open(page, 'video with an ad')
  const city = page.getByTestId('city')
  await city.getByLabel('Play video').tap()
  await expect(city.getByText(/^Ad · /)).toBeVisible()
  await city.getByText('Skip ad').tap()
  await expectPlaying(city)

  // Simulate a lost connection.
  await city.locator('video').evaluate((film) => film.dispatchEvent(new Event('error')))
  // Taken after the error and before the retry, so that the comparison below shows that the film
  // went on from there and did not start over.
  const { time } = await getPlayback(city)
  await city.getByText('Try again').tap()
  await expectPlaying(city)
  expect((await getPlayback(city)).time).toBeGreaterThan(time)
  // Still one ad request after the retry: resuming the film does not ask for a second ad.
  expect(await services.requests('/gampad/ads')).toHaveLength(1)

  // The buttons have hidden themselves. A tap shows them again.
  await expect(city.locator('.controls')).toHaveClass(/hidden/)
  await city.tap({ position: { x: 20, y: 20 } })
  const bar = (await city.getByLabel('Time').boundingBox())!
  // Seeks to three quarters of the film. With a bar at x = 40 that is 200 wide, the tap lands at
  // 190. The next step then waits until the film has ended and offers a replay.
  await page.touchscreen.tap(bar.x + bar.width * 0.75, bar.y + bar.height / 2)
  await city.getByLabel('Play video again').tap()
  await expectPlaying(city)
  await page.evaluate(() => window.platform?.send('appState', 'background'))
  await expectPaused(city)

  // By now the viewing has included an error, a seek, the end and a replay, and still has to count
  // as one.
  const viewings = await getVideoPlays(page)
  expect(viewings).toHaveLength(1)
  expect(viewings[0]).toMatchObject({
    content_name: 'Downtown at dusk',
    content_type: 'vod',
    content_completion: '100',
    content_status: 'video_impression',
  })
  // Parameters are strings, hence the conversion. Counting the stretch that the seek jumped over
  // would raise this number.
  expect(Number(viewings[0]!.video_seconds)).toBeLessThan(8)
})

test('after a lost connection, a video resumes at its position, or restarts if it had ended', async ({
  page,
}) => {
  await open(page, 'videos')
  const harbor = page.getByTestId('harbor')
  const film = harbor.locator('video')
  // Only the event is faked and no request is blocked, so a retry can succeed at once.
  const lose = () => film.evaluate((element) => element.dispatchEvent(new Event('error')))
  // The function runs in the browser and cannot see the test's variables, so the time is passed as
  // an argument.
  const goTo = (time: number) =>
    film.evaluate((element: HTMLVideoElement, at) => {
      element.currentTime = at
    }, time)
  await harbor.getByLabel('Play video').tap()
  await expectPlaying(harbor)
  await goTo(20)
  await expectPlaying(harbor)
  await lose()
  await harbor.getByText('Try again').tap()
  await expectPlaying(harbor)
  expect((await getPlayback(harbor)).time).toBeGreaterThan(20)

  // Close enough to the end that the film finishes by itself, which the replay button confirms
  // before the connection is lost.
  await goTo(35.5)
  await expect(harbor.getByLabel('Play video again')).toBeVisible()
  await lose()
  // `exact` keeps this from matching `'Play video again'`, the label that was shown before the
  // loss.
  await harbor.getByLabel('Play video', { exact: true }).tap()
  await expectPlaying(harbor)
  expect((await getPlayback(harbor)).time).toBeLessThan(20)
})

/**
 * The key completes the title of a test and the value is its fault. The first entry breaks the
 * request for an ad, the other two the ad's film: one with an unplayable body, one with no
 * response.
 */
const failingAds = {
  'fails to load': { path: '/gampad/ads', status: 500 },
  'cannot be played': { path: '/ad.mp4', body: 'garbled' },
  'never loads': { path: '/ad.mp4', never: true },
}
for (const [how, fault] of Object.entries(failingAds))
  test(`a video plays even if its ad ${how}`, async ({ page, services }) => {
    await services.faults(fault)
    await open(page, 'video with an ad')
    await page.getByLabel('Play video').tap()
    await expectPlaying(page.getByTestId('city'))
  })

test('a live stream continues live after its ad', async ({ page }) => {
  await open(page, 'live video with an ad')
  const live = page.getByTestId('live')
  await live.getByLabel('Play video').tap()
  await expect(live.getByText('Skip ad')).toBeVisible()
  // The visible button proves that the ad is running. The skip itself arrives as an app event, not
  // as a tap.
  await page.evaluate(() => window.platform?.send('videoAd', 'skip'))
  await expect(live.getByText('Live', { exact: true })).toBeVisible()
  await expectPlaying(live)
  // A stream that started from zero would need more than ten seconds to get here, so a higher time
  // right after the ad means that it was joined further on.
  expect((await getPlayback(live)).time).toBeGreaterThan(10)
})

test('leaving a story removes its player; on return, the video waits for a tap', async ({ page }) => {
  await open(page, 'video of a story')
  const harbor = page.getByTestId('harbor')
  await harbor.getByLabel('Play video').tap()
  await expectPlaying(harbor)
  // Playback has to pass one second first, so that the zero expected after the return proves a
  // reset.
  await expect.poll(async () => (await getPlayback(harbor)).time).toBeGreaterThan(1)
  await page.getByText('Next story').tap()
  await expect(page.locator('video')).toHaveCount(0)
  // Matching against an array also compares its length, so leaving the story must have logged
  // exactly one viewing.
  expect(await getVideoPlays(page)).toMatchObject([{ content_id: 'harbor', content_status: 'video_ad' }])

  await page.getByText('Back to the first').tap()
  await expect(harbor.getByTestId('play-icon')).toBeVisible()
  expect(await getPlayback(harbor)).toEqual({ time: 0, isPaused: true })
  await harbor.getByLabel('Play video').tap()
  await expectPlaying(harbor)
})

test('the selected subtitles also apply to other videos', async ({ page }) => {
  await open(page, 'videos')
  const harbor = page.getByTestId('harbor')
  const subtitles = harbor.getByLabel('Subtitles')
  await harbor.getByLabel('Play video').tap()
  await subtitles.selectOption('English')
  await subtitles.selectOption('Español')
  const docks = page.getByTestId('docks').getByLabel('Subtitles')
  await expect(docks.locator('option:checked')).toHaveText('Español')
  // The reload discards the page's memory, so the choice must have been stored. The locators stay
  // usable because they search the page anew at each use.
  await page.reload()
  await harbor.getByLabel('Play video').tap()
  await expect(subtitles.locator('option:checked')).toHaveText('Español')
})

test('a video that fails to load can be retried', async ({ page, services }) => {
  await services.faults({ path: '/films/city.mp4', status: 404 })
  await open(page, 'videos')
  const city = page.getByTestId('city')
  await city.getByLabel('Play video').tap()
  const retry = city.getByText('Try again')
  await expect(retry).toBeVisible()
  await services.clearFaults()
  await retry.tap()
  await expectPlaying(city)

  await services.faults({ path: 'harbor-36.m3u8', never: true })
  await page.reload()
  const harbor = page.getByTestId('harbor')
  await harbor.getByLabel('Play video').tap()
  // A request without a response raises no error, so the retry can appear only after the player
  // gives up waiting. The long timeout leaves time for that.
  await expect(harbor.getByText('Try again')).toBeVisible({ timeout: 25_000 })
  await services.clearFaults()
  await harbor.getByText('Try again').tap()
  await expectPlaying(harbor)
})

test('if the browser blocks autoplay, the reader can start the video', async ({ page }) => {
  await page.addInitScript(() => {
    let isTouched = false
    // Listening in the capture phase on the window sets the flag before the handlers of the tapped
    // button run, so a `play()` call inside them is already allowed.
    addEventListener('pointerdown', () => (isTouched = true), true)
    const { play } = HTMLMediaElement.prototype
    // A `function` is needed because `this` must be the media element that is passed on to the
    // original `play`.
    HTMLMediaElement.prototype.play = function () {
      const refusal = new DOMException('The page has not been touched', 'NotAllowedError')
      return isTouched ? play.call(this) : Promise.reject(refusal)
    }
  })
  await open(page, 'video queue')
  const queue = page.getByTestId('queue')
  await queue.getByLabel('Play', { exact: true }).tap()
  await expectPlaying(queue)
  // The earlier tap has already lifted the block, so the next video has to play without a tap on
  // the player.
  await page.getByText('Next').tap()
  await expect(queue.getByText('/ 0:12')).toBeVisible()
  await expectPlaying(queue)
})

test('a video that is picked again resumes at its position', async ({ page }) => {
  await open(page, 'picked video')
  const video = page.getByTestId('picked')
  await expect(video.getByTestId('play-icon')).toBeVisible()
  await page.getByText('Pick').tap()
  await expectPlaying(video)
  await expect.poll(async () => (await getPlayback(video)).time).toBeGreaterThan(1)
  await page.evaluate(() => window.platform?.send('appState', 'background'))
  await expectPaused(video)
  await page.evaluate(() => window.platform?.send('appState', 'active'))
  // Read after the app is active again, so the second pick must continue beyond this time and not
  // start from zero.
  const { time } = await getPlayback(video)
  await page.getByText('Pick').tap()
  await expectPlaying(video)
  expect((await getPlayback(video)).time).toBeGreaterThan(time)
})
