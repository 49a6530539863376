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

/** As soon as the news show, the system asks whether the app may send notifications. */
export function useFirstPushPrompt() {
  const dispatch = useAppDispatch()
  const wasAsked = useAppSelector(selectHasRequestedPermissions)
  const hasBegun = useRef(false)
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
    if (!isTurn || hasBegun.current) return
    hasBegun.current = true
    // Without an answer, the next start asks again.
    ask()
      .catch(() => {})
      .finally(() => setIsOver(true))
  }, [dispatch, isTurn])
}
