import type { ComponentProps } from 'react'
import { FeedSectionSlugs } from '@/data/feeds'
import { resolveSectionPath } from '@/data/shorts'
import { ShortsAnalyticsSection } from '@/services/analytics'
import { openPressedShort } from './handleShortsScreen'
import { StoryShortsScroller } from './StoryShortsScroller'

const openShorts = openPressedShort(ShortsAnalyticsSection.HorizontalScrollerFeed)

type FeedStoryShortsProps = Pick<
  ComponentProps<typeof StoryShortsScroller>,
  'index' | 'media2Url' | 'titleTheme'
> & { section?: string }

export const FeedStoryShorts = ({ section = FeedSectionSlugs.LOCAL, ...row }: FeedStoryShortsProps) => (
  <StoryShortsScroller
    {...row}
    storySection={resolveSectionPath(section)}
    title="STORY SHORTS"
    clickSection={ShortsAnalyticsSection.HomeFeed}
    onPress={openShorts}
  />
)
