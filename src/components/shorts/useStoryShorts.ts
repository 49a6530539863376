import { useState } from 'react'
import { useShortsTeaserData, type ShortsSource } from '@/data/shorts'
import { useItemPlace } from './useItemPlace'

/** The story shorts and the reader's place in them, which only the reader moves. */
export function useStoryShorts(source?: ShortsSource) {
  const { feedItems, refreshToLatest, ...loading } = useShortsTeaserData(source)
  const [isMoving, setMoving] = useState(false)
  const [shown, setShown] = useState(feedItems)
  // Nothing comes or goes under a moving finger.
  const items = isMoving ? shown : feedItems
  if (items !== shown) setShown(items)

  /** Counts how often newer stories have taken the place of those before. */
  const [edition, setEdition] = useState(0)
  /** The page at which the pager rests. */
  const page = useItemPlace(items)
  /** The page that the reader looks at, perhaps on the way to another. */
  const primary = useItemPlace(items)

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
