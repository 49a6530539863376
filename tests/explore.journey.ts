import type { Page } from '@playwright/test'
import { bottomTab } from './bottomTab'
import { expect, test } from './fixtures'

const openMenu = (page: Page) => page.getByRole('button', { name: 'Menu' }).tap()
const entry = (page: Page, name: string) => page.getByRole('button', { name, exact: true })
const back = (page: Page) => page.keyboard.press('Escape')
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true })
const heading = (page: Page, name: string) => page.getByText(name, { exact: true }).last()

test('each entry of the menu leads to its place', async ({ page, services }) => {
  await services.flags({ browserSections: ['/tv-listings'] })
  await page.goto('/')
  await openMenu(page)
  await expect(entry(page, 'Ferries')).toBeHidden()
  await page.getByText('View All').first().tap()
  await entry(page, 'Ferries').tap()
  await expect(heading(page, 'Ferries')).toBeVisible()
  await expect(page.getByTestId('Ferries-ExploreFeedList-TestID/feed-list')).toContainText(/ferry/i)
  await back(page)
  await page.getByText('View Less').tap()
  await expect(entry(page, 'Ferries')).toBeHidden()

  const webPage = page.getByTestId('story-detail-webview')
  for (const name of ['Money', 'Weather Cameras']) {
    // Two such quick taps at the same place would be a double one.
    await entry(page, name).click()
    await expect(webPage.contentFrame().getByRole('heading')).toBeVisible()
    await back(page)
    await expect(webPage).toBeHidden()
  }

  for (const name of ['TV Listings', 'Port Alden Harbor Cams']) {
    const outside = page.waitForEvent('popup')
    await entry(page, name).tap()
    await (await outside).close()
  }
  expect(await page.evaluate(() => window.platform!.lists.openedUrls)).toEqual([
    'https://www.example.com/tv-listings',
    'https://harbor.portalden.example/',
  ])

  await entry(page, 'Local News').tap()
  await expect(tab(page, 'Local')).toHaveAttribute('aria-selected', 'true')
  await openMenu(page)
  await entry(page, 'Forecast').tap()
  await expect(bottomTab(page, 'Weather')).toHaveAttribute('aria-selected', 'true')
})

test('a section that is chosen in the menu shows, at each of several starts', async ({ page, services }) => {
  test.slow()
  // The widget's introduction would cover the third start.
  await services.flags({ ffEnableWidgets: false })
  for (let start = 1; start <= 8; start++) {
    await page.goto('/')
    await openMenu(page)
    // As long as a reader takes at least: a browser that goes on hiding the news does so more often then.
    await page.waitForTimeout(200)
    await entry(page, 'Nation & World').tap()
    await expect(page.getByTestId('Nation & World_large_teaser_pos_0')).toBeVisible()
  }
})

test('a section that does not load says so each time it is opened, and loads when asked again', async ({
  page,
  services,
}) => {
  await services.faults({ path: '/news/politics', drop: true })
  await page.goto('/')
  await openMenu(page)
  const retry = page.getByTestId('retry-button')
  await entry(page, 'Politics').tap()
  await expect(retry).toBeVisible()
  await back(page)
  await expect(retry).toBeHidden()
  await entry(page, 'Politics').tap()
  await expect(retry).toBeVisible()

  await services.answerOnly('/news/politics')
  await retry.tap()
  await expect(page.getByTestId('Politics-ExploreFeedList-TestID/feed-list')).toContainText(/\w/)
})

test('the menu says when its sections did not load, and loads them when asked again', async ({
  page,
  services,
}) => {
  await services.faults({ path: '/v2/navigation/', drop: true })
  await page.goto('/')
  await openMenu(page)
  const retry = page.getByTestId('retry-button')
  await services.faults({ path: '.', drop: true })
  await retry.tap()
  await expect(retry).toBeVisible()
  await services.answerOnly('/v2/navigation/')
  await retry.tap()
  await expect(entry(page, 'Local News')).toBeVisible()
})
