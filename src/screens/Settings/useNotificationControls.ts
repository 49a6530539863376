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

/** The reader's notifications: once the system allows them there is a switch, before that a way to its settings. */
export function useNotificationControls() {
  const dispatch = useAppDispatch()
  const { OSPermissions, isEnabled, hasRequestedPermissions } = useAppSelector(selectNotificationSettings)

  async function save(value: boolean) {
    await dispatch(switchNotifications(value))
    logChoice(value)
  }

  async function askSystem() {
    // The system asks only once; from then on its settings decide.
    if (hasRequestedPermissions) {
      logChoice(true)
      linkToNotificationSettings()
    } else logChoice(await dispatch(requestPermissions()))
  }

  return {
    areAllowed: OSPermissions === true,
    areOn: isEnabled,
    save,
    /** Without an answer the button stays, to be pressed again. */
    turnOn: () => askSystem().catch(() => {}),
  }
}
