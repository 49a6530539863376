/*
 * Walks through the app on the simulated phone, with `reader` acting as the person who holds it
 * and `services` setting what the servers answer. Tests don't start the app themselves; their
 * first step already looks for something on the screen. Actions such as `back` and `openLink` are
 * not awaited, so the `sees` or `misses` after them does the waiting and should stay directly
 * behind them. Names given to `reader` may be visible text, labels or test IDs.
 */
import { demo } from '../../stations/demo'
import { expect } from '../fixtures'
import { test } from './fixtures'

const SITE = 'https://www.example.com'
/**
 * A long story that tests reach through links and through a notification, without passing through
 * a list.
 */
const LONG_READ = `${SITE}/news/local/twenty-four-hours-on-the-port-alden-ferries`

test('alerts open and can be dismissed; each news section shows its stories', async ({
  reader,
  services,
}) => {
  await services.alerts({ urgent: [{ headline: 'Boil water in Dunmore', type: 'breaking-news' }] })
  await reader.sees('Boil water in Dunmore')
  await reader.press('Urgent alerts')
  await reader.sees('alerts-drawer-backdrop')
  await reader.press('Dismiss alert')
  await reader.misses('Boil water in Dunmore')
  // Ends with Top Stories, so the walk also returns to a section after leaving it. Position 3 is
  // the fourth story, as positions start at 0.
  for (const section of ['Local', 'Sports', 'Top Stories']) {
    await reader.press(section)
    await reader.sees(/_teaser_pos_3/)
  }
  // The list must hold exactly this one value, so a single request with another user agent makes
  // the test fail.
  await expect.poll(reader.userAgents).toEqual([demo.config.userAgent])
})

test('a story with every embed opens from a link, and Back returns to the news', async ({ reader }) => {
  await reader.sees('Newsfeed/feed-list')
  reader.openLink(LONG_READ)
  await reader.sees('5:10 a.m.: Coffee before cars')
  // Scrolls to the very end, so that the embeds far down in the story get their turn as well.
  await reader.scroll('story-scroll-view', Infinity)
  await reader.sees('story-body')
  reader.back()
  await reader.sees('Newsfeed/feed-list')
})

test('after Android has closed only the window, the app starts again and opens a link', async ({
  reader,
}) => {
  await reader.sees('Newsfeed/feed-list')
  reader.closeWindow()
  // Makes sure that the old window is gone. Otherwise, the checks below could be met by its
  // remains.
  await reader.misses('Newsfeed/feed-list')
  reader.openWindow()
  // The link arrives while the splash screen is still showing, so the app has to keep it until it
  // can open the story. Back must then lead to the news, although the reader hasn't seen it in
  // this window.
  await reader.sees('screen-splash-station-graphic')
  reader.openLink(LONG_READ)
  await reader.sees('story-body')
  reader.back()
  await reader.sees('Newsfeed/feed-list')
})

test('a notification opens its story', async ({ reader }) => {
  // Waits for the news, so the notification reaches an app that has finished starting.
  await reader.sees('Newsfeed/feed-list')
  reader.openNotification(LONG_READ)
  await reader.sees('story-body')
})

test('Watch shows the schedule and plays another video', async ({ reader }) => {
  await reader.press('Watch')
  await reader.press(/full schedule/i)
  await reader.sees('TV')
  reader.back()
  await reader.press("What's New")
  await reader.press('big-video-card-1')
  await reader.sees('NOW PLAYING')
})

test('a day of the forecast opens', async ({ reader }) => {
  await reader.press('Weather')
  await reader.sees('weatherHeroV2')
  await reader.press('Daily high temperature')
  await reader.sees('Weather drawer day of the week')
  await reader.press('weather-drawer/close')
  await reader.misses('Weather drawer day of the week')
})

test('story shorts and video shorts open', async ({ reader }) => {
  await reader.press('story-shorts-toggle')
  await reader.sees('READ FULL STORY')
  await reader.press('Clips')
  await reader.sees(/video-shorts/)
})

test('a reader signs in, fills in each form, and signs out', async ({ reader }) => {
  await reader.press('Me')
  await reader.press('Sign In or Create Account')
  await reader.press('Edit Profile')
  await reader.type('First Name', 'Wren')
  await reader.press('Save Changes')
  await reader.press('Manage Account')
  await reader.sees('registered-email')
  await reader.press('Delete Account')
  // Cancelling keeps the account, which the following steps still need.
  await reader.answerDialog('Cancel')
  await reader.press('Change Password')
  await reader.sees('Confirm')
  await reader.press('Confirm')
  await reader.sees('Resend Email')
  // Goes back through the screens in reverse order: from the sent email to the password form, then
  // to the account, then to the Me tab. Seeing each one before the next step keeps the presses
  // from overlapping.
  for (const screen of ['Confirm', 'registered-email', 'Sign Out']) {
    reader.back()
    await reader.sees(screen)
  }
  await reader.press('Sign Out')
  await reader.sees('Sign In or Create Account')
})

test('comments open over their story, and a reader who sends a comment signs in there', async ({
  reader,
  services,
}) => {
  await reader.press(/_teaser_pos_1/)
  await reader.press('comments-counter-button')
  await reader.sees('conversation')
  // Simulates an account that is not available yet right after the sign-in.
  await services.faults({ path: '/findAccountById', status: 500, times: 2 })
  // The first two account requests fail and the third succeeds, so the sign-in has to outlast two
  // errors before the comment can be sent.
  await reader.sendComment()
  reader.back()
  await reader.press('comments-counter-button')
  await reader.sees('conversation')
  // A link that opens while the comments are showing must replace them, not open its story
  // underneath.
  reader.openLink(LONG_READ)
  await reader.misses('conversation')
})

test('settings, help and legal notices open, and notifications turn off and on', async ({ reader }) => {
  await reader.press('Me')
  // Pairs each row of the Me tab with a text that appears only after its screen has opened. Back
  // has to return to the Me tab, where the next row is pressed.
  for (const [row, content] of [
    ['App Settings', 'Shorts Experience'],
    ['Help & Support', 'Contact Us'],
    ['Legal, Copyright, & Policies', /policy/i],
  ] as const) {
    await reader.press(row)
    await reader.sees(content)
    reader.back()
  }

  await reader.press('App Settings')
  await reader.hasNotifications(true)
  // Withdraws the phone's permission while the app is running. The settings must notice this and
  // offer the button that is pressed next.
  reader.allowNotifications(false)
  await reader.press('TURN ON NOTIFICATIONS')
  await reader.hasNotifications(true)
  await reader.press('Notification On')
  await reader.hasNotifications(false)
  await reader.sees('Notification Off')
})

test('the consent form opens over the app, its answers keep notifications, and Back closes it', async ({
  reader,
  services,
}) => {
  await services.flags({ ffEnableKetch: true })
  await reader.press('Me')
  await reader.press('Your Privacy Choices')
  await reader.sees('consent-form')
  // Refuses, then agrees, since either answer could affect notifications. They are checked once
  // the form is closed.
  for (const analytics of [false, true])
    await reader.postMessage('consent-form', { event: 'consent', consent: { purposes: { analytics } } })
  reader.back()
  await reader.misses('consent-form')
  await reader.hasNotifications(true)
  // Proves that the app under the form reacts to presses again.
  await reader.press('App Settings')
})
