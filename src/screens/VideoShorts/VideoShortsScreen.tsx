import { useState } from 'react'
import { ActivityIndicator, Pressable, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { ConnectedErrorScreen } from '@/components/kit/ErrorScreen'
import { IonIcon } from '@/components/kit/icons'
import { Pager } from '@/components/kit/pager'
import { ShortsOnboardOverlay, ShortsToggle } from '@/components/shorts'
import { VideoShortsItem } from '@/components/videoShorts'
import { keyOf, type FeedItem } from '@/data/videoShorts'
import { goBack, SCREENS } from '@/navigation'
import type { Shown } from './shownItems'
import type { useOnboarding } from './useOnboarding'

/**
 * Number of items that load on each side of the visible one, so that a reader who swipes quickly never waits for a
 * video.
 */
const BATCH_OFFSET = 6

type VideoShortsScreenProps = {
  shown: Shown
  showPage: (index: number) => void
  scrollToNext: () => void
  isLoading: boolean
  retry: () => void
  isFocused: boolean
  /** Whether the alerts or another layer cover the video shorts. The visible video then pauses. */
  isCovered: boolean
  onboarding: ReturnType<typeof useOnboarding>
  hasBackButton: boolean
  /** Whether to show the switch that leads back to the classic Watch tab. */
  hasToggle: boolean
}

/** The station's video shorts with ads between them, one on each page. The reader swipes up for the next one. */
export function VideoShortsScreen(props: VideoShortsScreenProps) {
  const { shown, showPage, scrollToNext, isFocused, isCovered, onboarding, hasBackButton, hasToggle } = props
  const { isLoading, retry } = props
  const { items, visibleIndex, edition } = shown
  const hasClips = items.length > 0
  const { top } = useSafeAreaInsets()
  const [isDragging, setDragging] = useState(false)
  const isHeld = isDragging || isCovered || onboarding.isVisible
  /** Key of the clip that the reader has paused. If a newer clip replaces it, the newer one plays. */
  const [pausedKey, setPausedKey] = useState<string>()

  function goTo(index: number) {
    // Count each page change as a touch, because the mouse wheel, keyboard and screen readers send no touch events.
    onboarding.handleTouch()
    setPausedKey(undefined)
    showPage(index)
  }

  const renderPage = (item: FeedItem, index: number) => {
    const isInView = isFocused && index === visibleIndex
    return (
      <VideoShortsItem
        item={item}
        index={index}
        isPaused={keyOf(item) === pausedKey}
        setPausedKey={setPausedKey}
        isInView={isInView}
        isHeld={isInView && isHeld}
        scrollToNext={scrollToNext}
      />
    )
  }

  return (
    <>
      <View
        testID="VideoShortsScreen"
        className="flex-1 bg-background"
        style={{ paddingTop: top }}
        onTouchStart={onboarding.handleTouch}
      >
        {hasClips ? (
          <Pager
            key={edition}
            testID="video-shorts-pager"
            items={items}
            keyOf={keyOf}
            renderPage={renderPage}
            page={visibleIndex}
            onPage={goTo}
            onDrag={setDragging}
            batchOffset={BATCH_OFFSET}
          />
        ) : isLoading ? (
          <ActivityIndicator size="large" style={{ flex: 1 }} />
        ) : (
          // The padding keeps the error message below the buttons.
          <ConnectedErrorScreen retryFunction={retry} containerStyle={{ paddingTop: 100 }} />
        )}
        {hasBackButton && (
          <Pressable
            testID="video-shorts-back-button"
            accessibilityRole="button"
            accessibilityLabel="Back"
            hitSlop={10}
            className="absolute left-4 top-[53px]"
            onPress={goBack}
          >
            <IonIcon name="chevron-back" size={24} className={hasClips ? 'text-white' : 'text-text'} />
          </Pressable>
        )}
        {hasToggle && (
          <View className="absolute right-0 top-12">
            <ShortsToggle screen={SCREENS.WATCH} />
          </View>
        )}
      </View>
      <ShortsOnboardOverlay visible={onboarding.isVisible} itemType="video" onDismiss={onboarding.dismiss} />
    </>
  )
}
