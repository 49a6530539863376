/*
 * Takes readers through sign-in, comments, profile, newsletters, settings, help, legal and debug
 * screens, and checks that their choices are kept, undone or reported as they should be. Most
 * screens are reached through `openRoute`, which sends a platform message instead of using the
 * menus. Tests that need an account first run `signIn`, which goes through saving a story.
 * Failures are made with `services.faults`, usually set just before the step they should hit,
 * because an earlier fault would also catch the requests of the sign-in. Tests that provoke error
 * responses register them in `expectedErrors` first.
 */
import type { Page } from '@playwright/test'
import { bottomTab } from './bottomTab'
import { expect, test } from './fixtures'
import { getRecorded } from './getRecorded'

/**
 * The inner function runs in the browser and cannot see variables of the test, so `name` is handed
 * over as an argument of `evaluate`.
 */
const openRoute = (page: Page, name: string) =>
  page.evaluate((name) => window.platform!.send('openRoute', { name }), name)

async function openStory(page: Page, at = 0) {
  await page.goto('/')
  await page.locator('[data-testid*="_teaser_pos_"]').nth(at).click()
  await expect(page.getByTestId('story-body')).toBeVisible()
}

/**
 * Saving a story while signed out leads to the sign-in form. The pressed state of the save button
 * at the end shows that the sign-in finished and that the story was saved, so callers can go on at
 * once.
 */
async function signIn(page: Page, email = 'robin.hale@reader.example') {
  await openStory(page)
  await page.getByTestId('save-story-button').click()
  await page.getByText('Sign In or Create Account').click()
  await page.getByLabel('E-mail address').fill(email)
  await page.getByRole('button', { name: 'Continue' }).click()
  await expect(page.getByTestId('save-story-button')).toHaveAttribute('aria-pressed', 'true')
}

/**
 * For a reader who is signed out, `Send` opens the sign-in instead of posting. The text stays
 * behind for `expectComment` to find.
 */
const comment = async (page: Page, text: string) => {
  await page.getByTestId('comments-counter-button').click()
  await page.getByLabel('Your comment').fill(text)
  await page.getByRole('button', { name: 'Send' }).click()
}

/**
 * Waits until the comment service has been told of the sign-in, checks that the text survived it,
 * and only then sends. The text must already be in the field, because nothing is typed here.
 */
const expectComment = async (page: Page, text: string) => {
  await expect.poll(async () => JSON.stringify(await getRecorded(page, 'comments'))).toContain('completeSSO')
  await expect(page.getByLabel('Your comment')).toHaveValue(text)
  await page.getByRole('button', { name: 'Send' }).click()
  await expect(page.getByRole('listitem').filter({ hasText: text })).toBeVisible()
}

test('a new reader signs in, chooses an unused screen name and comments', async ({
  page,
  expectedErrors,
}) => {
  expectedErrors.push(/409/)
  await openStory(page)
  await comment(page, 'Hello')
  await page.getByLabel('E-mail address').fill('wren@reader.example')
  await page.getByRole('button', { name: 'Continue' }).click()

  const name = page.getByLabel('Screen Name', { exact: true })
  // `Wren` cannot be submitted at all, while `TidepoolRobin` can be and is refused afterwards,
  // since it is the nickname of the default account in `signIn`. Together they cover the check in
  // the form and the one after sending.
  await name.fill('Wren')
  await expect(page.getByRole('button', { name: 'Continue' })).toBeDisabled()
  await name.fill('TidepoolRobin')
  await page.getByRole('button', { name: 'Continue' }).click()
  await expect(page.getByRole('alert')).toContainText('Screen name already exists')
  await name.fill('Wren.Ashby')
  // Editing the name clears the alert before anything is sent again.
  await expect(page.getByRole('alert')).toBeHidden()
  await name.press('Enter')
  await expectComment(page, 'Hello')
})

test('a reader accepts the comment terms only once, even if the first attempt fails', async ({
  page,
  services,
  expectedErrors,
}) => {
  expectedErrors.push(/500/)
  await openStory(page)
  await comment(page, 'Hello')
  await page.getByLabel('E-mail address').fill('arlo.finch@reader.example')
  await page.getByRole('button', { name: 'Continue' }).click()

  const accept = page.getByRole('button', { name: 'Accept & Continue' })
  await expect(accept).toBeVisible()
  // Set only once the terms are on screen, so that the account lookup during sign-in is not the
  // one that fails. With `times: 1` the first click on the button fails and the second succeeds.
  await services.faults({ path: '/findAccountById', status: 500, times: 1 })
  await accept.click()
  await expect(page.getByText('OOPS! TRY THAT AGAIN')).toBeVisible()
  await accept.click()
  await expectComment(page, 'Hello')

  await page.getByRole('button', { name: 'Close' }).click()
  await page.getByTestId('story-body').getByRole('link').first().click()
  // The first story stays in the page beneath the second, so there are two bodies and the newest
  // counter button has to be picked with `last()`.
  await expect(page.getByTestId('story-body').nth(1)).toBeVisible()
  await page.getByTestId('comments-counter-button').last().click()
  // Only fills the field; `expectComment` sends it. No terms are accepted in between, which shows
  // that the earlier acceptance still holds.
  await page.getByLabel('Your comment').fill('Hello again')
  await expectComment(page, 'Hello again')
})

test('a reader who goes back while the accepted terms are stored stays there, and may comment', async ({
  page,
  services,
}) => {
  await openStory(page)
  await comment(page, 'Hello')
  await page.getByLabel('E-mail address').fill('sol.reyes@apple.example')
  await page.getByRole('button', { name: 'Continue' }).click()
  await expect(page.getByRole('button', { name: 'Accept & Continue' })).toBeVisible()
  // Keeps the acceptance pending for 1.5 seconds, long enough to go back before it is stored.
  await services.faults({ path: '/updateUserMetaData', delayMs: 1500 })
  await page.getByRole('button', { name: 'Accept & Continue' }).click()
  await page.goBack()
  await expect(page.getByTestId('story-body')).toBeVisible()
  await expect.poll(async () => JSON.stringify(await getRecorded(page, 'comments'))).toContain('completeSSO')
  // Checked a second time after `completeSSO`, because the end of the pending work must not pull
  // the reader back to the comments.
  await expect(page.getByTestId('story-body')).toBeVisible()
  await expect(page.getByLabel('Your comment')).toBeHidden()
  expect(await services.requests('/updateUserMetaData')).toHaveLength(1)
})

test('a reader who leaves the story right after signing in is not asked to accept the terms', async ({
  page,
  services,
}) => {
  await openStory(page)
  await comment(page, 'Hello')
  // Delays the account lookup, so the reader can leave the story before the app learns whether the
  // terms were accepted.
  await services.faults({ path: '/findAccountById', delayMs: 1500 })
  await page.getByLabel('E-mail address').fill('sol.reyes@apple.example')
  await page.getByRole('button', { name: 'Continue' }).click()
  await expect(page.getByLabel('E-mail address')).toBeHidden()
  await page.getByRole('button', { name: 'Close' }).click()
  await page.goBack()
  await expect(page.getByTestId('story-body')).toBeHidden()
  // The lookup answers after about 1500 ms, so 2500 ms gives the terms time to appear if they were
  // going to. Checking for their absence at once would pass before the answer came.
  await page.waitForTimeout(2500)
  await expect(page.getByRole('button', { name: 'Accept & Continue' })).toBeHidden()
})

test('saving a name keeps changes made on other devices; a name that was not saved stays in the form', async ({
  page,
  services,
  expectedErrors,
}) => {
  expectedErrors.push(/500/)
  await signIn(page)
  await openRoute(page, 'EditProfile')
  const save = page.getByRole('button', { name: 'Save Changes' })
  await expect(page.getByLabel('First Name')).toHaveValue('Robin')
  await expect(save).toBeDisabled()

  const email = 'robin.hale@reader.example'
  // Changes the stored account behind the back of the open form, as another device would. The form
  // loaded before this and may still hold the old newsletter value.
  await services.account({ email, user_metadata: { user_newsletter: 'off' } })
  await page.getByLabel('First Name').fill('Robyn')
  await services.faults({ path: '/updateUserMetaData', status: 500, times: 1 })
  await save.click()
  await expect(page.getByText('OOPS! TRY THAT AGAIN')).toBeVisible()
  // The failed save leaves the typed name in place, so the next click can send it without
  // retyping.
  await expect(page.getByLabel('First Name')).toHaveValue('Robyn')
  await save.click()
  await expect(page.getByText('Profile update successful')).toBeVisible()
  await expect(page.getByText(/, Robyn/)).toBeVisible()
  // Called with just an e-mail address, `account` reads the stored data. `user_newsletter: 'off'`
  // proves that the save did not write back the value from before the change, and the last name
  // and nickname show that untouched fields survive.
  expect((await services.account({ email })).user_metadata).toMatchObject({
    first: 'Robyn',
    last: 'Hale',
    nickname: 'TidepoolRobin',
    user_newsletter: 'off',
  })
})

test('the profile is requested until it loads', async ({ page, services, expectedErrors }) => {
  expectedErrors.push(/500/)
  await signIn(page)
  // Has no `times`, so each lookup fails until `clearFaults`. The `goto` after it restarts the
  // app, which then has to load the profile under this fault.
  await services.faults({ path: '/findAccountById', status: 500 })
  await page.goto('/')
  await expect(bottomTab(page, 'Me')).toBeVisible()
  await openRoute(page, 'EditProfile')
  await expect(page.getByText('OOPS! TRY THAT AGAIN')).toBeVisible()
  await services.clearFaults()
  // The app may wait 15 s before it retries.
  await expect(page.getByLabel('First Name')).toHaveValue('Robin', { timeout: 30_000 })
  await expect(page.getByText('OOPS! TRY THAT AGAIN')).toBeHidden()
})

test('switches turn newsletters on and off, and switch back if this fails', async ({
  page,
  services,
  expectedErrors,
}) => {
  expectedErrors.push(/500/)
  await signIn(page)
  await openRoute(page, 'NewsletterPreferences')
  const daily = page.getByRole('switch').first()
  const weather = page.getByRole('switch').last()
  await expect(daily).toBeChecked()
  await expect(weather).not.toBeChecked()

  // Two clicks follow each other without a wait, so the second save must not undo the first. The
  // poll below accepts only an account that holds both changes.
  await daily.click()
  await weather.click()
  const email = 'robin.hale@reader.example'
  await expect
    .poll(async () => (await services.account({ email })).user_metadata)
    .toMatchObject({ user_newsletter: 'off', user_weathernewsletter: 'on', first: 'Robin' })

  // The switch is off by now, so the failed click tries to turn it on and has to end at off again.
  // The next click succeeds and also removes the message.
  await services.faults({ path: '/updateUserMetaData', status: 500, times: 1 })
  await daily.click()
  await expect(page.getByText('OOPS! TRY THAT AGAIN')).toBeVisible()
  await expect(daily).not.toBeChecked()
  await daily.click()
  await expect(page.getByText('OOPS! TRY THAT AGAIN')).toBeHidden()
  await expect(daily).toBeChecked()
})

test('settings follow the system permission, change the feed, survive a restart, and do not change if they cannot be stored', async ({
  page,
  services,
}) => {
  // Starts with shorts off, so that turning them on later is a visible change.
  await services.flags({ shortsToggleOverride: false })
  await page.goto('/')
  const weatherCard = page.getByTestId('NewsFeedWeatherWidget')
  await expect(weatherCard).toBeVisible()
  await openRoute(page, 'Settings')
  await page.getByRole('button', { name: 'TURN ON NOTIFICATIONS' }).click()
  expect(await getRecorded(page, 'openedSettings')).toEqual(['notifications'])
  await page.getByRole('button', { name: 'Allow', exact: true }).click()

  // The accessible name includes the state: `Notification On` becomes `Notification Off` after a
  // click. A locator with the old state in its name stops matching, so the checks use the new one.
  const toggle = (name: string) => page.getByRole('switch', { name })
  await toggle('Notification On').click()
  await toggle('Weather Widget On').click()
  // The feed stays in the page beneath the settings, so the card can be checked without leaving
  // them.
  await expect(weatherCard).not.toBeAttached()
  await toggle('Shorts Experience Off').click()
  await expect(toggle('Notification Off')).not.toBeChecked()
  await expect(toggle('Weather Widget Off')).not.toBeChecked()
  await expect(toggle('Shorts Experience On')).toBeChecked()

  await page.reload()
  await expect(page.getByTestId('story-shorts-toggle')).toBeVisible()
  await openRoute(page, 'Settings')
  await expect(toggle('Notification Off')).not.toBeChecked()
  await expect(toggle('Weather Widget Off')).not.toBeChecked()
  await expect(toggle('Shorts Experience On')).toBeChecked()

  // Makes writes to web storage throw in this page until it is reloaded. It comes after the checks
  // of the restart, which depend on stored values.
  await page.evaluate(() => {
    Storage.prototype.setItem = () => {
      throw new Error('The device is full')
    }
  })
  // Names are matched as substrings here, so leaving out `On` and `Off` finds the switch in
  // whichever state it is.
  await toggle('Weather Widget').click()
  await toggle('Shorts Experience').click()
  await toggle('Notification').click()
  await expect(page.getByText('OOPS! TRY THAT AGAIN')).toBeVisible()
  // The same three states as before the clicks: none of the changes may stay when storing them
  // fails.
  await expect(toggle('Notification Off')).not.toBeChecked()
  await expect(toggle('Weather Widget Off')).not.toBeChecked()
  await expect(toggle('Shorts Experience On')).toBeChecked()
})

test('the help screen opens the survey and the contact page of the station', async ({ page, services }) => {
  await page.goto('/')
  await expect(page.locator('[data-testid*="_teaser_pos_"]').first()).toBeVisible()
  await openRoute(page, 'HelpSupport')
  // The frame is looked up again at each use, so this locator serves both the survey and the
  // contact page.
  const webPage = page.getByTestId('story-detail-webview').contentFrame()
  await page.getByRole('button', { name: 'Share App Feedback' }).click()
  await expect(webPage.getByText('App Feedback')).toBeVisible()
  expect(await services.requests('/app-feedback')).toMatchObject([{ query: { kpal: 'kpal' } }])
  await page.goBack()
  await page.getByRole('button', { name: 'Contact Us' }).click()
  await expect(webPage.getByText('Newsroom')).toBeVisible()
})

test('legal pages open outside or inside the app, and their list is reported as one visit', async ({
  page,
}) => {
  await page.goto('/')
  await expect(page.locator('[data-testid*="_teaser_pos_"]').first()).toBeVisible()
  await openRoute(page, 'CopyrightPolicyLinks')
  await page.getByRole('button', { name: 'Contact Us' }).click()
  await expect
    .poll(async () => JSON.stringify(await getRecorded(page, 'analytics')))
    .toContain('https://example.com/station/contact')
  await page.goBack()
  await page.getByRole('button', { name: 'Privacy Policy' }).click()
  // One opened URL after two links shows that the contact page stayed inside the app and only the
  // privacy policy left it.
  expect(await getRecorded(page, 'openedUrls')).toHaveLength(1)
  // Searches the serialized entry, so the screen name is found at whatever depth it is stored. The
  // reader sees the list twice, before and after the contact page, yet one view is expected.
  const views = (await getRecorded(page, 'analytics')).filter((entry) =>
    JSON.stringify(entry).includes('"screen_name":"copyright"'),
  )
  expect(views).toHaveLength(1)
})

test('a developer selects the data sources and the ad units in the debug settings, and only some settings survive a restart', async ({
  page,
  services,
}) => {
  const { slug } = (await services.addStory({ title: 'Storm closes the pier' })) as { slug: string }
  await page.goto('/')
  await expect(page.locator('[data-testid*="_teaser_pos_"]').first()).toBeVisible()
  await openRoute(page, 'Debug Settings')
  const toggle = (name: string) => page.getByRole('switch', { name, exact: true })
  const persistentSettings = [
    'Toggle Debugging',
    'Toggle Teaser Source',
    'Toggle Watch Source',
    'Toggle Watch Screen Debug Error',
  ]
  // Kept apart from the persistent ones because the reload below must reset these and keep the
  // others.
  const temporarySettings = ['Toggle Story Source', 'Override Taboola']
  for (const name of [...persistentSettings, ...temporarySettings]) await toggle(name).click()
  await toggle('Invalid?').first().click()
  await page.getByPlaceholder('Ad Zone Root Override').fill('/1/Test')

  const urlField = page.getByPlaceholder('Fully qualified story url')
  await urlField.fill(`https://www.kwzqexample.com/news/local/${slug}`)
  await urlField.press('Enter')
  await expect(page.getByText('The Mock Desk')).toBeVisible()
  const getAdUnits = async () => (await getRecorded(page, 'ads')).map(({ adUnitID }) => adUnitID)
  // The override replaces the root of the ad unit and the rest follows the story: `/1/Test`, then
  // `/news/local`, then `/classic`.
  await expect.poll(getAdUnits).toContain('/1/Test/news/local/classic')
  const placements = (await getRecorded(page, 'recommendations')).filter(
    ({ placement }) => placement !== undefined,
  )
  // Expects exactly five placements in this order, one followed by four equal ones. Records
  // without a placement were filtered out above.
  expect(placements.map(({ placement }) => placement)).toEqual([
    '',
    ...Array(4).fill('Below Article Thumbnails 1st - Organic'),
  ])

  await page.reload()
  await expect(page.getByText('Harbor seal naps on the wrong boat, again').first()).toBeVisible()
  await openRoute(page, 'Debug Settings')
  for (const name of persistentSettings) await expect(toggle(name)).toBeChecked()
  for (const name of temporarySettings) await expect(toggle(name)).not.toBeChecked()
  await page.getByRole('button', { name: 'Clear All Debug Settings' }).click()
  // Clearing has to turn off the settings that the reload left on, so the persistent ones are the
  // ones worth checking.
  for (const name of persistentSettings) await expect(toggle(name)).not.toBeChecked()
})

test('a developer reads the served configuration, and opens and closes the sample dialog', async ({
  page,
}) => {
  await page.goto('/')
  await expect(page.locator('[data-testid*="_teaser_pos_"]').first()).toBeVisible()
  await openRoute(page, 'Debug Settings')
  await page.getByRole('button', { name: 'Show Sample Modal' }).click()
  await page.getByRole('button', { name: 'Dismiss Modal' }).click()
  // `exact` is needed because the button `Show Sample Modal` contains the same words and stays on
  // screen.
  await expect(page.getByText('Sample Modal', { exact: true })).toBeHidden()

  await page.getByRole('button', { name: 'View Remote Config' }).click()
  await expect(page.getByText('ffUserRegistration: true')).toBeVisible()
  // The entry has to be opened before its values, such as `breaking-news`, can be seen.
  await page.getByRole('button', { name: 'alertTypes' }).click()
  await expect(page.getByRole('button', { name: 'breaking-news' })).toBeVisible()
})
