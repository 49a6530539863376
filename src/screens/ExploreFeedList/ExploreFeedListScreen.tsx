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

/** The stories of a section that has no tab of its own. */
export function ExploreFeedListScreen({ sectionInfo, theme, ...listProps }: ExploreFeedListScreenProps) {
  const { name, displayName, url } = sectionInfo
  const styles = useMemo(() => generateExploreFeedListStyles(theme), [theme])

  return (
    <View style={styles.screen}>
      <ConnectedFeedListWrapper
        {...listProps}
        section={url}
        // Two sections can have the same name, and a top tab has the same address.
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
