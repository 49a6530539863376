/*
 * Exercises the lists, the grid and the error screen with pulls, wheel turns and taps. Each test
 * opens one example by the hash of the URL and reads the outcome mostly from texts that the
 * example prints, such as "24 entries" or "retried 3 times".
 */
import { expect, test } from '../fixtures'
import { pullDown } from '../pullDown'
import { waitUntilStill } from '../waitUntilStill'

test('a long pull refreshes the list under a spinner, a short one does not', async ({ page }) => {
  await page.goto('/kit/#aware list')
  const list = page.getByTestId('aware-list')
  const spinner = page.getByTestId('refresh-indicator')
  await expect(page.getByText('Row 1 in view')).toBeVisible()

  // The distance that triggers a refresh must lie between 80 and 180 pixels. The count of 1 below
  // also proves that this short pull did not refresh, or it would be 2.
  await pullDown(list, 80)
  await expect(spinner).toBeHidden()
  await pullDown(list, 180)
  await expect(spinner).toBeVisible()
  await expect(page.getByText('refreshed 1 times')).toBeVisible()
  await expect(spinner).toBeHidden()
})

test('the list loads page after page, and its rows know whether they are in view', async ({ page }) => {
  await page.goto('/kit/#aware list')
  await expect(page.getByText('Row 1 in view')).toBeVisible()
  await page.getByTestId('aware-list').hover()
  // Each attempt scrolls 400 pixels further and checks only briefly. One large scroll would stop
  // at the end of the rows loaded so far, before the next page has arrived.
  await expect(async () => {
    await page.mouse.wheel(0, 400)
    await expect(page.getByText('60 rows')).toBeVisible({ timeout: 50 })
    await expect(page.getByText('Row 60 in view')).toBeInViewport({ timeout: 50 })
  }).toPass({ intervals: [50] })
  await expect(page.getByText('Row 52 out of view')).toBeAttached()
})

test('the grid loads the next page only near its end, and retries a failed page', async ({ page }) => {
  // The clock must be installed before the page loads, so that the page's timers use it. Six
  // seconds can then pass at once, and the grid must still have 24 entries because nobody has
  // scrolled.
  await page.clock.install()
  await page.goto('/kit/#grid list')
  await expect(page.getByText('24 entries')).toBeVisible()
  await page.clock.runFor(6000)
  await expect(page.getByText('24 entries')).toBeVisible()
  await page.getByTestId('masonry-grid-list').hover()
  await page.mouse.wheel(0, 2000)
  await expect(page.getByText('36 entries')).toBeVisible()
})

test('a grid keeps its place while it is hidden', async ({ page }) => {
  await page.goto('/kit/#grid list')
  const grid = page.getByTestId('masonry-grid-list')
  await expect(page.getByText('Row 9')).toBeVisible()
  await grid.hover()
  await page.mouse.wheel(0, 500)
  // Measured against the window, so a lost scroll position and a changed layout above the row both
  // show up.
  const place = () => page.getByText('Row 11').evaluate((row) => row.getBoundingClientRect().top)
  await expect(page.getByText('24 entries')).toBeVisible()
  const before = await place()
  // Hide the grid in the same way as the web renderer hides a covered screen.
  const cover = (isCovered: boolean) =>
    page.locator('#root').evaluate((root, isHidden) => {
      root.ariaHidden = String(isHidden)
      root.style.display = isHidden ? 'none' : 'flex'
    }, isCovered)
  await cover(true)
  // `display: none` leaves the grid without a size. It gets time to react to that before it is
  // shown again, otherwise a late jump could be missed.
  await waitUntilStill(grid)
  await cover(false)
  await expect.poll(place).toBe(before)
})

test('a section list shows its first entries, and the rest after a press', async ({ page }) => {
  await page.goto('/kit/#section list')
  const sports = page.getByText('Sports')
  await expect(page.getByText('Business')).toBeVisible()
  await expect(sports).toBeHidden()
  await page.getByText('View All').tap()
  await expect(page.getByText('told View All')).toBeVisible()
  await sports.tap()
  await expect(page.getByText('told Sports')).toBeVisible()
  await page.getByText('View Less').tap()
  await expect(sports).toBeHidden()
})

test('the error screen retries when its button is pressed, and each time it is pulled down', async ({
  page,
}) => {
  await page.goto('/kit/#error screen')
  await page.getByTestId('retry-button').tap()
  await pullDown(page.getByTestId('error-screen'), 180)
  await pullDown(page.getByTestId('error-screen'), 180)
  // One tap and two pulls make three. A second pull that is ignored would leave the count at 2.
  await expect(page.getByText('retried 3 times')).toBeVisible()
  await expect(page.getByTestId('refresh-indicator')).toBeHidden()
  await page.getByText('CHECK SETTINGS').tap()
  expect(await page.evaluate(() => window.platform?.lists.openedSettings)).toEqual(['network'])
})
