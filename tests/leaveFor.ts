import type { Page } from '@playwright/test'

/** Simulates that the reader uses another app for some minutes. Changes the page's time, but doesn't run its timers. */
export async function leaveFor(page: Page, minutes: number) {
  await page.evaluate(() => window.platform!.send('appState', 'background'))
  await page.clock.setFixedTime((await page.evaluate(() => Date.now())) + minutes * 60_000)
  await page.evaluate(() => window.platform!.send('appState', 'active'))
}
