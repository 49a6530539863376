import { useIsFocused } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { usePrompt } from '@/components/kit/prompts'
import { selectLDNotificationReprompt, selectPushOptInCardEnabled } from '@/config'
import { fetchAppLaunchCountFromLocalStorage } from '@/data/app'
import { useAppSelector } from '@/data/hooks'
import { selectNotificationSettings } from '@/data/notifications'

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
  const isFocused = useIsFocused()

  const isDue =
    isFocused &&
    isSwitchedOn &&
    !OSPermissions &&
    hasRequestedPermissions &&
    launchCount !== undefined &&
    launchCount > 1 &&
    optInCardDismissedCount < limit &&
    (optInCardDismissedCount === 0 || launchCount - optInCardDismissedAt === interval - 1)

  return usePrompt('invitation', isDue, delay)
}
