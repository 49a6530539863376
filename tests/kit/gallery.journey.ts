/*
 * Drives the picture gallery by touch, first inside the story and then in full screen. `touch`
 * gets the start and end positions of the fingers, `shownPage` tells which item is in front, and
 * the platform's `ads` list counts the ad requests. The steps build on each other: each swipe
 * starts from the item where the previous one ended.
 */
import type { Page } from '@playwright/test'
import { expect, test } from '../fixtures'
import { touch } from '../touch'

/**
 * An open full-screen gallery is a second `heroImages`, so `last()` picks it, and picks the
 * story's gallery again after closing. The locator is evaluated anew at each use and therefore
 * follows the swipes.
 */
const shownPage = (page: Page) =>
  page
    .locator('[data-testid="heroImages"]')
    .last()
    .locator(':not([aria-hidden="true"]) > [data-testid^="render-hero-item-"]')

test('the gallery can be swiped, and requests its ad only when the reader gets there', async ({ page }) => {
  await page.goto('/kit/#gallery')
  await expect(shownPage(page)).toHaveAttribute('data-testid', 'render-hero-item-0')
  const ads = () => page.evaluate(() => window.platform!.lists.ads?.length ?? 0)

  await touch(page, [{ x: 300, y: 100 }], [{ x: 100, y: 105 }])
  await expect(shownPage(page)).toHaveAttribute('data-testid', 'render-hero-item-1')
  // The ad comes right after item 1, so a gallery that requests it one page early fails here.
  expect(await ads()).toBe(0)
  await touch(page, [{ x: 300, y: 100 }], [{ x: 100, y: 105 }])
  await expect.poll(ads).toBe(1)

  // A vertical swipe scrolls the story, not the gallery.
  await touch(page, [{ x: 200, y: 200 }], [{ x: 210, y: 60 }])
  await expect(page.getByTestId('heroImages')).not.toBeInViewport({ ratio: 1 })
  expect(await ads()).toBe(1)
})

test('a tap opens the picture in full screen, two fingers enlarge it, and closing returns to the last viewed picture', async ({
  page,
}) => {
  await page.goto('/kit/#gallery')
  await shownPage(page).tap()
  await expect(page.getByTestId('btn-close')).toBeVisible()
  const picture = shownPage(page).locator('img').first()
  const width = async () => (await picture.boundingBox())!.width
  const middle = async () => {
    const { y, height } = (await picture.boundingBox())!
    return y + height / 2
  }
  const before = await width()
  const placeBefore = await middle()
  await touch(
    page,
    [
      { x: 180, y: 400 },
      { x: 210, y: 400 },
    ],
    [
      { x: 100, y: 400 },
      { x: 290, y: 400 },
    ],
  )
  // The fingers move from 30 to 190 pixels apart, about 6.3 times. More than double is enough to
  // pass.
  await expect.poll(width).toBeGreaterThan(before * 2)
  expect(await middle()).toBeCloseTo(placeBefore, 0)
  // While the picture is enlarged, one finger moves the picture, not the gallery.
  await touch(page, [{ x: 300, y: 400 }], [{ x: 100, y: 405 }])
  await expect(shownPage(page)).toHaveAttribute('data-testid', 'render-hero-item-0')

  // The fingers close from 110 to 10 pixels, a factor of 11, which more than undoes the
  // enlargement. The next swipe can then turn the page again.
  await touch(
    page,
    [
      { x: 180, y: 400 },
      { x: 290, y: 400 },
    ],
    [
      { x: 190, y: 400 },
      { x: 200, y: 400 },
    ],
  )
  await touch(page, [{ x: 300, y: 400 }], [{ x: 100, y: 405 }])
  await expect(shownPage(page)).toHaveAttribute('data-testid', 'render-hero-item-1')
  // Swipe to the ad. Only this full-screen gallery may request an ad, not the story's gallery behind it.
  await touch(page, [{ x: 300, y: 400 }], [{ x: 100, y: 405 }])
  await expect(page.getByText('ADVERTISEMENT')).toBeVisible()
  await touch(page, [{ x: 100, y: 400 }], [{ x: 300, y: 405 }])
  await expect(shownPage(page)).toHaveAttribute('data-testid', 'render-hero-item-1')
  expect(await page.evaluate(() => window.platform!.lists.ads?.length)).toBe(1)
  await page.keyboard.press('Escape')
  await expect(page.getByTestId('btn-close')).toBeHidden()
  // The story's gallery stood at item 0 when the picture was tapped, so item 1 shows that it
  // followed the full-screen gallery.
  await expect(shownPage(page)).toHaveAttribute('data-testid', 'render-hero-item-1')
})
