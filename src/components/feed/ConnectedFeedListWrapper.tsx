import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useMemo } from 'react'
import { View } from 'react-native'
import { ConnectedErrorScreen } from '@/components/kit/ErrorScreen'
import { selectFfNativeUiAds } from '@/config'
import { FeedSectionSlugs, type RebuildOptions, type SectionConfig } from '@/data/feeds'
import { useAppSelector } from '@/data/hooks'
import { selectFeedScreenStrings } from '@/data/strings'
import { selectFeedThemeConfig } from '@/data/theme'
import { useShouldShowWeatherWidget } from '@/data/weather'
import { announce } from '@/platform/screenReader'
import { generateFeedStyles } from './feed.styles'
import { FeedList } from './FeedList'
import { renderItem } from './FeedListItem'
import { ListHeader } from './ListHeader'
import { ConnectedLoadingScreen } from './LoadingScreen'
import { useFeedItemSettings } from './useFeedItemSettings'
import { useFeedSection } from './useFeedSection'
import { FeedListStates } from './useFeedlistState'
import { useOpenTeaser } from './useOpenTeaser'

type FeedListWrapperProps = SectionConfig & {
  /** Key of the list in the store. Two lists that are open at the same time need different keys. */
  listKey?: string
  nativeAdInterval: number
  nativeAdStartOffset: number
  /** Name of the screen that shows the list, for analytics. */
  screen: string
  testID: string
  suppressLargeCards: boolean
  headerTextOverride?: string
  adUnit: string
  /** Height in points of the content that covers the top of the list. */
  coveredTop?: number
}

/** Stories of a news section. Shows a skeleton while they load, and an error screen if they fail to load. */
export function ConnectedFeedListWrapper({
  section,
  listKey = section,
  title,
  path,
  nativeAdInterval,
  nativeAdStartOffset,
  screen,
  testID,
  suppressLargeCards,
  headerTextOverride,
  adUnit,
  coveredTop = 0,
}: FeedListWrapperProps) {
  const ffNativeUiAds = useAppSelector(selectFfNativeUiAds)
  const feed = useMemo<RebuildOptions>(
    () => ({
      sectionConfig: { section: listKey, title, path },
      nativeAdInterval,
      nativeAdStartOffset,
      ffNativeUiAds,
    }),
    [listKey, title, path, nativeAdInterval, nativeAdStartOffset, ffNativeUiAds],
  )
  const { state, isRemoved, isEndReached, load, refresh, paging } = useFeedSection(feed)

  const onPress = useOpenTeaser(useMemo(() => ({ section, title, path }), [section, title, path]))
  const settings = useFeedItemSettings({ feedTitle: title, screen, onPress, suppressLargeCards, adUnit })
  const renderFeedItem = useMemo(() => renderItem(settings), [settings])

  const strings = useAppSelector(selectFeedScreenStrings)
  const theme = useAppSelector(selectFeedThemeConfig)
  const styles = useMemo(() => generateFeedStyles(theme), [theme])

  // Compare `listKey`, not `section`. A list opened from the menu can have the same `section`, but shows no weather.
  const isTopStories = listKey === FeedSectionSlugs.TOP_STORIES
  const { shouldShowWeatherWidget } = useShouldShowWeatherWidget()

  useFocusEffect(useCallback(() => announce(`Section: ${title}`), [title]))

  const header = (
    <ListHeader
      styles={styles}
      shouldShowWeatherWidget={isTopStories && shouldShowWeatherWidget}
      headerTextOverride={headerTextOverride}
    />
  )

  return (
    <View accessibilityRole="header" accessibilityLabel={title} style={styles.container}>
      {state === FeedListStates.error && <ConnectedErrorScreen isGone={isRemoved} retryFunction={load} />}
      {state === FeedListStates.loading && (
        <>
          {header}
          <ConnectedLoadingScreen suppressLargeCards={suppressLargeCards} />
        </>
      )}
      {state === FeedListStates.ready && (
        <FeedList
          feed={feed}
          refresh={refresh}
          paging={paging}
          renderItem={renderFeedItem}
          header={header}
          footer={{
            messageText: isEndReached ? strings.footer.message : '',
            buttonText: strings.footer.button,
            theme: theme.footer,
          }}
          testID={testID}
          coveredTop={coveredTop}
        />
      )}
    </View>
  )
}
