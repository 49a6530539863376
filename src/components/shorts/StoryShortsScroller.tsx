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

export type PressedStoryShort = Pick<Teaser, 'storyUuid' | 'url' | 'publishedDate' | 'updatedDate'> & {
  /** Index of the strip in the list that contains it. */
  index: number
  section: string
  /** Index of the story in the strip. */
  initialIndex: number
}

type StoryShortsScrollerProps = {
  /** Index of the strip in the list that contains it. */
  index: number
  storySection: string
  /** Used instead of `storySection` if that is empty or Top Stories. */
  feedSection?: string
  /** The Top Stories that are already on the screen. The strip doesn't repeat them. */
  topStories?: Teaser[]
  /** Shows newer stories as soon as they have loaded. By default, the strip only grows at its end. */
  showNewest?: boolean
  /** Base URL of the image service. */
  media2Url: string
  onPress?: (pressed: PressedStoryShort) => void
  /** By default, the title contains the name of the section. */
  title?: string
  titleTheme?: ComponentProps<typeof ShortsScrollerWithTitle>['titleTheme']
  /** Place of the strip in the app, for analytics. */
  clickSection: string
}

/** Strip with the stories of a section, from which the reader gets to the story shorts. */
export function StoryShortsScroller({
  index,
  storySection,
  feedSection,
  topStories,
  showNewest,
  media2Url,
  onPress,
  title,
  titleTheme,
  clickSection,
}: StoryShortsScrollerProps) {
  const section = getShortsSection(storySection, feedSection)
  const sectionTitle = getSectionTitle(section)
  const { teasers, firstPage, isLoading, fetchNext } = useSectionTeasers({
    section,
    shownTopStories: topStories,
    showNewest,
  })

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
      firstPage={firstPage}
      media2Url={media2Url}
      isLoading={isLoading}
      fetchNext={fetchNext}
      onTeaserPress={onTeaserPress}
      testID="story-shorts-scroller"
    />
  )
}
