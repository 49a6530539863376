/*
 * Opens the menu's sections, web pages and outside sites, and checks that each one appears and
 * that failed loads can be retried. `openMenu` comes before any use of `entry`, and Escape leads
 * from an opened section or page back to the menu. In the tests with failing loads,
 * `respondOnlyTo` restores a single path, so that only the tap on the retry button can bring the
 * content.
 */
import type { Page } from '@playwright/test'
import { bottomTab } from './bottomTab'
import { expect, test } from './fixtures'

const openMenu = (page: Page) => page.getByRole('button', { name: 'Menu' }).tap()
const entry = (page: Page, name: string) => page.getByRole('button', { name, exact: true })
const back = (page: Page) => page.keyboard.press('Escape')
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true })
/**
 * The same words can also stand on a menu entry. Several matches would make a visibility check
 * throw, so take the last one.
 */
const heading = (page: Page, name: string) => page.getByText(name, { exact: true }).last()

test('each entry of the menu opens its section, page or site', async ({ page, services }) => {
  await services.flags({ browserSections: ['/tv-listings'] })
  await page.goto('/')
  await openMenu(page)
  await expect(entry(page, 'Ferries')).toBeHidden()
  await page.getByText('View All').first().tap()
  await entry(page, 'Ferries').tap()
  await expect(heading(page, 'Ferries')).toBeVisible()
  // The title alone can't satisfy this check: "Ferries" doesn't contain "ferry", so a story must
  // have loaded.
  await expect(page.getByTestId('Ferries-ExploreFeedList-TestID/feed-list')).toContainText(/ferry/i)
  await back(page)
  await page.getByText('View Less').tap()
  await expect(entry(page, 'Ferries')).toBeHidden()

  const webPage = page.getByTestId('story-detail-webview')
  for (const [name, text] of [
    ['Money', 'Money'],
    ['Weather Cameras', 'Lower Quay'],
    ['Meet the Team', 'Dana Whitcombe'],
    ['Contact Us', 'Newsroom'],
  ] as const) {
    // Use `click`: two quick calls of `tap` at the same place would count as a double tap.
    await entry(page, name).click()
    await expect(webPage.contentFrame().getByText(text, { exact: true })).toBeVisible()
    await back(page)
    // Wait until the page is gone. Otherwise, the next round could find the old web view.
    await expect(webPage).toBeHidden()
  }

  for (const [name, text] of [
    ['TV Listings', 'KPAL 8 News @ 6'],
    ['Port Alden Harbor Cams', 'the demonstration of KPAL 8'],
  ] as const) {
    // Start to wait before the tap, because a popup that opens earlier would be missed.
    const outside = page.waitForEvent('popup')
    await entry(page, name).tap()
    const site = await outside
    await expect(site.getByText(text).first()).toBeVisible()
    await site.close()
  }
  // The exact list also proves that the four pages of the first loop did not open outside the app.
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

test('a section selected in the menu becomes visible, at each of several starts', async ({
  page,
  services,
}) => {
  // Triples the time limit, because one test starts the app eight times.
  test.slow()
  // Turn off widgets. Otherwise, their introduction would cover the app at the third start.
  await services.flags({ ffEnableWidgets: false })
  for (let start = 1; start <= 8; start++) {
    await page.goto('/')
    await openMenu(page)
    // Leave the menu open for a moment, as a reader does. Otherwise, the test could miss a bug that keeps the news
    // hidden after the menu has closed.
    await page.waitForTimeout(200)
    await entry(page, 'Nation & World').tap()
    await expect(page.getByTestId('Nation & World_large_teaser_pos_0')).toBeVisible()
  }
})

test('a section that fails to load shows an error each time it is opened, and loads after a retry', async ({
  page,
  services,
}) => {
  await services.faults({ path: '/news/politics', drop: true })
  await page.goto('/')
  await openMenu(page)
  const retry = page.getByTestId('retry-button')
  await entry(page, 'Politics').tap()
  await expect(retry).toBeVisible()
  // Leave and come back without a retry: the second visit must show the error again, not an empty
  // list.
  await back(page)
  await expect(retry).toBeHidden()
  await entry(page, 'Politics').tap()
  await expect(retry).toBeVisible()

  await services.respondOnlyTo('/news/politics')
  await retry.tap()
  await expect(page.getByTestId('Politics-ExploreFeedList-TestID/feed-list')).toContainText(/\w/)
})

test('the menu shows an error when its sections fail to load, and loads them after a retry', async ({
  page,
  services,
}) => {
  await services.faults({ path: '/v2/navigation/', drop: true })
  await page.goto('/')
  await openMenu(page)
  const retry = page.getByTestId('retry-button')
  // From here on every request is dropped, not just the navigation, so the first retry must fail
  // and no other response can trigger a reload that removes the button.
  await services.faults({ path: '.', drop: true })
  await retry.tap()
  await expect(retry).toBeVisible()
  await services.respondOnlyTo('/v2/navigation/')
  await retry.tap()
  await expect(entry(page, 'Local News')).toBeVisible()
})
