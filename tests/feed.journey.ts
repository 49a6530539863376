/*
 * Takes the news lists through loading, paging, refreshing and returning to the app, and checks
 * which stories appear and where the list stands. The local server supplies new stories and
 * faults, and its log of requests shows what the app has asked for. Position checks measure a card
 * or the list before a change and compare afterwards, mostly once `waitUntilStill` has returned.
 * Tests that depend on elapsed time install the fake clock before `page.goto`, so that the app's
 * timers run on it from the start.
 */
import type { Locator, Page } from '@playwright/test'
import { expect, test } from './fixtures'
import { newsSection } from './newsSection'
import { pullDown } from './pullDown'
import { waitUntilStill } from './waitUntilStill'
import { drag } from './touch'

const list = (page: Page, title: string) => newsSection(page, title).getByTestId('Newsfeed/feed-list')
/**
 * Matches cards of every size, because only the middle of the id is compared:
 * `Local_large_teaser_pos_0` is one example.
 */
const cards = (page: Page, title: string) => newsSection(page, title).locator('[data-testid*="_teaser_pos_"]')

/** First story whose card starts in the visible part of the list, with its distance from the list's upper edge. */
const storyInView = (feed: Locator) =>
  feed.evaluate((element) => {
    const { top } = element.getBoundingClientRect()
    // Sorts by position on the screen instead of relying on the order in the document. With the
    // list's edge at 100 and cards at 60, 180 and 400, the distances are -40, 80 and 300; the
    // first is dropped and the card at 80 wins. At least one card must start at or below the edge,
    // or the result is undefined.
    const [first] = [...element.querySelectorAll('[data-testid*="_teaser_pos_"]')]
      .map((card) => ({ text: card.textContent!, y: Math.round(card.getBoundingClientRect().top - top) }))
      .filter(({ y }) => y >= 0)
      .sort((one, other) => one.y - other.y)
    return first!
  })

/** Scrolls to an offset, and loads all pages of the list up to there. Returns the first story in view. */
async function scrollTo(feed: Locator, place: number) {
  // The browser limits `scrollTop` to the height loaded so far, so the function returns the offset
  // really reached. If 9000 is requested but the list ends at 4200, the poll gets 4200 and scrolls
  // again after more stories have arrived. The target must lie within the full list, or the poll
  // times out.
  const scroll = (top: number) =>
    feed.evaluate((element, offset) => {
      element.scrollTop = offset
      return element.scrollTop
    }, top)
  await expect.poll(() => scroll(place)).toBe(place)
  await waitUntilStill(feed)
  return storyInView(feed)
}

const FIVE_MINUTES = 5 * 60_000

/**
 * These two only send the app's state events. The browser page itself stays open and visible, so
 * its timers and requests go on. Tests send both in this order to play a return to the app.
 */
const background = (page: Page) => page.evaluate(() => window.platform!.send('appState', 'background'))
const foreground = (page: Page) => page.evaluate(() => window.platform!.send('appState', 'active'))

test('a section that fails to load can be retried; a failed refresh keeps the loaded stories', async ({
  page,
  services,
}) => {
  await services.faults({ path: '/teaserdata/', status: 500 })
  await page.goto('/')
  const retry = newsSection(page, 'Top Stories').getByTestId('retry-button')
  // The fault is still active, so this first retry must fail and leave the button in place.
  await retry.click()
  await expect(retry).toBeVisible()
  await services.respondOnlyTo('/teaserdata/')
  await retry.click()
  const firstCard = cards(page, 'Top Stories').first()
  await expect(firstCard).toBeVisible()
  // `respondOnlyTo` has left all other paths dropped. Clear that first, so that only the stories
  // lose their connection during the refresh below.
  await services.clearFaults()

  await services.faults({ path: '/teaserdata/', drop: true })
  await pullDown(list(page, 'Top Stories'), 300)
  await expect(page.getByText('NO INTERNET CONNECTION')).toBeVisible()
  await expect(firstCard).toBeVisible()
  // The message closes because other requests still get responses.
  await expect(page.getByText('NO INTERNET CONNECTION')).toBeHidden()
})

test('images and weather that failed to load are retried when the reader returns to the app', async ({
  page,
  services,
}) => {
  for (const path of ['/resources/images/', '/weather/', '/banner'])
    await services.faults({ path, status: 500 })
  await page.goto('/')
  const top = newsSection(page, 'Top Stories')
  const pictures = top.locator('img[src*="/resources/images/"]')
  await expect(cards(page, 'Top Stories').first()).toBeVisible()
  // A visible card proves that the stories have arrived, so the missing pictures are due to the
  // fault and not to a slow start.
  await expect(pictures).toHaveCount(0)
  await expect(top.getByTestId('NewsFeedWeatherWidget')).not.toContainText('°')
  await expect(top.getByTestId(/^teaser-ad-card/).first()).toHaveText('Advertisement')

  await services.clearFaults()
  await background(page)
  await foreground(page)
  await expect.poll(() => pictures.count()).toBeGreaterThan(3)
  await expect(top.getByTestId('NewsFeedWeatherWidget')).toContainText('°')
})

test('the News tab scrolls the list to its top, even if an ad grows during the scroll', async ({ page }) => {
  await page.goto('/')
  await page.getByTestId('Local').click()
  await expect(cards(page, 'Local').first()).toBeVisible()
  // Focusing a card in the next section, as a browser's search can do, must not scroll that section into view.
  await page.getByTestId('Top Stories').click()
  await expect(cards(page, 'Top Stories').first()).toBeInViewport()
  await page
    .locator('[data-testid*="_teaser_pos_"]')
    .last()
    .evaluate((card: HTMLElement) => card.focus())
  await expect(cards(page, 'Top Stories').first()).toBeInViewport()
  await page.getByTestId('Local').click()
  const local = list(page, 'Local')
  await expect
    .poll(() =>
      local.evaluate((element) => {
        // Each poll moves 3000 further: 3000, 6000, 9000, 12000. The limit of 9000 needs at least
        // four steps, more if the list has to load a page in between.
        element.scrollTop += 3000
        return element.scrollTop
      }),
    )
    .toBeGreaterThan(9000)
  await waitUntilStill(local)
  await local.evaluate((element) => {
    // Enlarges the ads that lie above the window at the first scroll event, which pushes the
    // content below them down in the middle of the scroll to the top. The listener is added only
    // after the list is still, because it runs once and a leftover scroll event would use it up.
    const growAds = () => {
      for (const ad of element.querySelectorAll<HTMLElement>('[data-testid^="teaser-ad-card"]'))
        if (ad.getBoundingClientRect().bottom < 0) ad.style.height = '500px'
    }
    element.addEventListener('scroll', growAds, { once: true })
  })
  await page.getByText('Newsfeed', { exact: true }).click()
  await expect.poll(() => local.evaluate((element) => element.scrollTop)).toBe(0)
})

test('new stories appear only when the reader pulls the list down or presses the button', async ({
  page,
  services,
}) => {
  await page.goto('/')
  await expect(cards(page, 'Top Stories').first()).toBeVisible()
  await page.getByTestId('Local').click()
  await expect(cards(page, 'Local').first()).toBeVisible()
  await services.addStory({ title: 'Pier lights return' })
  await pullDown(list(page, 'Local'), 300)
  await expect(newsSection(page, 'Local').getByText('Pier lights return')).toBeInViewport()

  const read = cards(page, 'Local').nth(8)
  await read.scrollIntoViewIfNeeded()
  // Compare only the vertical position: the row of sections may still move sideways by a fraction of a pixel.
  const heightOnScreen = async () => (await read.boundingBox())!.y
  const place = await heightOnScreen()

  await background(page)
  // Show the update bar, which covers the top of the list. The button for new stories must still work.
  await page.evaluate(() => window.platform!.send('update', 'available'))
  await services.addStory({ title: 'Seal naps on ferry ramp' })
  // Make the first request fail, as on a phone whose network returns a moment later than the reader.
  await services.faults({ path: '/teaserdata/', drop: true, times: 1 })
  await foreground(page)
  const button = newsSection(page, 'Local').getByTestId('new-stories-button')
  await expect(button).toBeVisible()
  // `place` was measured before the update bar and the button appeared, so neither of them may
  // push the stories down.
  expect(await heightOnScreen()).toBe(place)

  await button.focus()
  await page.keyboard.press('Enter')
  await expect(newsSection(page, 'Local').getByText('Seal naps on ferry ramp')).toBeInViewport()
  // The button had the focus and disappears after use. The next Tab must land on the new story,
  // not somewhere else on the page.
  await page.keyboard.press('Tab')
  await expect(page.locator(':focus')).toContainText('Seal naps on ferry ramp')
  await expect(button).toBeHidden()
  await expect.poll(() => list(page, 'Local').evaluate((element) => element.scrollTop)).toBe(0)
})

test('on Top Stories, the button for new stories scrolls to a new one in a lower group', async ({
  page,
  services,
}) => {
  await page.goto('/')
  const top = list(page, 'Top Stories')
  await expect(cards(page, 'Top Stories').first()).toBeVisible()
  await background(page)
  await services.addStory({ title: 'Pier lights return' })
  await foreground(page)
  await newsSection(page, 'Top Stories').getByTestId('new-stories-button').click()
  await waitUntilStill(top)
  await expect(top.getByText('Pier lights return')).toBeInViewport({ ratio: 1 })
  // Being visible is not enough: the new story must be the first that starts below the list's
  // edge, so the list has scrolled to that card.
  expect((await storyInView(top)).text).toContain('Pier lights return')
})

test('if the station has turned off the button for new stories, a return to the app requests no stories', async ({
  page,
  services,
}) => {
  await services.flags({ ffNewStoriesButton: false })
  await page.clock.install()
  await page.goto('/')
  // Wait for all lists that load at the start: the visible one, its strip of story shorts, and the next section.
  await expect(page.getByTestId('story-shorts-scroller')).toBeAttached()
  await expect(page.getByTestId('Local_large_teaser_pos_0')).toBeAttached()
  const requestCount = async () => (await services.requests('/teaserdata/')).length
  const before = await requestCount()
  await background(page)
  await page.clock.fastForward(FIVE_MINUTES)
  // The alerts reload at each return, so their response shows that the app has noticed it.
  const alerts = page.waitForResponse(/notifications/)
  await foreground(page)
  await alerts
  expect(await requestCount()).toBe(before)
})

test('a section loads all its pages, even if one of them fails twice, and the button at its end scrolls to the top', async ({
  page,
  services,
}) => {
  await page.clock.install()
  await page.goto('/')
  await page.getByTestId('Sports').click()
  await expect(cards(page, 'Sports').first()).toBeVisible()
  // Only the first two requests for a further page fail; the third gets the normal answer.
  await services.faults({ path: '/moreteaserdata/', status: 500, times: 2 })
  // Each call scrolls on, lets the app's timers run for a second and then reads the server's log.
  // The polls below therefore drive the list forward as well as check it. The log only grows
  // during the test, so an extra request would make the exact comparison fail for good.
  const getRequestedOffsets = async () => {
    await list(page, 'Sports').evaluate((element) => element.scrollBy(0, 2000))
    await page.clock.runFor(1000)
    return (await services.requests('/moreteaserdata/')).map(({ query }) => query.offset)
  }
  const error = page.getByText('NO INTERNET CONNECTION')
  await expect.poll(getRequestedOffsets, { timeout: 15_000 }).toEqual(['13', '13'])
  // Check the message after a second, because a closing message stays visible for a moment.
  await page.clock.runFor(1000)
  await expect(error).toBeVisible()
  const end = newsSection(page, 'Sports').getByText('You’ve reached the end of the Feed')
  await expect(end).toBeHidden()

  // The failed offset 13 is requested a third time and succeeds. The next offsets grow by 18 to
  // 31, 49 and 67, then by 10 to 77. No page is skipped, and none is requested again after it has
  // loaded.
  await expect
    .poll(getRequestedOffsets, { timeout: 30_000 })
    .toEqual(['13', '13', '13', '31', '49', '67', '77'])
  await expect(error).toBeHidden()
  await expect(end).toBeInViewport()
  await newsSection(page, 'Sports').getByText('BACK TO TOP').click()
  await expect.poll(() => list(page, 'Sports').evaluate((element) => element.scrollTop)).toBe(0)
})

test('a section with a new title keeps its place and its ads; with a new key, it starts at the top', async ({
  page,
  services,
}) => {
  // The path stays `/news/local` in every call. Only the title and `key` vary, which separates a
  // renamed section from a different one.
  const setSecondSection = (title: string, key = '/local') =>
    services.flags({
      topNavBar: {
        sections: [
          { title: 'Top Stories', path: '/', section: '/' },
          { title, path: '/news/local', section: key },
          { title: 'Sports', path: '/sports', section: '/sports' },
        ],
      },
    })
  await setSecondSection('Local')
  await page.goto('/')
  await page.getByTestId('Local').click()
  const place = await scrollTo(list(page, 'Local'), 3000)
  const adCount = () => page.evaluate(() => window.platform!.lists.ads!.length)
  // Counted after `scrollTo` has let the list come to rest. If the renamed section were built
  // anew, its ads would be requested again and the count would rise.
  const asked = await adCount()

  await setSecondSection('Port Alden')
  await expect(page.getByRole('tab', { name: 'Port Alden' })).toHaveAttribute('aria-selected', 'true')
  const renamed = list(page, 'Port Alden')
  await waitUntilStill(renamed)
  expect(await storyInView(renamed)).toEqual(place)
  expect(await adCount()).toBe(asked)

  await setSecondSection('Nearby', '/nearby')
  await expect(cards(page, 'Nearby').first()).toBeInViewport()
})

test('the list keeps its place when a story above is removed or moves, or the first visible story moves away', async ({
  page,
  services,
}) => {
  const storiesResponse = () => page.waitForResponse(/\/teaserdata\/.*\/news\/local/)
  // Must be set up before the page loads. The numbers used below are indexes into this first
  // response, and they keep naming the same story after the order has changed.
  const firstPage = storiesResponse()
  await page.goto('/')
  const [{ teasers }] = (await (await firstPage).json()) as [{ teasers: { title: string }[] }]
  await page.getByTestId('Local').click()
  const local = list(page, 'Local')
  // Finds the card by its title, so it follows the story to any new position.
  const card = (at: number) => cards(page, 'Local').filter({ hasText: teasers[at]!.title })
  // This story has a large card, and gets a small one when the first story is removed.
  await card(5).evaluate((element) => element.scrollIntoView())
  // Moves the top of story 5 about 20 pixels above the list's edge. It is now the first visible
  // story, although partly cut off.
  await local.evaluate((element) => (element.scrollTop += 20))
  await waitUntilStill(local)

  const heightOnScreen = async (at: number) => Math.round((await card(at).boundingBox())!.y)
  // Answers the next request with the given stories in the given order, then plays a return to the
  // app. The response arrives before the list has changed, so the function also waits for the new
  // first story and for the list to rest. Measuring earlier would read the old layout.
  const publish = async (order: number[]) => {
    const body = [{ teasers: order.map((at) => teasers[at]) }]
    await services.faults({ path: '/teaserdata/.*/news/local', status: 200, body })
    const newPage = storiesResponse()
    await background(page)
    await foreground(page)
    await newPage
    await expect(cards(page, 'Local').first()).toContainText(teasers[order[0]!]!.title)
    await waitUntilStill(local)
  }
  const place = await heightOnScreen(5)
  await publish([1, 2, 3, 4, 5, 6, 7, 8, 9])
  expect(await heightOnScreen(5)).toBe(place)
  const nextPlace = await heightOnScreen(6)
  // Story 5, the first visible one, jumps to the top of the list. Story 6, which followed it, must
  // now hold its place instead.
  await publish([5, 1, 2, 3, 4, 6, 7, 8, 9])
  expect(await heightOnScreen(6)).toBe(nextPlace)
  const lastPlace = await heightOnScreen(4)
  await publish([5, 1, 2, 4, 6, 7, 8, 3, 9])
  expect(await heightOnScreen(4)).toBe(lastPlace)
  // Story 4 moves behind story 8, so story 6 moves up to exactly where story 4 was.
  await publish([5, 1, 2, 6, 7, 8, 4, 3, 9])
  expect(await heightOnScreen(6), 'the next story takes the place of a story that moves down').toBe(lastPlace)
  await publish([5, 1, 6, 4, 3, 9])
  expect(await heightOnScreen(6), 'a story keeps its place when others above and below are removed').toBe(
    lastPlace,
  )
  // Stories 4 and 3 had followed story 6 and now stand above it. It has four stories above it
  // instead of two, yet must not move.
  await publish([4, 3, 5, 1, 6, 9])
  expect(await heightOnScreen(6), 'a story keeps its place when the next two move to the top').toBe(lastPlace)
})

test('a refresh shows new stories to a reader at the top, and keeps the place of a reader further down', async ({
  page,
  services,
}) => {
  await page.goto('/')
  await page.getByTestId('Local').click()
  const local = list(page, 'Local')
  // Loads the pages down to 9000 in advance, so that the later scroll to the same depth can happen
  // while the refresh is still waiting.
  await scrollTo(local, 9000)
  await local.evaluate((element) => (element.scrollTop = 0))
  await waitUntilStill(local)

  await services.addStory({ title: 'Pier lights return' })
  // The delay of two seconds gives the reader time to scroll down before the refreshed stories
  // arrive.
  await services.faults({ path: '/teaserdata/', delayMs: 2000 })
  await pullDown(local, 300)
  const place = await scrollTo(local, 9000)
  await expect(local.getByText('Pier lights return')).toBeAttached()
  await waitUntilStill(local)
  // Don't compare the exact position: with a new story above, the ads appear between other stories.
  await expect(local.getByText(place.text)).toBeInViewport()

  await local.evaluate((element) => (element.scrollTop = 0))
  await services.addStory({ title: 'Seal naps on ferry ramp' })
  await pullDown(local, 300)
  await expect(local.getByText('Seal naps on ferry ramp')).toBeInViewport()
})

test('a topic keeps its place while one of its stories opens the topic again, and shows new stories on a later visit', async ({
  page,
  services,
}) => {
  await page.clock.install()
  await page.goto('/')
  await expect(cards(page, 'Top Stories').first()).toBeVisible()
  const openTopic = () =>
    page.evaluate(() => {
      const params = { sectionConfig: { title: 'Transportation' } }
      window.platform!.send('openRoute', { name: 'Tag', params })
    })
  await openTopic()
  const topic = page.getByTestId('TestID/topic-list')
  const place = await scrollTo(topic, 3500)
  await topic.getByText(place.text).click()
  await page.getByRole('link', { name: 'Transportation' }).click()
  // The story's link opens a second list for the same topic while the first one stays in the page,
  // so both match the same test id.
  await expect(topic).toHaveCount(2)
  await waitUntilStill(topic.last())
  // The first Escape closes the second topic, the next one closes the story.
  await page.keyboard.press('Escape')
  await page.keyboard.press('Escape')
  await expect(topic).toHaveCount(1)
  await waitUntilStill(topic)
  expect(await storyInView(topic)).toEqual(place)

  await page.keyboard.press('Escape')
  await expect(topic).toHaveCount(0)
  await services.addStory({ title: 'Cable car reopens', topics: ['Transportation'] })
  // The app reuses the topic's first stories for 10 s. After that, opening the topic loads them again.
  await page.clock.fastForward(10_000)
  await openTopic()
  await expect(topic.getByText('Cable car reopens')).toBeInViewport()
})

test('a topic with special characters shows its stories, and its ads get its plain name', async ({
  page,
  services,
}) => {
  // In a URL, `&` separates parameters and `%` starts an escape sequence, so the app finds these
  // stories only if it encodes the name in its request.
  for (const title of ['Horns', 'Drums', 'Keys', 'Choir', 'Strings'])
    await services.addStory({ title, topics: ['R&B 100%'] })
  await page.goto('/')
  await expect(cards(page, 'Top Stories').first()).toBeVisible()
  await page.evaluate(() => {
    const params = { sectionConfig: { title: 'R&B 100%' } }
    window.platform!.send('openRoute', { name: 'Tag', params })
  })
  await expect(page.getByTestId('TestID/topic-list').getByText('Strings')).toBeVisible()
  await expect
    .poll(() => page.evaluate(() => JSON.stringify(window.platform!.lists.ads)))
    .toContain('"/topic/R&B 100%/"')
})

test('the list keeps its place while a story is open', async ({ page }) => {
  await page.goto('/')
  const card = cards(page, 'Top Stories').nth(9)
  await card.scrollIntoViewIfNeeded()
  const place = await card.boundingBox()
  await card.click()
  await expect(card).toBeHidden()
  // Page Down must scroll only the story. By default, the browser would also scroll the covered list.
  await page.keyboard.press('PageDown')
  await page.keyboard.press('Escape')
  await expect(card).toBeInViewport()
  // Compares the whole box, so the card must also keep its horizontal position and its size.
  expect(await card.boundingBox()).toEqual(place)
})

test('a list looks for new stories after the reader has left the app in a story or the list for five minutes', async ({
  page,
  services,
}) => {
  await page.clock.install()
  await page.goto('/')
  await page.getByTestId('Local').click()
  const card = cards(page, 'Local').first()
  await card.click()
  await expect(card).toBeHidden()
  await background(page)
  await services.addStory({ title: 'Pier lights return' })
  await foreground(page)
  await page.keyboard.press('Escape')
  await newsSection(page, 'Local').getByTestId('new-stories-button').click()
  await expect(newsSection(page, 'Local').getByText('Pier lights return')).toBeInViewport()

  const requestCount = async () => (await services.requests('/teaserdata/.*/local')).length
  // Opening a story and coming straight back must not cause a request. The count is taken after
  // the new story has loaded, so that earlier requests don't disturb the comparison.
  const before = await requestCount()
  await card.click()
  await expect(card).toBeHidden()
  await page.keyboard.press('Escape')
  await expect(card).toBeInViewport()
  await waitUntilStill(list(page, 'Local'))
  expect(await requestCount()).toBe(before)

  await page.getByTestId('Sports').click()
  await expect(cards(page, 'Sports').first()).toBeInViewport()
  await services.addStory({ title: 'Seal naps on ferry ramp' })
  // The five minutes pass while Sports is in view, so Local has to look for new stories when the
  // reader comes back to it.
  await page.clock.fastForward(FIVE_MINUTES)
  await page.getByTestId('Local').click()
  await newsSection(page, 'Local').getByTestId('new-stories-button').click()
  await expect(newsSection(page, 'Local').getByText('Seal naps on ferry ramp')).toBeInViewport()
})

test('a horizontal swipe over the alerts moves only the alerts', async ({ page, services }) => {
  await services.alerts({
    general: [{ headline: 'Boil water in Dunmore' }, { headline: 'Ferry line closed' }],
  })
  await page.goto('/')
  const first = page.getByText('Boil water in Dunmore')
  await first.scrollIntoViewIfNeeded()
  const place = await list(page, 'Top Stories').evaluate((element) => element.scrollTop)
  const box = (await first.boundingBox())!
  // The finger moves 270 pixels to the left and 15 down. The slight slope must not scroll the
  // news, and the swipe must not switch to the next section.
  await drag(page, { x: 330, y: box.y }, { x: 60, y: box.y + 15 })
  await expect(page.getByText('Ferry line closed')).toBeInViewport({ ratio: 1 })
  await expect(first).not.toBeInViewport()
  expect(await list(page, 'Top Stories').evaluate((element) => element.scrollTop)).toBe(place)
  await expect(page.getByRole('tab', { name: 'Top Stories' })).toHaveAttribute('aria-selected', 'true')
})

test('a click still opens a story after the browser has canceled the drag of its picture', async ({
  page,
}) => {
  await page.goto('/')
  const card = cards(page, 'Top Stories').first()
  await card.dispatchEvent('dragstart')
  await card.click()
  await expect(page.getByLabel('Story back button')).toBeVisible()
})

test('a section shows its skeleton or its stories in the frame after the tap', async ({ page, services }) => {
  // Sports never gets its stories, so it can pass only by drawing its skeleton.
  await services.faults({ path: '/teaserdata/.*/sports', never: true })
  await page.goto('/')
  await expect(cards(page, 'Top Stories').first()).toBeVisible()
  for (const title of ['Local', 'Sports']) {
    // Click and measurement run in one call inside the page. Separate calls from the test would
    // let further frames pass and hide a late drawing.
    const drawnHeight = await page.getByTestId(title).evaluate(async (tab: HTMLElement, name) => {
      tab.click()
      // The promise resolves in the callback that runs just before the next frame is painted, so
      // the measured content is what this frame shows.
      await new Promise(requestAnimationFrame)
      const content = document.querySelector(
        `[aria-label="${name}"][role="heading"] > *, h1[aria-label="${name}"] > *`,
      )
      // If the section has no content yet, the result is undefined, which also fails the
      // comparison with 500.
      return content?.getBoundingClientRect().height
    }, title)
    expect(drawnHeight, title).toBeGreaterThan(500)
  }
})
