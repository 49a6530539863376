import { useEffect, useState } from 'react'
import {
  selectFfShowVideoShortsTab,
  selectLDNotificationReprompt,
  selectPushOptInCardEnabled,
  useFlag,
} from '@/config'
import { fetchAppLaunchCountFromLocalStorage } from '@/data/app'
import { useAppSelector } from '@/data/hooks'
import { selectNotificationSettings } from '@/data/notifications'
import { selectVideoShortsBottomNavTooltipSeen } from '@/data/settings'

/** The number of this launch; none until it has been read. */
function useLaunchCount() {
  const [count, setCount] = useState<number>()
  useEffect(() => {
    // Unread, the reader is left in peace.
    fetchAppLaunchCountFromLocalStorage().then(setCount, () => {})
  }, [])
  return count
}

/**
 * Whether to invite a reader who has turned notifications down: from the second launch on, and after a
 * dismissal once more a number of launches later.
 */
export function useShouldShowOptInCard(): boolean {
  const [{ isSwitchedOn, interval, limit, delay }] = useState(() => ({
    isSwitchedOn: selectPushOptInCardEnabled(),
    ...selectLDNotificationReprompt(),
  }))
  const launchCount = useLaunchCount()
  const { OSPermissions, hasRequestedPermissions, optInCardDismissedCount, optInCardDismissedAt } =
    useAppSelector(selectNotificationSettings)
  // That tab's own hint comes first.
  const hasSeenTabHint = useAppSelector(selectVideoShortsBottomNavTooltipSeen)
  const isHintDue = useFlag(selectFfShowVideoShortsTab) && !hasSeenTabHint

  const isDue =
    isSwitchedOn &&
    !OSPermissions &&
    hasRequestedPermissions &&
    !isHintDue &&
    launchCount !== undefined &&
    launchCount > 1 &&
    optInCardDismissedCount < limit &&
    (optInCardDismissedCount === 0 || launchCount - optInCardDismissedAt === interval - 1)

  const [hasWaited, setHasWaited] = useState(false)
  useEffect(() => {
    if (!isDue) return
    const timer = setTimeout(() => setHasWaited(true), delay)
    return () => {
      clearTimeout(timer)
      setHasWaited(false)
    }
  }, [isDue, delay])

  return isDue && hasWaited
}
