/*
 * Tests the message bar and its queue on a clock that stands still unless a test moves it. The
 * buttons of the example request, hide or relocate bars, and the tests then run the clock for a
 * slide or for the two seconds of display. Positions are measured from the lower edge of the
 * window: 76 pixels on a tab, 11 on the settings screen.
 */
import type { Page } from '@playwright/test'
import { expect, test } from '../fixtures'

/**
 * Must equal the real height of the test window, because `marginOf` subtracts from it.
 */
const WINDOW_HEIGHT = 844
const SLIDE = 350
/** The clock runs this much longer than `SLIDE`, because a slide ends with the first frame after its duration. */
const EXTRA_MS = 50

const bar = (page: Page) => page.getByTestId('containingView')
/**
 * The match must be exact: by default "Signed in" would also find "Not signed in", as case and
 * surrounding text are ignored.
 */
const press = (page: Page, text: string) => page.getByText(text, { exact: true }).click()
const slide = (page: Page) => page.clock.runFor(SLIDE + EXTRA_MS)

/** Waits until the visible bar has closed and the next bar has opened. The next bar must show this text. */
async function expectNext(page: Page, text: RegExp) {
  await slide(page)
  await slide(page)
  await expect(bar(page)).toHaveText(text)
}

/**
 * Also proves that the queue is empty, because a waiting bar would be on its way in after this
 * slide.
 */
async function closeLast(page: Page, button: string) {
  await press(page, button)
  await slide(page)
  await expect(bar(page)).toBeHidden()
}

/** Distance between the bar and the lower edge of the window. */
async function marginOf(page: Page) {
  // For example, a bar at y 700 with a height of 68 gives 844 - 700 - 68 = 76. The result is
  // negative while the bar reaches below the window.
  const box = (await bar(page).boundingBox())!
  return Math.round(WINDOW_HEIGHT - box.y - box.height)
}

// The clock is installed before the page loads, so that the page's timers use it. It is paused at
// a time in the future, because it cannot be paused at one that has already passed.
test.beforeEach(async ({ page }) => {
  await page.clock.install()
  await page.goto('/kit/#snack bar')
  await press(page, 'On a tab')
  await page.clock.pauseAt(Date.now() + 60_000)
})

test('a bar slides in above the tab bar, stays for two seconds and slides out', async ({ page }) => {
  await press(page, 'Signed in')
  await page.clock.runFor(SLIDE / 2)
  expect(await marginOf(page)).toBeLessThan(76)
  await page.clock.runFor(SLIDE / 2 + EXTRA_MS)
  expect(await marginOf(page)).toBe(76)

  // By now 400 ms have passed since the press. This step leads to 2300, just before the bar starts
  // to leave at 350 + 2000 = 2350. The next leads to 2650, while it still slides, and the last to
  // 2800, after the end at 2700.
  await page.clock.runFor(2000 - 2 * EXTRA_MS)
  expect(await marginOf(page)).toBe(76)
  await page.clock.runFor(SLIDE)
  await expect(bar(page)).toBeVisible()
  await page.clock.runFor(3 * EXTRA_MS)
  await expect(bar(page)).toBeHidden()
})

test('bars appear one after another, and duplicates only once', async ({ page }) => {
  await press(page, 'Connection error')
  await press(page, 'Connection error')
  await press(page, 'E-mail sent')
  await press(page, 'E-mail sent')
  await slide(page)
  await expect(bar(page)).toHaveText(/ERROR.*NO INTERNET CONNECTION.*SETTINGS/)

  await press(page, 'SETTINGS')
  await expectNext(page, /SUCCESS.*Another email has been sent.*CLOSE/)

  await closeLast(page, 'CLOSE')
})

test('the result of a press appears immediately, and then the replaced bar returns', async ({ page }) => {
  await press(page, 'Connection error')
  await slide(page)
  await press(page, 'Not signed in, at once')
  await expectNext(page, /Sign In Failed/)
  await page.clock.runFor(2000)
  await expectNext(page, /NO INTERNET CONNECTION/)
  await closeLast(page, 'SETTINGS')
})

test('hiding a bar that still waits does not affect the visible bar', async ({ page }) => {
  await press(page, 'Connection error')
  await press(page, 'Not signed in')
  // The clock has not moved since the first press, so the second bar still waits. `closeLast`
  // below shows that it never follows.
  await press(page, 'Hide')
  await expectNext(page, /NO INTERNET CONNECTION/)

  await closeLast(page, 'SETTINGS')
})

test('an error appears again when the retry fails immediately', async ({ page }) => {
  await press(page, 'Loading error')
  await slide(page)
  await press(page, 'RETRY')
  await slide(page)
  await slide(page)
  // The new bar has the same text as the old one, so its position is checked: it must have come
  // fully back.
  expect(await marginOf(page)).toBe(76)
})

test('a bar on a small phone shows its whole message, and slides out completely', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: WINDOW_HEIGHT })
  for (const title of ['Connection error', 'Unknown link', 'Signed in', 'Not signed in', 'E-mail sent']) {
    await press(page, title)
    await slide(page)
    const message = page.getByTestId('printedMessage')
    // The text is enlarged first, and reading the sizes makes the browser lay it out again at
    // once. The message is whole if it does not overflow sideways and stays between the upper and
    // lower edges of the bar.
    const isWhole = await message.evaluate((text) => {
      text.style.fontSize = '24px'
      const bar = text.closest('[data-testid=containingView]')!.getBoundingClientRect()
      const { top, bottom } = text.getBoundingClientRect()
      return text.scrollWidth <= text.clientWidth && top >= bar.top && bottom <= bar.bottom
    })
    expect(isWhole, title).toBe(true)
    await press(page, 'Hide')
    await page.clock.runFor(EXTRA_MS)
    await slide(page)
    await expect(bar(page)).toBeHidden()
  }
})

test('hiding without a visible bar does not affect the next bar', async ({ page }) => {
  await press(page, 'Hide')
  await press(page, 'Connection error')
  await slide(page)
  await slide(page)
  // If the early "Hide" were remembered, it would close this bar and the margin would differ.
  expect(await marginOf(page)).toBe(76)
})

test('the bar moves when the screen changes, but a closing bar keeps closing', async ({ page }) => {
  await press(page, 'Connection error')
  await slide(page)
  await press(page, 'On settings')
  await slide(page)
  expect(await marginOf(page)).toBe(11)

  await press(page, 'Hide')
  // The screen changes halfway through the closing slide. The full slide that follows is more than
  // the remaining half needs.
  await page.clock.runFor(SLIDE / 2)
  await press(page, 'On a tab')
  await slide(page)
  await expect(bar(page)).toBeHidden()
})

test('a touch beside the bar reaches the screen, a touch on the bar does not', async ({ page }) => {
  await press(page, 'E-mail sent')
  await slide(page)
  const box = (await bar(page).boundingBox())!
  await page.mouse.click(box.x - 10, box.y + 10)
  await page.mouse.click(box.x + 10, box.y + 10)
  // A count of 0 would mean that the bar blocks its surroundings, and 2 that touches pass through
  // it.
  await expect(page.getByText('pressed 1 times')).toBeVisible()
})
