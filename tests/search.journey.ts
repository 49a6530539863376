/*
 * Drives the search in the menu and checks both what the reader sees and which requests reach the
 * service. Faults set through `services` delay, drop or replace responses, so that the moments
 * between a search and its answer can be observed. The request log then proves whether a result
 * came from the service or was already in the app.
 */
import type { Page } from '@playwright/test'
import { expect, test } from './fixtures'
import { leaveFor } from './leaveFor'
import { waitUntilStill } from './waitUntilStill'

const field = (page: Page) => page.getByTestId('searchField').last().getByRole('textbox')

/**
 * `onFocus` runs after the tap and before the typing. Callers use it to scroll the old results
 * away at that moment; the focus check afterwards shows that scrolling did not take the focus from
 * the field.
 */
async function search(page: Page, term: string, onFocus = async () => {}) {
  await field(page).tap()
  await onFocus()
  await expect(field(page)).toBeFocused()
  await field(page).pressSequentially(term)
  await field(page).press('Enter')
}

test('results stay until other results, "nothing found" or an error replaces them, and are requested only once', async ({
  page,
  services,
}) => {
  await page.goto('/')
  await page.getByRole('button', { name: 'Menu' }).tap()
  await search(page, 'ferry')
  const results = page.getByTestId('has-results-search')
  await expect(results).toContainText(/ferry/i)
  const heading = results.getByRole('heading', { name: 'Search Result' })
  await expect(heading).toBeInViewport({ ratio: 1 })

  // The wheel scrolls whatever lies under the mouse, so the pointer has to be over the results
  // first.
  await results.hover()
  await page.mouse.wheel(0, 2000)
  await expect(heading).not.toBeInViewport()
  // The same term again brings the heading back into view without a new request: the log at the
  // end holds `ferry` once.
  await search(page, 'ferry')
  await expect(heading).toBeInViewport({ ratio: 1 })

  // The delay of one second leaves time to see the old results while the answer for `hockey` is
  // pending. `times: 1` lets later searches answer at normal speed.
  await services.faults({ path: '/search/', delayMs: 1000, times: 1 })
  await results.hover()
  await search(page, 'hockey', async () => {
    await page.mouse.wheel(0, 2000)
    await expect(heading).not.toBeInViewport()
  })
  // Two requests so far, `ferry` and `hockey`, although three searches were made.
  await expect.poll(async () => (await services.requests('/search/')).length).toBe(2)
  await expect(results).toContainText(/ferry/i)
  await expect(results).toContainText('Seals')
  await expect(heading).toBeInViewport({ ratio: 1 })

  await results.hover()
  await search(page, 'ferry', async () => {
    await page.mouse.wheel(0, 2000)
    await expect(heading).not.toBeInViewport()
  })
  await expect(results).not.toContainText('Seals')
  await expect(heading).toBeInViewport({ ratio: 1 })

  await search(page, 'xylophone quartet')
  await expect(page.getByTestId('has-no-results-search')).toBeVisible()
  await expect(results).toBeHidden()

  // Without `times` the fault lasts until `clearFaults`, so the error screen stays until the
  // retry, which accounts for the second `soccer` in the log.
  await services.faults({ path: '/search/', status: 500 })
  await search(page, 'soccer')
  await expect(page.getByTestId('search-error-screen')).toBeVisible()
  await services.clearFaults()
  await page.getByTestId('retry-button').tap()
  await expect(results).toContainText('Tides')

  // The app sends one request per search term, not per letter, and one for the retry.
  expect((await services.requests('/search/')).map(({ query }) => query.find)).toEqual([
    'ferry',
    'hockey',
    'xylophone quartet',
    'soccer',
    'soccer',
  ])
  await page.keyboard.press('Escape')
  await expect(results).toBeHidden()
  await expect(field(page)).toHaveValue('soccer')
})

test('old results reload in place when the reader returns, or later if there is no network', async ({
  page,
  services,
}) => {
  await page.goto('/')
  await page.getByRole('button', { name: 'Menu' }).tap()
  await search(page, 'ferry')
  const results = page.getByTestId('has-results-search')
  const story = results.getByText('Ferry Tamsin back in service')
  const newStory = results.getByText('Ferry adds a night trip')
  await results.hover()
  await page.mouse.wheel(0, 500)
  await expect(story).toBeInViewport()
  await waitUntilStill(story)
  // Measured only once scrolling has stopped; a position taken in motion could not match the one
  // after the reload.
  const place = await story.boundingBox()

  await services.addStory({ title: 'Ferry adds a night trip' })
  await services.faults({ path: '.', drop: true })
  await leaveFor(page, 6)
  // A lower limit, not an exact count, because dropped requests may be repeated.
  await expect.poll(async () => (await services.requests('/search/')).length).toBeGreaterThan(1)
  await expect(story).toBeInViewport()
  await services.clearFaults()
  // Being attached is enough, since the new story may lie outside the visible part of the list.
  await expect(newStory).toBeAttached()
  await expect.poll(() => story.boundingBox()).toEqual(place)
})

test('a search without a network is repeated when the network returns', async ({ page, services }) => {
  await page.goto('/')
  await page.getByRole('button', { name: 'Menu' }).tap()
  // The network fails only after the app has loaded, so the search is what meets the failure.
  // Nobody taps the retry button afterwards.
  await services.faults({ path: '.', drop: true })
  await search(page, 'ferry')
  await expect(page.getByTestId('search-error-screen')).toBeVisible()
  await services.clearFaults()
  await expect(page.getByTestId('has-results-search')).toContainText(/ferry/i)
})

test('a search result opens its story, or the section of its link if it has no story', async ({
  page,
  services,
}) => {
  const result = (title: string, storyUuid: string, url: string) => ({ uuid: title, title, storyUuid, url })
  const data = [
    result('Seal spotted', 'seal', '/news/local/seal'),
    result('All local news', ' ', '/news/local'),
  ]
  await services.faults({ path: '/search/', body: JSON.stringify({ success: true, data }) })
  await page.goto('/')
  await page.getByRole('button', { name: 'Menu' }).tap()
  await search(page, 'seal')

  const results = page.getByTestId('has-results-search')
  await results.getByText('Seal spotted').tap()
  await expect(results).toBeHidden()
  // Escape leaves the story and brings the results back, so that the second one can be tapped.
  await page.keyboard.press('Escape')
  await results.getByText('All local news').tap()
  await expect(page.getByRole('tab', { name: 'Local', exact: true })).toHaveAttribute('aria-selected', 'true')
})
