import { useMemo, type ComponentProps } from 'react'
import { View } from 'react-native'
import { ConnectedFeedListWrapper } from '@/components/feed'
import type { selectExploreFeedListTheme } from '@/data/theme'
import { SCREENS, type RootStackParams } from '@/navigation'
import { generateExploreFeedListStyles } from './ExploreFeedListScreen.styles'

type ExploreFeedListScreenProps = RootStackParams[typeof SCREENS.EXPLORE_FEED_LIST] &
  Pick<
    ComponentProps<typeof ConnectedFeedListWrapper>,
    'nativeAdInterval' | 'nativeAdStartOffset' | 'adUnit'
  > & { theme: ReturnType<typeof selectExploreFeedListTheme> }

/** Stories of a section that has no tab in the News tab. */
export function ExploreFeedListScreen({ sectionInfo, theme, ...listProps }: ExploreFeedListScreenProps) {
  const { name, displayName, url } = sectionInfo
  const styles = useMemo(() => generateExploreFeedListStyles(theme), [theme])

  return (
    <View style={styles.screen}>
      <ConnectedFeedListWrapper
        {...listProps}
        section={url}
        // The News tab can show the same section at the same time, so this list needs its own key.
        listKey={`menu ${url}`}
        path={url}
        title={displayName}
        headerTextOverride={displayName}
        suppressLargeCards
        screen={SCREENS.EXPLORE_FEED_LIST}
        testID={`${name}-ExploreFeedList-TestID`}
      />
    </View>
  )
}
