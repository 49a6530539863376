import type { Page } from '@playwright/test'

/** Button of a bottom tab. Its icon has the same test id, so only the first match counts. */
export const bottomTab = (page: Page, name: string) => page.getByTestId(`${name}ScreenNavBtn`).first()
