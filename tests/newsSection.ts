import type { Page } from '@playwright/test'

/**
 * Section of the News tab, which has the role of a heading. The document contains several sections at once, so look for
 * cards inside a section.
 */
export const newsSection = (page: Page, title: string) =>
  page.getByRole('heading', { name: title, exact: true })
