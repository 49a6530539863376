import type { Page } from '@playwright/test'
import { expect, test } from '../fixtures'

const open = (page: Page, example: string) => page.goto(`/kit/#${example}`)

test.describe('search field', () => {
  test.beforeEach(({ page }) => open(page, 'search field'))

  for (const pointer of ['mouse', 'finger']) {
    test(`"Cancel" counts although the field loses its focus, with a ${pointer}`, async ({ page }) => {
      const field = page.getByRole('textbox')
      const cancel = page.getByTestId('Cancel')
      await expect(cancel).toBeHidden()
      await field.fill('ferry')
      await (pointer === 'mouse' ? cancel.click() : cancel.tap())

      await expect(field).toHaveValue('')
      await expect(field).not.toBeFocused()
      await expect(cancel).toBeHidden()
      await expect(page.getByText('edited "ferry", submitted "undefined"')).toBeVisible()
    })
  }

  test('the search key hands the text over and ends the search', async ({ page }) => {
    const field = page.getByPlaceholder('Search')
    await field.click()
    await expect(field).toBeHidden()
    await page.keyboard.type('ferry')
    await page.keyboard.press('Enter')
    await expect(page.getByText('submitted "ferry"')).toBeVisible()
    await expect(page.getByRole('textbox')).not.toBeFocused()
  })
})

test('the toggle slides between its labels and tells where it stands', async ({ page }) => {
  await open(page, 'toggle')
  const offset = () =>
    page.getByTestId('track').evaluate((track) => new DOMMatrix(getComputedStyle(track).transform).e)
  await expect.poll(offset).toBeCloseTo(-2)
  await expect(page.getByText('toggle at 276, 32')).toBeVisible()

  await page.getByRole('switch').first().click()
  await expect.poll(offset).toBeCloseTo(-61.26)
})

test('a tooltip near the edge stays inside the window until it is dismissed', async ({ page }) => {
  await open(page, 'tooltip at the edge')
  const edge = async () => {
    const box = (await page.getByTestId('hint').boundingBox())!
    return { right: box.x + box.width, bottom: box.y + box.height }
  }
  await expect.poll(edge).toEqual({ right: 390 - 16, bottom: 844 - 16 })
  await page.getByText('Dismiss', { exact: true }).click()
  await expect(page.getByText('Dismissed')).toBeVisible()
})

test('a dialog covers the app, hands back the pressed action and closes for good', async ({ page }) => {
  await open(page, 'modal canvas')
  const title = page.getByTestId('title')
  await page.getByText('Make visible only').click()
  await expect(title).toBeHidden()

  await page.getByText('Show').click()
  await expect(page.getByTestId('background')).toHaveCSS('height', '844px')
  await page.getByText('Update', { exact: true }).click()
  await expect(title).toHaveText('STORE')
  await page.getByText('Not now').click()
  await expect(title).toBeHidden()

  await page.getByText('Make visible only').click()
  await expect(title).toBeHidden()
})

test('an overlay takes every touch while it is on', async ({ page }) => {
  await open(page, 'pressable overlay')
  await page.getByText('Inside', { exact: true }).click({ force: true })
  await expect(page.getByText('inside 0, overlay 1')).toBeVisible()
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

for (const { width, height, expected } of [
  { width: 600, height: 900, expected: 'tablet, portrait' },
  { width: 1000, height: 599, expected: 'phone, landscape' },
  { width: 700, height: 700, expected: 'tablet, portrait' },
]) {
  test(`a window of ${width} by ${height} is that of a ${expected}`, async ({ page }) => {
    await page.setViewportSize({ width, height })
    await open(page, 'device info')
    await expect(page.getByText(expected)).toBeVisible()
  })
}
