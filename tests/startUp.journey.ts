/*
 * Tests how the app gets from its splash screen to the tabs, and what can delay, redirect or stop
 * it on the way: failing services, notifications, widget taps, a required update, a privacy notice
 * or a crash. Faults, flags and init scripts are in place before `page.goto`, since the start
 * itself is under test. Where exact times matter, the page's clock is stopped first and advanced
 * by hand; the other tests usually let the banner fail to shorten the splash screen. Visible tabs
 * are the sign that the app has opened.
 */
import type { Page } from '@playwright/test'
import { bottomTab } from './bottomTab'
import { expect, test, type Services } from './fixtures'
import { getRecorded } from './getRecorded'
import { newsSection } from './newsSection'

const splash = (page: Page) => page.getByTestId('screen-splash-station-graphic')
const tabs = (page: Page) => bottomTab(page, 'Newsfeed')
const storyBackButton = (page: Page) => page.getByLabel('Story back button')

/**
 * The name and payload travel as one array, because `evaluate` passes a single argument to the
 * page.
 */
const send = (page: Page, event: string, payload: unknown) =>
  page.evaluate(([name, sent]) => window.platform!.send(name as string, sent), [event, payload])
const openPush = (page: Page, notificationUrl: string) =>
  send(page, 'pushOpened', { title: 'Breaking news', extras: { notificationUrl } })

/** Stops the page's clock. After that, it only advances with `page.clock.runFor`. */
async function stopClock(page: Page) {
  await page.clock.install({ time: '2026-03-02T08:00:00' })
  // The clock is installed one second earlier than the time it stops at, because `pauseAt` can
  // only move forward.
  await page.clock.pauseAt('2026-03-02T08:00:01')
}

/** Makes the banner of the splash screen fail, so that the splash screen closes as soon as the app is ready. */
const failBanner = (services: Services) => services.faults({ path: '/banner', status: 500 })
const setReaderLocation = (services: Services, state: string) =>
  services.faults({
    path: '/custparams',
    body: { cust_params: { bmg_country: 'US', bmg_state: state, bmg_zip: '90012' } },
  })

test.describe('the splash screen closes', () => {
  for (const { banner, fault, after } of [
    { banner: 'fails to load', fault: { status: 500 }, after: 3000 },
    { banner: 'never loads', fault: { never: true }, after: 5000 },
  ]) {
    test(`${after} ms after it appeared, if its banner ${banner}`, async ({ page, services }) => {
      await services.faults({ path: '/banner', ...fault })
      await stopClock(page)
      await page.goto('/')
      await expect(splash(page)).toBeVisible()
      // Checks both sides of the limit. For 3000 ms, the splash screen must still be there at 2900
      // and the tabs must be there at 3050.
      await page.clock.runFor(after - 100)
      await expect(splash(page)).toBeVisible()
      await expect(tabs(page)).toBeHidden()
      await page.clock.runFor(150)
      await expect(tabs(page)).toBeVisible()
    })
  }

  test('3000 ms after its banner appeared', async ({ page, services }) => {
    // Delay the banner, so that the splash screen appears first, even on a busy machine.
    await services.faults({ path: '/banner', delayMs: 5000 })
    await stopClock(page)
    await page.goto('/')
    await expect(splash(page)).toBeVisible()
    // The banner arrives with the clock at 1000 ms, so its 3000 ms end at 4000: the tabs are still
    // hidden at 3900 and visible at 4050. Counted from the splash screen, the time would have
    // ended at 3000.
    await page.clock.runFor(1000)
    await expect(page.getByText('Sponsored by')).toBeVisible()
    await page.clock.runFor(2900)
    await expect(tabs(page)).toBeHidden()
    await page.clock.runFor(150)
    await expect(tabs(page)).toBeVisible()
  })
})

for (const { service, fault } of [
  { service: 'flag service fails', fault: { path: 'flags.brakmont.example', status: 500 } },
  { service: 'flag service never responds', fault: { path: 'flags.brakmont.example', never: true } },
  { service: 'location service fails', fault: { path: '/custparams', status: 500 } },
  { service: 'location service never responds', fault: { path: '/custparams', never: true } },
]) {
  test(`the app opens when the ${service}, and the failure is reported`, async ({ page, services }) => {
    await failBanner(services)
    await services.faults(fault)
    await page.goto('/')
    // The clock runs in real time here, so the timeout has to cover the app's own wait for a
    // service that never responds.
    await expect(tabs(page)).toBeVisible({ timeout: 20_000 })
    expect(await getRecorded(page, 'errors')).toContainEqual(
      expect.objectContaining({ category: 'App Level Error' }),
    )
  })
}

test('the app opens even if its screens load only at the second attempt', async ({ page, services }) => {
  await failBanner(services)
  let isShown = false
  let failures = 0
  // Scripts requested before this event belong to the page itself and must load, or there would be
  // no app to make a second attempt.
  page.on('domcontentloaded', () => (isShown = true))
  // Despite its name, `failures` counts each script request after the page has loaded. The first
  // one raises it to 1 and is aborted; the next raises it to 2 and passes. A final value above 1
  // therefore proves that the app asked again.
  await page.route('**/static/js/web/*.js', (route) =>
    isShown && failures++ === 0 ? route.abort() : route.continue(),
  )
  await page.goto('/')
  await expect(tabs(page)).toBeVisible({ timeout: 20_000 })
  expect(failures).toBeGreaterThan(1)
})

test('after a start without a network, a retry loads the stories and the weather', async ({
  page,
  services,
}) => {
  await services.faults({ path: '/', drop: true })
  await page.goto('/')
  const topStories = newsSection(page, 'Top Stories')
  const retry = topStories.getByTestId('retry-button')
  await expect(retry).toBeVisible()
  // Restoring the services comes before the tap, so that the retry can succeed.
  await services.clearFaults()
  await retry.tap()
  await expect(topStories.getByTestId('Top Stories_large_teaser_pos_0')).toBeVisible()
  await expect(topStories.getByTestId('NewsFeedWeatherWidget')).toBeVisible({ timeout: 15_000 })
})

test('of two notifications opened during the splash screen, only the second opens its story', async ({
  page,
  services,
}) => {
  await failBanner(services)
  const [first, second] = [
    await services.addStory({ title: 'Ferry runs late' }),
    await services.addStory({ title: 'Bridge opens early' }),
  ] as { slug: string }[]
  await page.goto('/')
  await expect(splash(page)).toBeVisible()
  // One path starts with a slash and the other does not; both forms must lead to a story.
  await openPush(page, `/news/local/${first!.slug}`)
  await openPush(page, `news/local/${second!.slug}`)
  await expect(storyBackButton(page)).toBeVisible({ timeout: 15_000 })
  expect(await services.requests(`/story/${second!.slug}`)).not.toHaveLength(0)
  // No request for the first story shows that it was dropped, not opened underneath. Going back
  // confirms it, because no other story appears.
  expect(await services.requests(`/story/${first!.slug}`)).toHaveLength(0)

  await storyBackButton(page).click()
  await expect(storyBackButton(page)).toBeHidden()

  // The app has started, so the next notification opens its story immediately.
  await openPush(page, `/news/local/${first!.slug}`)
  await expect(storyBackButton(page)).toBeVisible()
  expect(await services.requests(`/story/${first!.slug}`)).not.toHaveLength(0)
})

test('a story tapped on the widget during the splash screen opens after it', async ({ page, services }) => {
  await failBanner(services)
  const { slug } = (await services.addStory({ title: 'Market moves indoors' })) as { slug: string }
  await page.goto('/')
  await expect(splash(page)).toBeVisible()
  // The widget sends a full web address with a query, unlike the bare paths of the notifications
  // above.
  await send(page, 'widgetTapped', `https://www.example.com/news/local/${slug}?source=widget&title=Market`)
  await expect(storyBackButton(page)).toBeVisible({ timeout: 15_000 })
})

test('a tap on a story of the widget starts the app, and the story opens after the splash screen', async ({
  page,
  services,
}) => {
  await failBanner(services)
  const { slug } = (await services.addStory({ title: 'Library stays open' })) as { slug: string }
  // The address must be in the session storage before the app's scripts run, as if the system had
  // launched the app with it.
  await page.addInitScript(
    (url) => sessionStorage.setItem('simulator.launchUrl', url),
    `https://www.example.com/news/local/${slug}?widget=1`,
  )
  await page.goto('/')
  await expect(storyBackButton(page)).toBeVisible({ timeout: 15_000 })
})

test('an app below the minimum version shows only a prompt to update, which opens the store', async ({
  page,
  services,
}) => {
  await services.flags({ versioningConfigMinAppVersion: '99.0' })
  await stopClock(page)
  await page.goto('/')
  await expect(splash(page)).toBeVisible()
  // Just past the 3000 ms that the splash screen stays after its banner has appeared.
  await page.clock.runFor(3100)
  await page.getByRole('button', { name: 'Update' }).click()
  await expect
    .poll(() => getRecorded(page, 'openedUrls'))
    .toEqual([expect.stringContaining('play.store.example')])
  // Another minute of page time shows that no later timer removes the prompt or lets the app open
  // behind it.
  await page.clock.runFor(60_000)
  await expect(page.getByText('Update Required')).toBeVisible()
  await expect(tabs(page)).toBeHidden()
})

test('a reader in California sees the privacy notice before the app opens, but only once', async ({
  page,
  services,
}) => {
  await failBanner(services)
  // Replaces the response of the location service, so the result does not depend on where the test
  // runs.
  await setReaderLocation(services, 'CA')
  await page.goto('/')
  const dismiss = page.getByRole('button', { name: 'Not now' })
  await expect(dismiss).toBeVisible({ timeout: 15_000 })
  await expect(tabs(page)).toBeHidden()
  await dismiss.click()
  await expect(tabs(page)).toBeVisible()
  await expect(dismiss).toBeHidden()

  await page.reload()
  // Nobody dismisses the notice this time, so the tabs can only appear if the first answer was
  // remembered.
  await expect(tabs(page)).toBeVisible({ timeout: 15_000 })
  expect(await getRecorded(page, 'crashLog')).not.toContain('CCPA')
})

test('an update that fails to download can be retried', async ({ page, services }) => {
  await failBanner(services)
  await page.goto('/')
  await expect(tabs(page)).toBeVisible({ timeout: 15_000 })
  // The update is sent before the app leaves and returns, so that it is already there when the app
  // becomes active.
  const publish = async (update: string) => {
    await send(page, 'update', update)
    await send(page, 'appState', 'background')
    await send(page, 'appState', 'active')
  }
  await publish('broken')
  const bar = page.getByRole('button', { name: 'Update available. Tap to reload the app.' })
  await bar.click()
  await expect
    .poll(() => getRecorded(page, 'errors'))
    .toContainEqual(expect.objectContaining({ message: 'The update cannot be downloaded' }))
  // The same bar must work a second time, after the failed download. The splash screen then shows
  // that the app has reloaded.
  await publish('available')
  await bar.click()
  await expect(splash(page)).toBeVisible()
})

test('when the app fails to render, the reader can restart it', async ({
  page,
  services,
  expectedErrors,
}) => {
  expectedErrors.push(/No colours/)
  await failBanner(services)
  await page.addInitScript(() => {
    // The session storage survives a reload in the same tab. The first load sets the mark and
    // makes each style change throw; the load after the restart finds the mark, returns early and
    // renders normally.
    if (sessionStorage.hasFailed) return
    sessionStorage.hasFailed = true
    CSSStyleDeclaration.prototype.setProperty = () => {
      throw new Error('No colours')
    }
  })
  await page.goto('/')
  await page.getByRole('button', { name: 'Start again' }).click()
  await expect(tabs(page)).toBeVisible()
})

test('another project that uses the URL of the local services later gets its own responses', async ({
  page,
  context,
  services,
}) => {
  await page.goto('/')
  await expect(tabs(page)).toBeVisible({ timeout: 15_000 })
  // From here on, the address that served the app belongs to someone else, while the browser still
  // holds what the app stored for it.
  await context.route(`${services.url}/**`, (route) =>
    route.fulfill({ contentType: 'text/html', body: 'Start page of the other project' }),
  )
  // The page calls another origin, so the response needs the CORS header. It returns the request's
  // body, which shows that the request arrived here unchanged.
  await context.route('https://api.example.com/**', (route) =>
    route.fulfill({
      headers: { 'access-control-allow-origin': '*' },
      body: route.request().postData() ?? '',
    }),
  )
  await page.reload()
  const sendEcho = () =>
    page.evaluate(async () => {
      const response = await fetch('https://api.example.com/echo', { method: 'POST', body: 'Hello' })
      return response.text()
    })
  // If the app's service worker still answered requests to this API, the response would not be the
  // echo.
  expect(await sendEcho()).toBe('Hello')
  await page.reload()
  // After one more load, no service worker may control the page any longer.
  expect(await page.evaluate(() => navigator.serviceWorker.controller)).toBeNull()
})
