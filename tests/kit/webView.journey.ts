/*
 * Checks how the app's web views load pages, pass on messages and handle links. The pages are
 * short HTML bodies served through `services.faults`, which have to be set before the view
 * requests them. Results are read on both sides: inside the frame through `frameOf`, and in the
 * lists of `window.platform` through `listOf`.
 */
import type { Page } from '@playwright/test'
import { expect, test, type Services } from '../fixtures'

/**
 * Source text, not an object, because it is pasted into the scripts of the served pages. Its
 * single quotes let it stand inside a double-quoted `onclick`.
 */
const CLICK = "{ event: 'safe_driving_click', safe_driving_click_type: 'quiz' }"

/**
 * A served page is itself a fault with a body, so the retry test serves its page after
 * `clearFaults`, not before.
 */
const servePage = (services: Services, path: string, body: string) => services.faults({ path, body })
const frameOf = (page: Page) => page.getByTestId('story-detail-webview').contentFrame()
/**
 * A missing list counts as empty. The name is passed as an argument because the function runs in
 * the browser.
 */
const listOf = (page: Page, name: string) =>
  page.evaluate((list) => (window.platform?.lists[list] ?? []) as { event: string; params: object }[], name)
const clicksOf = async (page: Page) =>
  (await listOf(page, 'analytics')).filter(({ event }) => event === 'safe_driving_click')

test('a page knows that it is in the app, and its clicks are logged', async ({ page, services }) => {
  await servePage(
    services,
    '/safe-driving',
    `<h1>Safe driving</h1><img src="/harbor.png"><p id="told"></p>
     <button onclick="window.postMessage(${CLICK}, '*')">Quiz</button>
     <script>told.textContent = [isNativeApp, location.search, location.origin].join(' ')</script>`,
  )
  await page.goto('/kit/#web page')
  const frame = frameOf(page)
  await expect(frame.getByText('true ?app=true https://www.example.com')).toBeVisible()
  await expect(frame.locator('img')).toHaveJSProperty('complete', true)
  // `complete` is also true for an image that failed to load. A width above zero shows that it was
  // decoded.
  expect(
    await frame.locator('img').evaluate((image: HTMLImageElement) => image.naturalWidth),
  ).toBeGreaterThan(0)

  await frame.getByText('Quiz').tap()
  await expect.poll(() => clicksOf(page)).toHaveLength(1)
  expect((await clicksOf(page))[0]?.params).toMatchObject({ content_type: 'quiz' })
})

test('a page that fails to load can be retried', async ({ page, services }) => {
  await services.faults({ path: '/safe-driving', status: 500, body: '' })
  await page.goto('/kit/#web page')
  await expect(page.getByText('PAGE FAILED TO LOAD')).toBeVisible()
  await services.clearFaults()
  await servePage(services, '/safe-driving', '<h1>Safe driving</h1>')
  await page.getByTestId('retry-button').tap()
  await expect(frameOf(page).getByText('Safe driving')).toBeVisible()
  await expect(page.getByText('PAGE FAILED TO LOAD')).toBeHidden()
})

test('a page without a response is replaced by a retry, but still appears if it loads later', async ({
  page,
  services,
}) => {
  // The delay runs on real time while the page's clock is fake. The jump of 31 seconds thus
  // exhausts the page's patience at once, and the response still arrives afterwards.
  await services.faults({ path: '/safe-driving', body: '<h1>Safe driving</h1>', delayMs: 4000 })
  await page.clock.install()
  await page.goto('/kit/#web page')
  // The request must be under way before the clock jumps, or the wait for a response might not
  // have begun.
  await expect.poll(() => services.requests('/safe-driving')).toHaveLength(1)
  await page.clock.fastForward(31_000)
  await expect(page.getByText('PAGE FAILED TO LOAD')).toBeVisible()
  await expect(frameOf(page).getByText('Safe driving')).toBeVisible()
  await expect(page.getByText('PAGE FAILED TO LOAD')).toBeHidden()
})

test('messages from a page of another origin in the same view are ignored', async ({ page, services }) => {
  await servePage(services, '/safe-driving', '<a href="https://www.pollen.example/quiz">Elsewhere</a>')
  await servePage(
    services,
    'pollen.example/quiz',
    `<button onclick="ReactNativeWebView.postMessage(JSON.stringify(${CLICK})); textContent = 'Sent'">Quiz</button>`,
  )
  await page.goto('/kit/#web page')
  await frameOf(page).getByText('Elsewhere').tap()
  await frameOf(page).getByText('Quiz').tap()
  // The button changes its text after the call to `postMessage`, so the empty list below cannot
  // come from a message that was never sent.
  await expect(frameOf(page).getByText('Sent')).toBeVisible()
  expect(await clicksOf(page)).toEqual([])
})

test('the first navigation to another origin is intercepted, and its query is reported', async ({
  page,
  services,
}) => {
  await servePage(services, '/merge', '<form action="/merge/confirm"><button>Merge</button></form>')
  // The address has two `status` values, `failed` and `merged`, and the app is expected to report
  // the last one.
  await servePage(
    services,
    '/merge/confirm',
    `<script>
    function finish() { window.location.href = 'https://www.example.com/done?status=failed&status=merged' }
  </script><button onclick="finish()">Finish</button>`,
  )
  await page.goto('/kit/#account page')
  await frameOf(page).getByText('Merge').tap()
  await frameOf(page).getByText('Finish').tap()
  await expect(page.getByText('redirected to www.example.com merged')).toBeVisible()
  // The old page is still shown, so the navigation was stopped and not merely noticed.
  await expect(frameOf(page).getByText('Finish')).toBeVisible()
})

test('a mail link opens outside the app, but a file link does not open', async ({ page, services }) => {
  await servePage(
    services,
    '/safe-driving',
    '<a href="mailto:desk@kpal.example">Write</a> <a href="file:///etc/hosts">File</a>',
  )
  await page.goto('/kit/#web page')
  // The file link is tapped first. If it opened, its URL would stand before the mail address and
  // the exact comparison would fail.
  await frameOf(page).getByText('File').tap()
  await frameOf(page).getByText('Write').tap()
  await expect.poll(() => listOf(page, 'openedUrls')).toEqual(['mailto:desk@kpal.example'])
})

test('HTML without a URL is shown, and its messages are received', async ({ page }) => {
  await page.goto('/kit/#page text')
  await expect(page.getByTestId('page-text').contentFrame().getByText('More')).toBeVisible()
  // This text is looked up outside the frame, so it shows what the app received and not what the
  // page displays.
  await expect(page.getByText('told 1 link')).toBeVisible()
})
