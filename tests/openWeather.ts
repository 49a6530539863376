import type { Page } from '@playwright/test'
import { bottomTab } from './bottomTab'

/**
 * Opens the Weather tab with the values of `stored` in `localStorage`. By default, the tip about other locations is
 * hidden.
 */
export async function openWeather(page: Page, stored: Record<string, unknown> = {}) {
  await page.addInitScript(
    (values) => {
      for (const [key, value] of Object.entries(values)) localStorage[key] ??= JSON.stringify(value)
    },
    { SEARCH_TIP: true, ...stored },
  )
  await page.goto('/')
  await bottomTab(page, 'Weather').tap()
}
