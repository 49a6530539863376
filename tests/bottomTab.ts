import type { Page } from '@playwright/test'

/** The button of a tab, whose icon has the same test id. */
export const bottomTab = (page: Page, name: string) => page.getByTestId(`${name}ScreenNavBtn`).first()
