import { useNavigationState, useRoute } from '@react-navigation/native'
import { useCallback, useEffect, useEffectEvent, useState } from 'react'
import type { FeedItem } from '@/data/videoShorts'
import { useAppNavigation } from '@/navigation'
import { adoptNewContent, updateShown, leaveAd, NOTHING_SHOWN, skipAd, showItem } from './shownItems'

/** Returns the items that the pager shows, and functions that move to another item. */
export function useShownItems(latest: FeedItem[], isFocused: boolean) {
  const navigation = useAppNavigation()
  const [shown, setShown] = useState(NOTHING_SHOWN)
  const { key } = useRoute()
  // This tab stays open below a screen that covers all tabs, such as the story of a notification.
  const isOpen = useNavigationState(({ routes, index }) => routes[index]?.key === key)
  const next = updateShown(isFocused ? shown : leaveAd(shown), latest, isOpen)
  if (next !== shown) setShown(next)

  // Runs after each navigation in this screen's navigator. If this screen is focused now, the reader has returned to it
  // or pressed its tab again.
  const handleNavigation = useEffectEvent(() => {
    const isSameScreen = navigation.isFocused()
    if (isSameScreen) setShown((now) => adoptNewContent(now, latest))
  })
  useEffect(() => navigation.addListener('state', () => handleNavigation()), [navigation])

  const showPage = useCallback((index: number) => setShown((now) => showItem(now, index)), [])
  const scrollToNext = useCallback(() => setShown(skipAd), [])
  return { shown, showPage, scrollToNext }
}
