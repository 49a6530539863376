/*
 * Opens the clips in a browser and judges playback by the video elements inside the embedded
 * frames, not by what the page says about itself. `getPlayingTimes` collects the playback
 * positions from the frames, and `expectOnePlays` polls it until a single clip moves forward.
 * Tests that are not about the introduction call `skipIntroduction` before they load the page.
 * Failing, slow or changed responses are set up through `services` before the step that triggers
 * the request. To prove that something does not happen, the tests wait for a fixed time and then
 * check once, because a poll would succeed at its first try.
 */
import type { Page } from '@playwright/test'
import { verticalVideos } from '../local-services/content/verticalVideos'
import { getAnalyticsEvents } from './getAnalyticsEvents'
import { bottomTab } from './bottomTab'
import { expect, test } from './fixtures'
import { drag } from './touch'

const openClips = async (page: Page) => {
  await page.goto('/')
  await bottomTab(page, 'Clips').tap()
}
/**
 * Call this before `page.goto`: an init script has no effect on a document that is already loaded.
 */
const skipIntroduction = (page: Page) =>
  page.addInitScript(() => {
    // Init scripts also run in the embedded frames. The check keeps the entry out of their
    // storage.
    if (window === top) localStorage['@video/videoShortsOnboardingSeenCount'] = '2'
  })

const newClip = {
  url: 'https://www.youtube.com/shorts/brandnew',
  title: 'Just in',
  created_time: '2020-01-01',
}

/** Playback positions, in seconds, of all mounted clips that are playing or have ended. */
async function getPlayingTimes(page: Page): Promise<number[]> {
  // The main frame is in this list, too. It yields `undefined`, like a frame without a video, so
  // the results can be filtered in one place.
  const films = await Promise.all(
    page.frames().map((frame) =>
      frame
        .evaluate(() => {
          const film = window === top ? null : document.querySelector('video')
          // A video that reaches its end counts as paused, so `ended` needs its own check.
          // Otherwise a clip that finished in the background would go unnoticed.
          return film && (!film.paused || film.ended) ? film.currentTime : undefined
        })
        // `evaluate` fails if the frame has just been unmounted.
        .catch(() => undefined),
    ),
  )
  // Compare with `undefined` instead of testing for truth: a clip that has just started is at
  // position 0 and must be kept.
  return films.filter((time) => time !== undefined)
}

/** Waits until exactly one clip has played for 0.3 s, with no other clip playing. */
async function expectOnePlays(page: Page) {
  // `start` is the lowest position seen since exactly one clip began to play. It lives outside
  // `ran`, because it must survive from one poll to the next.
  let start = Infinity
  const ran = async () => {
    const times = await getPlayingTimes(page)
    // Positions 2.0, 2.2 and 2.4 give 0, 0.2 and 0.4, so the third poll succeeds. If the clip
    // starts over, the minimum follows it down. With two clips the result is minus infinity, and
    // with none it is NaN. Neither is greater than 0.3, so polling goes on and the measurement
    // starts afresh.
    start = times.length === 1 ? Math.min(start, times[0]!) : Infinity
    return times[0]! - start
  }
  await expect.poll(ran).toBeGreaterThan(0.3)
}

const swipeUp = (page: Page) => drag(page, { x: 200, y: 650 }, { x: 200, y: 100 })
/**
 * `getByText` ignores case and finds parts of a text, so the tests can pass a few words of a
 * title.
 */
const title = (page: Page, text: string) => page.getByTestId('video-shorts-pager').getByText(text)

const sendAppState = (page: Page, state: 'background' | 'active') =>
  page.evaluate((to) => window.platform?.send('appState', to), state)
/**
 * No time passes between the two events, so this stands for a short absence. The test about a
 * night away moves the clock itself.
 */
async function leaveAndReturn(page: Page) {
  await sendAppState(page, 'background')
  await sendAppState(page, 'active')
}

test('during swipes, only the visible clip plays, each clip is reported once, and an ad can be skipped', async ({
  page,
}) => {
  await openClips(page)
  await expect(page.getByText('to watch the next video')).toBeVisible()
  await page.getByTestId('ShortsOnboardOverlayButton').tap()
  await expectOnePlays(page)

  await swipeUp(page)
  await expect(title(page, 'We climbed Mount Halvor')).toBeInViewport({ ratio: 1 })
  await expectOnePlays(page)
  // Each title must be completely in view before the next key press, so that every one of these
  // clips has been the visible one.
  for (const text of ['king tide', 'Downtown traffic', 'How to read the radar', 'The office tower']) {
    await page.keyboard.press('ArrowDown')
    await expect(title(page, text)).toBeInViewport({ ratio: 1 })
  }
  await page.keyboard.press('ArrowDown')
  const skip = page.getByText('Skip ad')
  await expect(skip).toBeInViewport({ ratio: 1 })
  await skip.tap()
  await expect(title(page, 'The crab fleet')).toBeInViewport({ ratio: 1 })
  await expectOnePlays(page)
  // The whole list has more than 30 clips. This limits how many players are mounted at the same
  // time.
  expect(await page.getByTestId('ShortsYoutubeEmbedWebView').count()).toBeLessThan(13)

  await bottomTab(page, 'Watch').tap()
  // The events below are read a single time, so wait first until leaving the tab has stopped the
  // last clip.
  await expect.poll(() => getPlayingTimes(page)).toEqual([])
  const plays = await getAnalyticsEvents(page, 'video_play')
  // The ad was the seventh page. It is not reported as a clip, but it takes up a position, so "The
  // crab fleet" has position 8.
  expect(plays.map(({ list_position }) => list_position)).toEqual(['1', '2', '3', '4', '5', '6', '8'])
  // `toMatchObject` also compares the length of the array, so a second engagement event would fail
  // the test. The ad does not count here: six clips before it and one after it make 7.
  expect(await getAnalyticsEvents(page, 'video_shorts_engagement')).toMatchObject([
    {
      engagement_videos: 7,
      engagement_depth: '7',
      engagement_exit: 'navigate',
      onboarding_seen: 'true',
    },
  ])
})

test('no clip plays below the introduction or in the background, even if it was about to start', async ({
  page,
}) => {
  await openClips(page)
  const gotIt = page.getByTestId('ShortsOnboardOverlayButton')
  await expect(gotIt).toBeVisible()
  const clip = page.getByTestId('ShortsYoutubeEmbedWebView').first().contentFrame().locator('video')
  // A ready state above 0 means that the clip knows its metadata and could soon start. Without
  // this wait, the silence below would prove nothing, as the clip might still be loading.
  await expect.poll(() => clip.evaluate((film: HTMLVideoElement) => film.readyState)).toBeGreaterThan(0)
  await page.waitForTimeout(1000)
  expect(await getPlayingTimes(page)).toEqual([])

  await gotIt.tap()
  // This follows the tap immediately, to catch the clip between the decision to play and the start
  // of playback.
  await sendAppState(page, 'background')
  await page.waitForTimeout(1000)
  await expect.poll(() => getPlayingTimes(page)).toEqual([])
  await sendAppState(page, 'active')
  // Without this touch, the introduction would appear again after five seconds.
  await page.getByTestId('video-shorts-mute-button').first().tap()
  await expectOnePlays(page)

  // The key presses do not wait for the pages to settle, so clips that are passed on the way get a
  // chance to start by mistake.
  for (let swipes = 0; swipes < 4; swipes++) await page.keyboard.press('ArrowDown')
  await expectOnePlays(page)
})

test('the clips continue to the last page, even if the first page has changed in between', async ({
  page,
  services,
}) => {
  await skipIntroduction(page)
  await openClips(page)
  await expect(title(page, 'How the harbor crew')).toBeInViewport()
  const firstPage = verticalVideos(0)
  // The new clip pushes the others down by one, and the last one drops out, so that the page keeps
  // its length: a, b, c becomes new, a, b. The pages after it are unchanged.
  const body = { ...firstPage, data: [newClip, ...firstPage.data.slice(0, -1)] }
  await services.faults({ path: 'get-vertical-videos/KPAL', status: 200, body, times: 1 })
  await leaveAndReturn(page)
  // Each poll presses the key once, so the polling itself moves through the list. `isVisible`
  // answers without waiting, which keeps the pace at the interval of 100 ms.
  const step = async () => {
    await page.keyboard.press('ArrowDown')
    return title(page, '(part 3)').first().isVisible()
  }
  // About 30 clips come before the clip with "(part 3)" in its title. Reach it in less than a minute: after a minute,
  // the app reloads the first page.
  await expect.poll(step, { intervals: [100], timeout: 45_000 }).toBe(true)
})

test('a tap on the progress bar seeks once, the clip starts over at its end, a tap on it pauses it, and muting applies to all clips', async ({
  page,
}) => {
  await skipIntroduction(page)
  await openClips(page)
  const bar = (await page.getByTestId('video-shorts-progress-bar').boundingBox())!
  await expectOnePlays(page)
  // The clip lasts 12 seconds, so a tap at three quarters of the bar seeks to second 9. The checks
  // below use 8.9 to leave some tolerance.
  await page.touchscreen.tap(bar.x + bar.width * 0.75, bar.y + bar.height / 2)
  const time = async () => (await getPlayingTimes(page))[0]
  await expect.poll(time).toBeGreaterThan(8.9)
  // The position can only fall below 8.9 again if the clip starts over after its end.
  await expect.poll(time).toBeLessThan(8.9)

  await page.getByLabel('Pause', { exact: true }).tap({ position: { x: 100, y: 200 } })
  await expect.poll(() => getPlayingTimes(page)).toEqual([])
  await page.getByTestId('video-shorts-mute-button').first().tap()
  // The second button belongs to a clip outside the view, hence attached and not visible. It shows
  // that muting reached a clip that was not tapped.
  await expect(page.getByTestId('video-shorts-unmute-button').nth(1)).toBeAttached()

  await page.keyboard.press('ArrowDown')
  await expectOnePlays(page)
  const nextClip = page.getByTestId('ShortsYoutubeEmbedWebView').nth(1).contentFrame()
  await expect(nextClip.locator('video')).toHaveJSProperty('muted', true)
  // The first clip is reported once the reader has moved on, so this comes after the key press.
  const [play] = await getAnalyticsEvents(page, 'video_play')
  expect(play).toMatchObject({ content_seeks: '1', content_mutes: '1', content_duration: '12' })
})

test('a paused clip stays paused while the reader looks at another app or tab, and then continues; any other clip starts over', async ({
  page,
}) => {
  await skipIntroduction(page)
  await openClips(page)
  await expectOnePlays(page)
  const firstClip = page.getByTestId('video-shorts-content-overlay-tap').first()
  async function pause() {
    // The same overlay also resumes a paused clip. Wait until a tap on it means Pause, or the tap
    // could do the opposite.
    await expect(firstClip).toHaveAccessibleName('Pause')
    await firstClip.tap({ position: { x: 100, y: 200 } })
  }
  const time = async () => (await getPlayingTimes(page))[0]
  const bar = (await page.getByTestId('video-shorts-progress-bar').boundingBox())!
  // Half of 12 seconds is second 6. A clip that continues stays above 5.9, while one that starts
  // over falls far below it.
  await page.touchscreen.tap(bar.x + bar.width / 2, bar.y + bar.height / 2)
  await expect.poll(time).toBeGreaterThan(5.9)

  await pause()
  await leaveAndReturn(page)
  await bottomTab(page, 'Watch').tap()
  await bottomTab(page, 'Clips').tap()
  await page.waitForTimeout(1000)
  expect(await getPlayingTimes(page)).toEqual([])
  await firstClip.tap({ position: { x: 100, y: 200 } })
  await expect.poll(time).toBeGreaterThan(5.9)

  await leaveAndReturn(page)
  // The clip was near second 6 and would need almost 6 more seconds to reach its end. Within 3
  // seconds, a low position can only come from the return to the app.
  await expect.poll(time, { timeout: 3000 }).toBeLessThan(3)
  await pause()
  await page.keyboard.press('ArrowDown')
  await expect(title(page, 'We climbed Mount Halvor')).toBeInViewport({ ratio: 1 })
  // The clip was paused before the swipe away. Coming back to it must play it again, so a pause
  // does not outlast a change of page.
  await page.keyboard.press('ArrowUp')
  await expect(title(page, 'How the harbor crew')).toBeInViewport({ ratio: 1 })
  await expectOnePlays(page)
})

test('a swipe that starts on the progress bar turns the page, a sideways drag seeks', async ({ page }) => {
  await skipIntroduction(page)
  await openClips(page)
  await expectOnePlays(page)
  const { x, y, width, height } = (await page.getByTestId('video-shorts-progress-bar').boundingBox())!
  const pointAt = (share: number) => ({ x: x + width * share, y: y + height / 2 })
  // A drag from 25% to 75% ends at second 9 of 12.
  await drag(page, pointAt(0.25), pointAt(0.75))
  await expect.poll(async () => (await getPlayingTimes(page))[0]).toBeGreaterThan(8.9)

  await drag(page, pointAt(0.5), { x: pointAt(0.5).x, y: 200 })
  await expect(title(page, 'We climbed Mount Halvor')).toBeInViewport({ ratio: 1 })
  await expectOnePlays(page)
  const [play] = await getAnalyticsEvents(page, 'video_play')
  // The upward swipe also began on the bar, at its middle. The count stays at 1 because it must
  // not seek.
  expect(play).toMatchObject({ content_seeks: '1' })
})

test('clips that failed to load are retried when the reader returns; new clips appear only after a tap on the tab', async ({
  page,
  services,
}) => {
  await skipIntroduction(page)
  const countRequests = async () => (await services.requests('get-vertical-videos')).length
  await services.faults({ path: 'get-vertical-videos/KPAL', status: 500 })
  await openClips(page)
  const retry = page.getByTestId('VideoShortsScreen').getByRole('button', { name: 'RETRY' })
  await expect(retry).toBeVisible()
  // The app may have sent several requests by now, so compare with the current number instead of a
  // fixed one.
  const asked = await countRequests()
  await retry.tap()
  await expect.poll(countRequests).toBeGreaterThan(asked)
  await services.clearFaults()
  // From here on the list loads, but the video files do not.
  await services.faults({ path: '/videos/', drop: true })
  // Each attempt leaves and returns again. The short timeout inside ends a fruitless attempt
  // early, so that another return can trigger a new request.
  await expect(async () => {
    await leaveAndReturn(page)
    await expect(title(page, 'How the harbor crew')).toBeInViewport({ ratio: 1, timeout: 2000 })
  }).toPass()
  const lost = page.getByText('This video did not load').first()
  await expect(lost).toBeInViewport()
  const spinner = page.getByTestId('video-shorts-pager').getByRole('progressbar')
  await expect(spinner).toHaveCount(0)
  await services.clearFaults()
  // The delay keeps the spinner on screen long enough to be seen.
  await services.faults({ path: '/videos/', delayMs: 1000 })
  await lost.tap()
  await expect(spinner).toBeInViewport()
  await expectOnePlays(page)
  await expect(spinner).toHaveCount(0)
  // The next clip failed to load earlier. It retries by itself when it comes into view.
  await page.keyboard.press('ArrowDown')
  await expect(title(page, 'We climbed Mount Halvor')).toBeInViewport({ ratio: 1 })
  await expectOnePlays(page)

  const body = { data: [newClip], total_pages: 0, current_page: 0 }
  await services.faults({ path: 'get-vertical-videos/KPAL', status: 200, body })
  const seen = await countRequests()
  await leaveAndReturn(page)
  await expect.poll(countRequests).toBeGreaterThan(seen)
  // The response with only the new clip has been requested, but the reader's current clip must
  // stay in view.
  await expect(title(page, 'We climbed Mount Halvor')).toBeInViewport({ ratio: 1 })
  await bottomTab(page, 'Clips').tap()
  await expect(title(page, 'Just in')).toBeInViewport({ ratio: 1 })
})

test('clips that replace the Watch tab have a switch that brings Watch back', async ({ page, services }) => {
  await skipIntroduction(page)
  await services.flags({ ffShowVideoShortsTab: false, shortsToggleOverride: false })
  await page.addInitScript(() => {
    // The script runs again at each load. `??=` keeps a value that the app has stored in the
    // meantime.
    if (window === top) localStorage['@settings/VIDEO_SHORTS_ENABLED'] ??= 'true'
  })
  await page.goto('/')
  await bottomTab(page, 'Watch').tap()
  await expectOnePlays(page)
  await expect(bottomTab(page, 'Clips')).toHaveCount(0)
  await page.getByTestId('video-shorts-toggle').tap()
  await expect(page.getByTestId('VideoShortsScreen')).toHaveCount(0)
})

test('ads that fail immediately are skipped, even while the swipe to them settles', async ({
  page,
  services,
}) => {
  await skipIntroduction(page)
  await services.flags({ videoShortsAdInterval: { adStartOffset: 1, adInterval: 1 } })
  await services.faults({ path: 'gampad/ads', status: 404 })
  await openClips(page)
  await expectOnePlays(page)
  for (const text of [
    'We climbed Mount Halvor',
    'king tide',
    'Downtown traffic',
    'How to read the radar',
    'The office tower',
  ]) {
    // The titles follow the order of the list without a gap, so a failed ad neither holds up a
    // swipe nor costs the reader a clip.
    await swipeUp(page)
    await expect(title(page, text)).toBeInViewport({ ratio: 1 })
  }
  await expectOnePlays(page)
  // The opposite direction must skip failed ads, too.
  await drag(page, { x: 200, y: 100 }, { x: 200, y: 650 })
  await expect(title(page, 'How to read the radar')).toBeInViewport({ ratio: 1 })
})

test('a swipe counts even if the touched element is removed before the finger lifts', async ({ page }) => {
  await skipIntroduction(page)
  await openClips(page)
  await expectOnePlays(page)
  await page.evaluate(() => {
    // The drag waits for a frame after each of its 8 steps, about 130 ms at 60 frames per second,
    // so the removal falls into the middle of it. Later events of a touch still go to the removed
    // element, but no longer bubble up to the document.
    const takeAway = ({ target }: TouchEvent) => setTimeout(() => (target as Element).remove(), 50)
    document.addEventListener('touchstart', takeAway, { once: true })
  })
  await swipeUp(page)
  await expect(title(page, 'We climbed Mount Halvor')).toBeInViewport({ ratio: 1 })
  await expectOnePlays(page)
})

test('a clip stays after a night in another app, and below another screen; the newest one comes first when the reader returns to the tab', async ({
  page,
  services,
}) => {
  await skipIntroduction(page)
  await openClips(page)
  const clip = title(page, 'How the harbor crew')
  await expect(clip).toBeInViewport({ ratio: 1 })
  await page.getByLabel('Pause', { exact: true }).tap({ position: { x: 100, y: 200 } })

  await sendAppState(page, 'background')
  const body = verticalVideos(0)
  body.data.unshift(newClip)
  await services.faults({ path: 'get-vertical-videos/KPAL', status: 200, body })
  await page.clock.setSystemTime(await page.evaluate(() => Date.now() + 8 * 3_600_000))
  // Start waiting before the app becomes active, or the response could arrive unnoticed. The new
  // title in the body tells it apart from other responses.
  const loaded = page.waitForResponse(async (response) => (await response.text()).includes(newClip.title))
  await sendAppState(page, 'active')
  await loaded
  // Another clip would appear, and play, within this second.
  await page.waitForTimeout(1000)
  await expect(clip).toBeInViewport({ ratio: 1 })
  // The clip was paused before the night, and the reload must not start it.
  expect(await getPlayingTimes(page)).toEqual([])

  await page.evaluate(() => window.platform!.send('openRoute', { name: 'Settings' }))
  const settings = page.getByRole('heading', { name: 'App Settings' })
  await expect(settings).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(settings).toBeHidden()
  await expect(clip).toBeInViewport({ ratio: 1 })

  await bottomTab(page, 'Watch').tap()
  await bottomTab(page, 'Clips').tap()
  await expect(title(page, newClip.title)).toBeInViewport({ ratio: 1 })
  await expectOnePlays(page)
})
