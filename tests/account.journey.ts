/*
 * Drives sign-in, sign-out, profile, password, newsletters and account deletion in a browser,
 * against local services whose answers a test can change. A typical test opens the Me tab, signs
 * in, sets a fault or edits the account, and then checks the screen and the calls that
 * `getRecorded` returns. A fault without `times` stays in force until it is replaced or cleared,
 * so it has to be set before the step that should fail. Signing in as a second reader shows
 * whether data of one session carries over into the next.
 */
import type { Page, Route } from '@playwright/test'
import { bottomTab } from './bottomTab'
import { expect, test } from './fixtures'
import { getRecorded } from './getRecorded'
import { leaveFor } from './leaveFor'
import { newsSection } from './newsSection'
import { signIn } from './signIn'

const openTab = async (page: Page) => {
  await page.goto('/')
  await bottomTab(page, 'Me').click()
}

const row = (page: Page, name: string) => page.getByRole('button', { name, exact: true })
const invitation = (page: Page) => page.getByText('enhance your news experience.')
const errorBar = (page: Page) => page.getByRole('alert').filter({ hasText: 'SOMETHING FAILED TO LOAD' })
const deletionFailure = (page: Page) => page.getByRole('alert').filter({ hasText: 'ERROR | ERROR' })
const openRoute = (page: Page, name: string) =>
  page.evaluate((route) => window.platform!.send('openRoute', { name: route }), name)

/**
 * Both states are sent in one script, so the app sees a trip to the background and back without a
 * wait between them. Tests use it to make a page notice what has happened elsewhere, such as in
 * another browser tab.
 */
const leaveAndReturn = (page: Page) =>
  page.evaluate(() => {
    window.platform!.send('appState', 'background')
    window.platform!.send('appState', 'active')
  })

test('after a sign-out, the next reader sees no data of the previous one', async ({
  page,
  services,
  expectedErrors,
}) => {
  expectedErrors.push(/500/)
  await openTab(page)
  await signIn(page)
  await expect(page.getByText('TidepoolRobin')).toBeVisible()
  await row(page, 'Sign Out').click()
  await expect(invitation(page)).toBeVisible()
  await expect(row(page, 'Manage Account')).toBeHidden()
  await expect.poll(async () => (await getRecorded(page, 'uid2')).at(-1)).toBe('identity dropped')
  // `in` also finds a key whose value is null, so this picks the latest entry that sets a user id
  // and skips other analytics events. The sign-out has to send an explicit null.
  await expect
    .poll(async () => (await getRecorded(page, 'analytics')).findLast((entry) => 'userId' in entry))
    .toEqual({ userId: null })

  await signIn(page, 'arlo.finch@reader.example')
  await expect(page.getByText(/, Arlo!$/)).toBeVisible()
  await row(page, 'Manage Account').click()
  await expect(page.getByTestId('registered-email')).toContainText('arlo.finch@reader.example')
  await page.goBack()

  // The reader stays signed in after a restart. If the account fails to load, the app retries when it returns to the
  // foreground.
  await services.faults({ path: '/findAccountById', status: 500 })
  // Starts to listen before the reload and without `await`, because the response could otherwise
  // arrive unnoticed.
  const refusal = page.waitForResponse(/findAccountById/)
  await page.reload()
  await bottomTab(page, 'Me').click()
  await expect(row(page, 'Manage Account')).toBeVisible()
  // Before the refusal has arrived, the name would be hidden simply because nothing has loaded
  // yet, and the next check would prove nothing.
  await refusal
  await expect(page.getByText('FerryArlo')).toBeHidden()
  await services.clearFaults()
  // The app can only retry after it has handled the failed response. Return repeatedly until the account appears.
  await expect(async () => {
    await leaveAndReturn(page)
    await expect(page.getByText('FerryArlo')).toBeVisible({ timeout: 1000 })
  }).toPass()
})

test('after a sign-out, a late response does not sign the reader in to the comments', async ({
  page,
  services,
}) => {
  await openTab(page)
  await signIn(page)
  // Wraps `fetch` inside the page. The request still reaches the service, but its answer is held
  // back from the app until the page receives the event `late`. Other requests pass through
  // unchanged.
  await page.evaluate(() => {
    const originalFetch = window.fetch
    window.fetch = async (...request) => {
      const answer = await originalFetch(...request)
      if (answer.url.includes('/auth/codea'))
        await new Promise((resolve) => addEventListener('late', resolve))
      return answer
    }
  })
  await bottomTab(page, 'Newsfeed').click()
  await page.locator('[data-testid*="_teaser_pos_"]').first().click()
  await page.getByTestId('comments-counter-button').click()
  await page.getByRole('button', { name: 'Send' }).click()
  // Both requests have to be on their way before the sign-out. Otherwise there would be no late
  // response to test.
  await expect.poll(async () => (await services.requests('/auth/codea')).length).toBe(2)

  await page.getByRole('button', { name: 'Close', exact: true }).click()
  await page.goBack()
  await bottomTab(page, 'Me').click()
  await row(page, 'Sign Out').click()
  await expect(invitation(page)).toBeVisible()
  await page.evaluate(() => dispatchEvent(new Event('late')))
  // Nothing on the screen shows that a call was not made, so the test gives the app half a second
  // to make it.
  await page.waitForTimeout(500)
  const calls = (await getRecorded(page, 'comments')).map(({ call }) => call)
  // The recorded sign-out proves that calls to the comment service are being logged. Without it,
  // the next check would also pass on an empty list.
  expect(calls).toContain('logout')
  expect(calls).not.toContain('completeSSO')
})

test('a second browser tab follows each sign-out and sign-in', async ({ page, context }) => {
  await openTab(page)
  await signIn(page)
  // Pages of one browser context share cookies and storage, so the second tab finds the session of
  // the first without a sign-in of its own.
  const second = await context.newPage()
  await openTab(second)
  await expect(second.getByText('TidepoolRobin')).toBeVisible()

  await row(page, 'Sign Out').click()
  await expect(invitation(page)).toBeVisible()
  await leaveAndReturn(second)
  await expect(invitation(second)).toBeVisible()

  await signIn(page, 'arlo.finch@reader.example')
  await leaveAndReturn(second)
  await expect(second.getByText('FerryArlo')).toBeVisible()
})

test('a second browser tab reloads when another reader has signed in, and drops unsaved changes', async ({
  page,
  context,
}) => {
  await openTab(page)
  await signIn(page)
  const second = await context.newPage()
  await openTab(second)
  await row(second, 'Edit Profile').click()
  await second.getByLabel('First Name').fill('Wren')

  await row(page, 'Sign Out').click()
  await expect(invitation(page)).toBeVisible()
  await signIn(page, 'arlo.finch@reader.example')
  // Registered before the return, because the reload could be over by the time a later call began
  // to listen. The form with "Wren" belongs to the previous reader, so it has to go.
  const newStart = second.waitForEvent('load')
  await leaveAndReturn(second)
  await newStart
  await expect(second.getByLabel('First Name')).toBeHidden()
})

test('after a restart, the first user id that analytics gets is that of the signed-in reader', async ({
  page,
}) => {
  await openTab(page)
  await signIn(page)
  await page.reload()
  // The list has to hold exactly one entry. If the app sent null while it was still restoring the
  // session, the list would start with that entry and the test would fail.
  await expect
    .poll(async () => (await getRecorded(page, 'analytics')).filter((entry) => 'userId' in entry))
    .toEqual([{ userId: expect.stringMatching(/^auth0/) }])
})

test('a failed sign-out shows an error and leaves the reader signed in', async ({
  page,
  services,
  expectedErrors,
}) => {
  expectedErrors.push(/500/)
  await openTab(page)
  await signIn(page)
  await expect(page.getByText('TidepoolRobin')).toBeVisible()
  await services.faults({ path: '/v2/logout', status: 500 })
  // The account has already loaded once, so this catches a new request, sent after the tap on
  // "Sign Out". Waiting for it before the last check rules out that the name is just a remainder
  // that is about to disappear.
  const newAccount = page.waitForResponse(/findAccountById/)
  await row(page, 'Sign Out').click()
  await expect(errorBar(page)).toBeVisible()
  await newAccount
  await expect(page.getByText('TidepoolRobin')).toBeVisible()
})

test('a session survives a server error, but ends when its renewal is refused', async ({
  page,
  services,
  expectedErrors,
}) => {
  expectedErrors.push(/500|403/)
  await services.flags({ ffEnableKetch: true })
  await page.goto('/')
  const consentForm = page.getByTestId('consent-form')
  await consentForm.contentFrame().getByRole('button', { name: 'Accept all' }).click()
  /** Whether the consent form passes the reader's hashed email address to the consent service. */
  const isKnownToConsentService = async () => {
    // Needs the Me tab, where this row is. It opens the form, reads the HTML that the frame was
    // given, and closes it with Escape so that the next step finds the tab uncovered.
    await row(page, 'Your Privacy Choices').click()
    const text = await consentForm.getAttribute('srcdoc')
    await page.keyboard.press('Escape')
    return /THM_EMAIL=\w{64}/.test(text!)
  }
  await bottomTab(page, 'Me').click()
  await signIn(page)
  await expect(page.getByText('TidepoolRobin')).toBeVisible()
  expect(await isKnownToConsentService()).toBe(true)
  // Moves the page's clock 48 hours ahead (48 × 3,600,000 ms), past the life of the access token.
  // Saving the profile then has to renew it at `/oauth/token` first.
  await page.clock.setSystemTime(Date.now() + 48 * 3_600_000)
  await row(page, 'Edit Profile').click()
  await page.getByLabel('First Name').fill('Wren')

  // A server error says nothing about the session, so the reader stays signed in and the name
  // typed into the form is kept for another try.
  await services.faults({ path: '/oauth/token', status: 500 })
  await row(page, 'Save Changes').click()
  await expect(errorBar(page)).toBeVisible()
  await expect(page.getByLabel('First Name')).toHaveValue('Wren')

  // In OAuth, `invalid_grant` means that the refresh token is no longer accepted. Another try
  // can't help, so this answer ends the session.
  await services.faults({ path: '/oauth/token', status: 403, body: { error: 'invalid_grant' } })
  await row(page, 'Save Changes').click()
  await expect(invitation(page)).toBeVisible()
  // The message about the sign-out must stay visible while stories load.
  await bottomTab(page, 'Newsfeed').click()
  await page.getByTestId('Sports').click()
  const sports = newsSection(page, 'Sports')
  await expect(sports.locator('[data-testid*="_teaser_pos_"]').first()).toBeVisible()
  // Check the message after a second, because a closing message stays visible for a moment.
  await page.waitForTimeout(1000)
  await expect(page.getByText('You were signed out. Please sign in again.')).toBeVisible()
  await bottomTab(page, 'Me').click()
  // A session that ends by itself has to clean up like a sign-out by hand: the identity is dropped
  // and the consent form no longer gets the hashed address.
  await expect.poll(async () => (await getRecorded(page, 'uid2')).at(-1)).toBe('identity dropped')
  expect(await isKnownToConsentService()).toBe(false)

  await services.clearFaults()
  await signIn(page)
  await expect(page.getByText('TidepoolRobin')).toBeVisible()
  // The sign-in closes the message about the sign-out, and no other message takes its place.
  await expect(page.getByTestId('printedMessage')).toHaveCount(0)
})

test('a new password signs the reader out, a failed request does not', async ({
  page,
  services,
  expectedErrors,
}) => {
  expectedErrors.push(/500/)
  await openTab(page)
  await signIn(page)
  await row(page, 'Manage Account').click()
  await row(page, 'Change Password').click()

  // With `times: 1`, the fault is used up by the first tap on "Confirm". The second tap goes
  // through without `clearFaults`.
  await services.faults({ path: '/dbconnections/change_password', status: 500, times: 1 })
  await row(page, 'Confirm').click()
  await expect(errorBar(page)).toBeVisible()
  await row(page, 'Confirm').click()
  await expect(page.getByText('A password reset email has been sent to:')).toBeVisible()

  const countRequests = async () => (await services.requests('/findAccountById')).length
  const before = await countRequests()
  // Set before the password changes, so that the app can't see the new date yet. The app keeps
  // asking for the account; while these requests fail, it has to stay on the screen and not take
  // the failure for a changed password.
  await services.faults({ path: '/findAccountById', status: 500 })
  await services.account({
    email: 'robin.hale@reader.example',
    last_password_reset: new Date().toISOString(),
  })
  await expect.poll(countRequests).toBeGreaterThan(before)
  await expect(row(page, 'Resend Email')).toBeVisible()

  await services.clearFaults()
  await expect(invitation(page)).toBeVisible()
  await expect(row(page, 'Resend Email')).toBeHidden()
  // Several answers in a row may carry the new date, but they must lead to a single sign-out.
  const signOuts = (await getRecorded(page, 'identity')).filter(({ call }) => call === 'clearSession')
  expect(signOuts).toHaveLength(1)
})

test('an account is deleted after a confirmation; a failure leaves the reader signed in', async ({
  page,
  services,
  expectedErrors,
}) => {
  expectedErrors.push(/500/)
  await openTab(page)
  await signIn(page, 'mina.okoye@google.example')
  await row(page, 'Manage Account').click()
  await expect(page.getByTestId('linked-account')).toContainText('Google')
  await expect(row(page, 'Change Password')).toBeHidden()

  // The dialog has a button with the same name as the row that opens it, so the search is limited
  // to the dialog. The focus has to start on "Cancel", which keeps a stray press of Enter from
  // deleting the account.
  const answer = async (name: string) => {
    await row(page, 'Delete Account').click()
    await expect(page.getByRole('alertdialog').getByRole('button', { name: 'Cancel' })).toBeFocused()
    await page.getByRole('alertdialog').getByRole('button', { name }).click()
  }
  await answer('Cancel')
  expect(await services.requests('/delete/')).toHaveLength(0)
  await services.faults({ path: '/delete/', status: 500, times: 1 })
  await answer('Delete Account')
  const failure = deletionFailure(page)
  await expect(failure).toBeVisible()

  // This request fails after the reader has left the screen. The error message must appear even then.
  await services.faults({ path: '/delete/', status: 500, times: 1, delayMs: 2000 })
  await answer('Delete Account')
  await page.goBack()
  // The message of the first failure has to be gone before the second can be recognised. The delay
  // of 2000 ms leaves time for this check.
  await expect(failure).toBeHidden()
  await expect(failure).toBeVisible()
  await row(page, 'Manage Account').click()

  // The account is deleted even if the sign-out page fails to load.
  await services.faults({ path: '/v2/logout', status: 500 })
  await answer('Delete Account')
  await expect(page.getByText('Account Delete Requested')).toBeVisible()
  await expect(failure).toBeHidden()
  await expect(page.getByText('mina.okoye@google.example')).toBeVisible()
  await page.getByLabel('Close', { exact: true }).first().click()
  await expect(invitation(page)).toBeVisible()

  const logged = JSON.stringify([await getRecorded(page, 'console'), await getRecorded(page, 'errors')])
  expect(logged).not.toMatch(/mina\.okoye|Bearer|demo\./)
})

test('only one deletion runs at a time, and a sign-out hides its failure', async ({ page, context }) => {
  const requests: Route[] = []
  // The handler stores the route and answers nothing, so a deletion stays in progress until the
  // test aborts or continues it. `void` discards the new length that `push` returns.
  await context.route('**/auth0/delete/**', (route) => void requests.push(route))
  const deletion = row(page, 'Delete Account')
  // Starts and ends on the Me tab. It waits until exactly one more request is held, so that the
  // caller can settle it by its index, from `requests[0]` for the first deletion to `requests[4]`
  // for the fifth.
  const requestDeletion = async () => {
    const count = requests.length
    await row(page, 'Manage Account').click()
    await deletion.click()
    await page.getByRole('alertdialog').getByRole('button', { name: 'Delete Account' }).click()
    await expect.poll(() => requests.length).toBe(count + 1)
    await page.goBack()
  }
  const failure = deletionFailure(page)
  await openTab(page)
  await signIn(page, 'mina.okoye@google.example')
  await requestDeletion()
  await row(page, 'Manage Account').click()
  // A second press while the first deletion is in progress must do nothing: no dialog opens, and
  // the count of requests is still one at the end.
  await deletion.click()
  await expect(deletion).toHaveAttribute('aria-busy', 'true')
  await expect(page.getByRole('alertdialog')).toBeHidden()
  await requests[0]!.abort()
  await expect(failure).toBeVisible()
  await expect(deletion).toHaveAttribute('aria-busy', 'false')
  expect(requests).toHaveLength(1)

  // The message about this failure appears after the reader has left the screen.
  await page.goBack()
  await requestDeletion()
  await requests[1]!.abort()
  await expect(failure).toBeVisible()
  await row(page, 'Sign Out').click()
  await expect(failure).toBeHidden()

  // This request fails after the reader has signed out.
  await signIn(page, 'mina.okoye@google.example')
  await requestDeletion()
  await row(page, 'Sign Out').click()
  await expect(invitation(page)).toBeVisible()
  await requests[2]!.abort()
  // If the app reported this failure, the message would appear within this second.
  await page.waitForTimeout(1000)
  await expect(failure).toBeHidden()

  // A reader who signs up again with the same Google account gets a new account with the old id. If the deletion of the
  // new account fails, the app must show the error message.
  await signIn(page, 'mina.okoye@google.example')
  await requestDeletion()
  await requests[3]!.continue()
  await expect(page.getByText('Account Delete Requested')).toBeVisible()
  await page.getByLabel('Close', { exact: true }).first().click()
  await signIn(page, 'mina.okoye@google.example')
  await requestDeletion()
  await requests[4]!.abort()
  await expect(failure).toBeVisible()
})

test.describe('the sign-in invitation of the first launch', () => {
  test.beforeEach(({ services }) =>
    services.flags({ ffUserRegistrationPrompt: true, ffEnableWidgets: false }),
  )

  test('closes and shows the tabs when it is skipped', async ({ page }) => {
    await page.goto('/')
    await page.getByTestId('authentication_start_screen_skip_button').click()
    await expect(bottomTab(page, 'Newsfeed')).toBeVisible()
    await expect(page.getByText('Welcome to')).toHaveCount(0)
  })

  test('does not appear again after a sign-in', async ({ page }) => {
    await page.goto('/')
    await page.getByTestId('authentication_start_screen_sign_In_Or_Create_Account_button').click()
    await page.getByRole('button', { name: 'Continue', exact: true }).click()
    await expect(bottomTab(page, 'Newsfeed')).toBeVisible()
    await expect(page.getByText('Welcome to')).toHaveCount(0)
    // For a reader who has not signed in, the invitation appears again at the tenth launch.
    await page.evaluate(() => (localStorage['@app/APP_LAUNCH_COUNT'] = '9'))
    await page.reload()
    await expect(bottomTab(page, 'Newsfeed')).toBeVisible()
  })
})

test('the sign-in sheet stays open behind the sign-in page, and reports how it was closed', async ({
  page,
  services,
}) => {
  await services.flags({ ffAppleLogin: true })
  // Collects the reasons in the order in which they were reported. The close button gives "X",
  // going back gives "tap_outside", and leaving the app gives "abandon".
  const dismissals = async () =>
    (await getRecorded(page, 'analytics'))
      .filter(({ event }) => event === 'login_prompt_dismissed')
      .map(({ params }) => (params as { dismissed: string }).dismissed)
  const openSheet = () => row(page, 'Sign In or Create Account').click()

  await openTab(page)
  await openSheet()
  await page.getByTestId('LoginBottomSheet-close').click()
  await expect.poll(dismissals).toEqual(['X'])
  await openSheet()
  await expect(row(page, 'Continue with Email')).toBeVisible()
  await page.goBack()
  await expect.poll(dismissals).toEqual(['X', 'tap_outside'])
  await openSheet()
  await expect(row(page, 'Continue with Email')).toBeVisible()
  await leaveAndReturn(page)
  await expect.poll(dismissals).toEqual(['X', 'tap_outside', 'abandon'])

  await openSheet()
  await row(page, 'Continue with Email').click()
  // Leaving the app now must not count as "abandon", because the sheet waits behind the sign-in
  // page. The list still has three entries at the end.
  await leaveAndReturn(page)
  await page.getByRole('button', { name: 'Continue', exact: true }).click()
  await expect(page.getByText('Sign In Successful')).toBeVisible()
  await expect(page.getByText('TidepoolRobin')).toBeVisible()
  await expect(row(page, 'Continue with Email')).toHaveCount(0)
  expect(await dismissals()).toHaveLength(3)
})

test('opening "Me" from an account screen closes the account screens', async ({ page }) => {
  await openTab(page)
  await signIn(page)
  // These are names of routes, not labels. Opening "Me" last has to return to the existing screen
  // rather than put a second one on top, so one step back leads to the newsfeed and not to an
  // account screen.
  for (const name of ['Manage Account', 'ChangePassword', 'Me']) await openRoute(page, name)
  await expect(page.getByTestId('MeScreen')).toHaveCount(1)
  await expect(page.getByTestId('registered-email')).toHaveCount(0)
  await page.goBack()
  await expect(page.getByTestId('Newsfeed/feed-list').first()).toBeVisible()
})

test('newsletter switches move once for each tap', async ({ page }) => {
  await openTab(page)
  await signIn(page)
  await row(page, 'Manage Account').click()
  await row(page, 'Newsletter Preferences').click()
  const switches = page.getByLabel('Opt In Newsletter')
  await expect(switches.first()).toBeChecked()
  // Not awaited here, so that the script watches the switches for two seconds while the clicks
  // below happen. It looks once per frame and notes a state only if it differs from the last one.
  const positions = page.evaluate(
    () =>
      new Promise<string[]>((resolve) => {
        const seen: string[] = []
        const endsAt = performance.now() + 2000
        const checkSwitches = () => {
          const all = [...document.querySelectorAll<HTMLInputElement>('[aria-label="Opt In Newsletter"]')]
          const shown = all.map(({ checked }) => (checked ? 'on' : 'off')).join()
          if (shown !== seen.at(-1)) seen.push(shown)
          if (performance.now() < endsAt) requestAnimationFrame(checkSwitches)
          else resolve(seen)
        }
        checkSwitches()
      }),
  )
  await switches.first().click()
  await switches.last().click()
  // A switch that jumped back while its request was under way would add a state, for example
  // "on,off" again after "off,off". Exactly three states mean two moves, one for each click.
  expect(await positions).toEqual(['on,off', 'off,off', 'off,on'])
})

test('a newsletter that the reader has cancelled elsewhere is off after a return, even if the first request fails', async ({
  page,
  services,
}) => {
  await openTab(page)
  await signIn(page)
  await row(page, 'Manage Account').click()
  await row(page, 'Newsletter Preferences').click()
  const newsletter = page.getByLabel('Opt In Newsletter').first()
  await expect(newsletter).toBeChecked()

  const countRequests = async () => (await services.requests('/findAccountById')).length
  const earlier = await countRequests()
  await services.account({ email: 'robin.hale@reader.example', user_metadata: { user_newsletter: 'off' } })
  await leaveFor(page, 4)
  // The fault is used up by one request, so the repetition gets the account with the cancelled
  // newsletter.
  await services.faults({ path: '/findAccountById', drop: true, times: 1 })
  await leaveFor(page, 2)
  await expect(newsletter).not.toBeChecked()
  // Only the second return sends requests: one that fails, and its repetition.
  expect(await countRequests()).toBe(earlier + 2)
})
