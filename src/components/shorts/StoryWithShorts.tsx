import { useIsFocused } from '@react-navigation/native'
import { useState, type ReactNode } from 'react'
import { SectionTitle } from '@/components/cards'
import { useAppSelector } from '@/data/hooks'
import { selectFeedSectionTitleThemeConfig } from '@/data/theme'
import { ShortsAnalyticsSection } from '@/services/analytics'
import { ShortsPager } from './ShortsPager'
import { ShortsTeaserSkeleton } from './ShortsTeaserSkeleton'
import { useShortsReports } from './useShortsReports'
import { useStoryShorts } from './useStoryShorts'

type StoryWithShortsProps = {
  /** The whole story, as it stands above the shorts. */
  children: ReactNode
  uuid: string
  /** Of the shorts. */
  sectionPath: string
  scrollEnabled: boolean
  testID: string
}

/** A story that scrolls freely, and below it the others of a section as shorts, one a page. */
export function StoryWithShorts({ children, uuid, sectionPath, ...scrolling }: StoryWithShortsProps) {
  const isFocused = useIsFocused()
  const shorts = useStoryShorts({ section: sectionPath, excludeStoryUuid: uuid })
  const titleTheme = useAppSelector(selectFeedSectionTitleThemeConfig)
  const clickSection = ShortsAnalyticsSection.StoryDetail
  const [hasReachedShorts, setHasReachedShorts] = useState(false)
  useShortsReports(shorts, { isFocused, isInView: hasReachedShorts, clickSection })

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
