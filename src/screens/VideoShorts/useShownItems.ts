import { useCallback, useEffect, useEffectEvent, useState } from 'react'
import type { FeedItem } from '@/data/videoShorts'
import { useAppNavigation } from '@/navigation'
import { adoptNewContent, followLatest, leaveAd, NOTHING_SHOWN, passOn, showItem } from './shownItems'

/** What the pager shows of the latest items, and how to move in it. */
export function useShownItems(latest: FeedItem[], isFocused: boolean) {
  const navigation = useAppNavigation()
  const [shown, setShown] = useState(NOTHING_SHOWN)
  const next = followLatest(isFocused ? shown : leaveAd(shown), latest, isFocused)
  if (next !== shown) setShown(next)

  const renew = useEffectEvent(() => {
    // True as well when the reader presses the tab in which the clips already are.
    const isSameScreen = navigation.isFocused()
    if (isSameScreen) setShown((now) => adoptNewContent(now, latest))
  })
  useEffect(() => navigation.addListener('state', () => renew()), [navigation])

  const showPage = useCallback((index: number) => setShown((now) => showItem(now, index)), [])
  const scrollToNext = useCallback(() => setShown(passOn), [])
  return { shown, showPage, scrollToNext }
}
