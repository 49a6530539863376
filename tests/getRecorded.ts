import type { Page } from '@playwright/test'

/** Entries of a list in `window.platform.lists`, where the simulated SDKs keep what the app sends them. Oldest first. */
export const getRecorded = <Entry = Record<string, unknown>>(page: Page, list: string) =>
  page.evaluate((name) => (window.platform!.lists[name] ?? []) as Entry[], list)
