import { useState } from 'react'
import { useShortsTeaserData, type ShortsSource } from '@/data/shorts'
import { useTrackedItem } from './useTrackedItem'

/** Story shorts and the reader's position in them. Changes of the list don't move the reader to another short. */
export function useStoryShorts(source?: ShortsSource) {
  const { feedItems, refreshToLatest, ...loading } = useShortsTeaserData(source)
  const [isMoving, setMoving] = useState(false)
  const [shown, setShown] = useState(feedItems)
  // Keep the list unchanged during a swipe. Otherwise the pages could jump under the reader's finger.
  const items = isMoving ? shown : feedItems
  if (items !== shown) setShown(items)

  /** Increases each time newer stories replace the list. */
  const [edition, setEdition] = useState(0)
  /** Page at which the pager has stopped. */
  const page = useTrackedItem(items)
  /** Page that the reader sees. While the pager is moving, it may differ from `page`. */
  const primary = useTrackedItem(items)

  return {
    ...loading,
    items,
    edition,
    page,
    primary,
    isMoving,
    setMoving,
    showNewest() {
      refreshToLatest()
      if (loading.hasNewDataAvailable) setEdition(edition + 1)
      setMoving(false)
      page.moveToTop()
      primary.moveToTop()
    },
  }
}

export type StoryShorts = ReturnType<typeof useStoryShorts>
