import type { Page } from '@playwright/test'

/** What the analytics have been told under a name, oldest first. */
export const eventsOf = (page: Page, name: string) =>
  page.evaluate(
    (wanted) =>
      (window.platform!.lists.analytics as { event: string; params: Record<string, string> }[])
        .filter(({ event }) => event === wanted)
        .map(({ params }) => params),
    name,
  )
