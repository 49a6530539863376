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
  /** Below a story, no short is in view before the reader has come to them. */
  isInView?: boolean
  clickSection?: string
}

/** Tells analytics what the reader looks at, and takes a swipe past the question for an answer. */
export function useShortsReports(shorts: StoryShorts, { isFocused, isInView = true, clickSection }: Visit) {
  const { items, page, primary } = shorts
  const item = isInView ? primary.item : undefined
  const dispatch = useAppDispatch()
  const [hasBegun, setHasBegun] = useState(isFocused)
  if (isFocused && !hasBegun) setHasBegun(true)
  const isPeekSeen = useAppSelector(selectStoryShortsPeekabooSeen)
  const isStory = item !== undefined && isTeaser(item)
  useShortsViewedOnBackground({ isFocused, storyInView: isStory ? primary.key : undefined })

  const reportView = useEffectEvent(() => {
    const { index } = primary
    if (!hasBegun || !item) return
    sendStoryShortsViewedAnalytics(index + 1, isTeaser(item) ? item.title : '', item.teaserType, clickSection)
    // Who swipes by himself needs no hint.
    if (isStory && index > 0 && !isPeekSeen) void dispatch(setStoryShortsPeekabooSeen(true))
  })
  useEffect(() => reportView(), [hasBegun, isInView, primary.key])

  const { onAskMeLater } = useShortsFeedbackHandlers()
  const hasCard = items.some(isShortsFeedback)
  const isCardInView = item !== undefined && isShortsFeedback(item)
  const isAtCard = page.item !== undefined && isShortsFeedback(page.item)
  /** How far the question has come since it stands in the list. */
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
    // Whoever leaves the shorts has not swiped past.
    if (!isFocused) card.current.isOpen = false
  }, [isFocused])
}
