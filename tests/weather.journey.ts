/*
 * Drives the app in a browser with Playwright and checks what its weather screen shows, requests
 * and reports. A test usually opens the screen, changes what the content services answer through
 * `services`, lets time pass or makes a gesture, and then compares the page or the number of
 * recorded requests with a baseline taken before. The request log accumulates during a test, so
 * baselines must be read after the first loads have finished. Injected answers stay in force until
 * they are cleared or overridden, so the order of those calls decides what the app receives.
 */
import type { Page } from '@playwright/test'
import { getAnalyticsEvents } from './getAnalyticsEvents'
import { bottomTab } from './bottomTab'
import { expect, test, type Services } from './fixtures'
import { leaveFor } from './leaveFor'
import { newsSection } from './newsSection'
import { openWeather } from './openWeather'
import { waitUntilStill } from './waitUntilStill'
import { pullDown } from './pullDown'
import { drag } from './touch'

const HOUR = 3_600_000
/**
 * The zip is also the path fragment by which the tests find and override the requests for this
 * place alone.
 */
const halvorPass = { title: 'Halvor Pass, WA', zip: '98613' }

const content = (page: Page) => page.getByTestId('weather-screen-content')
const hero = (page: Page) => page.getByTestId('weatherHeroV2')
/** Names that the Weather screen has reported in `screen_view` events, oldest first. */
const getScreenViewNames = async (page: Page) =>
  (await getAnalyticsEvents(page, 'screen_view'))
    .filter(({ screen_type }) => screen_type === 'Weather')
    .map(({ screen_name }) => screen_name)
/** Serves new weather for Halvor Pass, with another weathercast. The app must have requested the weather before. */
async function serveBlizzard(services: Services) {
  // Takes the first recorded request for the zip, to ask the same host and path again. The `{}`
  // default only keeps the destructuring from throwing: without a recorded request, the text
  // "undefined" would end up in the URL below.
  const [{ host, path } = {}] = await services.requests(halvorPass.zip)
  const response = await fetch(`${services.url}/services/${host}${path}?include=drivingConditions`)
  // Edits the raw text, so that the fields change at whatever depth they occur:
  // `"skyText":"Sunny"` becomes `"skyText":"Blizzard"`. The pattern needs JSON without a space
  // after the colon. Renaming `weathercast-` gives the new video its own path, so its requests can
  // be counted apart from those for the old one.
  const blizzard = (await response.text())
    .replaceAll(/"(skyText|headline)":"[^"]*"/g, '"$1":"Blizzard"')
    .replaceAll('weathercast-', 'blizzard-')
  await services.faults({ path: halvorPass.zip, body: JSON.parse(blizzard) })
}
/** Returns the weather of a place, by default the station's, in the format of the content service. */
async function readWeather(services: Services, zip = '98199') {
  const url = `${services.url}/services/content.brakmont.example/weather/zipcode/${zip}`
  const { data } = (await (await fetch(url)).json()) as {
    data: [{ forecast: { weatherForecasts: [{ origHiTempF: number }] } }]
  }
  return data[0]
}
/**
 * Overrides the weather of any place, because the path has no zip. The wrapping in `data` mirrors
 * what `readWeather` unwraps, so its result can be changed and served again.
 */
const serveWeather = (services: Services, weather: object) =>
  services.faults({ path: '/weather/zipcode/', body: { data: [weather] } })
/**
 * Opens the weather of Halvor Pass, and waits until its radar and cameras have loaded. Returns a function that counts the
 * requests for a path.
 */
async function openHalvorPass(page: Page, services: Services) {
  // Counts from the start of the log, so callers compare with an earlier count rather than expect
  // zero.
  const countRequests = async (path: string) => (await services.requests(path)).length
  await openWeather(page, { PREFERRED_LOCATION: halvorPass })
  // The map sits two frames deep: an iframe inside the frame of the web view. Text from the inner
  // one shows that the map itself has loaded, not just its container.
  const radar = page.getByTestId('interactive-radar/weather-map-webview').contentFrame().locator('iframe')
  await expect(radar.contentFrame().getByText('Port Alden')).toBeVisible()
  // Waiting for exactly three camera requests gives callers a fixed start: one complete reload of
  // the cameras then makes six.
  await expect.poll(() => countRequests('/cams/')).toBe(3)
  return countRequests
}
const dayRow = (page: Page, nth: number) => page.getByTestId('Daily high temperature').nth(nth)

test('the screen and the feed show the weather of the chosen place, but the cameras and the screen name are the station’s', async ({
  page,
  services,
}) => {
  await openWeather(page, { PREFERRED_LOCATION: halvorPass })
  await expect(page.getByPlaceholder('Halvor Pass, WA')).toBeVisible()
  await expect(page.getByTestId('Latest Forecast city/state name')).toHaveText('Halvor Pass, WA')
  const { forecast } = await readWeather(services, halvorPass.zip)
  // The expected temperature comes from the service, so the test holds for whatever forecast it
  // returns.
  const high = forecast.weatherForecasts[0].origHiTempF
  // The sign here is a ring above (U+02DA), whereas the newsfeed widget below has a degree sign
  // (U+00B0). They look alike but don't match each other.
  await expect(dayRow(page, 0)).toHaveText(`${high}˚`)
  await expect(page.getByTestId('weather-gallery')).toHaveCount(2)
  await expect
    .poll(async () => (await getAnalyticsEvents(page, 'screen_view')).map(({ screen_name }) => screen_name))
    .toContain('[Port Alden] Weather | News, Weather, Sports, Breaking News')

  await page.getByRole('link', { name: 'NATIONAL ALLERGY LEVELS' }).click()
  // Comparing the whole list also proves that the tap opened exactly one URL. It ends with the zip
  // of the chosen place, not with the station's 98199.
  expect(await page.evaluate(() => window.platform!.lists.openedUrls)).toEqual([
    expect.stringMatching(/\/98613$/),
  ])

  await bottomTab(page, 'Newsfeed').click()
  await expect(page.getByTestId('NewsFeedWeatherWidget')).toContainText(`H ${high}°`)
})

test('a tap on a day opens it; swipes change the day, and a long drag down closes the drawer', async ({
  page,
}) => {
  await openWeather(page)
  const dots = page.getByTestId('Weather drawer carousel')
  const weekday = page.getByTestId('Weather drawer day of the week')
  // Reads the text of the whole row, two levels above the icon, before the drawer opens. The
  // weekday in the drawer must occur in it, which proves that the tapped day was opened.
  const third = await page.getByTestId('Daily temperature icon').nth(2).locator('xpath=../..').innerText()
  await dayRow(page, 2).click()
  await expect(dots).toBeInViewport()
  // Several days of the carousel can exist in the page at once, so only full presence in the
  // viewport tells which one is current.
  await expect(weekday.nth(2)).toBeInViewport({ ratio: 1 })
  expect(third).toContain(await weekday.nth(2).innerText())

  const dragStrip = page.getByTestId('weather-drawer/drag-strip')
  // The coordinates below are a snapshot. Taken while the drawer still moves, they would make the
  // drags miss the strip.
  await waitUntilStill(dragStrip)
  const strip = (await dragStrip.boundingBox())!
  const { x, y } = { x: strip.x + strip.width / 2, y: strip.y + 40 }
  // Starts 150 px below the point on the strip, so on the content of the drawer, and moves 220 px
  // to the left, which leads to the next day.
  await drag(page, { x: x + 100, y: y + 150 }, { x: x - 120, y: y + 150 })
  await expect(weekday.nth(3)).toBeInViewport({ ratio: 1 })

  // A horizontal drag on the strip, and a drag down by less than a quarter of the window, change nothing.
  await drag(page, { x: x + 100, y }, { x: x - 120, y })
  await drag(page, { x, y }, { x, y: y + 150 })
  await expect(weekday.nth(3)).toBeInViewport({ ratio: 1 })
  // Polls because the strip may still be on its way back. It must return to exactly where it was.
  await expect.poll(async () => (await dragStrip.boundingBox())!.y).toBe(strip.y)

  // The drag of 150 px above must stay below a quarter of the window and this one of 260 px must
  // exceed it, so the window has to be between 600 and 1040 px high.
  await drag(page, { x, y }, { x, y: y + 260 })
  await expect(dots).toBeHidden()

  // The drawer was closed on the fourth day. Opening the first one shows that the tap decides the
  // day, not the last position of the carousel.
  await dayRow(page, 0).click()
  await expect(weekday.first()).toBeInViewport({ ratio: 1 })
  await page.getByTestId('weather-drawer/close').click()
  await expect(dots).toBeHidden()
})

test('an opened day shows the latest forecast of its date, also after midnight, and closes when the day is over', async ({
  page,
  services,
}) => {
  // The first absence must not last past midnight.
  await page.clock.install({ time: new Date().setHours(12, 0, 0, 0) })
  await openWeather(page)
  await dayRow(page, 1).click()
  const drawer = page.getByTestId('weather-drawer')
  const dragStrip = page.getByTestId('weather-drawer/drag-strip')
  await waitUntilStill(dragStrip)
  const { y } = (await dragStrip.boundingBox())!
  // The swipe moves from the tapped second day to the third, so the rest of the test follows a day
  // that was reached by swiping.
  await drag(page, { x: 300, y: y + 200 }, { x: 80, y: y + 200 })
  const third = drawer.getByTestId('Weather drawer day of the week').nth(2)
  await expect(third).toBeInViewport({ ratio: 1 })
  // The weekday identifies the date, whereas the position of the day in the carousel shifts when
  // midnight passes.
  const weekday = await third.innerText()

  const weather = await readWeather(services)
  // Drops the first `firstDay` days, as if they were over, and gives all others the same high, so
  // the number on the screen tells which answer is shown. `weather` is read once and only copied,
  // so the dates stay the same in all calls.
  const serveForecast = (firstDay: number, origHiTempF: number) => {
    const { forecast } = weather
    const weatherForecasts = forecast.weatherForecasts.slice(firstDay).map((day) => ({ ...day, origHiTempF }))
    return serveWeather(services, { ...weather, forecast: { ...forecast, weatherForecasts } })
  }
  // All days share one high, so `nth` selects the position in the carousel, and the weekday proves
  // that the same date is still open there.
  const expectOpenedDay = async (nth: number, high: number) => {
    await expect(drawer.getByText(`${high}˚`).nth(nth)).toBeInViewport({ ratio: 1 })
    await expect(drawer.getByText(weekday)).toBeInViewport({ ratio: 1 })
  }
  await serveForecast(0, 111)
  // The absence is given in minutes. Two hours after noon it is still the same day, so the opened
  // day keeps its index 2.
  await leaveFor(page, 2 * 60)
  await expectOpenedDay(2, 111)

  // Until the next day's weather has loaded, the forecasts of the evening before remain.
  await services.faults({ path: '.', drop: true })
  // Runs in the page because its clock is the one that was changed. Hour 24 means the coming
  // midnight: at 14:00 the result is 600, and one more minute leads to 00:01.
  const minutesToMidnight = await page.evaluate(
    () => (new Date().setHours(24, 0, 0, 0) - Date.now()) / 60_000,
  )
  await leaveFor(page, minutesToMidnight + 1)
  // Yesterday has left the list, so the opened day moves from index 2 to 1. The high is still 111,
  // because nothing new could load.
  await expectOpenedDay(1, 111)
  await services.clearFaults()
  // Must follow `clearFaults`, which would otherwise remove this forecast too. The app isn't left
  // again, so it has to load the forecast by itself.
  await serveForecast(1, 112)
  await expectOpenedDay(1, 112)

  // The opened day had index 2 in the original list, so a forecast from index 3 no longer contains
  // it. Two days after 00:01 on the second day, the fourth day has begun.
  await serveForecast(3, 113)
  await leaveFor(page, 2 * 24 * 60)
  await expect(dayRow(page, 0)).toContainText('113')
  await expect(drawer).toBeHidden()
  await dayRow(page, 0).click()
  await expect(drawer).toBeVisible()
})

test('weather that fails to load can be retried, and old weather reloads when the reader returns', async ({
  page,
  services,
}) => {
  const requests = async () => (await services.requests('/weather/zipcode/')).length
  await services.faults({ path: '/weather/zipcode/', status: 500 })
  await openWeather(page)
  const retry = page.getByTestId('weather-error-screen').getByTestId('retry-button')
  await expect(retry).toBeVisible()
  // Answers are limited to the weather, so the retry has to bring the screen back without relying
  // on other services.
  await services.respondOnlyTo('/weather/zipcode/')
  await retry.click()
  await expect(hero(page)).toBeVisible()
  await services.clearFaults()

  // The weather has just loaded, so switching tabs must not request it again. The check of the
  // screen names in between waits until the second visit has been reported, which gives a wrong
  // request time to show up.
  const asked = await requests()
  await bottomTab(page, 'Newsfeed').click()
  await bottomTab(page, 'Weather').click()
  await expect
    .poll(() => getScreenViewNames(page))
    .toEqual([expect.stringMatching(/^\[\] Weather/), expect.stringMatching(/^\[Port Alden\] Weather/)])
  expect(await requests()).toBe(asked)

  // The time has to move before the app becomes active, since the return is when the age of the
  // weather matters.
  await page.clock.setFixedTime(Date.now() + 2 * HOUR)
  await page.evaluate(() => window.platform!.send('appState', 'background'))
  await page.evaluate(() => window.platform!.send('appState', 'active'))
  await expect.poll(requests).toBeGreaterThan(asked)
})

test('without a forecast, the weathercast, the radar and the cameras appear, and the forecast follows', async ({
  page,
  services,
}) => {
  // Only the forecast is null. The rest of the real answer stays, so the other parts of the screen
  // have data to show.
  await serveWeather(services, { ...(await readWeather(services)), forecast: null })
  await openWeather(page)
  await expect(page.getByTestId('Latest Weathercast Teaser')).toBeVisible()
  await expect(page.getByTestId('weather-gallery')).toHaveCount(2)
  await expect(page.getByTestId('interactive-radar/weather-map-webview')).toBeVisible()
  await expect(dayRow(page, 0)).toBeHidden()

  await services.clearFaults()
  await leaveFor(page, 1)
  await expect(dayRow(page, 0)).toBeVisible()
})

test('pulling the screen down loads the latest weather and driving conditions, video, cameras and radar', async ({
  page,
  services,
}) => {
  const countRequests = await openHalvorPass(page, services)

  await serveBlizzard(services)
  // Read after `serveBlizzard`, so that its own request for the weather can't count as one by the
  // app.
  const [requests, radars] = [await countRequests('/weather/zipcode/'), await countRequests('wxwidget')]

  await pullDown(content(page), 300)
  await expect(hero(page)).toContainText('Blizzard')
  await expect(page.getByTestId('driving-conditions-widget')).toContainText('Blizzard')
  await expect.poll(() => countRequests('blizzard-')).toBeGreaterThan(0)
  // Three requests from opening the screen plus three from the refresh.
  await expect.poll(() => countRequests('/cams/')).toBe(6)
  await expect.poll(() => countRequests('wxwidget')).toBeGreaterThan(radars)
  expect(await countRequests('/weather/zipcode/')).toBe(requests + 1)

  await services.faults({ path: halvorPass.zip, status: 500 })
  await pullDown(content(page), 300)
  // The failed refresh must have sent its request and its indicator must be gone before the last
  // check. Otherwise the old weather would be seen merely because the refresh had not ended.
  await expect.poll(() => countRequests('/weather/zipcode/')).toBe(requests + 2)
  await expect(page.getByTestId('refresh-indicator').filter({ visible: true })).toHaveCount(0)
  await expect(hero(page)).toContainText('Blizzard')
})

test('pulling the news down loads the weather only if it has expired, even if the stories fail to load', async ({
  page,
  services,
}) => {
  const countRequests = async () => (await services.requests('/weather/zipcode/')).length
  await openWeather(page)
  await expect(hero(page)).toBeVisible()
  await bottomTab(page, 'Newsfeed').click()
  await page.getByTestId('Local').click()
  const news = newsSection(page, 'Local').getByTestId('Newsfeed/feed-list')
  await expect(news).toBeVisible()
  const requests = await countRequests()

  await pullDown(news, 300)
  // A request would start immediately.
  await page.waitForTimeout(500)
  expect(await countRequests()).toBe(requests)

  await services.faults({ path: '/teaserdata/', status: 500 })
  // An hour is enough for the weather to expire. The stories fail at the same time, so the one
  // additional request shows that the weather doesn't depend on them.
  await page.clock.setFixedTime(Date.now() + HOUR)
  await pullDown(news, 300)
  await expect.poll(countRequests).toBe(requests + 1)
})

test('another place is shown from its top, and reloads neither the radar, the cameras nor the recommendations; a recommended story opens', async ({
  page,
  services,
}) => {
  const countRequests = await openHalvorPass(page, services)
  const countAll = () => Promise.all(['wxwidget', '/cams/', '/unit'].map(countRequests))
  const recommendations = page.getByTestId('Taboola list')
  // The recommendations must have loaded before the baseline is taken, or their first load would
  // look like a reload. Scrolling down to them also gives the later check of the hero its meaning:
  // the screen has to return to its top.
  await recommendations.scrollIntoViewIfNeeded()
  await expect(recommendations.getByRole('link').first()).toBeVisible()
  const requests = await countAll()

  await page.getByRole('button', { name: 'Change location' }).click()
  await page.getByTestId('citylist-item').filter({ hasText: 'Port Alden' }).click()
  await expect(page.getByPlaceholder('Port Alden, WA')).toBeVisible()
  await expect(hero(page)).toBeInViewport({ ratio: 0.9 })
  // A reload would start immediately.
  await page.waitForTimeout(500)
  expect(await countAll()).toEqual(requests)

  await recommendations.getByRole('link', { name: 'KPAL 8' }).first().click()
  await expect(page.getByTestId('story-body')).toBeVisible()
})

test('a web page about the weather reloads after five minutes and keeps its place; a page with a form never does', async ({
  page,
  services,
}) => {
  // The heading tells which version of the page is shown. The paragraph of 3000 px pushes the link
  // far down, so the link stays in view only if the scroll position is kept.
  const serveClosings = (count: number) =>
    services.faults({
      path: '/weather/closings',
      body: `<h1>${count} closings</h1><p style="height: 3000px"></p><a href="/contact">Report a closing</a>`,
    })
  await serveClosings(12)
  await services.faults({ path: '/contact', body: '<input aria-label="School">' })
  await page.goto('/?open=/weather/closings')
  const closings = page.getByTestId('story-detail-webview').contentFrame()
  const link = closings.getByRole('link', { name: 'Report a closing' })
  await link.scrollIntoViewIfNeeded()

  // The new version is ready before the absence, so a reload after four minutes would be visible
  // as 40 closings.
  await serveClosings(40)
  await leaveFor(page, 4)
  // A reload would start immediately.
  await page.waitForTimeout(500)
  await expect(closings.getByText('12 closings')).toBeAttached()

  // Without a network, the old page stays.
  await services.faults({ path: '.', drop: true })
  await leaveFor(page, 6)
  await page.waitForTimeout(500)
  await expect(closings.getByText('12 closings')).toBeAttached()
  await expect(link).toBeInViewport()
  await services.clearFaults()
  // `clearFaults` has removed the form and the closings along with the outage, so both are served
  // again. The outdated page then reloads without another absence.
  await services.faults({ path: '/contact', body: '<input aria-label="School">' })
  await serveClosings(40)
  await expect(closings.getByText('40 closings')).toBeAttached()
  await expect(link).toBeInViewport()

  await link.click()
  // A reload would empty the field, so the typed text proves that the page was left alone,
  // although six minutes exceed the limit.
  await closings.getByLabel('School').fill('Quay Elementary')
  await leaveFor(page, 6)
  await page.waitForTimeout(500)
  await expect(closings.getByLabel('School')).toHaveValue('Quay Elementary')
})

test('after a night in the background, the forecast starts at the current hour, and the rest loads with the network', async ({
  page,
  services,
}) => {
  await openWeather(page)
  const driving = page.getByTestId('driving-conditions-widget')
  await expect(driving).toBeVisible()
  const radar = page.getByTestId('interactive-radar/weather-map-webview').contentFrame().locator('iframe')
  await expect(radar.contentFrame().getByText('Port Alden')).toBeVisible()
  const loadsOf = async (path: string) => (await services.requests(path)).length
  const [radars, cameras] = [await loadsOf('wxwidget'), await loadsOf('/cams/')]
  // The night is spent on another tab, so the weather screen is entered only afterwards, while the
  // network is still down.
  await bottomTab(page, 'Newsfeed').click()

  await services.faults({ path: '.', drop: true })
  await leaveFor(page, 11 * 60)
  await page.getByTestId('NewsFeedWeatherWidget').click()
  await page.getByTestId('Hourly forecast toggle').click()
  const hour = await page.evaluate(() => new Date().getHours())
  // Converts to a 12-hour clock: 0 gives "12 am", 12 gives "12 pm" and 13 gives "1 pm". The `||
  // 12` replaces the remainder 0.
  await expect(page.getByTestId('Hourly temperature').first().locator('..')).toContainText(
    `${hour % 12 || 12} ${hour < 12 ? 'am' : 'pm'}`,
  )

  // The driving conditions of last evening are outdated in the morning.
  await expect(driving).toBeHidden()
  await services.clearFaults()
  // No gesture triggers this load. The longer timeout leaves the app time to notice by itself that
  // the network is back.
  await expect(driving).toBeVisible({ timeout: 30_000 })
  // The radar and the cameras are outdated, too, so they load again.
  await expect.poll(() => loadsOf('wxwidget')).toBeGreaterThan(radars)
  // Waits until the view of the next map is gone, so that the text below is read from the map that
  // stays.
  await expect(page.getByTestId('next-weather-map-webview')).toHaveCount(0)
  await expect(radar.contentFrame().getByText('Port Alden')).toBeVisible()
  await expect.poll(() => loadsOf('/cams/')).toBeGreaterThan(cameras)
})

test('after hours away, new weather loads, and the screen stays where the reader has scrolled to', async ({
  page,
  services,
}) => {
  const countRequests = await openHalvorPass(page, services)
  const forecast = page.getByTestId('latestForecastLabel')
  await forecast.scrollIntoViewIfNeeded()
  // The position is compared at the end, so it must not be measured while the screen still
  // scrolls.
  await waitUntilStill(content(page))
  const { y } = (await forecast.boundingBox())!
  await serveBlizzard(services)
  await leaveFor(page, 3 * 60)
  await expect(hero(page)).toContainText('Blizzard')
  await expect.poll(() => countRequests('/cams/')).toBe(6)
  // Precision 0 allows a difference of less than half a pixel. The checks above ensure that the
  // new weather and cameras were requested or shown before the position is read.
  expect((await forecast.boundingBox())!.y).toBeCloseTo(y, 0)
})

test('a day later, without a network, the weather can be retried, even if a day was open', async ({
  page,
  services,
}) => {
  await openWeather(page)
  await dayRow(page, 0).click()
  await services.faults({ path: '.', drop: true })
  // After 25 hours the opened day is over too, so the drawer must not stand in the way of the
  // error screen and its button.
  await leaveFor(page, 25 * 60)
  const retry = page.getByTestId('weather-error-screen').getByTestId('retry-button')
  await expect(retry).toBeVisible()
  await services.respondOnlyTo('/weather/zipcode/')
  await retry.click()
  await expect(hero(page)).toBeVisible()
})

test('the tip about other places returns until a touch has closed it and this could be stored', async ({
  page,
}) => {
  await openWeather(page, { SEARCH_TIP: false })
  const tip = page.getByText('You can now change your location')
  await expect(tip).toBeVisible()
  await leaveFor(page, 1)
  // Makes storing fail, so the tip can be closed but this can't be remembered. The replacement
  // lives in the loaded page only, so the reload below restores the real method.
  await page.evaluate(() => {
    Storage.prototype.setItem = () => {
      throw new Error('The device is full')
    }
  })
  // `force` skips Playwright's check that the hero itself receives the click, so the touch lands
  // there even if something covers it.
  await hero(page).click({ force: true })
  await expect(tip).toBeHidden()

  await page.reload()
  await bottomTab(page, 'Weather').click()
  await expect(tip).toBeVisible()
  await hero(page).click({ force: true })
  await expect(tip).toBeHidden()
  await page.reload()
  await page.getByText('Got it').click()
  await bottomTab(page, 'Weather').click()
  // The hero must be visible first. Before the screen has appeared, the tip would count as hidden
  // in any case.
  await expect(hero(page)).toBeVisible()
  await expect(tip).toBeHidden()
})

test('the weathercast plays; the written forecast expands; its links, the cameras and the maps open', async ({
  page,
}) => {
  await openWeather(page)
  const video = page.getByTestId('Latest Weathercast Teaser')
  await video.scrollIntoViewIfNeeded()
  await video.getByLabel('Play video').click()
  // Only a position beyond zero proves that the video plays, since a player can be visible without
  // starting.
  await expect
    .poll(
      () =>
        video
          .locator('video')
          .first()
          .evaluate((player: HTMLVideoElement) => player.currentTime),
      { timeout: 20_000 },
    )
    .toBeGreaterThan(0)

  const link = page.getByRole('link', { name: 'live radar' })
  await page.getByTestId('see-more-button').click()
  await expect(page.getByTestId('see-more-button')).toBeHidden()
  await link.click()
  await expect(hero(page)).toBeHidden()
  expect(await getAnalyticsEvents(page, 'in_content_click')).toMatchObject([
    { screen_type: 'Weather', click_url: 'https://www.example.com/weather/radar' },
  ])

  await page.keyboard.press('Escape')
  await bottomTab(page, 'Weather').click()
  // The test had scrolled to the video and the links, so a hero almost fully in view shows that
  // the screen is back at its top.
  await expect(hero(page)).toBeInViewport({ ratio: 0.9 })

  // The two galleries share a test id and are told apart by order: the first leads to the cameras,
  // the last to the maps.
  const galleries = page.getByTestId('weather-gallery')
  const webPage = page.getByTestId('story-detail-webview')
  await galleries.first().getByText('Lower Quay').click()
  await expect(webPage.contentFrame().getByRole('heading', { name: 'Cameras' })).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(webPage).toBeHidden()
  await galleries.last().getByText('SEE MORE').click()
  await expect(webPage.contentFrame().getByRole('heading', { name: 'Maps' })).toBeVisible()
})
