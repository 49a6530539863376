/*
 * Fills in the sign-in form and returns once 'Edit Profile' is visible, so that callers can
 * continue as a signed-in reader.
 */
import { expect, type Page } from '@playwright/test'

/** Signs a reader in from the Me tab. */
export async function signIn(page: Page, email = 'robin.hale@reader.example') {
  await page.getByRole('button', { name: 'Sign In or Create Account' }).click()
  await page.getByLabel('E-mail address').fill(email)
  await page.getByRole('button', { name: 'Continue', exact: true }).click()
  await expect(page.getByText('Edit Profile')).toBeVisible()
}
