import type { Page } from '@playwright/test'
import { expect, test } from './fixtures'
import { pullDown } from './pullDown'
import { standStill } from './standStill'
import { drag } from './touch'

/** The page of one section of the News tab; its neighbours are there, too, out of sight. */
const section = (page: Page, title: string) => page.getByRole('heading', { name: title, exact: true })
const list = (page: Page, title: string) => section(page, title).getByTestId('Newsfeed/feed-list')
const cards = (page: Page, title: string) => section(page, title).locator('[data-testid*="_teaser_pos_"]')

const background = (page: Page) => page.evaluate(() => window.platform!.send('appState', 'background'))
const foreground = (page: Page) => page.evaluate(() => window.platform!.send('appState', 'active'))

test('a section that does not load offers another try; once it has, a failure leaves its stories', async ({
  page,
  services,
}) => {
  await services.faults({ path: '/teaserdata/', status: 500 })
  await page.goto('/')
  const retry = section(page, 'Top Stories').getByTestId('retry-button')
  await retry.click()
  await expect(retry).toBeVisible()
  await services.answerOnly('/teaserdata/')
  await retry.click()
  const firstCard = cards(page, 'Top Stories').first()
  await expect(firstCard).toBeVisible()
  await services.clearFaults()

  await services.faults({ path: '/teaserdata/', drop: true })
  await pullDown(list(page, 'Top Stories'), 300)
  await expect(page.getByText('NO INTERNET CONNECTION')).toBeVisible()
  await expect(firstCard).toBeVisible()
  // Other requests are answered.
  await expect(page.getByText('NO INTERNET CONNECTION')).toBeHidden()
})

test('what did not load is tried again when the reader comes back to the app', async ({ page, services }) => {
  for (const path of ['/resources/images/', '/weather/', '/banner'])
    await services.faults({ path, status: 500 })
  await page.goto('/')
  const top = section(page, 'Top Stories')
  const pictures = top.locator('img[src*="/resources/images/"]')
  await expect(cards(page, 'Top Stories').first()).toBeVisible()
  await expect(pictures).toHaveCount(0)
  await expect(top.getByTestId('NewsFeedWeatherWidget')).not.toContainText('°')
  await expect(top.getByTestId(/^teaser-ad-card/).first()).toHaveText('Advertisement')

  await services.clearFaults()
  await background(page)
  await foreground(page)
  await expect.poll(() => pictures.count()).toBeGreaterThan(3)
  await expect(top.getByTestId('NewsFeedWeatherWidget')).toContainText('°')
})

test('the News tab brings the list to its top, also when an ad grows on the way', async ({ page }) => {
  await page.goto('/')
  await page.getByTestId('Local').click()
  await expect(cards(page, 'Local').first()).toBeVisible()
  // A browser may focus or find something in the next section; the one in front stays.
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
        element.scrollTop += 3000
        return element.scrollTop
      }),
    )
    .toBeGreaterThan(9000)
  await standStill(local)
  await local.evaluate((element) => {
    const growAds = () => {
      for (const ad of element.querySelectorAll<HTMLElement>('[data-testid^="teaser-ad-card"]'))
        if (ad.getBoundingClientRect().bottom < 0) ad.style.height = '500px'
    }
    element.addEventListener('scroll', growAds, { once: true })
  })
  await page.getByText('Newsfeed', { exact: true }).click()
  await expect.poll(() => local.evaluate((element) => element.scrollTop)).toBe(0)
})

test('new stories wait until the reader asks for them, by a pull or a press', async ({ page, services }) => {
  await page.goto('/')
  await expect(cards(page, 'Top Stories').first()).toBeVisible()
  await page.getByTestId('Local').click()
  await expect(cards(page, 'Local').first()).toBeVisible()
  await services.addStory({ title: 'Pier lights return' })
  await pullDown(list(page, 'Local'), 300)
  await expect(section(page, 'Local').getByText('Pier lights return')).toBeInViewport()

  const read = cards(page, 'Local').nth(8)
  await read.scrollIntoViewIfNeeded()
  // The sections beside each other may still come to rest by a hair's breadth.
  const heightOnScreen = async () => (await read.boundingBox())!.y
  const place = await heightOnScreen()

  await background(page)
  // Its bar lies over the list's top.
  await page.evaluate(() => window.platform!.send('update', 'available'))
  await services.addStory({ title: 'Seal naps on ferry ramp' })
  // The phone finds its network a moment later than the reader the app.
  await services.faults({ path: '/teaserdata/', drop: true, times: 1 })
  await foreground(page)
  const button = section(page, 'Local').getByTestId('new-stories-button')
  await expect(button).toBeVisible()
  expect(await heightOnScreen()).toBe(place)

  await button.click()
  await expect(section(page, 'Local').getByText('Seal naps on ferry ramp')).toBeInViewport()
  await expect(button).toBeHidden()
  await expect.poll(() => list(page, 'Local').evaluate((element) => element.scrollTop)).toBe(0)
})

test('a section pages to its end, also past a page that fails twice', async ({ page, services }) => {
  await page.clock.install()
  await page.goto('/')
  await page.getByTestId('Sports').click()
  await expect(cards(page, 'Sports').first()).toBeVisible()
  await services.faults({ path: '/moreteaserdata/', status: 500, times: 2 })
  const pagesAsked = async () => {
    await list(page, 'Sports').evaluate((element) => element.scrollBy(0, 2000))
    await page.clock.runFor(1000)
    return (await services.requests('/moreteaserdata/')).map(({ query }) => query.offset)
  }
  const error = page.getByText('NO INTERNET CONNECTION')
  await expect.poll(pagesAsked, { timeout: 15_000 }).toEqual(['18', '18'])
  // A bar that goes takes a moment.
  await page.clock.runFor(1000)
  await expect(error).toBeVisible()
  const end = section(page, 'Sports').getByText('You’ve reached the end of the Feed')
  await expect(end).toBeHidden()

  await expect.poll(pagesAsked, { timeout: 30_000 }).toEqual(['18', '18', '18', '36', '54', '72', '82'])
  await expect(error).toBeHidden()
  await expect(end).toBeInViewport()
})

test('back from a story, the list stands where it was', async ({ page }) => {
  await page.goto('/')
  const card = cards(page, 'Top Stories').nth(9)
  await card.scrollIntoViewIfNeeded()
  const place = await card.boundingBox()
  await card.click()
  await expect(card).toBeHidden()
  // The browser would scroll the list with it.
  await page.keyboard.press('PageDown')
  await page.keyboard.press('Escape')
  await expect(card).toBeInViewport()
  expect(await card.boundingBox()).toEqual(place)
})

test('a sideways drag of the alerts moves only them', async ({ page, services }) => {
  await services.alerts({
    general: [{ headline: 'Boil water in Dunmore' }, { headline: 'Ferry line closed' }],
  })
  await page.goto('/')
  const first = page.getByText('Boil water in Dunmore')
  await first.scrollIntoViewIfNeeded()
  const place = await list(page, 'Top Stories').evaluate((element) => element.scrollTop)
  const box = (await first.boundingBox())!
  await drag(page, { x: 330, y: box.y }, { x: 60, y: box.y + 15 })
  await expect(page.getByText('Ferry line closed')).toBeInViewport({ ratio: 1 })
  await expect(first).not.toBeInViewport()
  expect(await list(page, 'Top Stories').evaluate((element) => element.scrollTop)).toBe(place)
  await expect(page.getByRole('tab', { name: 'Top Stories' })).toHaveAttribute('aria-selected', 'true')
})

test('a section shows its skeleton or its stories in the frame after the tap', async ({ page, services }) => {
  await services.faults({ path: '/teaserdata/.*/sports', never: true })
  await page.goto('/')
  await expect(cards(page, 'Top Stories').first()).toBeVisible()
  for (const title of ['Local', 'Sports']) {
    const drawnHeight = await page.getByTestId(title).evaluate(async (tab: HTMLElement, name) => {
      tab.click()
      await new Promise(requestAnimationFrame)
      const content = document.querySelector(
        `[aria-label="${name}"][role="heading"] > *, h1[aria-label="${name}"] > *`,
      )
      return content?.getBoundingClientRect().height
    }, title)
    expect(drawnHeight, title).toBeGreaterThan(500)
  }
})
