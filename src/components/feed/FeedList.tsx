import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useRef, type ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'
import { ALERTS_HEIGHT } from '@/components/alerts/alertsHeight'
import { ChipsButton } from '@/components/kit/buttons'
import { List, type ListProps, type ListRef } from '@/components/kit/list'
import { testProps } from '@/components/kit/testProps'
import { useAlerts } from '@/data/alerts'
import { selectFormattedTeasers, setFormattedTeasers, type FeedItem, type RebuildOptions } from '@/data/feeds'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import { registerNewsTabRepressHandler } from '@/navigation'
import type { generateFeedStyles } from './feed.styles'
import { drawSettings } from './drawSettings'
import { FeedCell } from './FeedCell'
import { getItemType, keyExtractor } from './feedItemIdentity'
import { flashListScrollToTop, showNewTop } from './flashListScrollToTop'
import { ListFooter, type ListFooterProps } from './ListFooter'
import type { useFeedSection } from './useFeedSection'
import { useNewStories } from './useNewStories'

type FeedListProps = Omit<ReturnType<typeof useFeedSection>, 'state' | 'load'> & {
  feed: RebuildOptions
  renderItem: ListProps<FeedItem>['renderItem']
  header: ReactElement
  footer: Omit<ListFooterProps, 'onPress'>
  onPull: () => void
  styles: ReturnType<typeof generateFeedStyles>
  testID: string
}

/** A loaded section's stories. */
export function FeedList({
  feed,
  renderItem,
  header,
  footer,
  isFetching,
  hasFailed,
  loadNext,
  refresh,
  onPull,
  styles,
  testID,
}: FeedListProps) {
  const listRef = useRef<ListRef<FeedItem>>(null)
  const dispatch = useAppDispatch()
  const items = useAppSelector((state) => selectFormattedTeasers(state, feed.sectionConfig.section))
  const newStories = useNewStories(feed)
  const { isVisible: hasUrgentAlerts } = useAlerts()

  useFocusEffect(
    useCallback(() => {
      // Stories that were read meanwhile get their mark.
      void dispatch(setFormattedTeasers(feed))
      return registerNewsTabRepressHandler(() => flashListScrollToTop(listRef))
    }, [dispatch, feed]),
  )

  const showTop = () => showNewTop(listRef)
  const refreshAndShowTop = () => refresh().then(showTop)

  return (
    <>
      {newStories.areWaiting && (
        <View style={styles.newStoriesOverlay}>
          <ChipsButton
            title="New Stories"
            {...testProps('new-stories-button')}
            containerStyle={styles.newStoriesButton}
            onPress={() => {
              newStories.show()
              showTop()
            }}
          />
        </View>
      )}
      <List
        ref={listRef}
        testID={`${testID}/feed-list`}
        data={items}
        renderItem={renderItem}
        CellRendererComponent={FeedCell}
        getItemType={getItemType}
        keyExtractor={keyExtractor}
        {...drawSettings(items.length)}
        scrollEventThrottle={200}
        paging={{ isFetching, hasFailed, loadNext }}
        refreshing={isFetching}
        onRefresh={() => {
          onPull()
          void refreshAndShowTop()
        }}
        ListHeaderComponent={header}
        ListFooterComponent={<ListFooter {...footer} onPress={refreshAndShowTop} />}
        contentContainerStyle={hasUrgentAlerts && alertsOffset}
      />
    </>
  )
}

const { alertsOffset } = StyleSheet.create({ alertsOffset: { paddingBottom: ALERTS_HEIGHT } })
