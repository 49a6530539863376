/*
 * Feeds one `EngagementRecord`, kept for the lifetime of the screen, with the videos and the
 * onboarding seen during a visit. A visit lasts while the app is active and the screen is focused.
 */
import { useEffect, useState } from 'react'
import { useIsAppActive } from '@/components/kit/useIsAppActive'
import { VideoShortsType } from '@/data/videoShorts'
import { appState } from '@/platform/appState'
import { DimensionValues, EngagementRecord } from './EngagementRecord'
import type { Shown } from './shownItems'

/** Reports each visit to the video shorts once, when the reader opens another screen or leaves the app. */
export function useVideoShortsAnalytics(shown: Shown, isFocused: boolean, isOnboarding: boolean) {
  const { items, visibleIndex, edition } = shown
  const [record] = useState(() => new EngagementRecord())
  const isVisiting = useIsAppActive() && isFocused
  const isVideo = items[visibleIndex]?.type === VideoShortsType.VIDEO

  // The cleanup runs as the visit ends. If the app is still active then, the reader has moved to
  // another screen.
  useEffect(() => {
    if (!isVisiting) return
    const { CLOSE, NAVIGATE } = DimensionValues
    return () => record.sendAnalytics(appState.current() === 'active' ? NAVIGATE : CLOSE)
  }, [record, isVisiting])

  // Must stay above the video effect: on a new edition both run, in this order, so the visible
  // video is tracked after the reset.
  useEffect(() => record.reset(), [record, edition])

  useEffect(() => {
    if (isVisiting && isVideo) record.trackVideoSeen(visibleIndex)
  }, [record, isVisiting, isVideo, edition, visibleIndex])

  useEffect(() => {
    if (isVisiting && isOnboarding) record.trackOnboarding()
  }, [record, isVisiting, isOnboarding])
}
