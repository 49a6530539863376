/*
 * Tests the story screen: loading and retrying, updates of a stored copy, gallery, videos,
 * narration, saved stories, comments and sharing. Many tests follow one pattern: open a story so
 * that the app keeps a copy, go back, fetch the served document, change it, and return it through
 * `services.faults`, often with a delay. On the second visit the stored copy shows first, which
 * leaves time to start a video or open the gallery before the changed version arrives. Results are
 * read from the page, from the service's request log and from the lists that `window.platform`
 * records.
 */
import type { Locator, Page } from '@playwright/test'
import { getAnalyticsEvents } from './getAnalyticsEvents'
import { expect, test, type Services } from './fixtures'
import { leaveFor } from './leaveFor'
import { drag, dragMouse, touch } from './touch'

/**
 * Takes whichever teaser comes first, so tests that use it must not depend on a particular story.
 */
const openFirstStory = async (page: Page) => {
  await page.goto('/')
  await page.locator('[data-testid*="_teaser_pos_"]').first().click()
  await expect(page.getByTestId('story-body')).toBeVisible()
}

/**
 * Navigates through the platform's event instead of the interface, so a screen can open while
 * another one covers its links.
 */
const openRoute = (page: Page, name: string, params = {}) =>
  page.evaluate((route) => window.platform!.send('openRoute', route), { name, params })

/**
 * The teaser shows that the app has started and can handle the event. Opening by `uuid` also works
 * for a story whose teaser is not on the first screen.
 */
const openStory = async (page: Page, uuid: string) => {
  await page.goto('/')
  await page.locator('[data-testid*="_teaser_pos_"]').first().waitFor()
  await openRoute(page, 'Story', { uuid })
  await expect(page.getByTestId('story-body')).toBeVisible()
}

const openWithoutNetwork = async (page: Page, services: Services) => {
  await page.goto('/')
  const card = page.locator('[data-testid*="_teaser_pos_"]').first()
  await card.waitFor()
  // The fault begins only after the feed has loaded, so that there is a card to tap and the story
  // is what fails.
  await services.faults({ path: '.', drop: true })
  await card.click()
  await expect(page.getByTestId('error-screen')).toBeVisible()
}

/**
 * Returns the address shared last, or undefined if nothing has been shared yet.
 */
const getSharedUrl = (page: Page) =>
  page.evaluate(() => (window.platform!.lists.shared as { url: string }[] | undefined)?.at(-1)?.url)

test('a story that fails to load can be retried', async ({ page, services, expectedErrors }) => {
  expectedErrors.push(/500/)
  // Only the first request fails, so the tap on the retry button succeeds without clearing the
  // fault.
  await services.faults({ path: 'content.brakmont.example/story/', status: 500, times: 1 })
  await page.goto('/')
  // Let the next section load first. If it loaded after the story had failed, the app would retry the story by itself.
  await page.getByTestId('Local_large_teaser_pos_0').waitFor({ state: 'attached' })
  await page.locator('[data-testid*="_teaser_pos_"]').first().click()
  await expect(page.getByTestId('error-screen')).toBeVisible()
  await page.getByTestId('retry-button').click()
  await expect(page.getByTestId('story-body')).toBeVisible()
})

test('a story opened without a network loads when the network returns', async ({ page, services }) => {
  await openWithoutNetwork(page, services)
  await services.clearFaults()
  // Nothing is tapped here: the app has to notice by itself that requests work again.
  await expect(page.getByTestId('story-body')).toBeVisible()
})

test('a failed story below another screen is retried only when the reader returns to it', async ({
  page,
  services,
}) => {
  await openWithoutNetwork(page, services)
  await openRoute(page, 'Settings')
  await expect(page.getByTestId('error-screen')).toBeHidden()
  const countRequests = async () => (await services.requests('/story/')).length
  // Counted while Settings already covers the story, so that the failed attempts from before are
  // part of the base.
  const before = await countRequests()
  await services.clearFaults()
  // After this response, the app retries failed requests, but not the story, because Settings covers it.
  await page.waitForResponse(/videostatus/)
  // An event that must not happen cannot be awaited, so give an unwanted request half a second to
  // show up.
  await page.waitForTimeout(500)
  expect(await countRequests()).toBe(before)
  await page.goBack()
  await expect(page.getByTestId('story-body')).toBeVisible()
})

test('an open story changes only when it is opened again; a story of another station is shared with the link that opened it', async ({
  page,
  services,
}) => {
  const { uuid } = await services.addStory({ title: 'Ferries run late' })
  await openStory(page, uuid)
  const served = await fetch(`${services.url}/services/content.brakmont.example/story/${uuid}`)
  const body = (await served.text())
    .replaceAll('Ferries run late', 'Ferries run again')
    .replace('"siteSlug":"example"', '"siteSlug":"another-station"')
  // Each later request gets the new headline, so an unwanted reload would show in the heading as
  // well as in the number of requests.
  await services.faults({ path: `/story/${uuid}`, body })
  const countRequests = async () => (await services.requests(`/story/${uuid}`)).length
  // The fetch above may appear in the log too. Counting after it keeps it out of the comparison.
  const before = await countRequests()

  await leaveFor(page, 600)
  await openRoute(page, 'Settings')
  await page.goBack()
  await page.waitForTimeout(500)
  expect(await countRequests()).toBe(before)
  await expect(page.getByRole('heading', { name: 'Ferries run late' })).toBeVisible()

  await page.goBack()
  // The changed document names another station, so the shared link has to come from this `url`:
  // the path is kept and the station's own host is put before it.
  await openRoute(page, 'Story', { uuid, url: '/news/regional/ferries' })
  await expect(page.getByRole('heading', { name: 'Ferries run again' })).toBeVisible()
  await page.getByRole('button', { name: 'Share' }).click()
  expect(await getSharedUrl(page)).toBe('https://www.example.com/news/regional/ferries')
})

test('each visit to a story counts as one view, even if the story has changed since the last visit', async ({
  page,
  services,
}) => {
  const { uuid } = await services.addStory({ title: 'Ferries run late' })
  await openStory(page, uuid)
  await page.goBack()
  const served = await fetch(`${services.url}/services/content.brakmont.example/story/${uuid}`)
  const body = (await served.text()).replaceAll('Ferries run late', 'Ferries run again')
  await services.faults({ path: `/story/${uuid}`, body })
  await openRoute(page, 'Story', { uuid })
  await expect(page.getByRole('heading', { name: 'Ferries run again' })).toBeVisible()
  const views = await getAnalyticsEvents(page, 'screen_view')
  // The second visit shows the stored copy and then the changed one. Two visits must give 2 views,
  // not 3.
  expect(views.filter(({ screen_type }) => screen_type === 'Story')).toHaveLength(2)
})

test('a story that has moved to another section since the last visit shows the ads of its new section', async ({
  page,
  services,
}) => {
  const html = '<p>The ferries run late.</p>'.repeat(5)
  const { uuid } = await services.addStory({ title: 'Ferries run late', section: '/news/local', html })
  await openStory(page, uuid)
  // Lists the ad units of story ads in the order of their requests. The list keeps growing across
  // visits, so the entry of the first visit stays at the front.
  const adUnits = () =>
    page.evaluate(() =>
      (window.platform!.lists.ads as { adUnitID: string; isStoryAd?: boolean }[])
        .filter(({ isStoryAd }) => isStoryAd)
        .map(({ adUnitID }) => adUnitID),
    )
  await expect.poll(adUnits).toEqual([expect.stringMatching(/local/i)])
  await page.goBack()

  const served = await fetch(`${services.url}/services/content.brakmont.example/story/${uuid}`)
  const body = (await served.text()).replaceAll('/news/local', '/sports')
  // The delay leaves time to measure the stored copy, which must not request an ad of its old
  // section again.
  await services.faults({ path: `/story/${uuid}`, body, delayMs: 2000 })
  await openRoute(page, 'Story', { uuid })
  await expect(page.getByTestId('story-body')).toBeVisible()
  const height = () => page.getByTestId('story-body').evaluate((element) => element.clientHeight)
  const storedHeight = await height()
  expect(await adUnits()).toHaveLength(1)
  await expect.poll(adUnits).toEqual([expect.anything(), expect.stringMatching(/sports/i)])
  // The text may hardly move when the new version and its ad replace the stored ones.
  expect(Math.abs((await height()) - storedHeight)).toBeLessThan(10)
})

test('a video in a story keeps playing while the text above it is corrected', async ({ page, services }) => {
  // Without a response from the ad server, no ad can take the place of the film whose time is
  // measured.
  await services.faults({ path: '/gampad/ads', status: 404 })
  const film = 'https://content.brakmont.example/resources/video/harbor-36.m3u8'
  const html = `<p>The ferries run late.</p>
    <kx-embed data-embed-type="video" data-url="${film}" data-caption="Yesterday"></kx-embed>`
  const { uuid } = await services.addStory({ title: 'Ferries run late', html })
  await openStory(page, uuid)
  await page.goBack()

  const served = await fetch(`${services.url}/services/content.brakmont.example/story/${uuid}`)
  // The service delivers paragraph tags as `{p}`, hence the search text. The new version adds a
  // paragraph above the film and changes its caption and the query of its address, three changes
  // that could each make the app build a new player.
  const body = (await served.text())
    .replace('{p}The', '{p}Correction: all is well.{/p}{p}The')
    .replace('Yesterday', 'Today')
    .replace(film, `${film}?token=2`)
  // Five seconds are enough to start the film in the stored copy before the correction arrives.
  await services.faults({ path: `/story/${uuid}`, body, delayMs: 5000 })
  await openRoute(page, 'Story', { uuid })
  await page.getByTestId('VideoEmbed').click()
  // Returns 0 while there is no video, so that polling continues instead of failing.
  const time = () =>
    page.locator('video').evaluateAll(([video]) => (video as HTMLVideoElement | undefined)?.currentTime ?? 0)
  await expect.poll(time).toBeGreaterThan(0.5)
  const before = await time()
  await expect(page.getByText('Correction: all is well.')).toBeVisible()
  await expect(page.getByText('Today', { exact: true })).toBeVisible()
  // A player that had stopped, or had been replaced by an idle one, would not get past `before`.
  await expect.poll(time, { timeout: 2000 }).toBeGreaterThan(before)
})

/**
 * Each entry becomes one test: the key completes the title, and the function ends the playback.
 * Setting the time to 11 leaves one second of the 12-second film, which then ends by itself. In
 * the second way, the missing video element proves that the player is gone before the reader
 * returns.
 */
const waysToFinish = {
  'its video has ended': (page: Page) =>
    page.locator('video').evaluate((video: HTMLVideoElement) => (video.currentTime = 11)),
  'the reader has left the video': async (page: Page) => {
    await openRoute(page, 'Settings')
    await expect(page.locator('video')).toHaveCount(0)
    await page.goBack()
  },
}
for (const [how, finish] of Object.entries(waysToFinish))
  test(`images that are added to a story appear only after ${how}`, async ({ page, services }) => {
    await services.faults({ path: '/gampad/ads', status: 404 })
    const { uuid } = await services.addStory({
      title: 'Ferries run late',
      galleryCount: 3,
      videoSeconds: 12,
    })
    const address = `${services.url}/services/content.brakmont.example/story/${uuid}`
    const body = await (await fetch(address)).text()
    const path = `/story/${uuid}`
    // The first visit stores a copy without a gallery.
    await services.faults({ path, body: body.replace('"galleryAllowed":true', '"galleryAllowed":false') })
    await openStory(page, uuid)
    await page.goBack()

    // This starts from the unchanged `body`, in which the gallery is allowed, and changes the
    // headline to make the arrival of the update visible. The delay lets the reader start the
    // video first.
    await services.faults({ path, body: body.replaceAll('run late', 'run on time'), delayMs: 4000 })
    await openRoute(page, 'Story', { uuid })
    await page.getByTestId('story-hero').click()
    await expect(page.getByRole('heading', { name: 'Ferries run on time' })).toBeVisible()
    const film = page.locator('video')
    // The new headline is already there, so the update has been applied without interrupting the
    // film.
    expect(await film.evaluate((video: HTMLVideoElement) => video.paused)).toBe(false)
    await finish(page)
    await expect(page.getByTestId('thumbnailImages')).toBeVisible()
  })

test('an updated story shows both dates, and its only picture with the caption below it', async ({
  page,
  services,
}) => {
  // The offset of -08:00 fixes both moments. The page must show the same local times, 10:30 AM and
  // 08:05 AM.
  const { uuid } = await services.addStory({
    title: 'Ferries run late',
    publishedDate: Date.parse('2026-01-05T10:30-08:00'),
    updatedDate: Date.parse('2026-01-06T08:05-08:00'),
  })
  await openStory(page, uuid)
  await expect(page.getByText('Mon, January 5, 2026 at 10:30 AM')).toBeVisible()
  await expect(page.getByText('Updated Tue, January 6, 2026 at 08:05 AM')).toBeVisible()
  const picture = page.getByTestId('render-hero-item-0').locator('img')
  await expect(picture).toHaveAttribute('src', new RegExp(`/16x9/full/.*/${uuid}-city.jpg$`))
  // A ratio of 1 requires the whole caption to be on the screen without scrolling.
  await expect(page.getByText('Picture: KPAL 8').first()).toBeInViewport({ ratio: 1 })
})

test('the gallery can be swiped with a finger or a mouse, and opened with the keyboard', async ({
  page,
  services,
}) => {
  const { uuid } = await services.addStory({ title: 'Pictures of the harbor', galleryCount: 3 })
  const served = await fetch(`${services.url}/services/content.brakmont.example/story/${uuid}`)
  const end = 'And so the day ended.'
  // Sixty repetitions make the caption far longer than the screen, so that `end` can only be
  // reached by scrolling inside the enlarged gallery.
  const caption = `{p}${'The boats go out, and the gulls follow them. '.repeat(60)}${end}{/p}`
  // The reviver visits each key at any depth, so all captions are replaced wherever the document
  // holds them.
  const document: unknown = JSON.parse(await served.text(), (key, value: unknown) =>
    key === 'caption' ? caption : value,
  )
  await services.faults({ path: `/story/${uuid}`, body: JSON.stringify(document) })
  await openStory(page, uuid)

  const shown = page.getByTestId('thumbnailImages').locator('[aria-selected=true]')
  const { y } = (await page.getByTestId('heroImages').boundingBox())!
  const from = { x: 300, y: y + 100 }
  // The total is two higher than `galleryCount` in these tests: 3 gives 5 here, 5 gives 7 and 2
  // gives 4 below.
  await expect(shown).toHaveAccessibleName('1 / 5')
  // A short drag of 41 px is enough for one picture, and the 200 px with the mouse below must not
  // skip one either.
  await drag(page, from, { ...from, x: from.x - 41 })
  await expect(shown).toHaveAccessibleName('2 / 5')
  await dragMouse(page, from, { ...from, x: 100 })
  await expect(shown).toHaveAccessibleName('3 / 5')

  const close = page.getByTestId('btn-close')
  // Neither swipe may count as a tap on the picture, which would have opened the enlarged gallery.
  await expect(close).toBeHidden()
  await page.getByRole('button', { name: 'Enlarge picture' }).focus()
  await page.keyboard.press('Enter')
  await close.waitFor()
  const lastWords = page.getByRole('dialog').getByTestId('render-hero-item-2').getByText(end)
  // The wheel acts on whatever lies under the mouse, so the pointer must be on the caption first.
  await lastWords.hover()
  await page.mouse.wheel(0, 5000)
  const isAtEnd = () =>
    lastWords.evaluate((text) => {
      const { bottom } = text.getBoundingClientRect()
      // The text has to end above the lower edge of its gallery; the extra pixel allows for
      // fractions.
      return bottom < text.closest('[data-testid=heroImages]')!.getBoundingClientRect().bottom + 1
    })
  await expect.poll(isAtEnd).toBe(true)
})

test('the gallery still changes pictures after its enlarged picture has moved up one place', async ({
  page,
  services,
}) => {
  const { uuid } = await services.addStory({ title: 'Pictures of the harbor', galleryCount: 5 })
  await openStory(page, uuid)
  await page.goBack()

  const served = await fetch(`${services.url}/services/content.brakmont.example/story/${uuid}`)
  const { data } = (await served.json()) as { data: [{ images: unknown[] }] }
  // Without its first image, each remaining one moves up a place, and the total falls from 7 to 6.
  data[0].images.shift()
  // The gallery has to be opened and enlarged within these five seconds, while it still has the
  // old order.
  await services.faults({ path: `/story/${uuid}`, body: JSON.stringify({ data }), delayMs: 5000 })
  await openRoute(page, 'Story', { uuid })
  await page.getByTestId('thumbnailImages').getByLabel('3 / 7').click()
  await page.getByTestId('render-hero-item-2').click()
  const gallery = page.getByRole('dialog')
  const { y, height } = (await gallery.getByTestId('heroImages').boundingBox())!
  const at = (x: number) => ({ x, y: y + height / 2 })
  // Two fingers move from 50 px to 210 px apart, which enlarges the picture. The width polled
  // below confirms that the gesture has worked before the update arrives.
  await touch(page, [at(170), at(220)], [at(90), at(300)])
  const picture = gallery.getByTestId('render-hero-item-2').getByRole('img').first()
  await expect.poll(async () => (await picture.boundingBox())?.width).toBeGreaterThan(500)

  const shown = gallery.locator('[aria-selected=true]')
  // The same picture stays on the screen: it was 3 of 7 and is now 2 of 6.
  await expect(shown).toHaveAccessibleName('2 / 6')
  // The zoom belongs to a picture that has changed its place. If the gallery lost track of it, it
  // could no longer move on.
  await gallery.getByLabel('3 / 6').click()
  await expect(shown).toHaveAccessibleName('3 / 6')
})

test('a tap on a video in the gallery plays it, but it waits when the reader returns from another page', async ({
  page,
  services,
}) => {
  await services.faults({ path: '/gampad/ads', status: 404 })
  const { uuid } = await services.addStory({ title: 'The harbor', galleryCount: 2, videoSeconds: 36 })
  await openStory(page, uuid)
  await page.getByTestId('render-hero-item-0').getByRole('button', { name: 'Play video' }).click()
  // Covers all video elements, because the story and its enlarged gallery can each have one.
  const playing = () =>
    page.locator('video').evaluateAll((videos) => videos.some((video) => !(video as HTMLVideoElement).paused))
  await expect.poll(playing).toBe(true)

  const gallery = page.getByRole('dialog')
  await gallery.getByLabel('2 / 4').click()
  await expect.poll(playing).toBe(false)
  await gallery.getByLabel('1 / 4').click()
  await expect(gallery.getByRole('button', { name: 'Play' })).toBeVisible()
  // The button alone does not rule out a late start, so look again after a second.
  await page.waitForTimeout(1000)
  expect(await playing()).toBe(false)
})

test('a story keeps its place when its gallery closes', async ({ page, services }) => {
  const { uuid } = await services.addStory({ title: 'Pictures of the harbor', galleryCount: 2 })
  await openStory(page, uuid)
  const story = page.getByTestId('story-scroll-view')
  const picture = (await page.getByTestId('render-hero-item-0').boundingBox())!
  // Scroll the picture's upper edge out of view. The picture gets the focus when the gallery closes, but the story must
  // not scroll.
  await story.evaluate((view, top) => (view.scrollTop = top), picture.y)
  // The story has scrolled by the picture's `y`, so the picture now starts at the top of the
  // screen and half its height is its middle. A click through a locator could scroll the story
  // first and spoil the measurement.
  await page.mouse.click(picture.x + 100, picture.height / 2)
  await page.getByTestId('btn-close').click()
  await expect(page.getByTestId('btn-close')).toBeHidden()
  // With 0 digits, the two positions may differ by less than half a pixel.
  expect(await story.evaluate((view) => view.scrollTop)).toBeCloseTo(picture.y, 0)
})

test('a video in the text pauses when the gallery opens above it', async ({ page, services }) => {
  const film = 'https://content.brakmont.example/resources/video/harbor-36.m3u8'
  const { uuid } = await services.addStory({
    title: 'A film in the text',
    galleryCount: 2,
    html: `<kx-embed data-embed-type="video" data-url="${film}"></kx-embed>`,
  })
  // Returns how many videos are playing, so that 0 also excludes one that the gallery might have
  // started.
  const playing = () =>
    page
      .locator('video')
      .evaluateAll((videos) => videos.filter((video) => !(video as HTMLVideoElement).paused).length)

  await openStory(page, uuid)
  await page.getByTestId('VideoEmbed').click()
  await expect.poll(playing).toBe(1)
  await page.getByTestId('render-hero-item-0').click()
  await expect(page.getByTestId('btn-close')).toBeVisible()
  await expect.poll(playing).toBe(0)

  // The first step back closes only the gallery, and the story stays open.
  await page.goBack()
  await expect(page.getByTestId('btn-close')).toBeHidden()
  await expect(page.getByTestId('story-body')).toBeVisible()

  await page.getByTestId('render-hero-item-0').click()
  await page.getByRole('dialog').waitFor()
  await page.evaluate(() => {
    // Goes back a second time while the first step is still being handled, before the gallery has
    // had time to close. Both steps must count, one for the gallery and one for the story. `once`
    // keeps the listener from going back again and again.
    addEventListener('popstate', () => history.back(), { once: true })
    history.back()
  })
  await expect(page.getByTestId('story-body')).toBeHidden()
  await expect(page.locator('[data-testid*="_teaser_pos_"]').first()).toBeVisible()
})

test("the video service's player keeps playing when the phone rotates, and pauses below another screen", async ({
  page,
  services,
}) => {
  const { uuid } = await services.addStory({
    title: 'A film of the service',
    html: '<kx-embed data-embed-type="youtube" data-embed-file="https://youtu.be/ferries"></kx-embed>',
  })
  await openStory(page, uuid)
  const view = page.getByTestId('YouTubeEmbedWebView')
  await view.scrollIntoViewIfNeeded()
  // A handle stays bound to this one element, whereas a locator would silently find its
  // replacement. If the rotation rebuilt the player, the later calls could not succeed on the old
  // element.
  const film = await view.contentFrame().locator('video').elementHandle()
  const isPaused = () => film!.evaluate((video: HTMLVideoElement) => video.paused)
  // The loop keeps the film from ending, so a pause can only come from the app.
  await film!.evaluate((video: HTMLVideoElement) => Object.assign(video, { loop: true }).play())
  await page.setViewportSize({ width: 844, height: 390 })
  // Wait until the player fills the 844 px of the new width, because the check that follows must
  // come after the new layout.
  await expect.poll(async () => (await film!.boundingBox())?.width).toBeGreaterThan(800)
  expect(await isPaused()).toBe(false)

  await openRoute(page, 'Settings')
  await expect.poll(isPaused).toBe(true)
})

test('only one of the embedded videos and the narration is audible, and none while the reader is elsewhere', async ({
  page,
  services,
}) => {
  const address = `${services.url}/services/www.youtube.com/videos/harbor.mp4`
  // The second film calls `play` whenever it is paused, so pausing cannot silence it.
  const films = `<video id="film" loop src="${address}"></video>
    <video id="stubborn" loop onpause="this.play()" src="${address}"></video>`
  const { uuid } = await services.addStory({
    title: 'Films of others',
    html: `<kx-embed data-embed-type="code" data-embed-file="${encodeURIComponent(films)}"></kx-embed>
      <kx-embed data-embed-type="youtube" data-embed-file="https://youtu.be/ferries"></kx-embed>`,
  })
  await openStory(page, uuid)
  const listen = page.getByTestId('listen-button')
  const pageOf = (kind: string) => page.getByTestId(`${kind}EmbedWebView`)
  const film = pageOf('UniversalHtml').contentFrame().locator('#film')
  const stubborn = pageOf('UniversalHtml').contentFrame().locator('#stubborn')
  const serviceVideo = pageOf('YouTube').contentFrame().locator('video')
  // Imitates a tap in the player: a press, then a start. Pausing first makes sure that a new start
  // takes place even if the video is already running, as the muted stubborn one does.
  const start = async (one: Locator) => {
    await one.dispatchEvent('pointerdown')
    await one.evaluate((video: HTMLVideoElement) => {
      video.pause()
      return video.play()
    })
  }
  const isHeard = (one: Locator) => one.evaluate((video: HTMLVideoElement) => !video.paused && !video.muted)
  // Compares the locators by identity, so callers have to pass one of the three constants. Without
  // an argument, no video may be heard, because `undefined` equals none of them.
  const expectOnly = (heard?: Locator) =>
    expect
      .poll(() => Promise.all([film, stubborn, serviceVideo].map(isHeard)))
      .toEqual([film, stubborn, serviceVideo].map((one) => one === heard))

  await pageOf('YouTube').scrollIntoViewIfNeeded()
  // Each start must silence the video before it. The stubborn one comes last, so that the
  // narration has to silence it next.
  for (const one of [film, serviceVideo, stubborn]) {
    await start(one)
    await expectOnly(one)
  }
  await listen.click()
  await expect(listen).toContainText('Now Playing')
  await expectOnly()
  // This video resumes after each pause, so the app has muted it instead.
  await start(stubborn)
  // It also works the other way round: a video that the reader starts pauses the narration.
  await expect(listen).toContainText('Paused')
  await expectOnly(stubborn)

  await openRoute(page, 'Settings')
  await expectOnly()
  await page.goBack()
  await start(film)
  await expectOnly(film)
  await page.evaluate(() => window.platform!.send('appState', 'background'))
  // The film was audible a moment ago, so this shows the effect of the background alone.
  await expectOnly()
})

test('videos in iframes of other sites stop when the narration starts or the reader leaves, and forms keep their text', async ({
  page,
  services,
}) => {
  // Each frame gets a page whose button changes to 'Playing' when clicked. That change lives only
  // in the loaded document, so a button that reads 'Play' again shows that the frame was loaded
  // anew.
  await page.route('https://frames.test/**', (route) =>
    route.fulfill({
      contentType: 'text/html',
      body: `<input size="5"><button onclick="this.textContent = 'Playing'">Play</button>`,
    }),
  )
  // The first two frames have to be stopped. The form has to be left alone, although its `allow`
  // attribute mentions autoplay and encrypted media.
  const frames = `<iframe id="film" height="40" src="https://frames.test/film" allow="picture-in-picture"></iframe>
    <iframe id="reel" height="40" src="https://frames.test/reel/1"></iframe>
    <iframe id="form" height="40" src="https://frames.test/form" allow="autoplay; encrypted-media"></iframe>`
  const { uuid } = await services.addStory({
    title: 'Frames of others',
    html: `<kx-embed data-embed-type="code" data-embed-file="${encodeURIComponent(frames)}"></kx-embed>`,
  })
  await services.alerts({ urgent: [] })
  await openStory(page, uuid)
  const embed = page.getByTestId('UniversalHtmlEmbedWebView').contentFrame()
  const buttonOf = (frame: string) => embed.frameLocator(`#${frame}`).getByRole('button')
  const answer = embed.frameLocator('#form').getByRole('textbox')

  const listen = () => page.getByTestId('listen-button').click()
  const leaveAndReturn = async () => {
    await page.evaluate(() => window.platform!.send('appState', 'background'))
    await page.evaluate(() => window.platform!.send('appState', 'active'))
  }

  await answer.click()
  await answer.fill('At noon')
  // Each way of ending runs twice, because a frame that has been stopped once must also stop the
  // next time.
  for (const end of [listen, listen, leaveAndReturn, leaveAndReturn]) {
    await answer.click()
    for (const film of ['film', 'reel']) {
      await buttonOf(film).click()
      await expect(buttonOf(film)).toHaveText('Playing')
      // A reader takes at least this long between two taps.
      await page.waitForTimeout(500)
    }
    // Starting the films has to pause the narration of the previous round. Otherwise, the next
    // click on the button would pause it instead of starting it.
    await expect(page.getByTestId('listen-button')).not.toContainText('Now Playing')
    await end()
    for (const film of ['film', 'reel']) await expect(buttonOf(film)).toHaveText('Play')
  }
  // The text was typed once before four rounds, so its survival shows that the form's frame was
  // not reloaded in any of them.
  await expect(answer).toHaveValue('At noon')
})

test('an embedded video that starts long after the click plays, unless the narration has started in between', async ({
  page,
  services,
}) => {
  // The video starts after 6 s, when the browser no longer counts the click as user activation.
  const film = `<button onclick="film.pause(); setTimeout(() => film.play(), 6000)">Play</button>
    <video id="film" loop src="${services.url}/services/www.youtube.com/videos/harbor.mp4"></video>`
  const { uuid } = await services.addStory({
    title: 'A slow film',
    html: `<kx-embed data-embed-type="code" data-embed-file="${encodeURIComponent(film)}"></kx-embed>`,
  })
  await openStory(page, uuid)
  const embed = page.getByTestId('UniversalHtmlEmbedWebView').contentFrame()
  const isPaused = () => embed.locator('#film').evaluate((video: HTMLVideoElement) => video.paused)
  await embed.getByText('Play').click()
  await expect.poll(isPaused).toBe(false)
  // The app could still pause the film just after its start, so check again half a second later.
  await page.waitForTimeout(500)
  expect(await isPaused()).toBe(false)

  // This click pauses the film and starts the six seconds anew; the narration begins while they
  // run.
  await embed.getByText('Play').click()
  const listen = page.getByTestId('listen-button')
  await listen.click()
  // Seven seconds exceed the six of the timer, so the film has tried to start by now and must have
  // been stopped.
  await page.waitForTimeout(7000)
  await expect(listen).toContainText('Now Playing')
  expect(await isPaused()).toBe(true)
})

test('a saved story stays saved after a restart; a signed-out reader is asked to sign in first', async ({
  page,
  services,
}) => {
  await page.clock.install()
  await openFirstStory(page)
  const save = page.getByTestId('save-story-button')
  await save.click()
  // No hint may appear while the sign-in prompt is open. Without the prompt, a hint would appear within this time.
  await page.clock.runFor(4000)
  await expect(page.getByText(/Tap here to listen/)).toBeHidden()
  await page.getByText('Sign In or Create Account').click()
  await page.getByRole('button', { name: 'Continue' }).click()
  // The save button was tapped only once, before the sign-in, so the app has to complete that tap
  // afterwards.
  await expect(save).toHaveAttribute('aria-pressed', 'true')

  // Loads the whole app again, so the mark can only come from storage.
  await openFirstStory(page)
  await expect(save).toHaveAttribute('aria-pressed', 'true')
  await save.click()
  await expect(save).toHaveAttribute('aria-pressed', 'false')

  // When the station turns the feature off, the button also disappears from the open story.
  await services.flags({ ffEnableBookmarking: false })
  await expect(save).toBeHidden()
})

test('a withdrawn story is hidden, and can be removed from the saved stories', async ({
  page,
  services,
  expectedErrors,
}) => {
  expectedErrors.push(/410/)
  await openFirstStory(page)
  await page.getByTestId('save-story-button').click()
  await page.getByText('Sign In or Create Account').click()
  await page.getByRole('button', { name: 'Continue' }).click()
  await expect(page.getByTestId('save-story-button')).toHaveAttribute('aria-pressed', 'true')

  await page.goBack()
  // With this delay, the stored copy opens first, and the reader already has the comments open
  // when the withdrawal arrives.
  await services.faults({ path: 'content.brakmont.example/story/', status: 410, delayMs: 2000 })
  await page.locator('[data-testid*="_teaser_pos_"]').first().click()
  await page.getByTestId('comments-counter-button').click()
  const comments = page.getByRole('dialog')
  await expect(comments).toBeVisible()
  await expect(page.getByText('NO LONGER AVAILABLE')).toBeVisible()
  // Nobody closes the dialog: it has to disappear together with the story it belongs to.
  await expect(comments).toBeHidden()
  await expect(page.getByTestId('story-body')).toBeHidden()
  await expect(page.getByTestId('link-settings-button')).toBeHidden()

  const remove = page.getByTestId('remove-saved-story')
  await remove.click()
  await expect(remove).toBeHidden()
  await services.clearFaults()
  await page.getByTestId('retry-button').click()
  // The story is available again, but the removal must have reached the storage and not just the
  // hidden screen.
  await expect(page.getByTestId('save-story-button')).toHaveAttribute('aria-pressed', 'false')
})

test('browser tabs share the saved stories, and the second tab can still save after the first is closed', async ({
  page,
  context,
}) => {
  const saveIn = (tab: Page) => tab.getByTestId('save-story-button')
  await openFirstStory(page)
  await saveIn(page).click()
  await page.getByText('Sign In or Create Account').click()
  await page.getByRole('button', { name: 'Continue' }).click()
  await expect(saveIn(page)).toHaveAttribute('aria-pressed', 'true')

  // Pages of one context share their storage, so this tab is already signed in and sees the saved
  // story.
  const second = await context.newPage()
  await openFirstStory(second)
  await expect(saveIn(second)).toHaveAttribute('aria-pressed', 'true')
  await saveIn(second).click()
  await expect(saveIn(second)).toHaveAttribute('aria-pressed', 'false')
  // The first tab reads the change when it becomes active again, without a reload.
  await page.evaluate(() => {
    window.platform!.send('appState', 'background')
    window.platform!.send('appState', 'active')
  })
  await expect(saveIn(page)).toHaveAttribute('aria-pressed', 'false')

  // Whatever the first tab held of the database must pass to the second when it closes; the next
  // click checks a write.
  await page.close()
  await saveIn(second).click()
  await expect(saveIn(second)).toHaveAttribute('aria-pressed', 'true')
})

test('a damaged file of saved stories is replaced by a new one', async ({ page, context }) => {
  const save = (tab: Page) => tab.getByTestId('save-story-button')
  await openFirstStory(page)
  await save(page).click()
  await page.getByText('Sign In or Create Account').click()
  await page.getByRole('button', { name: 'Continue' }).click()
  await expect(save(page)).toHaveAttribute('aria-pressed', 'true')
  await page.close()

  // This page shares the app's origin, and therefore its private files, but it does not start the
  // app, which would open the database.
  const outside = await context.newPage()
  await outside.goto('/control/requests')
  const damageFiles = async () => {
    const files = await (await navigator.storage.getDirectory()).getDirectoryHandle('expo-sqlite')
    for await (const file of files.values() as AsyncIterable<FileSystemFileHandle>) {
      const { size } = await file.getFile()
      // Overwrite the file, but keep the header that expo-sqlite adds, and the database's first page, which lists the
      // tables.
      const position = 4096 * 2
      // A file of 8192 bytes or less has nothing beyond the part to keep, and the array below
      // would get a negative length.
      if (size <= position) continue
      const writer = await file.createWritable({ keepExistingData: true })
      // The file keeps its size: of 20480 bytes, for example, the last 12288 are overwritten.
      await writer.write({ type: 'write', position, data: new Uint8Array(size - position).fill(90) })
      await writer.close()
    }
  }
  // Retry, because the worker of the closed page keeps its files open for a moment.
  await expect(() => outside.evaluate(damageFiles)).toPass()
  await outside.close()

  const next = await context.newPage()
  await openFirstStory(next)
  // The list is lost, but the app opens and takes new entries. The sign-in has survived, because
  // the next click saves without asking.
  await expect(save(next)).toHaveAttribute('aria-pressed', 'false')
  await save(next).click()
  await expect(save(next)).toHaveAttribute('aria-pressed', 'true')
})

test('a browser tab that cannot load the database shows an error, and does not block it for other tabs', async ({
  page,
  context,
}) => {
  const saveIn = (tab: Page) => tab.getByTestId('save-story-button')
  await page.clock.install()
  // The route belongs to this page alone, so the second tab can load the worker.
  await page.route(/\/worker-/, (route) => route.abort())
  await openFirstStory(page)
  await saveIn(page).click()
  await page.getByText('Sign In or Create Account').click()
  await page.getByRole('button', { name: 'Continue' }).click()
  // Wait for the sign-in to finish before the clock jumps, so that the jump covers the wait for
  // the database.
  await expect(page.getByRole('button', { name: 'Continue' })).toBeHidden()
  await page.clock.runFor(20_000)
  await expect(page.getByText('SOMETHING FAILED TO LOAD')).toBeVisible()

  // The first tab stays open on purpose: its failed attempt must not keep the database locked.
  const second = await context.newPage()
  await openFirstStory(second)
  await saveIn(second).click()
  await expect(saveIn(second)).toHaveAttribute('aria-pressed', 'true')
})

test('a reader signs in and comments, even if the sign-in to the comment service fails at first', async ({
  page,
  services,
  expectedErrors,
}) => {
  expectedErrors.push(/500/)
  // Two failures shape the steps below. Sign-in makes the first attempt, the next 'Send' makes the
  // second and brings the alert, and the 'Send' after that succeeds. Only the last 'Send' posts
  // the comment.
  await services.faults({ path: '/auth/codea', status: 500, times: 2 })
  await openFirstStory(page)
  const counter = page.getByTestId('comments-counter-button')
  // Gives NaN while the button shows no number. NaN is not greater than 0, so the poll below goes
  // on until the number has loaded.
  const countComments = async () => Number.parseInt(await counter.innerText())
  await expect.poll(countComments).toBeGreaterThan(0)
  const earlier = await countComments()
  await counter.click()
  await page.getByLabel('Your comment').fill('Good to know.')
  await page.getByRole('button', { name: 'Send' }).click()
  await page.getByRole('button', { name: 'Continue' }).click()
  // The first attempt must have reached the service before the next tap, so that the tap leads to
  // a second attempt.
  await expect.poll(async () => (await services.requests('/auth/codea')).length).toBe(1)
  await page.getByRole('button', { name: 'Send' }).click()
  await page.getByRole('alertdialog').filter({ hasText: 'Sign In Failed' }).getByText('OK').click()
  await page.getByRole('button', { name: 'Send' }).click()
  // The comment service must have accepted the sign-in before the comment is sent.
  await expect
    .poll(() => page.evaluate(() => JSON.stringify(window.platform!.lists.comments)))
    .toContain('completeSSO')
  await page.getByRole('button', { name: 'Send' }).click()
  const comment = page.getByRole('listitem').filter({ hasText: 'Good to know.' })
  await expect(comment).toBeVisible()
  await page.getByRole('button', { name: 'Close' }).click()
  await expect.poll(countComments).toBe(earlier + 1)
  await page.getByText(`JOIN THE CONVERSATION (${earlier + 1})`).click()
  await expect(comment).toBeVisible()

  const before = await services.requests('/auth/codea')
  // The comment service asks for a new sign-in, which has to happen without the reader: exactly
  // one more request.
  await page.evaluate(() => window.platform!.send('renewSSO'))
  await expect.poll(async () => (await services.requests('/auth/codea')).length).toBe(before.length + 1)

  // The comments close when a notification opens a screen.
  await page.evaluate(() => window.platform!.send('pushOpened', { extras: { notificationUrl: '/weather' } }))
  await expect(page.getByLabel('Your comment')).toBeHidden()
})

test('on return from a linked story, the first story has kept its place, and Share shares the first story', async ({
  page,
}) => {
  await openFirstStory(page)
  // A locator is evaluated at each use, so this one means the linked story while that is open, and
  // the first story again after the return.
  const share = page.getByRole('button', { name: 'Share' }).last()
  await share.click()
  await page.getByRole('button', { name: 'Cancel' }).click()
  const first = await getSharedUrl(page)

  const place = () =>
    page
      .getByTestId('story-scroll-view')
      .first()
      .evaluate((element) => element.scrollTop)
  const link = page.getByTestId('story-body').getByRole('link').first()
  await link.scrollIntoViewIfNeeded()
  // Measured after the link has been scrolled into view. Otherwise, the click itself might still
  // scroll the story and change the value.
  const left = await place()
  await link.click()
  await expect(page.getByTestId('story-body').nth(1)).toBeVisible()
  await share.click()
  await page.getByRole('button', { name: 'Cancel' }).click()
  expect(await getSharedUrl(page)).not.toBe(first)

  await page.goBack()
  await expect.poll(place).toBe(left)
  await share.click()
  expect(await getSharedUrl(page)).toBe(first)
})

test('a story is read aloud, until the reader leaves it', async ({ page, services }) => {
  await services.alerts({ urgent: [{ headline: 'Boil water in Dunmore', type: 'breaking-news' }] })
  await services.faults({ path: '/narration/', status: 404 })
  await openFirstStory(page)
  const listen = page.getByTestId('listen-button')
  await listen.click()
  await expect(listen).toContainText('Try again')
  const countRequests = (await services.requests('/narration/')).length
  // The second kind of failure: the request succeeds, but what it returns cannot be played.
  await services.faults({ path: '/narration/', body: 'no recording' })
  await listen.click()
  // The label still reads 'Try again' from the first failure, so only a further request proves
  // that there was another attempt.
  await expect
    .poll(async () => (await services.requests('/narration/')).length)
    .toBeGreaterThan(countRequests)
  await expect(listen).toContainText('Try again')
  await services.clearFaults()

  const alerts = page.getByTestId('alerts-drawer-handle').last()
  // The delay lets the alerts open while the narration is still loading.
  await services.faults({ path: '/narration/', delayMs: 2000, times: 1 })
  await listen.click()
  await alerts.click()
  // The narration has loaded, but does not start while the alerts are open.
  await expect(listen).toContainText('Paused')
  await page.keyboard.press('Escape')
  await listen.click()
  await expect(listen).toContainText('Now Playing')
  await expect(page.getByText('0:02', { exact: true })).toBeVisible()
  // Test the pause near the start of the narration: near its end, the narration would soon stop by itself.
  await alerts.click()
  await expect(listen).toContainText('Paused')
  await page.keyboard.press('Escape')

  const progress = page.getByRole('progressbar').last()
  const { x, y, width } = (await progress.boundingBox())!
  const at = (share: number) => ({ x: x + share * width, y: y + 7 })
  // Ends at a quarter of the bar, which gives 0:06; the click at three quarters below gives 0:18.
  // Both fit a narration of 24 seconds.
  await drag(page, at(0.1), at(0.25), 600)
  await expect(page.getByText('0:06', { exact: true })).toBeVisible()
  await page.getByRole('button', { name: 'Play', exact: true }).click()
  await expect(listen).toContainText('Now Playing')
  await page.getByRole('button', { name: 'Pause', exact: true }).click()
  await expect(listen).toContainText('Paused')
  await listen.click()
  await expect(listen).toContainText('Now Playing')
  await progress.click({ position: { x: width * 0.75, y: 7 } })
  await expect(page.getByText('0:18', { exact: true })).toBeVisible()
  await listen.click()
  await expect(listen).toContainText('Paused')
  await listen.click()
  await expect(listen).toContainText('Now Playing')

  await page.getByTestId('story-body').getByRole('link').first().click()
  await expect(page.getByTestId('story-body').nth(1)).toBeVisible()
  await listen.last().click()
  await expect(listen.last()).toContainText('Now Playing')
  // Counts the players that are running. One means that the first story's narration stopped when
  // the second began.
  const voices = () =>
    page
      .locator('video')
      .evaluateAll((voices) => voices.filter((voice) => !(voice as HTMLVideoElement).paused).length)
  await expect.poll(voices).toBe(1)
  await page.goBack()
  await expect(listen).toContainText('Paused')
  await page.getByRole('button', { name: 'Close' }).click()
  await expect(listen).toContainText('Listen')
  const reports = await page.evaluate(() =>
    (window.platform!.lists.analytics as { event?: string; params: { content_id: string } }[])
      .filter(({ event }) => event === 'audio_play')
      .map(({ params }) => params.content_id),
  )
  // The narration was paused and resumed many times, but each of the two stories may be reported
  // only once.
  expect(reports).toHaveLength(2)
  expect(new Set(reports).size).toBe(2)
})

test('a tap on the tip above the Listen button starts the narration, unless it dismisses the tip', async ({
  page,
}) => {
  const tip = page.getByTestId('Audio player tooltip')
  const listen = page.getByTestId('listen-button')
  await openFirstStory(page)
  const { width } = (await tip.boundingBox())!
  // Slightly above the word "Dismiss", which is easy to miss.
  await tip.click({ position: { x: width - 40, y: 55 } })
  await expect(tip).toBeHidden()
  await expect(listen).toContainText('Listen')

  // Forgets that the tip has been shown, so that it appears again on the next load.
  await page.evaluate(() => localStorage.removeItem('INTRO_TOOLTIP_SHOWN'))
  await openFirstStory(page)
  await tip.getByText('Tap here to listen').click()
  await expect(listen).toContainText('Now Playing')
  await expect(tip).toBeHidden()
})

test('the narration shows more controls when dragged up, and is small again after a visit to another screen', async ({
  page,
}) => {
  await openFirstStory(page)
  await page.getByTestId('listen-button').click()
  const { x, y } = (await page.getByTestId('read-aloud-drawer-small').boundingBox())!
  const from = { x: x + 100, y: y + 30 }
  // The finger starts inside the small player, 30 px below its upper edge, and moves up by 300 px.
  await drag(page, from, { ...from, y: y - 270 })
  const cast = page.getByText('Screen Cast')
  await expect(cast).toBeVisible()

  await openRoute(page, 'Settings')
  await expect(cast).toBeHidden()
  await page.goBack()
  // The player has survived the visit to Settings, but in its small form, so the larger one must
  // not be restored.
  await expect(page.getByTestId('read-aloud-drawer-small')).toBeVisible()
  await expect(cast).toBeHidden()
})
