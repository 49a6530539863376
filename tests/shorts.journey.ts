import { expect, test } from './fixtures'
import { drag } from './pullDown'

test('a finger draws the strip of story shorts sideways and nothing else; a card opens the shorts', async ({
  page,
}) => {
  await page.goto('/')
  const section = page.getByRole('heading', { name: 'Top Stories', exact: true })
  const feed = section.getByTestId('Newsfeed/feed-list')
  const strip = page.getByTestId('story-shorts-scroller-list')
  await expect(async () => {
    await feed.evaluate((element) => element.scrollBy(0, 300))
    await expect(strip).toBeInViewport({ ratio: 0.9, timeout: 300 })
  }).toPass({ timeout: 20_000 })

  const place = await strip.boundingBox()
  const y = place!.y + 100
  await drag(page, { x: 350, y }, { x: 40, y: y + 15 })
  const thirdCard = page.getByTestId('story-shorts-scroller-item-2')
  await expect.poll(async () => (await thirdCard.boundingBox())?.x).toBe(12)
  expect(await strip.boundingBox()).toEqual(place)
  await expect(page.getByTestId('Top Stories')).toHaveAttribute('aria-selected', 'true')

  await thirdCard.click()
  await expect(page.getByLabel('Shorts back button')).toBeVisible()
})
