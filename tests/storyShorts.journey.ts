import type { Page } from '@playwright/test'
import { eventsOf } from './eventsOf'
import { expect, test } from './fixtures'
import { drag } from './touch'

const pager = (page: Page) => page.getByTestId('shorts-pager')
/** The page in front; its neighbours are drawn, but out of reach. */
const front = (page: Page) => pager(page).locator(':scope > * > * > :not([inert])')
const pageNumber = (page: Page) =>
  pager(page).evaluate((element) => Math.round((element.scrollTop / element.clientHeight) * 100) / 100)
const swipeUp = (page: Page) => drag(page, { x: 190, y: 560 }, { x: 190, y: 120 })

async function openShorts(page: Page) {
  await page.goto('/')
  await expect(front(page).getByText('READ FULL STORY')).toBeVisible()
}

test.beforeEach(async ({ services, page }) => {
  await services.flags({ ffShortsToggleDefaultOn: true })
  await page.addInitScript(() => {
    localStorage['@settings/STORY_SHORTS_ONBOARDING_SEEN'] ??= 'true'
  })
})

test('finger, wheel and keys move by one page; each short is reported once, a half swipe not at all', async ({
  page,
}) => {
  await openShorts(page)
  await swipeUp(page)
  await expect.poll(() => pageNumber(page)).toBe(1)
  await page.mouse.move(190, 400)
  await page.mouse.wheel(0, 300)
  await expect.poll(() => pageNumber(page)).toBe(2)
  await page.keyboard.press('ArrowDown')
  await expect.poll(() => pageNumber(page)).toBe(3)
  await drag(page, { x: 190, y: 420 }, { x: 190, y: 400 })
  await page.waitForTimeout(600)

  const viewed = await eventsOf(page, 'short_viewed')
  expect(viewed.map(({ content_position }) => content_position)).toEqual(['1', '2', '3', '4'])
})

test('a story lies in the tab and leads back to its short; new stories wait until the reader comes from another tab', async ({
  page,
  services,
}) => {
  await page.clock.install()
  await openShorts(page)
  await page.keyboard.press('ArrowDown')
  await expect.poll(() => pageNumber(page)).toBe(1)
  const headline = await front(page).getByTestId('shorts-teaser-title').innerText()

  await services.addStory({ title: 'Seal naps on ferry ramp', section: '/traffic' })
  await page.clock.runFor(31_000)
  await expect(page.getByTestId('new-stories-button')).toBeVisible()
  await expect(front(page).getByTestId('shorts-teaser-title')).toHaveText(headline)

  await front(page).getByTestId('shorts-teaser-view-root').click()
  await expect(page.getByTestId('story-scroll-view')).toBeVisible()
  await page.getByTestId('shorts-story-back-button').click()
  await expect(front(page).getByTestId('shorts-teaser-title')).toHaveText(headline)

  await page.getByTestId('WatchScreenNavBtn').click()
  await page.getByTestId('NewsfeedScreenNavBtn').click()
  await expect(front(page).getByText('Seal naps on ferry ramp')).toBeVisible()
  expect((await eventsOf(page, 'story_shorts_engagement')).length).toBe(2)
})

test('a card far down a strip opens the shorts at its story', async ({ page, services }) => {
  await services.flags({ ffShortsToggleDefaultOn: false })
  await page.goto('/')
  const strip = page.getByTestId('story-shorts-scroller-list')
  await strip.evaluate((element) => element.scrollIntoView({ block: 'center' }))
  const card = page.getByTestId('story-shorts-scroller-item-24')
  await expect(async () => {
    await strip.evaluate((element) => {
      element.scrollLeft = 24 * 252
    })
    await expect(card).toBeInViewport({ timeout: 500 })
  }).toPass()
  const headline = await card.getByTestId('story-shorts-scroller-item-24-headline').innerText()
  await card.click()
  await expect(front(page).getByTestId('shorts-teaser-title')).toHaveText(headline)
  await expect(page.getByLabel('Shorts back button')).toBeVisible()
})

test('a reader who chose the list finds the list again', async ({ page }) => {
  await openShorts(page)
  await page.getByTestId('story-shorts-toggle').click()
  await expect(page.getByTestId('Newsfeed/feed-list').first()).toBeVisible()
  await page.reload()
  await expect(page.getByTestId('Newsfeed/feed-list').first()).toBeVisible()
  await expect(pager(page)).toBeHidden()
})

test('without the stories there is a way to try again', async ({ page, services }) => {
  await services.faults({ path: '/teaserdata/', status: 500 })
  await page.goto('/')
  const retry = page.getByTestId('ShortsScreen').getByRole('button')
  await expect(retry).toBeVisible()
  await services.clearFaults()
  await retry.click()
  await expect(front(page).getByText('READ FULL STORY')).toBeVisible()
})
