import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { isShortsFeedback, isTeaser } from '@/data/feeds'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import { selectStoryShortsPeekabooSeen, setStoryShortsPeekabooSeen } from '@/data/settings'
import { sendFeedbackScreenViewedAnalytics, sendStoryShortsViewedAnalytics } from '@/data/shorts'
import { useShortsFeedbackHandlers } from './feedback'
import { useShortsViewedOnBackground } from './peek'
import type { StoryShorts } from './useStoryShorts'

type Visit = {
  isFocused: boolean
  /** Whether any short is visible. Shorts below a story are only visible once the reader has scrolled to them. */
  isInView?: boolean
  clickSection?: string
}

/**
 * Reports the viewed shorts to analytics. If the reader swipes past the feedback card, that counts as the answer "Ask
 * Me Later".
 */
export function useShortsAnalytics(shorts: StoryShorts, { isFocused, isInView = true, clickSection }: Visit) {
  const { items, page, primary } = shorts
  const item = isInView ? primary.item : undefined
  const dispatch = useAppDispatch()
  const [hasStarted, setHasStarted] = useState(isFocused)
  if (isFocused && !hasStarted) setHasStarted(true)
  const isPeekSeen = useAppSelector(selectStoryShortsPeekabooSeen)
  const isStory = item !== undefined && isTeaser(item)
  useShortsViewedOnBackground({ isFocused, storyInView: isStory ? primary.key : undefined })

  const reportView = useEffectEvent(() => {
    const { index } = primary
    if (!hasStarted || !item) return
    sendStoryShortsViewedAnalytics(index + 1, isTeaser(item) ? item.title : '', item.teaserType, clickSection)
    // A reader who swipes on doesn't need the animation that hints at the next page.
    if (isStory && index > 0 && !isPeekSeen) void dispatch(setStoryShortsPeekabooSeen(true))
  })
  useEffect(() => reportView(), [hasStarted, isInView, primary.key])

  const { onAskMeLater } = useShortsFeedbackHandlers()
  const hasCard = items.some(isShortsFeedback)
  const isCardInView = item !== undefined && isShortsFeedback(item)
  const isAtCard = page.item !== undefined && isShortsFeedback(page.item)
  /** `isReported`: the feedback card has been logged as viewed. `isOpen`: the pager is at the feedback card. */
  const card = useRef({ isReported: false, isOpen: false })

  useEffect(() => {
    if (!hasCard) card.current = { isReported: false, isOpen: false }
  }, [hasCard])

  useEffect(() => {
    if (!isCardInView || card.current.isReported) return
    card.current.isReported = true
    sendFeedbackScreenViewedAnalytics()
  }, [isCardInView])

  const leaveCard = useEffectEvent(() => {
    if (card.current.isOpen && hasCard) void onAskMeLater('swipe')
  })
  useEffect(() => {
    if (!isAtCard) leaveCard()
    card.current.isOpen = isAtCard
  }, [isAtCard])

  useEffect(() => {
    // Leaving the shorts doesn't count as swiping past the feedback card.
    if (!isFocused) card.current.isOpen = false
  }, [isFocused])
}
