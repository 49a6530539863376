import { useEffect, useEffectEvent } from 'react'
import { Pager, type PagerProps } from '@/components/kit/pager'
import { RefreshControl } from '@/components/kit/RefreshControl'
import type { FeedItem } from '@/data/feeds'
import { useAutoRetry } from '@/data/connection/useAutoRetry'
import { shortKey } from './shortKey'
import { ShortsItem } from './ShortsItem'
import type { StoryShorts } from './useStoryShorts'

/** Number of pages rendered on each side of the visible one, so that their images are loaded in time. */
const BATCH_OFFSET = 2
/** More stories are requested when only this many are left. */
const STORIES_AHEAD = 5

type ShortsPagerProps = Pick<
  PagerProps<FeedItem>,
  'header' | 'placeholder' | 'lift' | 'scrollEnabled' | 'testID'
> & {
  shorts: StoryShorts
  isFocused: boolean
  /** Path of the stories' section on the website. */
  path: string
  /** Place of the pager in the app, for analytics. */
  clickSection?: string
  /** Called each time a page has become visible. */
  onView?: () => void
}

/** Loads more stories before the reader reaches the last one. */
function useShortsPaging({ items, page, isLoading, error, fetchMore }: StoryShorts) {
  const isNearEnd = items.length > 0 && page.index >= items.length - STORIES_AHEAD
  const loadMore = () => {
    if (isNearEnd && !isLoading) void fetchMore()
  }
  useAutoRetry(isNearEnd && error !== null, loadMore)
  const followReader = useEffectEvent(loadMore)
  useEffect(() => followReader(), [page.index, items.length])
}

/** Pager with the story shorts. Pulling the pages down shows the newest stories. */
export function ShortsPager({ shorts, isFocused, path, clickSection, onView, ...pager }: ShortsPagerProps) {
  const { items, edition, page, primary, setMoving, showNewest } = shorts
  useShortsPaging(shorts)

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

  return (
    <Pager
      {...pager}
      items={items}
      keyOf={shortKey}
      renderPage={renderPage}
      page={page.index}
      edition={edition}
      onPage={page.moveTo}
      onView={(index) => {
        primary.moveTo(index)
        onView?.()
      }}
      onDrag={setMoving}
      batchOffset={BATCH_OFFSET}
      refreshControl={<RefreshControl refreshing={false} onRefresh={showNewest} />}
    />
  )
}
