import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { useIsScreenCovered } from '@/components/kit/useIsScreenCovered'
import { selectFfShowVideoShortsTab } from '@/config'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import { setActivePlayerId } from '@/data/video'
import { useVideoShorts } from '@/data/videoShorts'
import { useAppRoute, type SCREENS } from '@/navigation'
import { useVideoShortsAnalytics } from './useVideoShortsAnalytics'
import { useOnboarding } from './useOnboarding'
import { useShownItems } from './useShownItems'
import { VideoShortsScreen } from './VideoShortsScreen'

/** The next page loads when at most this many items are left. */
const ITEMS_AHEAD = 10

export function ConnectedVideoShortsScreen() {
  const dispatch = useAppDispatch()
  const isFocused = useIsFocused()
  const { videoDataWithAds, isLoading, refetch, loadNextPage, loadedAt } = useVideoShorts()
  const { shown, showPage, scrollToNext } = useShownItems(videoDataWithAds, isFocused)
  const onboarding = useOnboarding(isFocused)
  useVideoShortsAnalytics(shown, isFocused, onboarding.isVisible)

  // Runs after each swipe and each reload of the first page. Also retries a next page that failed to load.
  const loadNextPageIfNeeded = useEffectEvent(() => {
    if (shown.visibleIndex >= shown.items.length - ITEMS_AHEAD) void loadNextPage()
  })
  useEffect(() => loadNextPageIfNeeded(), [shown.visibleIndex, loadNextPage, loadedAt])

  // Stop any narration or other video when the video shorts open.
  useEffect(() => {
    if (isFocused) dispatch(setActivePlayerId(''))
  }, [dispatch, isFocused])

  return (
    <VideoShortsScreen
      shown={shown}
      showPage={showPage}
      scrollToNext={scrollToNext}
      isLoading={isLoading}
      retry={refetch}
      isFocused={isFocused}
      isCovered={useIsScreenCovered()}
      onboarding={onboarding}
      hasBackButton={useAppRoute<typeof SCREENS.VIDEO_SHORTS>().params?.backButton === true}
      hasToggle={!useAppSelector(selectFfShowVideoShortsTab)}
    />
  )
}
