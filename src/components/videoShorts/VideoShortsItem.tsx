import { memo } from 'react'
import { VideoShortsType, type FeedItem } from '@/data/videoShorts'
import { VideoAdItem } from './VideoAdItem'
import { VideoShortsContent } from './VideoShortsContent'

type VideoShortsItemProps = {
  item: FeedItem
  index: number
  /** The item fills the screen in front. */
  isInView: boolean
  /** Something covers or moves the item. */
  isHeld: boolean
  scrollToNext: () => void
}

/** A page of the pager. It is memoised by itself, as effect events in a memoised component never see new values. */
export const VideoShortsItem = memo(function VideoShortsItem(props: VideoShortsItemProps) {
  const { item, index, isInView, isHeld, scrollToNext } = props
  return item.type === VideoShortsType.AD ? (
    <VideoAdItem isInView={isInView} isHeld={isHeld} scrollToNext={scrollToNext} />
  ) : (
    <VideoShortsContent clip={item.data} index={index} isInView={isInView} isHeld={isHeld} />
  )
})
