/*
 * Tests the weather page, its place search and the maps in a browser, against local services. The
 * tests act through `page` and use `services` to count requests, cause failures and switch flags.
 * Results that should appear are polled for. A request or event that should not happen cannot be
 * polled for, so those tests wait for a moment and then compare the count once.
 */
import type { Page } from '@playwright/test'
import { getAnalyticsEvents } from './getAnalyticsEvents'
import { bottomTab } from './bottomTab'
import { expect, test } from './fixtures'
import { leaveFor } from './leaveFor'
import { openWeather } from './openWeather'

/**
 * Given an array, `toHaveText` compares the whole list, so a missing, extra or reordered place
 * fails the test.
 */
const places = (page: Page) => page.getByTestId('citylist-item')
const field = (page: Page) => page.getByPlaceholder('Search City or Zip Code')
/**
 * The page can contain more than one search field, and `last()` picks the one that comes last in
 * the document.
 */
const search = (page: Page) => page.getByTestId('searchField').last().getByRole('textbox')
const locationBox = (page: Page) => page.getByRole('button', { name: 'Change location' })
/** Content of the radar map in full screen. */
const fullMap = (page: Page) =>
  page.getByTestId('map-screen/WeatherMap-webview').contentFrame().locator('iframe').contentFrame()

test('a place found by name or zip code is shown, stored and suggested later', async ({ page, services }) => {
  await openWeather(page)
  // Moves away from the top of the page. Otherwise the later check that the hero is in the
  // viewport would also pass if choosing a place did not scroll back up.
  await page.getByTestId('todaysRecordLabel').scrollIntoViewIfNeeded()
  await locationBox(page).tap()
  await expect(places(page)).toHaveText(['Port Alden, WA'])

  await field(page).tap()
  // Typing letter by letter lets the app search for "por" before the word is complete. `fill`
  // would enter "port" in one step.
  await search(page).pressSequentially('port', { delay: 150 })
  await expect(places(page)).toHaveText([
    'Port Alden, WA',
    'Port Haskell, WA',
    'Portage Glen, WA',
    'Port Lorne, WA',
    'Port Sorrel, ME',
  ])
  // The results for "por" may look the same, so check that the app has also searched for "port".
  await expect
    .poll(async () => (await services.requests('/autocomplete')).map(({ query }) => query.text))
    .toEqual(['por', 'port'])

  // Cancel clears the field, so the suggested places replace the search results.
  await page.getByTestId('Cancel').last().tap()
  await expect(places(page)).toHaveText(['Port Alden, WA'])

  await field(page).tap()
  await search(page).fill('98613')
  await places(page).filter({ hasText: 'Halvor Pass' }).tap()
  await expect(page.getByPlaceholder('Halvor Pass, WA')).toBeVisible()
  await expect(page.getByTestId('weatherHeroV2')).toBeInViewport()
  await expect(page.getByTestId('driving-conditions-widget-location')).toHaveText('Halvor Pass, WA')

  // Only what the app has stored survives the reload, so this shows that the chosen place was
  // saved.
  await page.reload()
  await bottomTab(page, 'Weather').tap()
  await expect(page.getByPlaceholder('Halvor Pass, WA')).toBeVisible()
  await locationBox(page).tap()
  await expect(places(page)).toHaveText(['Port Alden, WA', 'Halvor Pass, WA'])
  // Playwright refuses to tap when several elements match, so this also shows that only one of the
  // two places can be deleted.
  await page.getByRole('button', { name: 'Delete location' }).tap()
  await expect(places(page)).toHaveText(['Port Alden, WA'])
  // The second click of a quick double tap must not disturb the choice made by the first.
  await places(page).dblclick()
  await expect(page.getByPlaceholder('Port Alden, WA')).toBeVisible()
})

test('a failed search for a place keeps the previous results; a search without results says so', async ({
  page,
  services,
}) => {
  await openWeather(page)
  await locationBox(page).tap()
  await field(page).tap()
  await search(page).fill('Tarrow')
  await expect(places(page)).toHaveText(['Tarrow, WA'])

  // Set after the first search has succeeded, so that there are earlier results to keep.
  await services.faults({ path: '/autocomplete', status: 500 })
  await search(page).fill('Halvor')
  // The list looks the same before and after the failure. Without waiting for the second request,
  // the next check could pass before the app has searched at all.
  await expect.poll(async () => (await services.requests('/autocomplete')).length).toBe(2)
  await expect(places(page)).toHaveText(['Tarrow, WA'])
  // The next search needs a real, empty answer, not another error.
  await services.clearFaults()
  await search(page).fill('00000')
  await expect(page.getByText('No Results Found')).toBeVisible()
})

test('the radar preview has no controls, and opens the map with controls', async ({ page }) => {
  await openWeather(page)
  const button = page.getByRole('button', { name: 'Interactive Radar' })
  await button.scrollIntoViewIfNeeded()
  const preview = page.getByTestId('interactive-radar/weather-map-webview').contentFrame().locator('iframe')
  // `toBeHidden` also passes for an element that does not exist, so the map has to be loaded
  // before the check for missing controls means anything.
  await expect(preview.contentFrame().getByText('Port Alden')).toBeVisible()
  await expect(preview.contentFrame().getByLabel('Zoom in')).toBeHidden()

  await button.tap()
  await expect(fullMap(page).getByLabel('Zoom in')).toBeVisible()
  await expect
    .poll(async () => (await getAnalyticsEvents(page, 'screen_view')).at(-1))
    .toMatchObject({ screen_type: 'Weather Map', screen_name: 'map' })
})

test('a radar preview and cameras that are older than five minutes reload when the reader returns', async ({
  page,
  services,
}) => {
  const countLoads = async () => (await services.requests('wxwidget')).length
  const countCameraLoads = async () => (await services.requests('/cams/')).length
  // Counts images that have really loaded, as a broken one has a natural width of 0. Images in
  // inert parts of the page are left out.
  const countShownCameras = () =>
    page
      .locator('img[src*="/cams/"]')
      .evaluateAll(
        (images: HTMLImageElement[]) =>
          images.filter((image) => image.naturalWidth > 0 && !image.closest('[inert]')).length,
      )
  await openWeather(page)
  const button = page.getByRole('button', { name: 'Interactive Radar' })
  const preview = page.getByTestId('interactive-radar/weather-map-webview').contentFrame().locator('iframe')
  await expect(preview.contentFrame().getByText('Port Alden')).toBeVisible()
  await expect.poll(countCameraLoads).toBe(3)
  // The number of map requests for one load is not fixed here, so later counts are compared with
  // this one.
  const loads = await countLoads()
  await leaveFor(page, 4)
  // A reload would start immediately.
  await page.waitForTimeout(500)
  expect([await countLoads(), await countCameraLoads()]).toEqual([loads, 3])
  // Neither absence reaches five minutes, but together they make the content 4 + 2 = 6 minutes
  // old. So its age counts, not the length of the last absence. The three cameras then load again,
  // which makes six requests.
  await leaveFor(page, 2)
  await expect.poll(countLoads).toBeGreaterThan(loads)
  await expect.poll(countCameraLoads).toBe(6)
  await expect(page.getByTestId('next-weather-map-webview')).toHaveCount(0)

  // Without a network, the old map and images stay.
  await services.faults({ path: 'wxwidget|/cams/', drop: true })
  await leaveFor(page, 6)
  await expect(button).toHaveCount(1)
  await expect(preview.contentFrame().getByText('Port Alden')).toBeVisible()
  // The app tries to load each image twice, and would then show the station's icon instead.
  await expect.poll(countCameraLoads).toBeGreaterThanOrEqual(12)
  // The 12 requests are the six earlier ones plus two tries for each of the three images. The
  // pause leaves time for a wrong replacement to show up.
  await page.waitForTimeout(500)
  expect(await countShownCameras()).toBe(3)
})

test('the radar in full screen does not reload when the reader returns, so it keeps its place and zoom', async ({
  page,
  services,
}) => {
  const countLoads = async () => (await services.requests('wxwidget')).length
  await page.goto('/?open=/weather/radar')
  await expect(fullMap(page).getByLabel('Zoom in')).toBeVisible()
  const loads = await countLoads()
  // Longer than the five minutes after which the preview would reload.
  await leaveFor(page, 6)
  // A reload would start immediately.
  await page.waitForTimeout(500)
  expect(await countLoads()).toBe(loads)
})

test('a radar map that fails to load can be retried', async ({ page, services }) => {
  await services.faults({ path: 'wxwidget', status: 500 })
  // Installed before the page opens, so that the app's timers use this clock from the start.
  await page.clock.install()
  await page.goto('/?open=/weather/radar')
  const retry = page.getByTestId('retry-button')
  // Each round moves the page's clock forward by a second and looks briefly for the button. This
  // skips the app's waiting time without the test having to know how long it is.
  await expect(async () => {
    await page.clock.runFor(1000)
    await expect(retry).toBeVisible({ timeout: 50 })
  }).toPass({ timeout: 40_000 })
  // Has to come before the tap on retry, which would otherwise fail again.
  await services.clearFaults()
  await retry.click()
  await expect(fullMap(page).getByLabel('Zoom in')).toBeVisible()
})

test('the traffic map shows the traffic, and can be dragged and zoomed', async ({ page }) => {
  await page.goto('/?open=/news/traffic')
  const map = page.getByTestId('map-screen/TrafficMap/map-view')
  // Takes the numbers out of the label in order: latitude, longitude and height of the visible
  // area. "Map around 47.650, -122.400" starts the result with 47.65 and -122.4.
  const readArea = async () => (await map.getAttribute('aria-label'))!.match(/-?[\d.]+/g)!.map(Number)
  await expect(map).toHaveAttribute('aria-label', /^Map around 47\.650, -122\.400.*, with traffic$/)
  const [latitude, longitude, height] = (await readArea()) as [number, number, number]

  // Places the pointer on the map before the button goes down. The drag then leads left and down,
  // which pulls areas from the east and north into view, so both coordinates of the centre grow.
  await map.hover({ position: { x: 200, y: 300 } })
  await page.mouse.down()
  await page.mouse.move(100, 500, { steps: 4 })
  await page.mouse.up()
  const [north, east] = (await readArea()) as [number, number]
  expect(north).toBeGreaterThan(latitude)
  expect(east).toBeGreaterThan(longitude)

  await map.dblclick()
  // A double click zooms in by one step, which halves the visible height. The result may differ by
  // less than 0.005.
  expect((await readArea())[2]).toBeCloseTo(height / 2, 2)
  expect(await getAnalyticsEvents(page, 'screen_view')).toContainEqual(
    expect.objectContaining({ screen_type: 'Traffic Map', screen_name: 'map' }),
  )
})

test('the driving conditions are reported as seen once per visit', async ({ page, services }) => {
  await openWeather(page)
  const countSeen = async () => (await getAnalyticsEvents(page, 'nhtsa_weather_widget_visibility')).length
  const middle = page.getByTestId('driving-conditions-widget-visibility-sentinel')
  // Without this, the count of 0 could simply mean that the card has not been rendered yet.
  await expect(middle).toBeAttached()
  expect(await countSeen()).toBe(0)

  await middle.scrollIntoViewIfNeeded()
  await expect.poll(countSeen).toBe(1)
  await page.getByTestId('todaysRecordLabel').scrollIntoViewIfNeeded()
  // Switching the flag off and on removes the card and creates it anew. Seeing the new card within
  // the same visit must not be reported again.
  await services.flags({ ffDrivingConditionsWidget: false })
  await expect(middle).toBeHidden()
  await services.flags({ ffDrivingConditionsWidget: true })
  await middle.scrollIntoViewIfNeeded()
  // The app notices with a short delay that the card is in view.
  await page.waitForTimeout(500)
  expect(await countSeen()).toBe(1)
  // Leaving the weather page and coming back starts a new visit, so the count goes from 1 to 2.
  await page.getByRole('tab', { name: 'Newsfeed' }).tap()
  await bottomTab(page, 'Weather').tap()
  await expect.poll(countSeen).toBe(2)
})

test('the needle of the driving conditions stays at 0 until it is visible', async ({ page }) => {
  await page.clock.install()
  await page.goto('/kit/#driving conditions, below the fold')
  // Reads the rotation from the computed matrix, where `a` is the cosine and `b` the sine. At -65
  // degrees they are about 0.42 and -0.91, and `atan2` turns them back into -65.
  const getNeedleAngle = () =>
    page
      .getByTestId('driving-conditions-widget-score-gauge-needle')
      .evaluate((needle) => new DOMMatrix(getComputedStyle(needle).transform))
      .then(({ a, b }) => Math.round((Math.atan2(b, a) * 180) / Math.PI))
  expect(await getNeedleAngle()).toBe(-65)
  // Gives an animation that wrongly starts off screen the time to move the needle.
  await page.clock.runFor(1000)
  expect(await getNeedleAngle()).toBe(-65)
  await page.getByTestId('driving-conditions-widget-disclaimer').scrollIntoViewIfNeeded()
  await expect.poll(getNeedleAngle).toBe(65)
})
