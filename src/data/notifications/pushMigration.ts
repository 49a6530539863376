import { selectPropertyConfigId } from '@/config'
import { ERRORS } from '@/lib/errors'
import { reportError } from '@/platform/crashReporter'
import { LocalStorageWrapper } from '@/platform/keyValueStore'
import { pushSdk } from '@/platform/push'
import { showAirshipNotificationPermissionPrompt } from '@/services/push'
import type { AppDispatch } from '../store'
import { setNotificationSettings } from './notificationActions'

export const TABOOLA_TO_AIRSHIP_PUSH_MIGRATION_LS_KEY = 'taboolaToAirshipPushMigrationV1'

/** The stations whose pushes came from another provider before. */
const MIGRATING_STATIONS = ['KQJX', 'KVQX', 'KWZQ', 'KPAL']

/** Once the system allows notifications, switches those of the new provider on, a single time. */
export async function runTaboolaToAirshipPushMigrationIfNeeded(dispatch: AppDispatch): Promise<void> {
  if (!MIGRATING_STATIONS.includes(selectPropertyConfigId())) return
  try {
    if ((await LocalStorageWrapper.get(TABOOLA_TO_AIRSHIP_PUSH_MIGRATION_LS_KEY)) === true) return
    if (!(await pushSdk.getNotificationStatus()).areNotificationsAllowed) return
    await showAirshipNotificationPermissionPrompt()
    await dispatch(setNotificationSettings({ OSPermissions: true, isEnabled: true }))
    await LocalStorageWrapper.set({ [TABOOLA_TO_AIRSHIP_PUSH_MIGRATION_LS_KEY]: true })
  } catch (error) {
    reportError(error, ERRORS.NOTIFICATION_PERMISSION)
  }
}
