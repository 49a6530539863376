import { useCallback, useEffect, useEffectEvent, useState } from 'react'
import type { FeedItem } from '@/data/videoShorts'
import { useAppNavigation } from '@/navigation'
import { adoptNewContent, updateShown, leaveAd, NOTHING_SHOWN, skipAd, showItem } from './shownItems'
import { useRecentReturn } from './useRecentReturn'

/** Returns the items that the pager shows, and functions that move to another item. */
export function useShownItems(latest: FeedItem[], isFocused: boolean) {
  const navigation = useAppNavigation()
  const [shown, setShown] = useState(NOTHING_SHOWN)
  const { isRecent, endReturn } = useRecentReturn()
  // The latest list only loads when the reader is back in the app, so it replaces the list that they already see.
  const current = isRecent ? adoptNewContent(shown, latest) : shown
  const next = updateShown(isFocused ? current : leaveAd(current), latest, isFocused)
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
  return { shown, showPage, scrollToNext, keepList: endReturn }
}
