/*
 * Checks the measured layout of cards in the gallery: a loading skeleton against the stories it
 * stands for, and the dots of a carousel before and after a scroll.
 */
import { expect, test } from '../fixtures'

/** Extra height of the skeleton, in points: three gaps between its cards, and the line below its large card. */
const ONLY_IN_SKELETON = 31

test('stories take up the same space as their skeleton', async ({ page }) => {
  await page.goto('/kit/#feed skeleton')
  const skeleton = await page.getByTestId('skeleton').boundingBox()
  const stories = await page.getByTestId('stories').boundingBox()
  // Rules out two collapsed boxes, which could also differ by 31 points.
  expect(skeleton!.height).toBeGreaterThan(600)
  expect(stories).toMatchObject({ width: skeleton!.width, height: skeleton!.height - ONLY_IN_SKELETON })
})

test('a swipe through the alert card moves the dot', async ({ page }) => {
  await page.goto('/kit/#alert card')
  const dots = page.getByTestId('middot_text')
  await expect(dots).toHaveCount(3)
  const colors = () => dots.evaluateAll((all) => all.map((dot) => getComputedStyle(dot).color))
  const [selected, other] = await colors()
  expect(selected).not.toBe(other)

  // Scrolls by one full card. The poll then waits until the highlight has gone from the first dot
  // to the second.
  await page.getByTestId('carousel_list').evaluate((list) => list.scrollBy({ left: list.clientWidth }))
  await expect.poll(colors).toEqual([other, selected, other])
})
