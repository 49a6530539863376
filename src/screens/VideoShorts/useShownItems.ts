import { useCallback, useEffect, useEffectEvent, useState } from 'react'
import type { FeedItem } from '@/data/videoShorts'
import { useAppNavigation } from '@/navigation'
import { adoptNewContent, updateShown, leaveAd, NOTHING_SHOWN, skipAd, showItem } from './shownItems'

/** Returns the items that the pager shows, and functions that move to another item. */
export function useShownItems(latest: FeedItem[], isFocused: boolean) {
  const navigation = useAppNavigation()
  const [shown, setShown] = useState(NOTHING_SHOWN)
  const next = updateShown(isFocused ? shown : leaveAd(shown), latest, isFocused)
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
