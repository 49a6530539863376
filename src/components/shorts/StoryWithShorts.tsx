/*
 * Puts a complete story into the header of a pager whose pages are shorts from a section.
 * `useStoryShorts` supplies the pages, and its result drives the analytics, the pager and the
 * choice between title, skeleton and nothing.
 */
import { useIsFocused } from '@react-navigation/native'
import { useState, type ReactNode } from 'react'
import { SectionTitle } from '@/components/cards'
import { useAppSelector } from '@/data/hooks'
import { selectFeedSectionTitleThemeConfig } from '@/data/theme'
import { ShortsAnalyticsSection } from '@/services/analytics'
import { ShortsPager } from './ShortsPager'
import { ShortsTeaserSkeleton } from './ShortsTeaserSkeleton'
import { useShortsAnalytics } from './useShortsAnalytics'
import { useStoryShorts } from './useStoryShorts'

type StoryWithShortsProps = {
  /** The complete story, shown above the shorts. */
  children: ReactNode
  /**
   * Passed on as `excludeStoryUuid`, so that the open story doesn't follow itself as a short.
   */
  uuid: string
  /** Path of the section whose stories are shown as shorts. */
  sectionPath: string
  /**
   * Reaches the pager through the rest object `scrolling`, as does `testID`. A prop added to this
   * type goes there too unless it is destructured.
   */
  scrollEnabled: boolean
  testID: string
}

/** Story that scrolls freely, followed by other stories of a section as shorts, one per page. */
export function StoryWithShorts({ children, uuid, sectionPath, ...scrolling }: StoryWithShortsProps) {
  const isFocused = useIsFocused()
  const shorts = useStoryShorts({ section: sectionPath, excludeStoryUuid: uuid })
  const titleTheme = useAppSelector(selectFeedSectionTitleThemeConfig)
  const clickSection = ShortsAnalyticsSection.StoryDetail
  // Turns true at the pager's first `onView` and never back, so `isInView` stays true after the
  // reader returns to the story above.
  const [hasReachedShorts, setHasReachedShorts] = useState(false)
  useShortsAnalytics(shorts, { isFocused, isInView: hasReachedShorts, clickSection })

  // True only for an empty list that is still loading, which shows the title and the skeleton. If
  // loading ends without stories, both disappear and the story stands alone.
  const isWaiting = shorts.items.length === 0 && shorts.isLoading
  return (
    <ShortsPager
      {...scrolling}
      header={
        <>
          {children}
          {(isWaiting || shorts.items.length > 0) && (
            <SectionTitle sectionTitle="Story Shorts" theme={titleTheme} />
          )}
        </>
      }
      placeholder={isWaiting && <ShortsTeaserSkeleton />}
      shorts={shorts}
      isFocused={isFocused}
      path={sectionPath}
      clickSection={clickSection}
      onView={() => setHasReachedShorts(true)}
    />
  )
}
