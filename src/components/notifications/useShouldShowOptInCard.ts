import { useIsFocused } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { usePrompt } from '@/components/kit/prompts'
import { selectLDNotificationReprompt, selectPushOptInCardEnabled } from '@/config'
import { fetchAppLaunchCountFromLocalStorage } from '@/data/app'
import { useAppSelector } from '@/data/hooks'
import { selectNotificationSettings } from '@/data/notifications'

/** Number of app launches, including the current one. Undefined until it has been read. */
function useLaunchCount() {
  const [count, setCount] = useState<number>()
  useEffect(() => {
    // If the count can't be read, the card isn't shown.
    fetchAppLaunchCountFromLocalStorage().then(setCount, () => {})
  }, [])
  return count
}

/**
 * Whether to show the card that asks the reader to turn on notifications. Only for readers who have declined them.
 * The card appears in each launch except the first, until the reader dismisses it. After a dismissal, the card appears
 * in only one more launch, `interval - 1` launches later. After `limit` dismissals, it never appears again.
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
