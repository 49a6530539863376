/*
 * Drives the app in a browser through the journeys of a reader of the story shorts: paging,
 * opening a story and returning, new stories, the switch between shorts and list, hints, retries
 * and analytics. The small helpers at the top find the pager and its visible page, measure its
 * position and bring a test to a known short. The setup hook sets the flag and the stored setting
 * that most tests start from, and single tests override them. Flags, faults and clocks that affect
 * the start of the app have to be set before the page is opened. Server data is changed through
 * `services`, while the effects are read from the screen or from the logged analytics events.
 */
import type { Page } from '@playwright/test'
import { getAnalyticsEvents } from './getAnalyticsEvents'
import { bottomTab } from './bottomTab'
import { expect, test } from './fixtures'
import { pullDown } from './pullDown'
import { waitUntilStill } from './waitUntilStill'
import { drag } from './touch'

const pager = (page: Page) => page.getByTestId('shorts-pager')
/** Visible page of the pager. The pages above and below it are rendered, but inert. */
const front = (page: Page) => pager(page).locator(':scope > * > * > :not([inert])')
/**
 * Position in pages, counted from 0 and rounded to two decimals. With a height of 700, a
 * `scrollTop` of 1400 gives 2, while 350 gives 0.5. A pager that rests between two pages therefore
 * never equals a whole number, but one that is less than 0.005 pages away already does.
 */
const pageNumber = (page: Page) =>
  pager(page).evaluate((element) => Math.round((element.scrollTop / element.clientHeight) * 100) / 100)
/**
 * The finger travels 440 pixels upwards, which moves the pager on by one page.
 */
const swipeUp = (page: Page) => drag(page, { x: 190, y: 560 }, { x: 190, y: 120 })

async function openShorts(page: Page) {
  await page.goto('/')
  // The pager is filled only after stories have loaded. Waiting for text on the visible page keeps
  // the callers from pressing keys or swiping too early.
  await expect(front(page).getByText('READ FULL STORY')).toBeVisible()
}

/** Opens the shorts and moves to the second one. Returns its headline. */
async function openSecondShort(page: Page) {
  await openShorts(page)
  await page.keyboard.press('ArrowDown')
  await expect.poll(() => pageNumber(page)).toBe(1)
  // The rounded page number can reach 1 just before the scrolling ends, so the headline is read
  // only once the pager rests.
  await waitUntilStill(pager(page))
  return front(page).getByTestId('shorts-teaser-title').innerText()
}

/** Moves to the page that asks for the reader's opinion of the shorts. Returns the answer button with this name. */
async function goToQuestion(page: Page, name: string) {
  // A locator is evaluated anew at each use. This one therefore looks at whichever page is visible
  // at that moment, not at the page that was visible when it was created.
  const answer = front(page).getByTestId(`shorts-feedback-${name}`)
  // Expects the pager to be on page 0 at the start. `number` is the page that the next key press
  // must reach: if the question is on page 4, the loop presses four times and waits for 1, 2, 3
  // and 4. Without the wait, the visibility check could look at the page that is being left. If
  // the pager can't move any further, the poll fails and ends the loop.
  for (let number = 1; !(await answer.isVisible()); number++) {
    await page.keyboard.press('ArrowDown')
    await expect.poll(() => pageNumber(page)).toBe(number)
  }
  return answer
}

test.beforeEach(async ({ services, page }) => {
  await services.flags({ ffShortsToggleDefaultOn: true })
  await page.addInitScript(() => {
    // Init scripts run on every load, before the scripts of the page. `??=` fills the setting only
    // if it is unset, so a value that the app stored survives a reload, and a test can set 'false'
    // in a script of its own, whichever of the two runs first.
    localStorage['@settings/STORY_SHORTS_ONBOARDING_SEEN'] ??= 'true'
  })
})

test('finger, wheel and keys move by one page; each viewed short is logged once, half a swipe is not; the weather opens its screen', async ({
  page,
}) => {
  await openShorts(page)
  // The picture is as wide as the screen. The station's icon, which replaces a missing picture, is narrower.
  await expect(front(page).locator('img')).toHaveJSProperty('naturalWidth', 2 * 390)
  await swipeUp(page)
  await expect.poll(() => pageNumber(page)).toBe(1)
  await waitUntilStill(pager(page))
  // Wheel events go to the element under the mouse, so the mouse has to be above the pager first.
  await page.mouse.move(190, 400)
  await page.mouse.wheel(0, 300)
  await expect.poll(() => pageNumber(page)).toBe(2)
  await page.keyboard.press('ArrowDown')
  await expect.poll(() => pageNumber(page)).toBe(3)
  // A drag of only 20 pixels is too short to turn the page. The pager falls back to the fourth
  // short, which must not be logged a second time.
  await drag(page, { x: 190, y: 420 }, { x: 190, y: 400 })
  await waitUntilStill(pager(page))

  const viewed = await getAnalyticsEvents(page, 'short_viewed')
  // Positions in the events count from 1 and are strings, whereas `pageNumber` counts from 0:
  // pages 0 to 3 give '1' to '4'.
  expect(viewed.map(({ content_position }) => content_position)).toEqual(['1', '2', '3', '4'])

  await page.keyboard.press('ArrowUp')
  // The weather is on page 2, one above the page reached before. `tap` waits until it is on the
  // visible page, so no poll is needed after the key press.
  await front(page).getByTestId('weather-short').tap()
  await expect(page.getByTestId('weatherHeroV2')).toBeVisible()
})

test('local news follows the Top Stories; the question about the shorts disappears after a swipe past it', async ({
  page,
  services,
}) => {
  // The index counts from 0, so the question is the second page, one swipe after the single Top
  // Story.
  await services.flags({ feedbackShortIndex: 1 })
  // Serve a single Top Story. Otherwise, the local news would begin only after about 50 pages.
  const story = { uuid: '1', storyUuid: '1', url: '/traffic/seal', title: 'Seal naps on ferry ramp' }
  const body = [{ title: 'Top Stories', teasers: [story] }]
  await services.faults({ path: '/teaserdata/[^/]+/$', body })
  await openShorts(page)
  await expect(pager(page)).toContainText('LOCAL •')

  const question = pager(page).getByText('Would you like to continue using Shorts?')
  await swipeUp(page)
  // A ratio of 1 demands that the question is completely in view. It has to be really seen before
  // the next swipe passes it.
  await expect(question).toBeInViewport({ ratio: 1 })
  await waitUntilStill(pager(page))
  await swipeUp(page)
  // The page is removed from the pager, not just hidden. Since it was above the visible page, the
  // next check makes sure that the reader still sees the local news after the removal.
  await expect(question).toHaveCount(0)
  await expect(front(page)).toContainText('LOCAL •')
})

test('a story opens in the tab and leads back to its short; new stories wait until the next visit to the tab', async ({
  page,
  services,
}) => {
  // The clock must be installed before the page loads, so that the timers of the app use it and
  // `runFor` can trigger them.
  await page.clock.install()
  const headline = await openSecondShort(page)

  await services.addStory({ title: 'Seal naps on ferry ramp', section: '/traffic' })
  await page.clock.runFor(31_000)
  await expect(page.getByTestId('new-stories-button')).toBeVisible()
  // The new story is only announced by the button. The short that the reader is looking at must
  // stay in place.
  await expect(front(page).getByTestId('shorts-teaser-title')).toHaveText(headline)

  await front(page).getByTestId('shorts-teaser-view-root').click()
  await expect(page.getByTestId('story-scroll-view')).toBeVisible()
  await page.getByTestId('shorts-story-back-button').click()
  await expect(front(page).getByTestId('shorts-teaser-title')).toHaveText(headline)

  await bottomTab(page, 'Watch').click()
  await bottomTab(page, 'Newsfeed').click()
  await expect(front(page).getByText('Seal naps on ferry ramp')).toBeVisible()
  // Opening the story ended the first visit, and changing to the other tab ended the second. The
  // third one is still going on and isn't logged yet.
  expect((await getAnalyticsEvents(page, 'story_shorts_engagement')).length).toBe(2)
})

test('a press on the News tab closes a story that covers the shorts, and leads to the first short', async ({
  page,
}) => {
  await openSecondShort(page)
  await front(page).getByTestId('shorts-teaser-view-root').click()
  await expect(page.getByTestId('story-scroll-view')).toBeVisible()
  await bottomTab(page, 'Newsfeed').click()
  await expect(page.getByTestId('story-scroll-view')).toBeHidden()
  // The story was opened from page 1, so page 0 shows that the press did more than close the
  // story.
  await expect.poll(() => pageNumber(page)).toBe(0)
})

test('if the newsroom makes an older story the lead, the button for new stories leads to it', async ({
  page,
  services,
}) => {
  await page.clock.install()
  // The wait starts before the navigation and is awaited only later. If it started after
  // `openSecondShort`, the response would already have passed.
  const topStories = page.waitForResponse(/\/teaserdata\/[^/]+\/\?/)
  await openSecondShort(page)
  const [group, ...others] = (await (await topStories).json()) as [{ teasers: { title: string }[] }]
  // The last story becomes the lead. No story is added, so the button has to react to the changed
  // order alone. `toReversed` returns a new array and leaves `group` as it was.
  const teasers = group.teasers.toReversed()
  const body = [{ ...group, teasers }, ...others]
  // With status 200, the fault is a normal response whose body replaces the one of the server.
  await services.faults({ path: '/teaserdata/[^/]+/$', status: 200, body })
  await page.clock.runFor(31_000)
  const button = page.getByTestId('new-stories-button')
  await button.click()
  await expect(front(page).getByTestId('shorts-teaser-title')).toHaveText(teasers[0]!.title)
  await expect(button).toBeHidden()
})

test('a card far along the strip opens the shorts at its story, here a sponsored one', async ({
  page,
  services,
}) => {
  // Overrides the flag from the setup hook, so that the app starts with the list, which contains
  // the strip.
  await services.flags({ ffShortsToggleDefaultOn: false })
  await page.goto('/')
  const strip = page.getByTestId('story-shorts-scroller-list')
  await strip.evaluate((element) => element.scrollIntoView({ block: 'center' }))
  const card = page.getByTestId('story-shorts-scroller-item-20')
  // The browser limits `scrollLeft` to the present width of the content, so one attempt may stop
  // short of 20 * 252 = 5040 pixels while the strip is still filling. The short timeout inside
  // makes the scrolling start again soon.
  await expect(async () => {
    await strip.evaluate((element) => {
      element.scrollLeft = 20 * 252
    })
    await expect(card).toBeInViewport({ timeout: 500 })
  }).toPass()
  await expect(card).toHaveAccessibleName(/^sponsored/)
  const headline = await card.getByTestId('story-shorts-scroller-item-20-headline').innerText()
  await card.click()
  await expect(front(page).getByTestId('shorts-teaser-title')).toHaveText(headline)
  await expect(front(page).getByRole('link', { name: /^sponsored/i })).toBeVisible()
  await expect(page.getByLabel('Shorts back button')).toBeVisible()
})

test('the strip and the shorts begin with the latest stories when the reader asks for them, not after each return', async ({
  page,
  services,
}) => {
  await services.flags({ ffShortsToggleDefaultOn: false })
  await page.clock.install()
  await page.goto('/')
  const strip = page.getByTestId('story-shorts-scroller-list')
  const firstCard = page.getByTestId('story-shorts-scroller-item-0')
  const publish = async (title: string) => {
    for (let number = 1; number <= 6; number++) await services.addStory({ title: `${title} ${number}` })
  }
  // Counts the requests for local news so far. An unchanged count shows that the return to the app
  // didn't load them again.
  const requestCount = async () => (await services.requests('/teaserdata/.*/news/local')).length
  await strip.evaluate((element) => {
    element.scrollIntoView({ block: 'center' })
    element.scrollLeft = 3 * 252
  })
  // Taken after the strip has been moved and before the app goes to the background, so that the
  // count covers only the return.
  const before = await requestCount()
  await page.evaluate(() => window.platform!.send('appState', 'background'))
  await publish('Morning')
  await page.clock.fastForward('08:00:00')
  await page.evaluate(() => window.platform!.send('appState', 'active'))
  await expect(page.getByTestId('new-stories-button')).toBeVisible()
  expect(await requestCount()).toBe(before)
  // The strip must still be at the fourth card, 756 pixels from its start. Only the press on the
  // button takes it back to 0.
  await expect(strip).toHaveJSProperty('scrollLeft', 3 * 252)
  await page.getByTestId('new-stories-button').click()
  // The other five are in the list above the strip.
  await expect(firstCard).toContainText('Morning 1')
  await expect(strip).toHaveJSProperty('scrollLeft', 0)

  await publish('Noon')
  await services.addStory({ title: 'Seal naps on ferry ramp', section: '/traffic' })
  await page.clock.fastForward('01:00')
  const feed = page.getByTestId('Newsfeed/feed-list').first()
  // Pulling down refreshes a list only from its top, and the list must have come to rest before
  // the gesture starts.
  await feed.evaluate((element) => (element.scrollTop = 0))
  await waitUntilStill(feed)
  await pullDown(feed, 300)
  await expect(firstCard).toContainText('Noon 1')
  await page.getByTestId('story-shorts-toggle').click()
  await expect(front(page).getByText('Seal naps on ferry ramp')).toBeVisible()
})

test('a reader who chose the list sees it after a reload, and can switch back from a story', async ({
  page,
}) => {
  await openShorts(page)
  await page.getByTestId('story-shorts-toggle').click()
  await expect(page.getByTestId('Newsfeed/feed-list').first()).toBeVisible()
  await page.reload()
  await expect(page.getByTestId('Newsfeed/feed-list').first()).toBeVisible()
  // The flag from the setup hook still makes the shorts the default, so the stored choice of the
  // reader has to win over it.
  await expect(pager(page)).toBeHidden()

  await page
    .getByRole('article', { name: /^story/ })
    .first()
    .click()
  await expect(page.getByTestId('story-scroll-view')).toBeVisible()
  // The list beneath the story can have a toggle as well. `last` takes the one that comes later in
  // the document.
  await page.getByTestId('story-shorts-toggle').last().click()
  await expect(front(page).getByText('READ FULL STORY')).toBeVisible()
})

test('without the toggle, a reader who has returned to the list still sees it after each reload', async ({
  page,
  services,
}) => {
  // Turn off widgets. Otherwise, their introduction would cover the app at the third start.
  await services.flags({ ffEnableShortsToggle: false, ffEnableWidgets: false })
  await openShorts(page)
  await (await goToQuestion(page, 'switch-button')).click()
  // The first round checks the list that the answer leads to, the other two the list after a
  // reload.
  for (let start = 1; start <= 3; start++) {
    await expect(page.getByTestId('Newsfeed/feed-list').first()).toBeVisible()
    await expect(pager(page)).toBeHidden()
    await page.reload()
  }
})

// Covers a failed request as well as a successful response without any story. The fault is part of
// the title because test titles must be unique.
for (const fault of [{ status: 500 }, { body: '[{"teasers": []}]' }])
  test(`story shorts that load no stories can be retried (response: ${JSON.stringify(fault)})`, async ({
    page,
    services,
  }) => {
    await services.faults({ path: '/teaserdata/', ...fault })
    await page.goto('/')
    const retry = page.getByTestId('ShortsScreen').getByRole('button', { name: 'RETRY' })
    await expect(retry).toBeVisible()
    // The fault has to be gone before the press, or the retry would run into it again.
    await services.clearFaults()
    await retry.click()
    await expect(front(page).getByText('READ FULL STORY')).toBeVisible()
  })

test('the introduction appears once, followed by one hint after the other', async ({ page, services }) => {
  await services.alerts({ urgent: [] })
  await page.addInitScript(() => {
    // `sessionStorage` survives a reload in the same tab. The hints are thus reset only on the
    // first load, and the reload at the end shows whether the app remembers that they were seen.
    if (sessionStorage.hasBeenHere) return
    sessionStorage.hasBeenHere = 'true'
    for (const hint of [
      'STORY_SHORTS_ONBOARDING_SEEN',
      'SHORTS_TOOLTIP_DISMISSED',
      'VIDEO_SHORTS_BOTTOM_NAV_TOOLTIP_SEEN',
    ])
      localStorage[`@settings/${hint}`] = 'false'
  })
  await page.clock.install()
  await page.goto('/')
  await expect(page.getByText('to read the next story')).toBeVisible()
  await page.clock.runFor(10_000)
  await page.getByTestId('ShortsOnboardOverlayButton').tap()
  await expect(page.getByText('to read the next story')).toBeHidden()
  for (const hint of ['shorts-tooltip', 'video-shorts-bottom-nav-tooltip']) {
    await expect(page.getByTestId(hint)).toBeVisible()
    // Only one hint may be open at a time. The second must wait until the first has closed by
    // itself, which happens within the 6 seconds that follow.
    await expect(page.getByTestId(/-tooltip$/)).toHaveCount(1)
    await page.clock.runFor(6000)
  }
  expect(await getAnalyticsEvents(page, 'tooltip_dismissed')).toMatchObject([
    { content_type: 'onboarding_screen', dismissed: 'click' },
    { content_type: 'story_shorts_toggle', dismissed: 'timeout' },
  ])
  expect(await getAnalyticsEvents(page, 'video_shorts_tooltip')).toMatchObject([{ dismissed: 'timeout' }])

  await page.reload()
  await expect(front(page).getByText('READ FULL STORY')).toBeVisible()
  // The swipe would not reach the pager if the introduction still covered it.
  await swipeUp(page)
  await expect.poll(() => pageNumber(page)).toBe(1)
})

test('the hint at the toggle also appears on a story, and closes with it', async ({ page, services }) => {
  // The toggle is off at first, so that its hint isn't used up on the short before the story
  // opens. Turning the flag on later takes effect without a reload.
  await services.flags({ ffEnableShortsToggle: false })
  await page.addInitScript(() => {
    localStorage['@settings/SHORTS_TOOLTIP_DISMISSED'] = 'false'
  })
  await openShorts(page)
  await front(page).getByTestId('shorts-teaser-view-root').click()
  await expect(page.getByTestId('story-scroll-view')).toBeVisible()
  await services.flags({ ffEnableShortsToggle: true })
  const hint = page.getByTestId('shorts-tooltip')
  await expect(hint).toBeVisible()
  await page.getByTestId('shorts-story-back-button').click()
  await expect(hint).toBeHidden()
  expect(await getAnalyticsEvents(page, 'tooltip_dismissed')).toMatchObject([
    { dismissed: 'timeout', click_section: 'shorts-storydetail' },
  ])
})

test('a reader who stays on the first short is shown once that another one follows', async ({
  page,
  services,
}) => {
  // Turn off widgets. Otherwise, their introduction would cover the app at the third start.
  await services.flags({ ffEnableWidgets: false })
  await page.clock.install()
  /** Measures for 14 seconds how far the short has moved up, as a fraction of its height. */
  async function watchPage() {
    await openShorts(page)
    // `pauseAt` needs a time that isn't in the past. It is taken from the clock of the page, plus
    // one second. From then on, time passes only through `runFor`, so that the samples are exactly
    // 250 milliseconds apart.
    await page.clock.pauseAt(await page.evaluate(() => Date.now() + 1000))
    const place = (await front(page).boundingBox())!
    const lifts: number[] = []
    for (let ms = 0; ms < 14_000; ms += 250) {
      await page.clock.runFor(250)
      // Positive if the short has moved up. If it starts at 0, is 700 high and is now at -154, the
      // lift is 0.22.
      lifts.push((place.y - (await front(page).boundingBox())!.y) / place.height)
    }
    // The next call opens the page again, and its loading relies on timers that a paused clock
    // would hold back.
    await page.clock.resume()
    return { highest: Math.max(...lifts), last: lifts.at(-1) }
  }
  // The short moves up only once, as a hint. It must not move while the alerts drawer covers it, because the reader
  // would miss the hint.
  await openShorts(page)
  await page.getByRole('button', { name: 'Urgent alerts' }).click()
  // As long as a whole measurement. If the hint were used up behind the drawer, the following
  // `watchPage` would find no movement.
  await page.clock.runFor(14_000)

  const { highest, last } = await watchPage()
  expect(highest).toBeGreaterThan(0.2)
  expect(highest).toBeLessThan(0.25)
  expect(last).toBe(0)
  // The page is opened anew, but the hint has been shown and must not return, not even by a
  // fraction of a pixel.
  expect(await watchPage()).toEqual({ highest: 0, last: 0 })
})

test('each visit is logged once, with the number of viewed stories', async ({ page }) => {
  const toggle = page.getByTestId('story-shorts-toggle')
  const hide = () =>
    page.evaluate(() => {
      // Going to the background ends a visit, and the return at once begins another.
      window.platform!.send('appState', 'background')
      window.platform!.send('appState', 'active')
    })
  await openShorts(page)
  await page.keyboard.press('ArrowDown')
  // Both views must be logged before the app is hidden, or the depth of the first visit could be
  // too small.
  await expect.poll(async () => (await getAnalyticsEvents(page, 'short_viewed')).length).toBe(2)
  await hide()
  await hide()
  await front(page).getByTestId('shorts-teaser-view-root').click()
  await expect(page.getByTestId('story-scroll-view')).toBeVisible()
  await toggle.click()
  await expect(page.getByTestId('Newsfeed/feed-list').first()).toBeVisible()
  await toggle.click()
  await expect(front(page).getByText('READ FULL STORY')).toBeVisible()
  await toggle.click()
  await expect(page.getByTestId('Newsfeed/feed-list').first()).toBeVisible()

  const visits = await getAnalyticsEvents(page, 'story_shorts_engagement')
  // The first visit covers two shorts. Each later one begins at a short that is already in view
  // and counts it anew, hence '1'. The third ends with the opened story, so the toggle on that
  // story adds no entry, and the last ends with the toggle on the shorts.
  expect(visits.map((visit) => [visit.engagement_exit, visit.engagement_depth])).toEqual([
    ['app_closed', '2'],
    ['app_closed', '1'],
    ['navigated_away', '1'],
    ['toggle', '1'],
  ])
})

test('on a small phone, the buttons of every page can be tapped', async ({ page, services }) => {
  await page.setViewportSize({ width: 360, height: 640 })
  // The headline has 20 * 15 = 300 characters, to take up as much of the small page as possible.
  await services.addStory({ title: 'Ferry terminal '.repeat(20), section: '/traffic' })
  await openShorts(page)
  // A trial click checks that the button is visible, stable and not covered by something else, but
  // doesn't press it, so the shorts stay open.
  await front(page).getByText('READ FULL STORY').click({ trial: true })

  const answer = await goToQuestion(page, 'ask-me-later')
  // Only tried, because a real press would answer the question before the other button is tested.
  await front(page).getByTestId('shorts-feedback-keep-button').click({ trial: true })
  await answer.click()
  await expect(answer).toBeHidden()
})
