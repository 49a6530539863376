/*
 * Plays a reader's dealings with the consent form against the local server: answering, changing
 * the answer, and recovering from a form that loads late or not at all. Faults are set before
 * `page.goto`, so that the first load already meets them. Events sent through `window.platform`
 * stand for the phone, and the analytics list shows which answer the app has passed on.
 */
import type { Page } from '@playwright/test'
import { expectPlaying, getPlayback } from './playback'
import { bottomTab } from './bottomTab'
import { expect, test } from './fixtures'

/**
 * The form is in an iframe. The locator is resolved again at each use, so it also works after a
 * reload or a reopening.
 */
const form = (page: Page) => page.getByTestId('consent-form').contentFrame().getByRole('dialog')
const button = (page: Page, name: string) => form(page).getByRole('button', { name })
const privacyChoices = (page: Page) => page.getByRole('button', { name: 'Your Privacy Choices' })

/** Latest consent that the app has passed to analytics. Undefined until the app passes one. */
const getConsent = (page: Page) =>
  page.evaluate(() => {
    // The list can be missing at first, and some entries carry no consent. With entries [consent
    // A, event, consent B], the result is B.
    const entries = (window.platform!.lists.analytics ?? []) as { consent?: Record<string, boolean> }[]
    return entries.findLast(({ consent }) => consent)?.consent
  })

test('a reader is asked for consent once, and can change the answer', async ({ page, services }) => {
  await services.flags({ ffEnableKetch: true })
  await page.goto('/')
  await form(page).getByLabel('Analytics').check()
  await button(page, 'Save my choices').click()
  await expect.poll(() => getConsent(page)).toMatchObject({ analytics_storage: true, ad_storage: false })
  // After the form has closed, the keyboard scrolls the news again.
  const news = page.getByTestId('Newsfeed/feed-list').first()
  // Repeats the key press too, because one pressed while the form is still closing may not reach
  // the news.
  await expect(async () => {
    await page.keyboard.press('PageDown')
    expect(await news.evaluate(({ scrollTop }) => scrollTop)).toBeGreaterThan(0)
  }).toPass()

  await page.reload()
  // Nobody touches the form after the reload, so this consent must come from the saved answer.
  await expect.poll(() => getConsent(page)).toMatchObject({ analytics_storage: true, ad_storage: false })
  await bottomTab(page, 'Me').click()
  await privacyChoices(page).click()
  await expect(form(page).getByLabel('Analytics')).toBeChecked()
  await button(page, 'Reject all').click()
  await expect.poll(() => getConsent(page)).toMatchObject({ analytics_storage: false })

  // Escape closes only the form, not the screen below it.
  await page.getByRole('button', { name: 'Legal, Copyright, & Policies' }).click()
  await privacyChoices(page).click()
  // Wait for the form. An earlier Escape would act on the screen below instead.
  await expect(form(page)).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(page.getByRole('heading', { name: /legal/i })).toBeVisible()

  // The form closes when a notification opens a screen.
  await privacyChoices(page).click()
  await expect(form(page)).toBeVisible()
  await page.evaluate(() => window.platform!.send('pushOpened', { extras: { notificationUrl: '/weather' } }))
  await expect(bottomTab(page, 'Weather')).toHaveAttribute('aria-selected', 'true')
  await expect(form(page)).toBeHidden()
})

test('the permission dialog for notifications waits for the consent form, even if the form loads late', async ({
  page,
  services,
}) => {
  // The `context` fixture stores that permission was already requested, which would suppress the
  // dialog. Init scripts also run in iframes, hence the check for `top`.
  await page.addInitScript(() => window === top && localStorage.removeItem('@notifications'))
  await services.flags({ ffEnableKetch: true })
  await services.faults({ path: '/boot.js', delayMs: 5000 })
  await page.goto('/')
  await expect(form(page)).toBeVisible()
  const systemQuestion = page.getByRole('alertdialog')
  // Checked only once the form is visible: a dialog that had not waited would be open by now.
  await expect(systemQuestion).toBeHidden()
  await button(page, 'Reject all').click()
  await expect(systemQuestion).toBeVisible()
})

test('a consent form that failed to load appears when the reader returns, and pauses the clips below', async ({
  page,
  services,
}) => {
  await services.flags({ ffEnableKetch: true })
  await services.faults({ path: '/boot.js', status: 500 })
  await page.goto('/')
  await bottomTab(page, 'Clips').tap()
  await page.getByTestId('ShortsOnboardOverlayButton').tap()
  const clip = page.getByTestId('ShortsYoutubeEmbedWebView').first().contentFrame().locator('body')
  // Without proof that the clip was playing, the paused state at the end would mean nothing.
  await expectPlaying(clip)
  await services.clearFaults()
  await page.evaluate(() => {
    window.platform!.send('appState', 'background')
    window.platform!.send('appState', 'active')
  })
  await expect(form(page)).toBeVisible()
  // If the form did not pause the clip, the clip would play on during this second.
  await page.waitForTimeout(1000)
  expect(await getPlayback(clip)).toMatchObject({ isPaused: true })
})

test('a consent form that fails to load can be retried', async ({ page, services }) => {
  await services.flags({ ffEnableKetch: true })
  await services.faults({ path: '/boot.js', status: 500 })
  await page.goto('/')
  await bottomTab(page, 'Me').click()
  await privacyChoices(page).click()
  const retry = page.getByRole('alert').getByRole('button', { name: 'RETRY' })
  await expect(retry).toBeVisible()
  // Clear the fault before the click, or the retry would fail as well.
  await services.clearFaults()
  await retry.click()
  await expect(form(page)).toBeVisible()
  await expect(retry).toBeHidden()
})
