/*
 * Plays the live stream and the videos of the sections, and checks the player, the lists and the
 * requests that the app has sent. Many tests install a fake clock before the page loads and then
 * move it, so that the half-minute checks for a broadcast and long absences take little real time.
 * `services` changes what the app receives: ads, broadcasts, failures and new stories. The request
 * log keeps growing during a test, so tests note its length before a step and look only at what
 * came after. Promises for a response or a failure are created before the step that causes it,
 * because it could otherwise be missed.
 */
import type { Page } from '@playwright/test'
import { getAnalyticsEvents } from './getAnalyticsEvents'
import { expectPaused, expectPlaying, getPlayback } from './playback'
import { bottomTab } from './bottomTab'
import { expect, test, type Services } from './fixtures'
import { pullDown } from './pullDown'
import { waitUntilStill } from './waitUntilStill'

const player = (page: Page) => page.getByTestId('watch-player')
const section = (page: Page, name: string) => page.getByRole('region', { name, exact: true })
const card = (page: Page, name: string, at: number) => section(page, name).getByTestId(`big-video-card-${at}`)
const openSection = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).click()

async function openWatch(page: Page) {
  await page.goto('/')
  await bottomTab(page, 'Watch').click()
}

/**
 * If the request for an ad fails, the video starts directly, and the test has no ad to skip.
 */
const withoutAds = (services: Services) => services.faults({ path: '/gampad/ads', status: 404 })

/** Opens the Watch tab without ads before its videos. The test then controls the time with `page.clock`. */
async function openWatchWithoutAds(page: Page, services: Services) {
  // Both steps must come before the page loads: the first video asks for an ad early, and the
  // timers of the app must be created on the fake clock.
  await withoutAds(services)
  await page.clock.install()
  await openWatch(page)
}

const sendAppState = (page: Page, state: string) =>
  page.evaluate((sent) => window.platform!.send('appState', sent), state)

/** Simulates that the reader uses another app for some time. */
async function visitAnotherApp(page: Page, time: string) {
  await sendAppState(page, 'background')
  // `fastForward` jumps ahead and fires each due timer at most once, like a device that wakes up.
  // Times are read from the right: '00:01' is one second, '06:00' six minutes and '09:00:00' nine
  // hours.
  await page.clock.fastForward(time)
  await sendAppState(page, 'active')
}

/** Waits until the app has checked for a broadcast, which it does every half minute. */
async function checkForBroadcast(page: Page) {
  // Start waiting before the clock moves, since the response may arrive while it runs.
  const response = page.waitForResponse(/v2\/watch.*featuredOnly=true/)
  // `runFor` fires all timers on the way, and 30 seconds cover one full interval between checks.
  await page.clock.runFor(30_000)
  await response
  // Gives the app time to act on the response, including through timers of its own.
  await page.clock.runFor(1000)
}

/** Seeks to the last half second of the video, so that it ends. */
const playToEnd = (page: Page) =>
  player(page)
    .locator('video')
    .last()
    .evaluate((video: HTMLVideoElement) => {
      // Stops short of the end so that the video really plays its last moment: a video of 50
      // seconds jumps to 49.5.
      video.currentTime = video.duration - 0.5
    })

/**
 * Offsets of the pages that were requested for a section. Requests for 100 videos are ignored, because they belong to
 * the section "What's New", which combines the videos of all sections.
 */
const getRequestedOffsets = async (services: Services, path: string) =>
  (await services.requests(`/v2/watch/.*${path}`))
    .filter(({ query }) => query.size !== '100')
    .map(({ query }) => Number(query.offset))

const sports = (page: Page) => section(page, 'Sports').getByTestId('masonry-grid-list')

/** Scrolls the sports videos down. Returns the offsets of all pages that were requested so far. */
async function scrollSports(page: Page, services: Services) {
  // A single call may not reach the end of the list, and it does not wait for a request. Tests
  // therefore poll this function, and each poll scrolls further.
  await sports(page).evaluate((element) => element.scrollBy(0, 2000))
  return getRequestedOffsets(services, 'sports')
}

test('the live stream starts by itself; a selected video pauses in other tabs, and resumes after a tap', async ({
  page,
  services,
}) => {
  await page.clock.install()
  await openWatch(page)
  await page.getByText('Skip ad').click()
  await expectPlaying(player(page))
  await expect(card(page, 'LIVE', 0).getByText('NOW PLAYING')).toBeVisible()

  await openSection(page, 'Local')
  await expectPlaying(player(page))
  await card(page, 'Local', 1).click()
  await page.getByText('Skip ad').click()
  // Let the video get past its first second, so that a restart can be told apart from a
  // continuation below.
  await expect.poll(async () => (await getPlayback(player(page))).time).toBeGreaterThan(1)
  const { time } = await getPlayback(player(page))
  // A tap on the card of the current video must continue it, not start it over.
  await card(page, 'Local', 1).click()
  await expectPlaying(player(page))
  expect((await getPlayback(player(page))).time).toBeGreaterThan(time)
  // One ad for the live stream and one for the local video. The second tap on the same card did
  // not ask for another.
  expect(await services.requests('/gampad/ads')).toHaveLength(2)

  await bottomTab(page, 'Newsfeed').click()
  await expectPaused(player(page))
  await bottomTab(page, 'Watch').click()
  // Gives a delayed start the chance to happen before the test checks that the video is still
  // paused.
  await page.clock.runFor(1000)
  await expectPaused(player(page))
  await card(page, 'Local', 1).click()
  await expectPlaying(player(page))
  expect((await getPlayback(player(page))).time).toBeGreaterThan(time)
})

test('a live stream stops loading when the reader leaves, resumes live, and is reported once for each visit to the app', async ({
  page,
  services,
}) => {
  await page.clock.install()
  await openWatch(page)
  await page.getByText('Skip ad').click()
  await expectPlaying(player(page))
  await bottomTab(page, 'Newsfeed').click()
  await expectPaused(player(page))
  // The player may finish what it has begun to load. Count only after half a minute, then expect
  // no further request in the next half minute.
  await page.clock.runFor(30_000)
  const loaded = async () => (await services.requests('/resources/video/live')).length
  const asked = await loaded()
  await page.clock.runFor(30_000)
  expect(await loaded()).toBe(asked)

  await bottomTab(page, 'Watch').click()
  await player(page).getByLabel('Play video').click()
  await expectPlaying(player(page))
  // Resuming the stream in the same visit does not request a second ad.
  expect(await services.requests('/gampad/ads')).toHaveLength(1)
  await visitAnotherApp(page, '00:01')
  const viewing = { content_type: 'live', content_pauses: '0', content_resumes: '1' }
  // The array must have exactly one entry: the trip to Newsfeed did not split the viewing, but
  // leaving the app ended it.
  expect(await getAnalyticsEvents(page, 'video_play')).toMatchObject([viewing])

  await player(page).getByLabel('Play', { exact: true }).click()
  await expectPlaying(player(page))
  // The app only reports a viewing if the video has played for some time, so let it play a little longer.
  await expectPlaying(player(page))
  await bottomTab(page, 'Newsfeed').click()
  // The first viewing must still be there unchanged, with exactly one more after it.
  await expect
    .poll(() => getAnalyticsEvents(page, 'video_play'))
    .toMatchObject([viewing, { ...viewing, content_pauses: '2', content_resumes: '3' }])
})

test('the next video starts by itself unless the reader turns autoplay off; Share shares a complete URL', async ({
  page,
  services,
}) => {
  await withoutAds(services)
  await openWatch(page)
  await openSection(page, 'Sports')
  await card(page, 'Sports', 0).click()
  await expectPlaying(player(page))
  await playToEnd(page)
  await expect(card(page, 'Sports', 1).getByText('NOW PLAYING')).toBeVisible()
  await expectPlaying(player(page))

  await page.getByLabel('AUTOPLAY NEXT').click()
  await playToEnd(page)
  // Without autoplay, the next video is still selected and shows its title. It only waits for a
  // tap.
  await expect(card(page, 'Sports', 2).getByText('NOW PLAYING')).toBeVisible()
  await expect(page.getByTestId('video-title-overlay')).toHaveText(/\w/)
  await expect(player(page).getByTestId('play-icon')).toBeVisible()
  await expectPaused(player(page))
  await card(page, 'Sports', 2).click()
  await expectPlaying(player(page))

  await page.getByRole('button', { name: 'Share' }).click()
  // The whitespace separates the link from the text before it. At least one character must follow
  // the section, so neither a relative path nor a bare section address would match.
  await expect(page.getByRole('alertdialog')).toContainText(/\shttps:\/\/example\.com\/sports\/\w/)
})

test('the last video of a section is in landscape in full screen, and can be replayed, even after a visit to another tab', async ({
  page,
  services,
}) => {
  await withoutAds(services)
  const videoUrl = 'https://content.brakmont.example/resources/video/harbor-36.m3u8'
  // With a single video in the response, the first card is also the last, and no other video in
  // the section can follow it.
  const body = { teasers: [{ uuid: 'derby', title: 'The derby', videoType: 3, videoUrl }] }
  await services.faults({ path: '/v2/watch/.*sports', status: 200, body })
  await openWatch(page)
  await openSection(page, 'Sports')
  await card(page, 'Sports', 0).click()
  await expectPlaying(player(page))
  await player(page).getByLabel('Full screen').press('Enter')
  await playToEnd(page)
  await player(page).getByLabel('Leave full screen').click()
  const replay = player(page).getByTestId('replay-icon')
  await expect(replay).toBeVisible()
  const orientations = () => page.evaluate(() => window.platform!.lists.orientation)
  // Portrait at the start, landscape in full screen, and portrait again after leaving it. The
  // comparison is exact, so an additional change would fail the test.
  await expect.poll(orientations).toEqual(['portrait', 'landscape', 'portrait'])
  await bottomTab(page, 'Newsfeed').click()
  await bottomTab(page, 'Watch').click()
  await replay.click()
  await expectPlaying(player(page))
  // The video had reached its end. A low position shows that it was replayed from the start.
  expect((await getPlayback(player(page))).time).toBeLessThan(20)
})

test('in full screen, Play at the end of a broadcast starts the next one, but not after a seek', async ({
  page,
  services,
}) => {
  const folder = 'content.brakmont.example/resources/video'
  // The playlist of the running stream serves as the content of both broadcasts, so their names
  // are what tells their requests apart.
  const running = await (await fetch(`${services.url}/services/${folder}/live.m3u8`)).text()
  const broadcast = async (name: string) => {
    // Both broadcasts have the same uuid. Only the title and the URL show that a new one has
    // begun.
    const video = { uuid: 'news', title: name, videoType: 1, videoUrl: `https://${folder}/${name}.m3u8` }
    await services.faults({ path: `/${name}.m3u8`, status: 200, body: running })
    await services.faults({ path: '/v2/watch/', status: 200, body: { teasers: [video] } })
  }
  await withoutAds(services)
  await broadcast('noon')
  await page.clock.install()
  await openWatch(page)
  await expectPlaying(player(page))
  await player(page).getByLabel('Full screen').press('Enter')

  await broadcast('six')
  // In HLS, this tag says that no more segments will follow. It turns the running stream into a
  // recording that can end.
  await services.faults({ path: '/noon.m3u8', status: 200, body: `${running}#EXT-X-ENDLIST` })
  await page.clock.fastForward(30_000)
  // The list already shows the new broadcast while the player still holds the old one.
  await expect(card(page, 'LIVE', 0)).toContainText('six')
  await expect(player(page).getByText('Live', { exact: true })).toBeHidden()
  const play = player(page).getByLabel('Play', { exact: true })
  await playToEnd(page)
  await expect(play).toBeVisible()
  // A seek away from the end means that the reader wants to see this part again, so Play must
  // continue the old broadcast from second 36.
  await player(page).getByLabel('Time').fill('36')
  await play.click()
  await expectPlaying(player(page))
  expect((await getPlayback(player(page))).time).toBeGreaterThan(36)
  // The new broadcast has not even begun to load.
  expect(await services.requests('/six.m3u8')).toHaveLength(0)

  // Now the reader is at the end without a seek, and the same button moves on to the new
  // broadcast.
  await playToEnd(page)
  await play.click()
  await expect.poll(() => services.requests('/six.m3u8')).toHaveLength(1)
  await expectPlaying(player(page))
  await expect(player(page).getByLabel('Leave full screen')).toBeVisible()
})

test('a broken video is skipped, but not a second one in a row, nor a video that fails without a connection', async ({
  page,
  services,
}) => {
  await openWatchWithoutAds(page, services)
  await expectPlaying(player(page))
  await openSection(page, 'Sports')
  await expect(card(page, 'Sports', 0)).toBeVisible()
  // All video files fail from here on, so the video that replaces the first broken one is broken,
  // too.
  await services.faults({ path: '/resources/video/', status: 404 })
  await card(page, 'Sports', 0).click()
  await expect(card(page, 'Sports', 1).getByText('NOW PLAYING')).toBeVisible()
  await expect(player(page).getByText('Try again')).toBeVisible()
  // A second skip could come with a delay. The selection must still be on the same card a second
  // later.
  await page.clock.runFor(1000)
  await expect(card(page, 'Sports', 1).getByText('NOW PLAYING')).toBeVisible()

  await services.clearFaults()
  await card(page, 'Sports', 1).click()
  await expectPlaying(player(page))

  // The path is a pattern, and a single dot matches any request, so this simulates a lost
  // connection.
  await services.faults({ path: '.', drop: true })
  await card(page, 'Sports', 2).click()
  await expect(player(page).getByText('Try again')).toBeVisible()
  // Without a connection, the next video would fail as well, so the selected one stays.
  await expect(card(page, 'Sports', 2).getByText('NOW PLAYING')).toBeVisible()
  // Only the video files can be loaded again. This is enough for "Try again", while other requests
  // keep failing.
  await services.respondOnlyTo('/resources/video/')
  await player(page).getByText('Try again').click()
  await expectPlaying(player(page))
})

test('a section loads all its pages, even if the connection is lost during one of them', async ({
  page,
  services,
}) => {
  await openWatch(page)
  await openSection(page, 'Sports')
  await expect(card(page, 'Sports', 0)).toBeVisible()
  await services.faults({ path: '/v2/watch/.*sports', drop: true })
  const scroll = () => scrollSports(page, services)
  // The first page holds 13 videos, so the second one starts at offset 13. This is the request
  // that fails.
  await expect.poll(scroll).toContain(13)
  await expect(page.getByText('NO INTERNET CONNECTION')).toBeVisible()
  await services.clearFaults()
  const before = (await getRequestedOffsets(services, 'sports')).length
  // Only requests after the reconnection count. The failed page is requested again, and then each
  // page of 18 once: 13 + 18 = 31 and 31 + 18 = 49. A restart from 0 or a repeated page would fail
  // the test.
  await expect.poll(async () => (await scroll()).slice(before), { timeout: 30_000 }).toEqual([13, 31, 49])
  await expect(page.getByText('NO INTERNET CONNECTION')).toBeHidden()

  // A tap on the section that is already open scrolls it back to the top.
  await openSection(page, 'Sports')
  await expect.poll(() => sports(page).evaluate((element) => element.scrollTop)).toBe(0)
})

test('at the top of a section, new videos appear in view; a reader further down keeps their place', async ({
  page,
  services,
}) => {
  await page.clock.install()
  await openWatch(page)
  await openSection(page, 'Sports')
  await expect(card(page, 'Sports', 0)).toBeVisible()
  const video = (title: string) => section(page, 'Sports').getByText(title)
  const publish = (title: string) => services.addStory({ title, section: '/sports', videoSeconds: 50 })

  await publish('Derby ends in a draw')
  await pullDown(section(page, 'Sports'), 300)
  await expect(video('Derby ends in a draw')).toBeInViewport()
  await publish('Rowers win at home')
  await bottomTab(page, 'Newsfeed').click()
  // After six minutes away, the app loads the section again when the reader returns.
  await page.clock.fastForward('06:00')
  await bottomTab(page, 'Watch').click()
  await expect(video('Rowers win at home')).toBeInViewport()

  await sports(page).evaluate((element) => (element.scrollTop = 150))
  // Scrolling may still be settling. A position measured too early would differ from the later one
  // for no good reason.
  await waitUntilStill(sports(page))
  const place = await video('Derby ends in a draw').boundingBox()
  await publish('Skaters qualify')
  await visitAnotherApp(page, '06:00')
  // The new video is added above the visible part, so it can be attached without being in view.
  await expect(video('Skaters qualify')).toBeAttached()
  await waitUntilStill(sports(page))
  // The new card takes up space above this one. The position stays the same only if the scroll
  // offset grows to match.
  expect(await video('Derby ends in a draw').boundingBox()).toEqual(place)
})

test('a section that fails to load can be retried; later failures keep its videos', async ({
  page,
  services,
}) => {
  // Make the requests for news fail. If one succeeded, the app could retry Sports before the test presses the button.
  await services.faults({ path: '/teaserdata/', status: 500 })
  await services.faults({ path: '/v2/watch/.*sports', status: 500 })
  await openWatch(page)
  await openSection(page, 'Sports')
  const retry = page.getByTestId('error-screen').getByTestId('retry-button')
  await expect(retry).toBeVisible()
  // Sports recovers while the other requests keep failing, so only the button can bring the videos
  // back.
  await services.respondOnlyTo('/v2/watch/.*sports')
  await retry.click()
  await expect(card(page, 'Sports', 0)).toBeVisible()
  await services.clearFaults()

  await services.faults({ path: '/v2/watch/.*sports', status: 500 })
  await pullDown(section(page, 'Sports'), 300)
  // Exactly one message, although the section already has videos and the reader pulled it down.
  await expect(page.getByText('SOMETHING FAILED TO LOAD')).toHaveCount(1)
  await expect(card(page, 'Sports', 0)).toBeVisible()
  await services.clearFaults()
  const asked = (await getRequestedOffsets(services, 'sports')).length
  await page.getByText('RETRY', { exact: true }).click()
  // The retry asks for the first page once, and for no other page.
  await expect.poll(async () => (await getRequestedOffsets(services, 'sports')).slice(asked)).toEqual([0])
  await expect(page.getByText('SOMETHING FAILED TO LOAD')).toBeHidden()

  // The request for Sports fails while Local is open. Only Sports shows the error message.
  const countErrors = () => page.evaluate(() => window.platform!.lists.errors!.length)
  const errors = await countErrors()
  // The delay leaves time to open Local before the request for Sports fails.
  await services.faults({ path: '/v2/watch/.*sports', status: 500, delayMs: 1500 })
  // Wait until the request for the second page is on its way. Switching earlier would leave
  // nothing to fail.
  await expect.poll(async () => (await scrollSports(page, services)).at(-1)).toBe(13)
  await openSection(page, 'Local')
  // Without this wait, the next check could pass simply because the failure had not happened yet.
  await expect.poll(countErrors).toBeGreaterThan(errors)
  await expect(page.getByText('SOMETHING FAILED TO LOAD')).toBeHidden()
  await openSection(page, 'Sports')
  await expect(page.getByText('SOMETHING FAILED TO LOAD')).toBeVisible()
})

test('when the broadcast ends, the next section plays; the next broadcast returns to the list', async ({
  page,
  services,
}) => {
  await withoutAds(services)
  await services.faults({ path: '/audience/epg/', drop: true, times: 1 })
  await page.clock.install()
  await openWatch(page)
  await expectPlaying(player(page))
  const countGuides = async () => (await services.requests('/audience/epg/')).length
  // The first request for the program guide was dropped, so the second one is the retry.
  await expect.poll(countGuides).toBe(2)
  await services.live(false)
  await page.clock.fastForward(30_000)
  await expect(page.getByText('LIVE Broadcast Ended')).toBeVisible()
  await expect(page.getByText('LIVE SCHEDULE')).toBeVisible()
  // The end of the broadcast makes the app ask for the guide once more, for the schedule that
  // replaces the stream.
  await expect.poll(countGuides).toBe(3)
  await expect(page.getByTestId('video-status-bar')).toContainText('FEATURED')
  await expectPlaying(player(page))

  await page.getByText('SEE FULL SCHEDULE').click()
  await expect(page.getByText('Full Schedule', { exact: true })).toBeVisible()
  await expect(page.getByText('TV', { exact: true }).first()).toBeVisible()
  await expectPaused(player(page))
  // The schedule must stay visible if the program guide is empty when the reader returns.
  await services.faults({ path: '/audience/epg/', status: 200, body: { channel: [], programme: [] } })
  await visitAnotherApp(page, '00:01')
  const asked = (await services.requests('/v2/watch')).length
  await services.live(true)
  await page.clock.fastForward(60_000)
  await expect(page.getByText('TV', { exact: true }).first()).toBeVisible()
  // 60 seconds would be enough for two checks. While the full schedule is open, the app makes
  // none, so the new broadcast cannot push it aside.
  expect(await services.requests('/v2/watch')).toHaveLength(asked)

  await page.getByLabel('Close', { exact: true }).click()
  await page.clock.fastForward(30_000)
  // The reader has scrolled down to the schedule.
  await expect(card(page, 'LIVE', 0)).toBeInViewport()
  // The list goes back to the new broadcast, but the player keeps the video that the reader was
  // watching.
  await expect(page.getByTestId('video-status-bar')).toContainText('FEATURED')
})

test('after a tunnel, a video continues by itself, but not if the reader has left it or the tunnel was long', async ({
  page,
  services,
}) => {
  await openWatchWithoutAds(page, services)
  await openSection(page, 'Sports')
  await expect(card(page, 'Sports', 1)).toBeVisible()
  const failure = player(page).getByText('Try again')
  async function loseNetwork() {
    await services.faults({ path: '.', drop: true })
    await card(page, 'Sports', 1).click()
    await expect(failure).toBeVisible()
  }
  /** The next check for a broadcast notices that the network has returned. */
  async function regainNetwork() {
    await services.clearFaults()
    await checkForBroadcast(page)
  }
  await loseNetwork()
  // These 10 seconds and the half minute until the next check make about 40 seconds, which still
  // counts as a short tunnel.
  await page.clock.runFor(10_000)
  await regainNetwork()
  await expectPlaying(player(page))

  // Select and play another video first, so that the next failure starts from a working player and
  // a new selection.
  await card(page, 'Sports', 0).click()
  await expectPlaying(player(page))
  await loseNetwork()
  // Leaving the tab cancels the automatic continuation, even though the reader comes back before
  // the network does.
  await bottomTab(page, 'Newsfeed').click()
  await bottomTab(page, 'Watch').click()
  await regainNetwork()
  await expect(failure).toBeVisible()

  await loseNetwork()
  // With the half minute until the check, the outage lasts about 90 seconds. The limit for
  // continuing lies between this and the 40 seconds above.
  await page.clock.runFor(60_000)
  await regainNetwork()
  await expect(failure).toBeVisible()
})

test('if old videos fail to reload, there is no message, and the next pages still load', async ({
  page,
  services,
}) => {
  await page.clock.install()
  await openWatch(page)
  await openSection(page, 'Sports')
  await expect(card(page, 'Sports', 0)).toBeVisible()
  await services.faults({ path: '/v2/watch/', drop: true })
  // The failure must have happened before the test can claim that it caused no message.
  const failed = page.waitForEvent('requestfailed', (request) => request.url().includes('sports'))
  await visitAnotherApp(page, '06:00')
  await failed
  await page.clock.runFor(1000)
  await expect(page.getByText('NO INTERNET CONNECTION')).toBeHidden()

  await expect.poll(() => scrollSports(page, services)).toContain(13)
  // This time the reader has scrolled to a page that is missing, so the failure is shown.
  await expect(page.getByText('NO INTERNET CONNECTION')).toBeVisible()
  await services.clearFaults()
  await expect
    .poll(async () => {
      // The timers of the app depend on the fake clock, so each poll moves it a little before it
      // scrolls again.
      await page.clock.runFor(1000)
      return scrollSports(page, services)
    })
    .toContain(49)
})

test('a night away and a link to Watch change neither the video in the player nor the place in the list', async ({
  page,
  services,
}) => {
  await openWatchWithoutAds(page, services)
  await openSection(page, 'Sports')
  await card(page, 'Sports', 1).click()
  await expectPlaying(player(page))
  await sports(page).evaluate((element) => (element.scrollTop = 300))
  await waitUntilStill(sports(page))
  const place = await card(page, 'Sports', 1).boundingBox()
  async function expectNoChange() {
    // Wait for a complete check first: its response is what could replace the video or move the
    // list.
    await checkForBroadcast(page)
    await expectPaused(player(page))
    await expect(card(page, 'Sports', 1).getByText('NOW PLAYING')).toBeVisible()
    expect(await card(page, 'Sports', 1).boundingBox()).toEqual(place)
  }
  await visitAnotherApp(page, '09:00:00')
  await expectNoChange()

  await bottomTab(page, 'Newsfeed').click()
  await page.evaluate(() => window.platform!.send('url', 'https://www.example.com/watch'))
  // The link has been handled once the tab is selected. Checking earlier would still look at
  // Newsfeed.
  await expect(bottomTab(page, 'Watch')).toHaveAttribute('aria-selected', 'true')
  await expectNoChange()
})

test('a broadcast that has ended is replaced as soon as the reader returns to Watch, whichever section is open', async ({
  page,
  services,
}) => {
  await openWatchWithoutAds(page, services)
  await expectPlaying(player(page))
  // The list of the live stream is out of view, so the replacement cannot depend on that section
  // being open.
  await openSection(page, 'Sports')
  await bottomTab(page, 'Newsfeed').click()
  await services.live(false)
  await page.clock.fastForward('06:00')
  await bottomTab(page, 'Watch').click()
  await expect(page.getByTestId('video-status-bar')).toContainText('FEATURED')
  // The replacement is only selected. It does not start without the reader.
  await expectPaused(player(page))
})

test('the next video does not start by itself while the alerts cover the player', async ({
  page,
  services,
}) => {
  await openWatchWithoutAds(page, services)
  await expectPlaying(player(page))
  await page.getByTestId('alerts-drawer-handle').last().click()
  await expectPaused(player(page))
  await services.live(false)
  await page.clock.fastForward(30_000)
  await expect(page.getByTestId('video-status-bar')).toContainText('FEATURED')
  const start = player(page).getByLabel('Play video')
  // The alerts still cover the player, so the icon can only be checked as attached.
  await expect(start.getByTestId('play-icon')).toBeAttached()

  await page.keyboard.press('Escape')
  await start.click()
  await expectPlaying(player(page))

  // On a small phone, the list of videos shrinks to make room for the alert, and the player keeps its height.
  await page.setViewportSize({ width: 360, height: 640 })
  // The player keeps the ratio 16:9: 360 × 9 / 16 = 202.5.
  await expect(player(page)).toHaveCSS('height', '202.5px')
})

test('when the broadcast ends after the reader has paused it or left the app, the next video waits', async ({
  page,
  services,
}) => {
  await openWatchWithoutAds(page, services)
  await expectPlaying(player(page))
  async function expectNextVideoToWait() {
    await page.clock.fastForward(30_000)
    await expect(page.getByTestId('video-status-bar')).toContainText('FEATURED')
    await expect(player(page).getByTestId('play-icon')).toBeVisible()
    // An automatic start might come late, so give it a second before checking.
    await page.clock.runFor(1000)
    await expectPaused(player(page))
    await player(page).getByLabel('Play video').click()
    await expectPlaying(player(page))
  }
  await player(page).getByLabel('Pause').press('Enter')
  await services.live(false)
  await expectNextVideoToWait()

  await services.live(true)
  await page.clock.fastForward(30_000)
  // A new broadcast does not take over the player by itself, so the test selects it to have a
  // running stream again.
  await card(page, 'LIVE', 0).click()
  await expectPlaying(player(page))
  await sendAppState(page, 'background')
  // The broadcast ends while the app is in the background, so the app learns of it only after the
  // return.
  await services.live(false)
  await sendAppState(page, 'active')
  await expectNextVideoToWait()
})
