import { useEffect, useRef, useState } from 'react'
import { usePrompt } from '@/components/kit/prompts'
import { selectPropertyConfigId } from '@/config'
import { useAppDispatch } from '@/data/hooks'
import { requestPermissions, shouldShowNativePushPrompt } from '@/data/notifications'
import { getAnalytics4, PushPermissionEvents4, Screens4 } from '@/services/analytics'

/** On the first launch the system asks whether the app may send notifications. */
export function useFirstPushPrompt() {
  const dispatch = useAppDispatch()
  const [isDue, setIsDue] = useState(false)
  const hasAsked = useRef(false)
  const isTurn = usePrompt('pushQuestion', isDue)

  useEffect(() => {
    // The settings offer notifications too.
    shouldShowNativePushPrompt().then(setIsDue, () => {})
  }, [])

  useEffect(() => {
    async function ask() {
      const isGranted = await dispatch(requestPermissions())
      await getAnalytics4().logEvent(
        isGranted ? PushPermissionEvents4.allow : PushPermissionEvents4.deny,
        { station: selectPropertyConfigId() },
        { content_type: Screens4.pushPermissionOSPrompt },
      )
    }
    if (!isTurn || hasAsked.current) return
    hasAsked.current = true
    // Without an answer everything stays as it is.
    ask()
      .catch(() => {})
      .finally(() => setIsDue(false))
  }, [dispatch, isTurn])
}
