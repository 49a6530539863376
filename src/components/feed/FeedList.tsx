/*
 * Draws the stored items of one feed in a list and connects the reader's gestures to refreshing
 * and scrolling. The items come from the store, not from the result of `refresh`. One ref is
 * shared by the hooks, the scroll helpers and the button for new stories, so they act on the same
 * list. A pull and the footer's button both refresh, but only the button then calls `showNewTop`.
 */
import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useRef, useState, type ReactElement } from 'react'
import { isAtTop, List, type ListProps, type ListRef } from '@/components/kit/list'
import { selectFfNewStoriesButton, selectPropertyConfigLocationZip } from '@/config'
import { selectFormattedTeasers, type FeedItem, type RebuildOptions } from '@/data/feeds'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import { fetchWeatherData } from '@/data/weather'
import { registerNewsTabRepressHandler } from '@/navigation'
import { getRenderSettings } from './getRenderSettings'
import { getItemType, keyExtractor } from './feedItemIdentity'
import { flashListScrollToTop, showNewTop } from './flashListScrollToTop'
import { ListFooter, type ListFooterProps } from './ListFooter'
import { NewStoriesButton } from './NewStoriesButton'
import type { useFeedSection } from './useFeedSection'
import { useIgnoreFarMoves } from './useIgnoreFarMoves'
import { useTabOrder } from './useTabOrder'

/**
 * The footer's `onPress` is left out because the list supplies it.
 */
type FeedListProps = Pick<ReturnType<typeof useFeedSection>, 'paging' | 'refresh'> & {
  feed: RebuildOptions
  renderItem: ListProps<FeedItem>['renderItem']
  header: ReactElement
  footer: Omit<ListFooterProps, 'onPress'>
  testID: string
  coveredTop: number
}

export function FeedList({
  feed,
  renderItem,
  header,
  footer,
  paging,
  refresh,
  testID,
  coveredTop,
}: FeedListProps) {
  const dispatch = useAppDispatch()
  const listRef = useRef<ListRef<FeedItem>>(null)
  // `section` holds the list's key here, which can differ from the slug of the news section.
  const items = useAppSelector((state) => selectFormattedTeasers(state, feed.sectionConfig.section))
  // Read once, so a flag that changes later neither adds nor removes the button while the list is
  // mounted.
  const [offersNewStories] = useState(selectFfNewStoriesButton)
  useIgnoreFarMoves(listRef, items)
  useTabOrder(listRef, items)

  useFocusEffect(
    useCallback(() => {
      // The returned value serves as the cleanup when the screen loses focus, so the handler
      // belongs to the list that has focus.
      return registerNewsTabRepressHandler(() => flashListScrollToTop(listRef))
    }, []),
  )

  return (
    <>
      {offersNewStories && <NewStoriesButton feed={feed} listRef={listRef} top={coveredTop + 8} />}
      <List
        ref={listRef}
        testID={`${testID}/feed-list`}
        data={items}
        renderItem={renderItem}
        getItemType={getItemType}
        keyExtractor={keyExtractor}
        {...getRenderSettings(items.length)}
        scrollEventThrottle={200}
        paging={paging}
        refreshing={paging.isFetching}
        onRefresh={() => {
          // The weather loads separately from the stories. Its failure is ignored and doesn't stop
          // the refresh.
          dispatch(fetchWeatherData(selectPropertyConfigLocationZip())).catch(() => {})
          // Passes a function, not a result, so the position can be checked later than the pull.
          // The reader may have scrolled by then.
          void refresh(() => isAtTop(listRef))
        }}
        ListHeaderComponent={header}
        ListFooterComponent={
          <ListFooter {...footer} onPress={() => refresh().then(() => showNewTop(listRef))} />
        }
      />
    </>
  )
}
