/*
 * Signs in twice with the same button: the first time confirms the dialog and waits until the
 * success message has gone, the second time cancels, which must end the busy state and leave no
 * alert.
 */
import { expect, test } from '../fixtures'

test('a reader can sign in with Apple, and can cancel the sign-in', async ({ page }) => {
  await page.goto('/kit/#sign-in buttons')
  const button = page.getByRole('button', { name: 'Continue with Apple' })
  await button.click()
  await page.getByRole('alertdialog').getByRole('button', { name: 'Continue' }).click()
  await expect(page.getByText('Sign In Successful')).toBeVisible()
  await expect(page.getByText('Sign In Successful')).toBeHidden()

  await button.click()
  await page.getByRole('alertdialog').getByRole('button', { name: 'Cancel' }).click()
  await expect(button).toHaveAttribute('aria-busy', 'false')
  await expect(page.getByRole('alert')).toHaveCount(0)
})
