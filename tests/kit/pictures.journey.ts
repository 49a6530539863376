/*
 * Checks how pictures behave when their download fails, is slow or is repeated. A test first sets
 * the server's faults for a path, because the page sends its requests as soon as it opens. It then
 * compares what is shown with the number of requests that the server recorded.
 */
import { expect, test } from '../fixtures'

const DAY = 24 * 60 * 60 * 1000

test('an image that fails twice is replaced by the station icon', async ({ page, services }) => {
  await services.faults({ path: 'missing.png', status: 404 })
  await page.goto('/kit/#missing picture')
  await expect(page.getByRole('img', { name: 'Ferry' })).toHaveAttribute('src', /icons\/demo/)
  // The first attempt and one retry make two requests, and the icon must end the attempts.
  expect(await services.requests('missing.png')).toHaveLength(2)
})

test('an image that fails once loads at the second attempt', async ({ page, services }) => {
  await services.faults({ path: 'missing.png', status: 503, times: 1 })
  await page.goto('/kit/#missing picture')
  const picture = page.getByTestId('missing').locator('img')
  await expect(picture).toHaveAttribute('src', /missing\.png/)
  // The `src` is set before the file arrives. `naturalWidth` stays 0 until the image has really
  // loaded.
  await expect
    .poll(() => picture.evaluate((image: HTMLImageElement) => image.naturalWidth))
    .toBeGreaterThan(0)
  expect(await services.requests('missing.png')).toHaveLength(2)
})

test('the old image is never visible while the image of a new URL loads', async ({ page, services }) => {
  await services.faults({ path: 'bridge.png', never: true })
  await page.goto('/kit/#network picture')
  const pictures = page.getByTestId('changing').locator('img')
  await expect(pictures).toHaveAttribute('src', /harbor/)
  // The click and the reading share one call in the page, so the images are read at the very next
  // frame. With separate calls, an old image that lingers for a few frames could go unnoticed.
  const shown = await page.getByText('Next picture').evaluate(async (button: HTMLElement) => {
    button.click()
    await new Promise(requestAnimationFrame)
    return [...document.images].map(({ src }) => src)
  })
  expect(shown.join()).not.toContain('harbor')
  await expect(pictures).toHaveAttribute('src', /bridge/)
})

test('an SVG is downloaded once a day, and only once for all components that show it', async ({
  page,
  services,
}) => {
  const body = '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 9 9"><path d="M1 1l7 4-7 4z"/></svg>'
  await services.faults({ path: 'missing.svg', status: 404 })
  await services.faults({ path: 'play.svg', body, delayMs: 300 })
  await page.clock.install()
  await page.goto('/kit/#vector pictures')
  const drawings = page.getByTestId('vectors').locator('svg')
  const fetched = async () => (await services.requests('play.svg')).length

  await expect(drawings).toHaveCount(1)
  await page.getByText('Give the second its width').tap()
  await expect(drawings).toHaveCount(2)
  await expect(page.getByText('DownloadError: There was an error downloading the file.')).toBeVisible()
  expect(await fetched()).toBe(1)

  await page.reload()
  await expect(drawings).toHaveCount(1)
  // Still one request after the reload, so the downloaded drawing outlives the page.
  expect(await fetched()).toBe(1)

  // Only the hash changes from here on, so the document and its shifted clock stay. Leaving the
  // example and returning makes the components ask for the drawing again, now a day later.
  await page.clock.setSystemTime(Date.now() + DAY)
  await page.evaluate(() => window.location.assign('#network picture'))
  await page.evaluate(() => window.location.assign('#vector pictures'))
  await expect.poll(fetched).toBe(2)
})

test('an SVG that failed to download loads when the network returns', async ({ page, services }) => {
  await services.faults({ path: '.svg', drop: true })
  await page.clock.install()
  await page.goto('/kit/#vector pictures')
  await expect(page.getByText('Failed to fetch')).toBeVisible()
  await services.clearFaults()
  // Nothing is pressed or reloaded: the retry must come by itself within these two seconds of page
  // time.
  await page.clock.runFor(2000)
  await expect(page.getByTestId('vectors').locator('svg').first()).toBeVisible()
})
