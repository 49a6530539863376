import { useEffect, useRef, useState } from 'react'
import { usePrompt } from '@/components/kit/prompts'
import { selectPropertyConfigId } from '@/config'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import {
  requestPermissions,
  selectHasRequestedPermissions,
  shouldShowNativePushPrompt,
} from '@/data/notifications'
import { getAnalytics4, PushPermissionEvents4, Screens4 } from '@/services/analytics'

/** Shows the system's permission dialog for notifications as soon as the news is visible. */
export function useFirstPushPrompt() {
  const dispatch = useAppDispatch()
  const wasAsked = useAppSelector(selectHasRequestedPermissions)
  const hasStarted = useRef(false)
  const [isOver, setIsOver] = useState(false)
  const isTurn = usePrompt('pushQuestion', !wasAsked && !isOver, 0)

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
    if (!isTurn || hasStarted.current) return
    hasStarted.current = true
    // If this fails or the reader does not answer, the app asks again at its next start.
    ask()
      .catch(() => {})
      .finally(() => setIsOver(true))
  }, [dispatch, isTurn])
}
