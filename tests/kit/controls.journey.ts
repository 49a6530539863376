/*
 * Drives the interactive controls of the gallery with mouse, touch and keyboard, and checks what a
 * user or a screen reader would notice. Each test opens one example through the URL hash, acts on
 * it, and reads the result from roles, focus, computed styles or a line of text that the example
 * prints. Expectations with exact positions depend on the size of the window.
 */
import type { Page } from '@playwright/test'
import { expect, test } from '../fixtures'

/**
 * The name must match an example exactly. For an unknown name the gallery shows all examples, and
 * locators may then find several elements.
 */
const open = (page: Page, example: string) => page.goto(`/kit/#${example}`)

test.describe('search field', () => {
  test.beforeEach(({ page }) => open(page, 'search field'))

  for (const pointer of ['mouse', 'finger']) {
    test(`"Cancel" clears the field when pressed with a ${pointer}, even though the field loses its focus first`, async ({
      page,
    }) => {
      const field = page.getByRole('textbox')
      const cancel = page.getByTestId('Cancel')
      await expect(cancel).toBeHidden()
      await field.fill('ferry')
      // A mouse press moves the focus at `mousedown`, before the click arrives, while a tap starts
      // with touch events. `tap` throws unless the browser context has touch enabled.
      await (pointer === 'mouse' ? cancel.click() : cancel.tap())

      await expect(field).toHaveValue('')
      await expect(field).not.toBeFocused()
      await expect(cancel).toBeHidden()
      // The field is empty by now, yet the example must still show `ferry` as the last edit and no
      // submission.
      await expect(page.getByText('edited "ferry", submitted "undefined"')).toBeVisible()
    })
  }

  test('"Cancel" can be reached with the Tab key', async ({ page }) => {
    await page.getByRole('textbox').fill('ferry')
    // Tab takes the focus off the field. "Cancel" must still be shown at that moment, or the focus
    // would land elsewhere.
    await page.keyboard.press('Tab')
    await expect(page.getByTestId('Cancel')).toBeFocused()
    await page.keyboard.press('Enter')
    await expect(page.getByRole('textbox')).toHaveValue('')
    await expect(page.getByTestId('Cancel')).toBeHidden()
  })

  test('the search key submits the text and leaves the field', async ({ page }) => {
    const field = page.getByPlaceholder('Search')
    await field.click()
    // The locator searches by placeholder again at each use, so this passes once no visible field
    // has the placeholder `Search`. The typing below goes to whatever element has the focus.
    await expect(field).toBeHidden()
    await page.keyboard.type('ferry')
    await page.keyboard.press('Enter')
    await expect(page.getByText('submitted "ferry"')).toBeVisible()
    await expect(page.getByRole('textbox')).not.toBeFocused()
  })
})

test.describe('text fields', () => {
  test('the return key moves to the next field, and an error is announced', async ({ page }) => {
    await open(page, 'text fields')
    const password = page.getByLabel('Password')
    await page.getByLabel('E-mail').tap()
    await page.keyboard.type('ana@mail.example')
    await page.keyboard.press('Enter')
    // `keyboard.type` writes into the focused element, so without this wait the password could end
    // up in the e-mail field.
    await expect(password).toBeFocused()
    await expect(password).toHaveAttribute('type', 'password')
    await page.keyboard.type('secret')
    await page.keyboard.press('Enter')
    await expect(page.getByRole('alert')).toHaveText('This is not the password of ana@mail.example.')
  })

  for (const [example, mode] of [
    ['text fields', 'light'],
    ['text fields', 'dark'],
    ['search field', 'light'],
    ['search field', 'dark'],
  ] as const) {
    test(`the placeholder of "${example}" is readable in ${mode} mode`, async ({ page }) => {
      await page.emulateMedia({ colorScheme: mode })
      await open(page, example)
      const contrast = await page
        .getByRole('textbox')
        .first()
        .evaluate((field) => {
          const { color, opacity } = getComputedStyle(field, '::placeholder')
          // Approximates relative luminance: 0 for black, 1 for white, about 0.22 for `rgb(128,
          // 128, 128)`. `slice` drops an alpha value. The helper is defined in here because
          // Playwright runs the callback inside the page, where variables of the test do not
          // exist.
          const luminance = (rgb: string) =>
            (rgb.match(/[\d.]+/g) ?? [])
              .slice(0, 3)
              .map((part) => (Number(part) / 255) ** 2.2)
              .reduce((sum, part, at) => sum + part * [0.2126, 0.7152, 0.0722][at]!, 0)
          // The parent needs an opaque background of its own. A transparent one computes to
          // `rgba(0, 0, 0, 0)` and would count as black.
          const [text, ground] = [color, getComputedStyle(field.parentElement!).backgroundColor].map(
            luminance,
          )
          // Fades the text toward the ground by both opacities, since the opacity of the field
          // also applies to its placeholder. Black on white at 0.5 gives 1 + (0 - 1) * 0.5 = 0.5.
          const shown =
            ground! + (text! - ground!) * Number(opacity) * Number(getComputedStyle(field).opacity)
          return (Math.max(shown, ground!) + 0.05) / (Math.min(shown, ground!) + 0.05)
        })
      // On white, `rgb(128, 128, 128)` reaches only about 3.9 and fails, while `rgb(102, 102,
      // 102)` passes with about 5.7.
      expect(contrast).toBeGreaterThan(4.5)
    })
  }
})

test('the toggle slides between its labels and reports its position on the screen', async ({ page }) => {
  await open(page, 'toggle')
  // `e` is the horizontal shift in the transform matrix. It changes during the slide, so the
  // expectations poll until it settles.
  const offset = () =>
    page.getByTestId('track').evaluate((track) => new DOMMatrix(getComputedStyle(track).transform).e)
  await expect.poll(offset).toBeCloseTo(-2)
  await expect(page.getByText('toggle at 276, 32')).toBeVisible()

  const toggle = page.getByRole('switch', { name: 'Shorts' }).first()
  await expect(toggle).toBeChecked()
  await toggle.press('Space')
  await expect.poll(offset).toBeCloseTo(-61.26)
  await expect(toggle).not.toBeChecked()
  await toggle.press('Enter')
  await expect(toggle).toBeChecked()
})

test('a tooltip near the edge stays inside the window, wherever its parent lies, until it is dismissed', async ({
  page,
}) => {
  await open(page, 'tooltip at the edge')
  await page.getByText('Show hints').click()
  const edge = async () => {
    const box = (await page.getByTestId('hint').boundingBox())!
    return { right: box.x + box.width, bottom: box.y + box.height }
  }
  // 374 and 828: the tooltip ends 16 points before the right and bottom edges of a window of 390
  // by 844.
  await expect.poll(edge).toEqual({ right: 390 - 16, bottom: 844 - 16 })
  await page.getByText('Dismiss', { exact: true }).click()
  await expect(page.getByTestId('hint')).toBeHidden()
})

test('a dialog covers the app, reports the pressed action, and does not reopen after it was closed', async ({
  page,
}) => {
  await open(page, 'modal canvas')
  const title = page.getByTestId('title')
  await page.getByText('Make visible only').click()
  await expect(title).toBeHidden()

  await page.getByText('Show').click()
  await expect(page.getByTestId('background')).toHaveCSS('height', '844px')
  const dialog = page.getByRole('dialog')
  for (const name of ['Update', 'Not now']) {
    await page.keyboard.press('Tab')
    await expect(dialog.getByRole('button', { name })).toBeFocused()
  }
  // Role queries skip elements that are hidden from assistive technology, so the button behind the
  // open dialog must no longer be exposed to it.
  await expect(page.getByRole('button', { name: 'Show' })).toHaveCount(0)
  await page.getByText('Update', { exact: true }).click()
  // Pressing "Update" changes the title but leaves the dialog open; only "Not now" closes it.
  await expect(title).toHaveText('STORE')
  await page.getByText('Not now').click()
  await expect(title).toBeHidden()

  // The same press as at the start, but now after the dialog has been shown and closed once.
  await page.getByText('Make visible only').click()
  await expect(title).toBeHidden()
})

test('an overlay receives every touch while it is enabled', async ({ page }) => {
  await open(page, 'pressable overlay')
  // `force` skips the check that the button itself receives the click. With the overlay on top,
  // Playwright would otherwise wait until it times out.
  await page.getByText('Inside', { exact: true }).click({ force: true })
  await expect(page.getByText('inside 0, overlay 1')).toBeVisible()
  await expect(page.getByRole('button')).toHaveCount(1)
  await page.getByRole('button', { name: 'Open the map' }).press('Enter')
  await expect(page.getByText('inside 0, overlay 2')).toBeVisible()
  // Only the hash changes, so the page does not reload. The gallery remounts the example, and both
  // counts start at 0 again.
  await open(page, 'pressable overlay, off')
  await page.getByText('Inside', { exact: true }).click()
  await expect(page.getByText('inside 1, overlay 0')).toBeVisible()
})

test('a switch reports its new value', async ({ page }) => {
  await open(page, 'switches')
  const element = page.getByTestId('weather/switch-element').getByRole('switch')
  await expect(element).toBeChecked()
  await element.click()
  await expect(element).not.toBeChecked()
})

// These sizes lie on the borders. The shorter side decides: 600 makes a tablet, 599 a phone even
// when the window is 1000 wide. A square window counts as portrait.
for (const { width, height, expected } of [
  { width: 600, height: 900, expected: 'tablet, portrait' },
  { width: 1000, height: 599, expected: 'phone, landscape' },
  { width: 700, height: 700, expected: 'tablet, portrait' },
]) {
  test(`a window of ${width} by ${height} counts as "${expected}"`, async ({ page }) => {
    await page.setViewportSize({ width, height })
    await open(page, 'device info')
    await expect(page.getByText(expected)).toBeVisible()
  })
}
