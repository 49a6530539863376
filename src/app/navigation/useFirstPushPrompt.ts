import { useEffect } from 'react'
import { selectPropertyConfigId } from '@/config'
import { useAppDispatch } from '@/data/hooks'
import { requestPermissions, shouldShowNativePushPrompt } from '@/data/notifications'
import { getAnalytics4, PushPermissionEvents4, Screens4 } from '@/services/analytics'

/** On the first launch the system asks whether the app may send notifications. */
export function useFirstPushPrompt() {
  const dispatch = useAppDispatch()

  useEffect(() => {
    async function ask() {
      if (!(await shouldShowNativePushPrompt())) return
      const isGranted = await dispatch(requestPermissions())
      await getAnalytics4().logEvent(
        isGranted ? PushPermissionEvents4.allow : PushPermissionEvents4.deny,
        { station: selectPropertyConfigId() },
        { content_type: Screens4.pushPermissionOSPrompt },
      )
    }
    // Without an answer everything stays as it is; the settings offer notifications too.
    ask().catch(() => {})
  }, [dispatch])
}
