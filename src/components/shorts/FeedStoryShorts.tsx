/*
 * Passes the teasers of the Top Stories to a scroller, with a fixed title, analytics section and
 * press handler. `section` only determines the scroller's `storySection`; the teasers come from
 * the Top Stories whatever its value.
 */
import { useMemo, type ComponentProps } from 'react'
import { FeedSectionSlugs, isTeaser, selectFormattedTeasers } from '@/data/feeds'
import { useAppSelector } from '@/data/hooks'
import { resolveSectionPath } from '@/data/shorts'
import { ShortsAnalyticsSection } from '@/services/analytics'
import { openPressedShort } from './handleShortsScreen'
import { StoryShortsScroller } from './StoryShortsScroller'

/**
 * Created once, outside the component, so that each render passes the same function.
 */
const openShorts = openPressedShort(ShortsAnalyticsSection.HorizontalScrollerFeed)

type FeedStoryShortsProps = Pick<
  ComponentProps<typeof StoryShortsScroller>,
  'index' | 'media2Url' | 'titleTheme'
> & { section?: string }

/** Strip of story shorts in the Top Stories. */
export function FeedStoryShorts({ section = FeedSectionSlugs.LOCAL, ...row }: FeedStoryShortsProps) {
  const feed = useAppSelector((state) => selectFormattedTeasers(state, FeedSectionSlugs.TOP_STORIES))
  // `filter` returns a new array on each call. Memoizing it gives the scroller the same array
  // until the feed changes.
  const topStories = useMemo(() => feed.filter(isTeaser), [feed])
  return (
    <StoryShortsScroller
      {...row}
      topStories={topStories}
      showNewest
      storySection={resolveSectionPath(section)}
      title="STORY SHORTS"
      clickSection={ShortsAnalyticsSection.HomeFeed}
      onPress={openShorts}
    />
  )
}
