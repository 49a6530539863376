/*
 * Tests the shorts that follow a story inside the story's own scroll view, first as a horizontal
 * strip and then, under a second flag, as full-height shorts moved one at a time. Each test opens
 * a story from the first shorts teaser and scrolls to its end, repeating this while late content
 * can still move the shorts. Two independent signals then tell where the reader is: the scroll
 * position in units of one short, and the positions reported in the `short_viewed` events.
 */
import type { Page } from '@playwright/test'
import { getAnalyticsEvents } from './getAnalyticsEvents'
import { expect, test } from './fixtures'
import { pullDown } from './pullDown'
import { waitUntilStill } from './waitUntilStill'
import { drag } from './touch'

/**
 * A story opened from a short lies above the first one, and both stay in the page. `last()` makes
 * the helpers below follow the upper one.
 */
const story = (page: Page) => page.getByTestId('story-scroll-view').last()

const scrollToEnd = (page: Page) =>
  story(page).evaluate((element) => {
    // The browser limits this to the largest possible offset, so the view stops at its present
    // end.
    element.scrollTop = element.scrollHeight
  })

/** Scroll position in shorts: 0 at the first short, 0.5 halfway to the second, and negative in the story above. */
const place = (page: Page) =>
  story(page).evaluate((element) => {
    // With the shorts at 2000 px in a view 600 px high, a `scrollTop` of 2600 gives 1 and 1700
    // gives -0.5. Rounding to two decimals hides fractions of a pixel, so that tests can compare
    // with `toBe`.
    const shorts = element.firstElementChild!.lastElementChild as HTMLElement
    return Math.round(((element.scrollTop - shorts.offsetTop) / element.clientHeight) * 100) / 100
  })

/**
 * Drags up by `share` times the height of a short, or down if `share` is negative. To prevent a fling, the finger can
 * rest for `still` milliseconds before it lifts.
 */
async function dragUp(page: Page, share: number, still?: number) {
  const height = await story(page).evaluate((element) => element.clientHeight)
  // The start leaves the finger room on the screen. At a height of 700 px, a share of 0.6 runs
  // from y = 560 to 140, and -0.6 from 160 to 580.
  const from = share > 0 ? 560 : 160
  await drag(page, { x: 190, y: from }, { x: 190, y: from - share * height }, still)
}

/**
 * Relies on the other shorts being inert: reading or tapping a locator fails if it matches more
 * than one title.
 */
const headline = (page: Page) =>
  story(page).locator(':scope > * > * > :not([inert])').getByTestId('shorts-teaser-title')

const viewedBelowStory = async (page: Page) =>
  (await getAnalyticsEvents(page, 'short_viewed'))
    .filter(({ section }) => section === 'story_detail')
    .map(({ content_position }) => content_position)

/**
 * Waits until a short is at the top and has been reported as viewed. If the next drag started before the report, the
 * report could be missing.
 */
async function expectShort(page: Page, index: number) {
  await expect.poll(() => place(page)).toBe(index)
  // `index` counts from 0 but the reported positions are strings from '1', so index 1 waits for
  // '2'.
  await expect.poll(async () => (await viewedBelowStory(page)).at(-1)).toBe(`${index + 1}`)
}

async function openStory(page: Page) {
  await page.addInitScript(() => {
    // An init script runs before the app's own scripts on each load. `??=` keeps a value that is
    // already stored.
    localStorage['@settings/STORY_SHORTS_ONBOARDING_SEEN'] ??= 'true'
  })
  await page.goto('/')
  await page.getByTestId('shorts-teaser-view-root').first().click()
  await expect(page.getByTestId('story-body')).toBeVisible()
}

test.beforeEach(({ services }) => services.flags({ ffShortsToggleDefaultOn: true, ffExperimentActive: true }))

/** Opens a story and scrolls to the strip of story shorts below it. Returns the strip's second card. */
async function openStrip(page: Page) {
  await openStory(page)
  const card = page.getByTestId('story-shorts-scroller-item-1')
  // One scroll only reaches the end known at that moment. If the story grows afterwards, the card
  // is pushed out of view, so the short timeout soon leads to another scroll.
  await expect(async () => {
    await scrollToEnd(page)
    await expect(card).toBeInViewport({ timeout: 500 })
  }).toPass()
  return card
}

test('a card of the strip opens the shorts at its story', async ({ page }) => {
  const card = await openStrip(page)
  const title = await card.getByTestId('story-shorts-scroller-item-1-headline').innerText()
  await card.click()
  await expect(page.getByLabel('Shorts back button')).toBeVisible()
  await expect
    .poll(async () => (await getAnalyticsEvents(page, 'short_viewed')).at(-1))
    .toMatchObject({ content_name: title, section: 'story_detail_horizontal_scroller_feed' })
})

test('the strip keeps its place while the reader refreshes a topic of the story', async ({
  page,
  services,
}) => {
  await openStrip(page)
  const strip = page.getByTestId('story-shorts-scroller-list')
  await strip.evaluate((element) => {
    // The offset must differ from 0, or a strip that was reset by the reload would pass the last
    // check.
    element.scrollLeft = 3 * 252
  })
  await page.evaluate(() => {
    const params = { sectionConfig: { title: 'Transportation' } }
    window.platform!.send('openRoute', { name: 'Tag', params })
  })
  const topic = page.getByTestId('TestID/topic-list')
  await expect(topic.getByTestId(/_teaser_pos_0$/)).toBeVisible()
  await services.addStory({ title: 'Cable car reopens', topics: ['Transportation'] })
  // Start listening before the pull, because the response could otherwise arrive unnoticed.
  const stripReloads = page.waitForResponse(/\/teaserdata\/.*\/news\/local/)
  await pullDown(topic, 300)
  await stripReloads
  await expect(topic.getByText('Cable car reopens')).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(topic).toBeHidden()
  await expect(strip).toHaveJSProperty('scrollLeft', 3 * 252)
})

test.describe('with one short per page', () => {
  test.beforeEach(({ services }) => services.flags({ ffStoryDetailExperiment: true }))

  test('a swipe moves by one short, and a swipe down from the first short returns to the story', async ({
    page,
  }) => {
    await openStory(page)
    await expect(story(page).getByText('STORY SHORTS')).toBeAttached()
    // The story's ads and images may still be loading, which moves the shorts.
    await expect(async () => {
      await scrollToEnd(page)
      await waitUntilStill(story(page))
      expect(await place(page)).toBe(0)
    }).toPass()

    // One eighth of a height springs back, while the 0.1625 below moves on, so these two drags
    // enclose the threshold. The finger rests in both, which leaves the distance alone to decide.
    await dragUp(page, 0.125, 100)
    await waitUntilStill(story(page))
    expect(await place(page)).toBe(0)
    await dragUp(page, 0.1625, 100)
    await expectShort(page, 1)
    // Without the rest, the drag may end in a fling, which must still not skip a short.
    await dragUp(page, 0.6)
    await expectShort(page, 2)
    await dragUp(page, -0.6)
    await expectShort(page, 1)
    await dragUp(page, -0.6)
    await expectShort(page, 0)
    // Five landings give five reports: the short drag that sprang back adds none, and a return to
    // a short counts again.
    expect(await viewedBelowStory(page)).toEqual(['1', '2', '3', '2', '1'])

    await dragUp(page, -0.3, 100)
    await waitUntilStill(story(page))
    // The range around -0.3 leaves room for the distance the browser uses up before it recognizes
    // a drag.
    const inStory = await place(page)
    expect(inStory).toBeGreaterThan(-0.4)
    expect(inStory).toBeLessThan(-0.2)
  })

  test('the mouse wheel moves by one short; the story of a short opens above it and leads back to it', async ({
    page,
  }) => {
    await openStory(page)
    await expect(story(page).getByText('STORY SHORTS')).toBeAttached()
    await page.mouse.move(190, 400)
    await page.mouse.wheel(0, 300)
    // Inside the story, the wheel scrolls freely by its 300 px. The same 300 px below, at the
    // first short, must move a whole short.
    await expect.poll(() => story(page).evaluate((element) => element.scrollTop)).toBe(300)
    expect(await viewedBelowStory(page)).toEqual([])

    await scrollToEnd(page)
    await expect.poll(() => viewedBelowStory(page)).toEqual(['1'])
    // The story's ads and images may still be loading, which moves the shorts.
    await waitUntilStill(story(page))
    await page.mouse.wheel(0, 300)
    await expect.poll(() => place(page)).toBe(1)
    const title = await headline(page).innerText()
    await headline(page).tap()
    await expect(page.getByTestId('story-body')).toHaveCount(2)
    await expect(story(page).getByText(title.trim()).first()).toBeVisible()
    await page.getByTestId('shorts-story-back-button').click()
    await expect(headline(page)).toHaveText(title)
    expect(await place(page)).toBe(1)
  })

  test('if the shorts fail to load, the story ends without them until a retry succeeds', async ({
    page,
    services,
  }) => {
    await services.faults({ path: 'teaserdata/.*news/local', status: 500 })
    await openStory(page)
    await expect(story(page).getByTestId('shorts-skeleton')).toBeHidden()
    await expect(story(page).getByText('STORY SHORTS')).toBeHidden()
    await services.clearFaults()
    await page.evaluate(() => {
      // The return from the background triggers the new attempt; nothing is tapped or reloaded.
      window.platform!.send('appState', 'background')
      window.platform!.send('appState', 'active')
    })
    await expect(story(page).getByText('STORY SHORTS')).toBeAttached()
  })
})
