import type { Page } from '@playwright/test'

/** Parameters of all analytics events with this name, oldest first. */
export const getAnalyticsEvents = (page: Page, name: string) =>
  page.evaluate(
    (wanted) =>
      (window.platform!.lists.analytics as { event: string; params: Record<string, string> }[])
        .filter(({ event }) => event === wanted)
        .map(({ params }) => params),
    name,
  )
