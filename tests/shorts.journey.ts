/*
 * Swipes the strip of story shorts with a finger, then opens one of its cards. The bounding boxes
 * tell the two possible movements apart: the cards must shift inside the strip, while the strip
 * itself stays where it was.
 */
import { expect, test } from './fixtures'
import { drag } from './touch'

test('a horizontal swipe scrolls only the strip of story shorts; a card opens the shorts', async ({
  page,
}) => {
  await page.goto('/')
  const strip = page.getByTestId('story-shorts-scroller-list')
  await strip.evaluate((element) => element.scrollIntoView({ block: 'center' }))
  await expect(strip).toBeInViewport({ ratio: 0.9 })
  await expect(strip.getByRole('link', { name: /^sponsored story/ }).first()).toContainText(/^sponsored/i)

  const place = await strip.boundingBox()
  const y = place!.y + 100
  await drag(page, { x: 350, y }, { x: 40, y: y + 15 })
  // The browser decides whether the swipe ends at card 1 or 2.
  const card = (at: number) => page.getByTestId(`story-shorts-scroller-item-${at}`)
  const places = () => Promise.all([1, 2].map(async (at) => (await card(at).boundingBox())?.x))
  await expect.poll(places).toContain(12)
  // The finger also drifts 15 px downwards, so an equal box shows that the page did not scroll
  // along.
  expect(await strip.boundingBox()).toEqual(place)
  await expect(page.getByTestId('Top Stories')).toHaveAttribute('aria-selected', 'true')

  await card(2).click()
  await expect(page.getByLabel('Shorts back button')).toBeVisible()
})
