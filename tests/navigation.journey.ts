/*
 * Drives the app in a browser with touch, mouse and keyboard, and checks which section, tab or
 * screen ends up open. The tests load the app through `openApp`, then find controls by role, label
 * or test ID. Tests that fake time install the clock before `openApp`, so that the app's timers
 * run on it. Some steps deliberately act before an animation has settled, so an added wait there
 * would remove what the test is about. Positions and counts are compared only after a polling
 * check or a wait has let the page come to rest.
 */
import type { Locator, Page } from '@playwright/test'
import { bottomTab } from './bottomTab'
import { expect, test } from './fixtures'
import { waitUntilStill } from './waitUntilStill'
import { drag, dragMouse } from './touch'

/** While a device is busy, a press can take this long. */
const slowPress = { delay: 700 }

/**
 * Returns only when the bottom tabs are visible, so callers can press them at once. The limit of
 * 20 seconds leaves room for a slow first load. Tests call this again to simulate a new start in
 * the same browser tab, where stored data survives.
 */
async function openApp(page: Page) {
  await page.goto('/')
  await expect(bottomTab(page, 'Newsfeed')).toBeVisible({ timeout: 20_000 })
}

/**
 * Both swipes move 310 pixels to the left at the same height, from x = 350 to x = 40, which brings
 * in the next section on the right.
 */
const swipes = {
  finger: (page: Page) => drag(page, { x: 350, y: 500 }, { x: 40, y: 500 }),
  mouse: (page: Page) => dragMouse(page, { x: 350, y: 500 }, { x: 40, y: 500 }),
}

// Registers one test per entry, with the key in its title, so a failure tells which kind of
// pointer is affected.
for (const [pointer, swipe] of Object.entries(swipes)) {
  test(`a press opens a section, and swipes with the ${pointer} open the next ones`, async ({ page }) => {
    await openApp(page)
    const section = (title: string) => page.getByRole('tab', { name: title, exact: true })
    await section('Nation & World').click(slowPress)
    await expect(section('Nation & World')).toHaveAttribute('aria-selected', 'true')
    await swipe(page)
    // One swipe must advance by exactly one section: from Nation & World to Sports here, and from
    // Sports to Entertainment below.
    await expect(section('Sports')).toHaveAttribute('aria-selected', 'true')
    // The row of section tabs has to scroll along, so that the tab after the selected one is at
    // least 90% visible before it is needed.
    await expect(section('Entertainment')).toBeInViewport({ ratio: 0.9 })
    await swipe(page)
    await expect(section('Entertainment')).toHaveAttribute('aria-selected', 'true')
  })
}

/** Tab of the selected section. Also matches while another screen covers the tabs. */
const selectedSection = (page: Page, name: string) =>
  page.getByRole('tab', { name, exact: true, selected: true, includeHidden: true })

test('a story can be opened while the swipe to its section settles, and stays open', async ({ page }) => {
  await openApp(page)
  await page.getByRole('tab', { name: 'Nation & World', exact: true }).click()
  // The neighbouring section is rendered before it is swiped in. Without this wait, the click
  // below could land where no story exists yet.
  await page.getByTestId('Sports_large_teaser_pos_0').waitFor({ state: 'attached' })
  await swipes.finger(page)
  // Clicks at a bare position, because a locator's click would first wait until the element stops
  // moving, and the swipe would then be over.
  await page.mouse.click(200, 300)
  const story = page.getByTestId('story-scroll-view')
  await expect(story).toBeVisible()
  // The section is selected late, behind the story. Only after that does the second visibility
  // check prove that the selection didn't close the story.
  await expect(selectedSection(page, 'Sports')).toBeAttached()
  await expect(story).toBeVisible()
})

test('a tab that is pressed while a swipe settles stays open', async ({ page }) => {
  await openApp(page)
  // Each row holds a bottom tab, the section to press there, and the section that a swipe then
  // brings. In the first row, a swipe from Nation & World leads to Sports while Me is already
  // pressed.
  for (const [from, pressed, brought] of [
    ['Newsfeed', 'Nation & World', 'Sports'],
    ['Watch', 'LIVE', "What's New"],
  ] as const) {
    await bottomTab(page, from).click()
    await page.getByRole('tab', { name: pressed, exact: true }).click()
    // The swipe must start from the pressed section. Otherwise, it would bring a different one
    // than the row expects.
    await expect(selectedSection(page, pressed)).toBeVisible()
    await swipes.finger(page)
    await bottomTab(page, 'Me').click()
    // Waits for the end of the swipe, which is hidden behind the Me tab and therefore only
    // attached. Checking Me earlier would miss a late jump back.
    await expect(selectedSection(page, brought)).toBeAttached()
    await expect(bottomTab(page, 'Me')).toHaveAttribute('aria-selected', 'true')
  }
})

test('the other sections keep their place while a story is open', async ({ page }) => {
  await openApp(page)
  await page.getByRole('tab', { name: 'Local', exact: true }).click()
  // The lists of several sections are in the document at once. Index 1 is the second list, which
  // belongs to Local.
  const local = page.getByTestId('Newsfeed/feed-list').nth(1)
  const place = () => local.evaluate(({ scrollTop }) => scrollTop)
  // The wheel scrolls whatever lies under the pointer, so the pointer has to be over the list
  // first.
  await local.hover()
  await page.mouse.wheel(0, 900)
  await expect.poll(place).toBeGreaterThanOrEqual(900)
  // The position is later compared exactly, so a value read during the last bit of scrolling would
  // make the test fail at random.
  await waitUntilStill(local)
  const read = await place()

  await page.getByRole('tab', { name: 'Top Stories', exact: true }).click()
  await page.getByTestId('Top Stories_large_teaser_pos_0').click()
  await expect(page.getByTestId('story-scroll-view')).toBeVisible()
  await page.goBack()
  await page.getByRole('tab', { name: 'Local', exact: true }).click()
  // Reads the position once, without polling, so the list has to be in its old place as soon as
  // its section is open again.
  expect(await place()).toBe(read)
})

test('the menu closes with its button or with Escape, and returns to the tab where it was opened', async ({
  page,
}) => {
  await openApp(page)
  await bottomTab(page, 'Weather').click(slowPress)
  const menu = page.getByRole('button', { name: 'Menu' })
  const close = page.getByRole('button', { name: 'Close' })
  // Each round opens the menu anew and leaves it in another way. Focus must go back to the menu
  // button, so that keyboard users continue where they were.
  for (const leave of [() => close.click(), () => page.keyboard.press('Escape')]) {
    await menu.click()
    await expect(close).toBeVisible()
    await leave()
    await expect(close).toBeHidden()
    await expect(menu).toBeFocused()
    await expect(bottomTab(page, 'Weather')).toHaveAttribute('aria-selected', 'true')
  }
  // With the menu closed, Escape has a different effect: it leaves the Weather tab for the news.
  // In the loop, the same key had to close the menu and nothing more.
  await page.keyboard.press('Escape')
  await expect(bottomTab(page, 'Newsfeed')).toHaveAttribute('aria-selected', 'true')
})

test('the Watch tab shows whether the station is on air, and checks this only while the app is in the foreground', async ({
  page,
  services,
}) => {
  const redLight = bottomTab(page, 'Watch').locator('circle').first()
  const countRequests = async () => (await services.requests('/videostatus/')).length
  await page.clock.install()
  await openApp(page)
  const name = bottomTab(page, 'Watch').getByText('Watch')
  // A difference above 0 would mean that the label is taller than its box and gets cut off.
  expect(await name.evaluate((text) => text.scrollHeight - text.clientHeight)).toBe(0)
  await expect(redLight).toBeAttached()
  await services.live(false)
  // The app isn't told about the change. It has to ask again within these 5 seconds of fake time
  // for the light to go out.
  await page.clock.runFor(5000)
  await expect(redLight).not.toBeAttached()

  await page.evaluate(() => window.platform!.send('appState', 'background'))
  // Counted after the app has gone to the background, so that earlier requests don't matter. The
  // 20 seconds that follow are four times the span in which the app asked before.
  const asked = await countRequests()
  await page.clock.runFor(20_000)
  expect(await countRequests()).toBe(asked)
  await page.evaluate(() => window.platform!.send('appState', 'active'))
  await page.clock.runFor(5000)
  // Polls, because a request that a timer has just started may take a moment to arrive.
  await expect.poll(countRequests).toBeGreaterThan(asked)
})

test('the list follows the device to dark mode, and keeps its place until the News tab is pressed while it is selected', async ({
  page,
}) => {
  await page.clock.install()
  await openApp(page)
  const list = page.getByTestId('Newsfeed/feed-list').first()
  const place = () => list.evaluate(({ scrollTop }) => scrollTop)
  await list.hover()
  await page.mouse.wheel(0, 1500)
  await expect.poll(place).toBeGreaterThanOrEqual(1500)
  // Wait, because the list moves by a few points when it measures the real heights of its cards.
  await page.clock.runFor(1000)
  const read = await place()

  // The colour scheme changes while another tab covers the list. The next press on News only
  // returns to it, and so must not scroll it to the top.
  await bottomTab(page, 'Watch').click()
  await page.emulateMedia({ colorScheme: 'dark' })
  await bottomTab(page, 'Newsfeed').click()
  await expect(list.getByTestId('smallCard-title').first()).toHaveCSS('color', 'rgb(204, 204, 204)')
  // If the press or the app's regular requests moved the list, this would happen within 11 seconds.
  await page.clock.runFor(11_000)
  expect(await place()).toBe(read)

  // The News tab is already selected now, so the same press means "go to the top".
  await bottomTab(page, 'Newsfeed').click()
  await expect.poll(place).toBe(0)
})

test('the permission dialog for notifications appears at each start until the reader answers', async ({
  page,
  services,
}) => {
  // Turn off widgets. Otherwise, their introduction would appear at the third start.
  await services.flags({ ffEnableWidgets: false })
  // Runs before the app's code at each load. It removes the stored answer until `launched` is set;
  // `sessionStorage` outlives a reload in the same tab, so later starts keep what the app has
  // stored.
  await page.addInitScript(() => sessionStorage.launched || localStorage.removeItem('@notifications'))
  await page.clock.install()
  await openApp(page)
  const question = page.getByRole('alertdialog')
  await expect(question).toBeVisible()
  // Set after the first start, so the second one shows that an unanswered question is asked again,
  // even with the storage left alone.
  await page.evaluate(() => (sessionStorage.launched = 'yes'))
  await openApp(page)
  await question.getByRole('button', { name: "Don't allow" }).click()
  await expect(question).toBeHidden()
  const events = () => page.evaluate(() => JSON.stringify(window.platform!.lists.analytics))
  await expect.poll(events).toContain('disallow_notifications')

  // This third start must begin with a new list of events, since the second start has already
  // recorded the refusal. The 10 seconds give a late dialog time to appear before the check that
  // it is hidden.
  await openApp(page)
  await page.clock.runFor(10_000)
  await expect(question).toBeHidden()
  // A second request for the permission would show no dialog. Only this event would reveal the request.
  expect(await events()).not.toContain('disallow_notifications')
})

test("the browser's Back button closes the opened screens one by one, then leaves the app", async ({
  page,
}) => {
  // Puts a page outside the app into the history, so that the last step back has somewhere to go.
  await page.goto('/favicon.ico')
  await openApp(page)
  const section = (name: string) => page.getByRole('tab', { name, exact: true, selected: true })
  // Matches only while the Weather tab is selected, so its visibility proves the selection too.
  const weatherTab = bottomTab(page, 'Weather').and(page.locator('[aria-selected=true]'))
  const search = page.getByRole('button', { name: 'Back' })
  const menu = page.getByRole('button', { name: 'Close' })

  await page.getByRole('tab', { name: 'Sports', exact: true }).click()
  await bottomTab(page, 'Weather').click()
  await page.getByRole('button', { name: 'Menu' }).click()
  await page.getByTestId('searchField').last().getByRole('textbox').fill('bridge')
  await page.keyboard.press('Enter')
  await expect(search).toBeVisible()

  await page.goBack()
  await expect(menu).toBeVisible()
  await expect(search).toBeHidden()
  // Back must skip the screens that were closed with the app's own buttons.
  await menu.click()
  await expect(weatherTab).toBeVisible()
  // The history now leads from Weather to Sports, then to Top Stories, then out of the app. The
  // closed menu must not take up a step of its own.
  await page.goBack()
  await expect(section('Sports')).toBeVisible()
  await page.goBack()
  await expect(section('Top Stories')).toBeVisible()
  await page.goBack()
  await expect(page).toHaveURL(/favicon/)
})

test('keys scroll the open story, whether it was opened with the mouse or the keyboard', async ({ page }) => {
  await openApp(page)
  const teaser = page.getByTestId('Top Stories_large_teaser_pos_0')
  const story = page.getByTestId('story-scroll-view')
  for (const open of [() => teaser.click(), () => teaser.press('Enter')]) {
    await open()
    // The story needs its text before the key is pressed, because an empty one would have nothing
    // to scroll.
    await expect(page.getByTestId('story-body')).toBeVisible()
    await page.keyboard.press('PageDown')
    await expect.poll(() => story.evaluate(({ scrollTop }) => scrollTop)).toBeGreaterThan(400)
    // Closes the story, so that the second round can reach the teaser again.
    await page.keyboard.press('Escape')
  }
})

test('the Tab key reaches the controls of the visible screen, and nothing behind it', async ({ page }) => {
  // Presses Tab until the target has the focus, starting from wherever the focus is now. The limit
  // of 15 makes the test fail when the focus wanders through hidden screens.
  const pressesTo = async (target: Locator) => {
    for (let presses = 1; presses <= 15; presses++) {
      await page.keyboard.press('Tab')
      if (await target.evaluate((element) => element === document.activeElement)) return presses
    }
    throw new Error('The Tab key does not reach the element within 15 presses')
  }
  await openApp(page)
  await page.getByRole('tab', { name: 'Sports', exact: true }).press('Space')
  const story = page.getByTestId('Sports_large_teaser_pos_0')
  await story.waitFor()
  await pressesTo(story)
  await page.keyboard.press('Enter')
  await expect(page.getByTestId('story-scroll-view')).toBeVisible()
  await page.keyboard.press('Escape')

  await bottomTab(page, 'Me').click()
  await pressesTo(page.getByRole('button', { name: 'Sign In or Create Account' }))

  await bottomTab(page, 'Weather').click()
  // Takes the first button whose name starts with a word ending in "day", such as "Monday", so the
  // test works on each day of the week.
  await page
    .getByRole('button', { name: /^\w+day\b/ })
    .first()
    .click()
  const close = page.getByTestId('weather-drawer/close')
  await pressesTo(close)
  // Tab only moves forward, so this call and the next one together require the focus to go full
  // circle between the drawer and the bottom tabs.
  await pressesTo(bottomTab(page, 'Newsfeed'))
  await pressesTo(close)
})

test('two quick presses on a switch or a back button both count, even if the second press hits another button', async ({
  page,
}) => {
  await openApp(page)
  const shorts = page.getByRole('switch', { name: 'Shorts' })
  // The first press turns the switch on and the second turns it off. If one were lost, the switch
  // would stay on with the shorts open.
  await shorts.dblclick()
  await expect(page.getByTestId('ShortsScreen')).toBeHidden()
  await expect(shorts).not.toBeChecked()

  await bottomTab(page, 'Me').click()
  await page.getByRole('button', { name: 'App Settings' }).click()
  // Puts a second screen on top of the settings, so that two presses on Back have two screens to
  // close: first the help, then the settings.
  await page.evaluate(() => window.platform!.send('openRoute', { name: 'HelpSupport' }))
  await expect(page.getByRole('heading', { name: 'Help and Support' })).toBeVisible()
  await page.getByRole('button', { name: 'Back', exact: true }).dblclick()
  await expect(bottomTab(page, 'Me')).toBeVisible()
})
