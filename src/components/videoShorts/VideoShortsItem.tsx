import { memo } from 'react'
import { keyOf, VideoShortsType, type FeedItem } from '@/data/videoShorts'
import { VideoAdItem } from './VideoAdItem'
import { VideoShortsContent } from './VideoShortsContent'

type VideoShortsItemProps = {
  item: FeedItem
  index: number
  /** Whether the reader has paused the item. */
  isPaused: boolean
  setPausedKey: (key?: string) => void
  /** Whether the item fills the visible screen. */
  isInView: boolean
  /** Whether the item has to pause, because something covers it or the reader is dragging the pages. */
  isHeld: boolean
  scrollToNext: () => void
}

/**
 * Page of the video shorts. This wrapper is memoized instead of the components inside, because effect events in a
 * memoized component never see new values.
 */
export const VideoShortsItem = memo(function VideoShortsItem(props: VideoShortsItemProps) {
  const { item, index, isPaused, setPausedKey, isInView, isHeld, scrollToNext } = props
  return item.type === VideoShortsType.AD ? (
    <VideoAdItem isInView={isInView} isHeld={isHeld} scrollToNext={scrollToNext} />
  ) : (
    <VideoShortsContent
      clip={item.data}
      index={index}
      isPaused={isPaused}
      setPaused={(paused) => setPausedKey(paused ? keyOf(item) : undefined)}
      isInView={isInView}
      isHeld={isHeld}
    />
  )
})
