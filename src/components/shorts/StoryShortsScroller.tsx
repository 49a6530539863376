import { useCallback, type ComponentProps } from 'react'
import { selectBaseSiteUrl } from '@/config'
import type { Teaser } from '@/data/feeds'
import {
  getSectionTitle,
  getShortsSection,
  sendStoryShortsScrollerTeaserClickAnalytics,
  useSectionTeasers,
} from '@/data/shorts'
import { ensureFullUrl } from '@/lib/links'
import { isNullOrWhitespace } from '@/lib/text'
import { ShortsScrollerWithTitle } from './ShortsScrollerWithTitle'

/** The tapped story, and its place: `index` of the strip in its list, `initialIndex` in the strip. */
export type PressedStoryShort = Pick<Teaser, 'storyUuid' | 'url' | 'publishedDate' | 'updatedDate'> & {
  index: number
  section: string
  initialIndex: number
}

type StoryShortsScrollerProps = {
  /** The strip's own place in the list that shows it. */
  index: number
  storySection: string
  /** Takes the place of no section and of the Top Stories, which the reader knows already. */
  feedSection?: string
  /** Of the image service. */
  media2Url: string
  onPress?: (pressed: PressedStoryShort) => void
  /** Named after the section when absent. */
  title?: string
  titleTheme?: ComponentProps<typeof ShortsScrollerWithTitle>['titleTheme']
  /** For analytics. */
  clickSection: string
}

/** One section's stories as a strip that leads into the story shorts. */
export function StoryShortsScroller({
  index,
  storySection,
  feedSection,
  media2Url,
  onPress,
  title,
  titleTheme,
  clickSection,
}: StoryShortsScrollerProps) {
  const section = getShortsSection(storySection, feedSection)
  const sectionTitle = getSectionTitle(section)
  const { teasers, isLoading, fetchNext } = useSectionTeasers({ section })

  const onTeaserPress = useCallback(
    ({ storyUuid, url, title: contentName, publishedDate, updatedDate }: Teaser, initialIndex: number) => {
      if (!onPress) return
      if (!isNullOrWhitespace(storyUuid) || !isNullOrWhitespace(url))
        sendStoryShortsScrollerTeaserClickAnalytics({
          contentName,
          clickSection,
          contentUuid: storyUuid,
          contentUrl: url && ensureFullUrl(url, selectBaseSiteUrl() ?? ''),
        })
      onPress({ storyUuid, url, publishedDate, updatedDate, index, section, initialIndex })
    },
    [onPress, clickSection, index, section],
  )

  return (
    <ShortsScrollerWithTitle
      title={title ?? `MORE ${sectionTitle || 'Local News'}`}
      titleTheme={titleTheme}
      teasers={teasers}
      media2Url={media2Url}
      isLoading={isLoading}
      fetchNext={fetchNext}
      onTeaserPress={onTeaserPress}
      testID="story-shorts-scroller"
    />
  )
}
