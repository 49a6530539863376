import type { Page } from '@playwright/test'

/** Button of a bottom tab. The icon inside the button has the same test id, so use the first match. */
export const bottomTab = (page: Page, name: string) => page.getByTestId(`${name}ScreenNavBtn`).first()
