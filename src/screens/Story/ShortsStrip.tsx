import { useRef } from 'react'
import { View } from 'react-native'
import { useHasComeNear } from '@/components/kit/inView'
import { openPressedShort, StoryShortsScroller } from '@/components/shorts'
import { selectMedia2Url } from '@/data/config'
import { useAppSelector } from '@/data/hooks'
import { selectFeedSectionTitleThemeConfig } from '@/data/theme'
import { ShortsAnalyticsSection } from '@/services/analytics'

const openShorts = openPressedShort(ShortsAnalyticsSection.StoryDetailHorizontalScrollerFeed)

type ShortsStripProps = {
  /** Of the list from which the story was opened. */
  storySection: string
  /** The story's own. */
  feedSection: string
}

/** More stories of the section at the end of a story, fetched when the reader gets near. */
export function ShortsStrip(sections: ShortsStripProps) {
  const place = useRef<View>(null)
  const hasComeNear = useHasComeNear(place)
  const media2Url = useAppSelector(selectMedia2Url)
  const titleTheme = useAppSelector(selectFeedSectionTitleThemeConfig)
  return (
    <View ref={place} style={{ minHeight: 1 }}>
      {hasComeNear && (
        <StoryShortsScroller
          {...sections}
          index={0}
          media2Url={media2Url}
          titleTheme={titleTheme}
          clickSection={ShortsAnalyticsSection.StoryDetail}
          onPress={openShorts}
        />
      )}
    </View>
  )
}
