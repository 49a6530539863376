import { selectPropertyConfigId } from '@/config'
import { ERRORS } from '@/lib/errors'
import { reportError } from '@/platform/crashReporter'
import { pushSdk } from '@/platform/push'
import { showAirshipNotificationPermissionPrompt } from '@/services/push'
import type { AppDispatch } from '../store'
import { stored } from '../stored'
import { setNotificationSettings } from './notificationActions'

/** The stations whose pushes came from another provider before. */
const MIGRATING_STATIONS = ['KQJX', 'KVQX', 'KWZQ', 'KPAL']

/** Once the system allows notifications, switches those of the new provider on, a single time. */
export async function runTaboolaToAirshipPushMigrationIfNeeded(dispatch: AppDispatch): Promise<void> {
  if (!MIGRATING_STATIONS.includes(selectPropertyConfigId())) return
  try {
    if (await stored.TABOOLA_TO_AIRSHIP_PUSH_MIGRATION.get()) return
    if (!(await pushSdk.getNotificationStatus()).areNotificationsAllowed) return
    await showAirshipNotificationPermissionPrompt()
    await dispatch(setNotificationSettings({ OSPermissions: true, isEnabled: true }))
    await stored.TABOOLA_TO_AIRSHIP_PUSH_MIGRATION.set(true)
  } catch (error) {
    reportError(error, ERRORS.NOTIFICATION_PERMISSION)
  }
}
