import { useEffect, useEffectEvent } from 'react'
import { View } from 'react-native'
import { ChipsButton } from '@/components/kit/buttons'
import { ConnectedErrorScreen } from '@/components/kit/ErrorScreen'
import { Pager } from '@/components/kit/pager'
import { RefreshControl } from '@/components/kit/RefreshControl'
import { testProps } from '@/components/kit/testProps'
import { useComponentSize } from '@/components/kit/useComponentSize'
import { isTeaser, type FeedItem } from '@/data/feeds'
import { useRetryMoments } from '@/data/useRetryMoments'
import { usePeekabooAnimation } from './peek'
import { shortKey } from './shortKey'
import { ShortsItem } from './ShortsItem'
import { ShortsTeaserSkeleton } from './ShortsTeaserSkeleton'
import { useShortsReports } from './useShortsReports'
import type { StoryShorts } from './useStoryShorts'

/** The page in view and two on each side, whose pictures load meanwhile. */
const MOUNTED_PAGES = 5
/** The next page of stories is asked for while so many are left. */
const STORIES_AHEAD = 5

type ShortsListProps = {
  shorts: StoryShorts
  isFocused: boolean
  /** The section of these stories on the site. */
  path: string
  /** Where in the app the list stands, for analytics. */
  clickSection?: string
}

/** Asks for more stories before the reader has seen the last one. */
function useShortsPaging({ items, page, isLoading, error, fetchMore }: StoryShorts) {
  const isNearEnd = items.length > 0 && page.index >= items.length - STORIES_AHEAD
  const loadMore = () => {
    if (isNearEnd && !isLoading) void fetchMore()
  }
  useRetryMoments(isNearEnd && error !== null, loadMore)
  const followReader = useEffectEvent(loadMore)
  useEffect(() => followReader(), [page.index, items.length])
}

/** The story shorts: one story a page, swipe up for the next. */
export function ShortsList({ shorts, isFocused, path, clickSection }: ShortsListProps) {
  const { items, page, primary, isMoving, setMoving, isLoading, error, hasNewDataAvailable } = shorts
  const { size, onLayout } = useComponentSize()
  useShortsReports(shorts, isFocused, clickSection)
  useShortsPaging(shorts)
  const isAtFirstStory = page.index === 0 && items.length > 1 && isTeaser(items[0]!)
  const lift = usePeekabooAnimation({
    isResting: isFocused && isAtFirstStory && !isMoving,
    pageHeight: size.height,
  })

  const renderPage = (item: FeedItem, index: number, height: number) => (
    <ShortsItem
      item={item}
      index={index}
      height={height}
      isPrimary={isFocused && index === primary.index}
      path={path}
      clickSection={clickSection}
    />
  )

  if (items.length === 0)
    return error !== null && !isLoading ? (
      <ConnectedErrorScreen retryFunction={shorts.retry} />
    ) : (
      <ShortsTeaserSkeleton />
    )

  return (
    <View testID="ShortsList" className="flex-1 bg-background" onLayout={onLayout}>
      {hasNewDataAvailable && (
        <View pointerEvents="box-none" className="absolute top-2 z-10 w-full px-4">
          <ChipsButton title="New Stories" {...testProps('new-stories-button')} onPress={shorts.showNewest} />
        </View>
      )}
      <Pager
        testID="shorts-pager"
        items={items}
        keyOf={shortKey}
        renderPage={renderPage}
        page={page.index}
        onPage={page.moveTo}
        onView={primary.moveTo}
        onDrag={setMoving}
        mountedPages={MOUNTED_PAGES}
        lift={lift}
        refreshControl={<RefreshControl refreshing={false} onRefresh={shorts.showNewest} />}
      />
    </View>
  )
}
