/*
 * Checks the drawer of urgent alerts, how it advances, opens, hides and reads alerts out, and then
 * the invitations to turn on notifications and the widget. A test hands the local service a
 * complete list of alerts, lets enough time pass for the app to poll it, and reads the counter,
 * such as 2/3. Where a test installs `page.clock`, it does so before the app loads, so that the
 * app's timers run on it. That clock keeps running by itself, and `runFor` adds to it.
 */
import type { Page } from '@playwright/test'
import type { Alert } from '../local-services/content/alerts'
import { bottomTab } from './bottomTab'
import { expect, test } from './fixtures'
import { drag, dragMouse } from './touch'
import { waitUntilStill } from './waitUntilStill'

/**
 * An open story has a drawer of its own, while the one of the tab below stays in the document. The
 * last one belongs to the screen on top.
 */
const handle = (page: Page) => page.getByTestId('alerts-drawer-handle').last()
const counter = (page: Page) => page.getByTestId('alerts-counter').last()
/** Card of the alert in front. The other cards are inert, so `getByRole` doesn't find them. */
const card = (page: Page, title: string) => page.getByRole('link', { name: title })

const link = (text: string, url: string) => ({ uuid: url, enabled: true, order: 0, text, url })

const three: Partial<Alert>[] = [
  {
    uuid: 'water',
    headline: 'Boil water in Dunmore',
    type: 'breaking-news',
    primaryLink: link('', '/watch'),
  },
  { uuid: 'wind', headline: 'Wind advisory', type: 'weather', summary: 'Stay off the breakwater.' },
  { uuid: 'schools', headline: 'Schools closed', type: 'school-closure' },
]

/**
 * Without alerts there is no handle, so this fails after 20 seconds if the service has none to
 * offer. Once it returns, the first list has arrived and the counter can be read.
 */
async function openApp(page: Page) {
  await page.goto('/')
  await expect(handle(page)).toBeVisible({ timeout: 20_000 })
}

test('alerts advance in a loop, stay in place while they are read, and disappear when they have ended', async ({
  page,
  services,
}) => {
  await services.alerts({ urgent: three })
  await page.clock.install()
  await openApp(page)
  await expect(counter(page)).toHaveText('1/3')
  // A step of 5.6 seconds is long enough for one advance and too short for two. The third step
  // shows the way round from the last alert to the first.
  for (const next of ['2/3', '3/3', '1/3']) {
    await page.clock.runFor(5600)
    await expect(counter(page)).toHaveText(next)
  }

  // Alerts don't advance while the reader scrolls.
  for (let time = 0; time < 6000; time += 100) {
    // Sixty rounds of 100 ms make six seconds, more than the 5.6 that were enough for an advance
    // above. Since each round also scrolls, the counter stays at 1/3; the advance follows within
    // the second after the last scroll.
    await page.evaluate(() => window.dispatchEvent(new Event('scroll')))
    await page.clock.runFor(100)
  }
  await expect(counter(page)).toHaveText('1/3')
  await page.clock.runFor(1000)
  await expect(counter(page)).toHaveText('2/3')

  // Alerts don't advance while a button in the drawer has keyboard focus.
  await page.getByRole('button', { name: 'Dismiss alert' }).focus()
  await page.clock.runFor(11_000)
  await expect(counter(page)).toHaveText('2/3')
  for (const next of ['3/3', '1/3', '2/3']) {
    await handle(page).press('ArrowRight')
    await page.clock.runFor(400)
    await expect(counter(page)).toHaveText(next)
  }

  await handle(page).click()
  await page.clock.runFor(500)
  await expect(handle(page)).toHaveAttribute('aria-expanded', 'true')
  const corrected = { ...three[1], summary: 'Stay at home.' }
  // The open drawer takes over the corrected text of the alert on show, but not the fourth alert:
  // the counter stays at 2/3 and doesn't become 2/4.
  await services.alerts({ urgent: [three[0]!, corrected, three[2]!, { headline: 'Bridge closed' }] })
  await page.clock.runFor(21_000)
  await expect(page.getByText('Stay at home.')).toBeVisible()
  await expect(counter(page)).toHaveText('2/3')

  // When alerts end, the next poll removes them, even while the drawer is open. The visible alert has not ended.
  await services.alerts({ urgent: [corrected] })
  await page.clock.runFor(11_000)
  await expect(counter(page)).toBeHidden()
  await expect(page.getByText('Stay at home.')).toBeVisible()

  // The first alert is active again. It becomes number 1, but the app still shows the other alert, now number 2.
  await handle(page).press('Enter')
  await services.alerts({ urgent: [three[0]!, corrected] })
  await page.clock.runFor(11_000)
  await expect(counter(page)).toHaveText('2/2')
  await expect(card(page, 'Boil water in Dunmore')).toBeHidden()

  await services.alerts({ urgent: [] })
  await page.clock.runFor(11_000)
  await expect(handle(page)).toBeHidden()
  await bottomTab(page, 'Weather').click()
  await expect(bottomTab(page, 'Weather')).toHaveAttribute('aria-selected', 'true')
})

test('a new alert is read out and comes to the front, but not while the reader uses the drawer', async ({
  page,
  services,
}) => {
  const bridge = { uuid: 'bridge', headline: 'Bridge closed', type: 'breaking-news' }
  const gas = { uuid: 'gas', headline: 'Gas leak', type: 'breaking-news' }
  const isReadOut = (text: string) => expect(page.locator('[aria-live]').getByText(text)).toBeAttached()
  await services.alerts({ urgent: three })
  await page.clock.install()
  await openApp(page)
  await services.alerts({ urgent: [...three, bridge] })
  await page.clock.runFor(10_000)
  await expect(counter(page)).toHaveText('4/4')
  await isReadOut('Bridge closed')

  await handle(page).tap()
  await expect(handle(page)).toHaveAttribute('aria-expanded', 'true')
  // "Gas leak" is second in a list of five. While the drawer is open the counter stays at 4/4;
  // closing it brings the new alert to the front as 2/5.
  await services.alerts({ urgent: [three[0]!, gas, ...three.slice(1), bridge] })
  await page.clock.runFor(11_000)
  await expect(counter(page)).toHaveText('4/4')
  await handle(page).tap()
  await expect(counter(page)).toHaveText('2/5')
  await isReadOut('Gas leak')

  await handle(page).press('ArrowRight')
  await expect(counter(page)).toHaveText('3/5')
  // The key press has left the keyboard focus on the handle, so the sixth alert joins the list,
  // 3/5 becoming 3/6, and is read out, but doesn't come to the front.
  await services.alerts({ urgent: [three[0]!, gas, ...three.slice(1), bridge, { headline: 'Road flooded' }] })
  await page.clock.runFor(11_000)
  await expect(counter(page)).toHaveText('3/6')
  await isReadOut('Road flooded')
})

/** Starts to collect the alerts that the app announces to screen readers. */
const collectAnnouncements = (page: Page) =>
  page.evaluateHandle(() => {
    const texts: string[] = []
    new MutationObserver((changes) => {
      const region = document.querySelector('body > [aria-live]')
      // While the page has no such region, `region` is null and equals no target, so the callback
      // stops here and never reads the text of null.
      if (!changes.some(({ target }) => target === region)) return
      // Ignore the section names that the feed announces, sometimes together with an alert.
      const alerts = region!.textContent!.split('. ').filter((text) => !text.startsWith('Section: '))
      // Text such as "Section: Sports. Gas leak" is cut into two parts, of which the second is
      // kept. A headline that contains a full stop and a space would be cut as well.
      texts.push(...alerts)
    }).observe(document.body, { childList: true, subtree: true })
    // The observer goes on adding to this array after the return. The caller holds a handle to it,
    // so each `jsonValue()` reads the texts collected up to then.
    return texts
  })

test('each of two quick presses turns a page and reads out its alert', async ({ page, services }) => {
  await services.alerts({ urgent: three })
  await openApp(page)
  const readOut = await collectAnnouncements(page)
  await handle(page).press('ArrowRight')
  await handle(page).press('ArrowRight')
  await expect(counter(page)).toHaveText('3/3')
  // The exact list shows that neither press was lost and that "Wind advisory" was read out
  // although the second press followed at once.
  await expect.poll(() => readOut.jsonValue()).toEqual(['Wind advisory', 'Schools closed'])
})

test('an alert that arrives while no drawer is on screen comes to the front and is read out afterwards', async ({
  page,
  services,
}) => {
  // A copy, because `receiveAlert` adds to the list and other tests share `three`.
  const urgent = [...three]
  await services.alerts({ urgent })
  await page.clock.install()
  await openApp(page)
  const readOut = await collectAnnouncements(page)
  const headlines: string[] = []
  const receiveAlert = async (headline: string) => {
    urgent.push({ uuid: headline, headline })
    await services.alerts({ urgent })
    await page.clock.runFor(11_000)
    // Compared before the new headline is added to `headlines`: so far the alert must have stayed
    // silent. `expectInFront` later requires it as the last entry.
    expect(await readOut.jsonValue()).toEqual(headlines)
    headlines.push(headline)
  }
  const expectInFront = async () => {
    // New alerts go to the end of the list, so the one in front has the highest number: 4/4, then
    // 5/5, then 6/6.
    await expect(counter(page)).toHaveText(`${urgent.length}/${urgent.length}`)
    await expect.poll(() => readOut.jsonValue()).toEqual(headlines)
    // The name of the section must not replace the alert, because screen readers would skip the alert.
    await expect(page.locator('body > [aria-live]')).toContainText(headlines.at(-1)!)
  }

  await bottomTab(page, 'Clips').click()
  await page.getByText('Got It').click()
  await expect(handle(page)).toBeHidden()
  await receiveAlert('Bridge closed')
  await bottomTab(page, 'Newsfeed').click()
  await expectInFront()

  await bottomTab(page, 'Watch').click()
  await page.setViewportSize({ width: 844, height: 390 })
  await expect(handle(page)).toBeHidden()
  await receiveAlert('Gas leak')
  await page.setViewportSize({ width: 390, height: 844 })
  await expectInFront()

  await bottomTab(page, 'Newsfeed').click()
  await page.evaluate(() => window.platform!.send('openRoute', { name: 'Settings' }))
  await expect(page.getByRole('button', { name: 'TURN ON NOTIFICATIONS' })).toBeVisible()
  await receiveAlert('Road flooded')
  await page.keyboard.press('Escape')
  await expectInFront()
})

test('an alert that arrives while a story is open is read out only once, even if the drawer below is open', async ({
  page,
  services,
}) => {
  const { uuid } = await services.addStory({ title: 'Storm damages the harbor' })
  const pier = { uuid: 'pier', headline: 'Pier closed', primaryLink: link('', `/news/local/pier/${uuid}`) }
  const gas = { uuid: 'gas', headline: 'Gas leak' }
  const story = page.getByTestId('story-scroll-view')
  const openStory = async () => {
    // The drawer ignores presses while it moves.
    await waitUntilStill(handle(page))
    await card(page, 'Pier closed').click()
    await expect(story).toBeVisible()
  }
  await services.alerts({ urgent: [pier] })
  await page.clock.install()
  await openApp(page)
  const readOut = await collectAnnouncements(page)
  await handle(page).click()
  await expect(handle(page)).toHaveAttribute('aria-expanded', 'true')
  await openStory()
  await services.alerts({ urgent: [pier, gas] })
  await page.clock.runFor(11_000)
  // This is the counter of the story's drawer. The one on the tab below is still open at the first
  // alert.
  await expect(counter(page)).toHaveText('2/2')
  await page.keyboard.press('Escape')
  await expect(story).toBeHidden()
  await handle(page).click()
  // Closing a drawer otherwise brings an alert that arrived meanwhile to the front. This one has
  // already been read out over the story, so the lower drawer stays at 1/2 and the alert isn't
  // read out twice.
  await expect(counter(page)).toHaveText('1/2')
  expect(await readOut.jsonValue()).toEqual(['Gas leak'])

  // This time the drawer is closed, so the new alert must be in front when the reader returns from the story.
  await openStory()
  await services.alerts({ urgent: [pier, gas, { uuid: 'bridge', headline: 'Bridge closed' }] })
  await page.clock.runFor(11_000)
  await expect(counter(page)).toHaveText('3/3')
  await page.keyboard.press('Escape')
  await expect(story).toBeHidden()
  await expect(counter(page)).toHaveText('3/3')
  expect(await readOut.jsonValue()).toEqual(['Gas leak', 'Bridge closed'])
})

test('a swipe goes from the first alert to the last, and moves by one alert even if another one ends', async ({
  page,
  services,
}) => {
  await services.alerts({ urgent: [...three, { uuid: 'bridge', headline: 'Bridge closed' }] })
  await page.clock.install()
  await openApp(page)
  const { y } = (await card(page, 'Boil water in Dunmore').boundingBox())!
  // A drag to the right goes back by one, so from the first of four it reaches the last.
  await drag(page, { x: 40, y }, { x: 340, y })
  await expect(counter(page)).toHaveText('4/4')
  await page.clock.runFor(600)
  // Use the keyboard, because alerts don't advance automatically while the button has keyboard focus.
  await page.getByRole('button', { name: 'Dismiss alert' }).press('Enter')
  await expect(counter(page)).toHaveText('1/3')

  await page.mouse.move(340, y)
  await page.mouse.down()
  // The button stays down until the list has changed. Moving 280 pixels to the left shows the next
  // alert, 2/3; `steps` splits the way into eight moves, as in a real drag.
  await page.mouse.move(60, y, { steps: 8 })
  await expect(counter(page)).toHaveText('2/3')
  await services.alerts({ urgent: three.slice(0, 2) })
  await page.clock.runFor(11_000)
  // "Schools closed" was third and has ended during the drag, so 2/3 becomes 2/2. Letting go must
  // not add another move, which would go round to 1/2.
  await expect(counter(page)).toHaveText('2/2')
  await page.mouse.move(50, y)
  await page.mouse.up()
  await page.clock.runFor(400)
  // Check only once. A retrying assertion would also pass after the next automatic advance.
  expect(await counter(page).textContent()).toBe('2/2')
})

test('horizontal swipes change the alert, a swipe up opens the drawer, and a tap outside closes it', async ({
  page,
  services,
}) => {
  await services.alerts({ urgent: three })
  await openApp(page)
  const { y } = (await card(page, 'Boil water in Dunmore').boundingBox())!
  await drag(page, { x: 80, y }, { x: 300, y })
  await expect(counter(page)).toHaveText('3/3')
  await drag(page, { x: 300, y }, { x: 80, y })
  await expect(counter(page)).toHaveText('1/3')

  await drag(page, { x: 150, y }, { x: 150, y: y - 150 })
  await expect(handle(page)).toHaveAttribute('aria-expanded', 'true')
  await waitUntilStill(handle(page))
  await page.touchscreen.tap(200, 200)
  await expect(handle(page)).toHaveAttribute('aria-expanded', 'false')
})

test('dragging the drawer open with the mouse on an alert does not open the alert', async ({
  page,
  services,
}) => {
  await services.alerts({ urgent: three })
  await openApp(page)
  const { x, y } = (await card(page, 'Boil water in Dunmore').boundingBox())!
  await dragMouse(page, { x: x + 20, y: y + 8 }, { x: x + 20, y: 200 })
  await expect(handle(page)).toHaveAttribute('aria-expanded', 'true')
  // The alert on which the drag starts links to the Watch tab. If the release counted as a click,
  // Watch would be selected instead of Newsfeed.
  await expect(bottomTab(page, 'Newsfeed')).toHaveAttribute('aria-selected', 'true')
})

test('a link to a tab closes the drawer; a link to a story leaves it open for the way back', async ({
  page,
  services,
}) => {
  const story = await services.addStory({ title: 'Pier closed after storm' })
  const links = [link('Story', `/news/local/pier/${story.uuid}`), link('Watch', '/watch')]
  await services.alerts({ urgent: [{ headline: 'Pier closed', secondaryLinks: links }] })
  await openApp(page)
  await handle(page).click()
  await page.getByRole('link', { name: 'Story' }).click()
  await expect(page.getByTestId('story-scroll-view')).toBeVisible()
  // This reads the story's own drawer, which starts closed. After Escape, the same call finds the
  // drawer of the tab, still open.
  await expect(handle(page)).toHaveAttribute('aria-expanded', 'false')
  await page.keyboard.press('Escape')
  await expect(page.getByTestId('story-scroll-view')).toBeHidden()

  await expect(handle(page)).toHaveAttribute('aria-expanded', 'true')
  await page.getByRole('link', { name: 'Watch' }).click()
  await expect(handle(page)).toHaveAttribute('aria-expanded', 'false')
  await expect(bottomTab(page, 'Watch')).toHaveAttribute('aria-selected', 'true')

  // A notification closes the drawer, even if it opens the tab that is already selected.
  for (const notificationUrl of ['/weather', '/weather?from=push']) {
    await handle(page).click()
    await expect(handle(page)).toHaveAttribute('aria-expanded', 'true')
    await page.evaluate(
      (url) => window.platform!.send('pushOpened', { extras: { notificationUrl: url } }),
      notificationUrl,
    )
    await expect(handle(page)).toHaveAttribute('aria-expanded', 'false')
    await expect(bottomTab(page, 'Weather')).toHaveAttribute('aria-selected', 'true')
  }
})

test('dismissed alerts do not return; the drawer disappears with the last one and no longer covers the app', async ({
  page,
  services,
}) => {
  // Without an id, an alert is identified by its text.
  await services.alerts({ urgent: three.slice(0, 2).map((alert) => ({ ...alert, uuid: '' })) })
  await openApp(page)
  const dismiss = page.getByRole('button', { name: 'Dismiss alert' })
  // When the drawer appears, the button ignores clicks for half a second.
  await page.waitForTimeout(1000)
  // The next alert has only just appeared when the second click lands, so one of the two alerts
  // remains. A single alert has no counter.
  await dismiss.dblclick()
  await expect(counter(page)).toBeHidden()
  await openApp(page)
  await expect(counter(page)).toBeHidden()

  await handle(page).click()
  await expect(handle(page)).toHaveAttribute('aria-expanded', 'true')
  await dismiss.click()
  await expect(handle(page)).toBeHidden()
  await bottomTab(page, 'Weather').click()
  // Escape has to reach the app and go back from Weather, although the drawer was open when its
  // last alert was dismissed.
  await page.keyboard.press('Escape')
  await expect(bottomTab(page, 'Newsfeed')).toHaveAttribute('aria-selected', 'true')
})

test('after a long alert has ended, the drawer is only as tall as the next alert', async ({
  page,
  services,
}) => {
  const openDrawer = async () => {
    await handle(page).click()
    await expect(handle(page)).toHaveAttribute('aria-expanded', 'true')
    await page.clock.runFor(500)
    // The distance from the top of the page to the handle: the taller the drawer, the smaller the
    // number.
    return (await handle(page).boundingBox())!.y
  }
  await services.alerts({ urgent: [{ headline: 'Storm', summary: 'Stay off the breakwater. '.repeat(40) }] })
  await page.clock.install()
  await openApp(page)
  const top = await openDrawer()
  await services.alerts({ urgent: [] })
  await page.clock.runFor(11_000)
  await expect(handle(page)).toBeHidden()

  await services.alerts({ urgent: [{ headline: 'Bridge closed' }] })
  await page.clock.runFor(11_000)
  // The drawer was open when its alert ended, but it comes back closed.
  await expect(handle(page)).toHaveAttribute('aria-expanded', 'false')
  expect(await openDrawer()).toBeGreaterThan(top + 100)
})

test('a tap on × does not dismiss an alert that has just appeared', async ({ page, services }) => {
  await services.alerts({ urgent: three })
  await page.clock.install()
  await openApp(page)
  // From here on, time moves only through `runFor`. Otherwise the real time that passes between
  // two commands would blur the short intervals measured below.
  await page.clock.pauseAt(await page.evaluate(() => Date.now() + 1000))
  // Small steps stop the clock within about 50 ms of the change. The first tap follows some 300 ms
  // after the alert appeared and is ignored; the second, some 600 ms after, dismisses it.
  while ((await counter(page).textContent()) !== '2/3') await page.clock.runFor(50)
  const dismiss = page.getByRole('button', { name: 'Dismiss alert' })
  // Wait until the next alert has stopped moving.
  await page.clock.runFor(300)
  await dismiss.tap()
  await page.clock.runFor(300)
  await expect(counter(page)).toHaveText('2/3')
  await dismiss.tap()
  await expect(counter(page)).toHaveText('2/2')

  await services.alerts({ urgent: [] })
  while (await handle(page).isVisible()) await page.clock.runFor(500)
  await services.alerts({ urgent: [{ headline: 'Bridge closed' }] })
  while (!(await handle(page).isVisible())) await page.clock.runFor(50)
  // The same rule holds when the whole drawer appears: a tap within about 50 ms is ignored, and
  // one 600 ms later works.
  await dismiss.tap()
  await page.clock.runFor(600)
  await expect(handle(page)).toBeVisible()
  await dismiss.tap()
  await expect(handle(page)).toBeHidden()
})

test('the drawer is hidden where a video fills the screen', async ({ page, services }) => {
  await services.alerts({ urgent: three })
  await openApp(page)
  await bottomTab(page, 'Clips').click()
  await page.getByText('Got It').click()
  await expect(handle(page)).toBeHidden()
  await bottomTab(page, 'Watch').click()
  await expect(handle(page)).toBeVisible()
  await page.setViewportSize({ width: 844, height: 390 })
  await expect(handle(page)).toBeHidden()
  // The window is still in landscape here. The drawer returns because Newsfeed has no video that
  // fills the screen.
  await bottomTab(page, 'Newsfeed').click()
  await expect(handle(page)).toBeVisible()
})

const simulateLaunches = (page: Page, launches: number) =>
  page.addInitScript((count) => {
    // The script runs at each load of the page. `??=` writes the number only if none is stored, so
    // the app's own count survives a reload. With 1 stored, the next start is the second launch.
    localStorage['@app/APP_LAUNCH_COUNT'] ??= String(count)
  }, launches)

test('on a small phone, the drawer does not cover the end of an error screen', async ({ page, services }) => {
  await page.setViewportSize({ width: 360, height: 640 })
  await services.alerts({ urgent: three })
  await services.faults({ path: '/weather/', status: 500 })
  await openApp(page)
  await bottomTab(page, 'Weather').click()
  // Playwright clicks only where the element itself would get the click. If the drawer lay over
  // the button, this step would time out.
  await page.getByTestId('weather-error-screen').getByTestId('link-settings-button').click()
  expect(await page.evaluate(() => window.platform!.lists.openedSettings)).toEqual(['network'])
})

test('a reader who declined notifications is invited once, and can change the answer', async ({
  page,
  services,
}) => {
  await services.flags({ ffShowVideoShortsTab: false, ffEnableWidgets: false })
  await simulateLaunches(page, 1)
  await page.clock.install()
  await openApp(page)
  const invitation = page.getByTestId('opt-in-card')
  await expect(invitation).toBeVisible({ timeout: 10_000 })
  await invitation.getByText('Enable Notifications').click()
  expect(await page.evaluate(() => window.platform!.lists.openedSettings)).toEqual(['notifications'])
  await page.getByRole('button', { name: "Don't allow" }).click()

  // On the Watch tab, the invitation is below the schedule.
  await bottomTab(page, 'Watch').click()
  await expect(invitation).toBeVisible({ timeout: 10_000 })
  await page.getByText('SEE FULL SCHEDULE').click()
  await page.keyboard.press('Escape')
  await expect(invitation).toHaveCount(1)

  await invitation.getByText('Not Now').click()
  await expect(invitation).toBeHidden()
  await page.reload()
  await expect(handle(page)).toBeVisible({ timeout: 20_000 })
  // The invitation was given up to ten seconds to appear before, so the clock runs that long
  // before its absence counts.
  await page.clock.runFor(10_000)
  await expect(invitation).toBeHidden()
})

test('the invitation also turns on notifications that the reader has turned off in the app', async ({
  page,
  services,
}) => {
  await services.flags({ ffShowVideoShortsTab: false, ffEnableWidgets: false })
  await simulateLaunches(page, 1)
  await openApp(page)
  const answerInSystem = (isAllowed: boolean) =>
    page.evaluate((sent) => {
      // The answer arrives while the app is in the background, as when the reader changes it in
      // the system's settings.
      window.platform!.send('appState', 'background')
      window.platform!.send('pushPermission', sent)
      window.platform!.send('appState', 'active')
    }, isAllowed)
  const openSettings = () => page.evaluate(() => window.platform!.send('openRoute', { name: 'Settings' }))
  const toggle = (name: string) => page.getByRole('switch', { name })
  await answerInSystem(true)
  await openSettings()
  await toggle('Notification On').click()
  await expect(toggle('Notification Off')).not.toBeChecked()
  // Notifications are now off in both places, in the app and in the system. One use of the
  // invitation has to turn both on again.
  await answerInSystem(false)
  await page.goBack()

  await page.getByTestId('opt-in-card').getByText('Enable Notifications').click()
  await page.getByRole('button', { name: 'Allow', exact: true }).click()
  await openSettings()
  await expect(toggle('Notification On')).toBeChecked()
  const isPushServiceOn = () => page.evaluate(() => JSON.parse(localStorage['simulator.push']).isEnabled)
  await expect.poll(isPushServiceOn).toBe(true)
})

test('the third launch introduces the widget, once', async ({ page }) => {
  await simulateLaunches(page, 2)
  await page.goto('/')
  // After the first click, a switch appears where the close button was. The second click must not turn the switch on.
  await page.getByTestId('widget-onboarding-close').dblclick()
  await expect(bottomTab(page, 'Newsfeed')).toBeVisible()
  await expect(page.getByRole('switch')).not.toBeChecked()
  // This second load is the fourth launch, which no longer shows the introduction.
  await openApp(page)
  await expect(page.getByText('Got it')).toBeHidden()
})

test('a new reader is asked about notifications when the news appears, and sees a hint after answering', async ({
  page,
}) => {
  // Brings back the state of a new reader: no answer about notifications, and a hint that hasn't
  // been dismissed yet.
  await page.addInitScript(() => {
    localStorage['@notifications'] = '{}'
    localStorage['@settings/SHORTS_TOOLTIP_DISMISSED'] = 'false'
  })
  await page.clock.install()
  await openApp(page)
  const question = page.getByRole('alertdialog')
  await expect(question).toBeVisible()
  const hint = page.getByTestId('shorts-tooltip')
  // Twenty seconds with the question open show that the hint waits for the answer and not for a
  // time.
  await page.clock.runFor(20_000)
  await expect(hint).toBeHidden()
  await question.getByText("Don't allow").click()
  await expect(hint).toBeVisible()
})
