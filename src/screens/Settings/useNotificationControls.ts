import { selectPropertyConfigId } from '@/config'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import { requestPermissions, selectNotificationSettings, switchNotifications } from '@/data/notifications'
import { linkToNotificationSettings } from '@/platform/systemSettings'
import { getAnalytics4, PushPermissionEvents4, Screens4 } from '@/services/analytics'

const logChoice = (isAllowed: boolean) =>
  void getAnalytics4().logEvent(
    isAllowed ? PushPermissionEvents4.allow : PushPermissionEvents4.deny,
    { station: selectPropertyConfigId() },
    { content_type: Screens4.pushPermissionSettingsPage },
  )

/**
 * State and actions of the notification settings. While the system allows notifications, the screen shows a switch.
 * Otherwise, it shows a button that opens the system's permission dialog or settings.
 */
export function useNotificationControls() {
  const dispatch = useAppDispatch()
  const { OSPermissions, isEnabled, hasRequestedPermissions } = useAppSelector(selectNotificationSettings)

  async function save(value: boolean) {
    await dispatch(switchNotifications(value))
    logChoice(value)
  }

  async function askSystem() {
    // The system may not show its permission dialog a second time, so open the system's settings instead.
    if (hasRequestedPermissions) {
      logChoice(true)
      linkToNotificationSettings()
    } else logChoice(await dispatch(requestPermissions()))
  }

  return {
    areAllowed: OSPermissions === true,
    areOn: isEnabled,
    save,
    /** If this fails, the button stays visible, so that the reader can press it again. */
    turnOn: () => askSystem().catch(() => {}),
  }
}
