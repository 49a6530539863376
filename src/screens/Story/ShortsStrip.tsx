/*
 * Places an almost empty view at the end of a story and fills it with a scroller of shorts once
 * the view has come near the visible area.
 */
import { useRef } from 'react'
import { View } from 'react-native'
import { useHasComeNear } from '@/components/kit/inView'
import { openPressedShort, StoryShortsScroller } from '@/components/shorts'
import { selectMedia2Url } from '@/data/config'
import { useAppSelector } from '@/data/hooks'
import { selectFeedSectionTitleThemeConfig } from '@/data/theme'
import { ShortsAnalyticsSection } from '@/services/analytics'

/**
 * Built once for the module, so `onPress` keeps its identity across renders.
 */
const openShorts = openPressedShort(ShortsAnalyticsSection.StoryDetailHorizontalScrollerFeed)

/** Strip with more stories of the section, at the end of a story. Loads when the reader scrolls near it. */
export function ShortsStrip({ sectionPath }: { sectionPath: string }) {
  // Marks the position that is watched. The view keeps a minimum height of 1, so it still has a
  // size while it has no children.
  const place = useRef<View>(null)
  const hasComeNear = useHasComeNear(place)
  const media2Url = useAppSelector(selectMedia2Url)
  const titleTheme = useAppSelector(selectFeedSectionTitleThemeConfig)
  return (
    <View ref={place} style={{ minHeight: 1 }}>
      {hasComeNear && (
        <StoryShortsScroller
          index={0}
          storySection={sectionPath}
          media2Url={media2Url}
          titleTheme={titleTheme}
          clickSection={ShortsAnalyticsSection.StoryDetail}
          onPress={openShorts}
        />
      )}
    </View>
  )
}
