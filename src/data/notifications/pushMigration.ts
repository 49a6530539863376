/*
 * Checks that the migration is due and that the system allows notifications, then shows the
 * prompt, saves the settings and marks the migration as done. Errors are reported and not passed
 * on to the caller.
 */
import { ERRORS } from '@/lib/errors'
import { reportError } from '@/platform/crashReporter'
import { pushSdk } from '@/platform/push'
import { showAirshipNotificationPermissionPrompt } from '@/services/push'
import type { AppDispatch } from '../store'
import { setNotificationSettings } from './notificationActions'
import { endPushMigration, isPushMigrationDue } from './pushMigrationDue'

/** Turns on the new push provider's notifications once, as soon as the system allows notifications. */
export async function runTaboolaToAirshipPushMigrationIfNeeded(dispatch: AppDispatch): Promise<void> {
  try {
    if (!(await isPushMigrationDue())) return
    // Leaves the migration due, so a later call tries again.
    if (!(await pushSdk.getNotificationStatus()).areNotificationsAllowed) return
    await showAirshipNotificationPermissionPrompt()
    await dispatch(setNotificationSettings({ OSPermissions: true, isEnabled: true }))
    // Must stay last: if the prompt throws, the migration remains due.
    await endPushMigration()
  } catch (error) {
    reportError(error, ERRORS.NOTIFICATION_PERMISSION)
  }
}
