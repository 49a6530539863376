/*
 * Shows a topic's feed and handles its loading, paging and refreshing. `useFeedSection` loads the
 * section and reports its state, while the items themselves are read from the store under the same
 * section. Pulling down and pressing the footer button both go through `refreshAll`, and an error
 * replaces the whole list.
 */
import { useMemo, useRef, useState } from 'react'
import {
  getRenderSettings,
  getItemType,
  ListFooter,
  showNewTop,
  useFeedSection,
  useIgnoreFarMoves,
  useTabOrder,
} from '@/components/feed'
import { renderItem, type FeedListItemSettings } from '@/components/feed/FeedListItem'
import { FeedListStates } from '@/components/feed/useFeedlistState'
import { ConnectedErrorScreen } from '@/components/kit/ErrorScreen'
import { InViewAwareList, isAtTop, type ListRef } from '@/components/kit/list'
import { showLoadingFailure } from '@/components/kit/snackBar'
import { selectFeedIsInError } from '@/data/debug'
import { isTeaser, selectFormattedTeasers, type FeedItem, type RebuildOptions } from '@/data/feeds'
import { useAppSelector } from '@/data/hooks'
import type { selectFeedScreenStrings } from '@/data/strings'
import type { selectFeedThemeConfig } from '@/data/theme'
import { encodeTopicPath } from './topicSection'

type TopicListWrapperProps = {
  feed: RebuildOptions
  itemSettings: FeedListItemSettings
  strings: ReturnType<typeof selectFeedScreenStrings>
  theme: ReturnType<typeof selectFeedThemeConfig>
  testID: string
}

/**
 * A teaser keeps its key when it moves, because the key uses its uuid. Other items are keyed by
 * position, so one at index 3 gets 'topic-screen-teaser-ad-teaser-3' and a new key if it shifts.
 */
const keyExtractor = (item: FeedItem, index: number) =>
  isTeaser(item) ? `topic-screen-teaser-${item.uuid}` : `topic-screen-teaser-ad-teaser-${index}`

/** List of a topic's stories. The list is empty while they load. If they fail to load, an error screen replaces it. */
export function TopicListWrapper({ feed, itemSettings, strings, theme, testID }: TopicListWrapperProps) {
  const listRef = useRef<ListRef<FeedItem>>(null)
  const items = useAppSelector((state) => selectFormattedTeasers(state, feed.sectionConfig.section))
  useIgnoreFarMoves(listRef, items)
  useTabOrder(listRef, items)
  const { state, isRemoved, isEndReached, load, refresh, paging } = useFeedSection(
    feed,
    showLoadingFailure,
    encodeTopicPath(feed.sectionConfig.path),
  )
  const isErrorSimulated = useAppSelector(selectFeedIsInError)
  // A new render function is made only when the item settings change, not whenever the list state
  // does.
  const render = useMemo(() => renderItem(itemSettings), [itemSettings])

  const [isRefreshing, setIsRefreshing] = useState(false)
  // A pull passes a function instead of a value, so `refresh` can ask for the scroll position when
  // it needs it. The footer button passes nothing and scrolls to the new top itself once the
  // refresh has finished.
  const refreshAll = async (isListAtTop?: () => boolean) => {
    setIsRefreshing(true)
    await refresh(isListAtTop)
    setIsRefreshing(false)
  }

  // This return must stay below all the hooks, because React requires the same hooks on every
  // render. `load` serves as the retry.
  if (isErrorSimulated || state === FeedListStates.error)
    return <ConnectedErrorScreen isGone={isRemoved} retryFunction={load} />
  // The indicator shows during a refresh and also while the section is loading. The footer waits
  // for both the ready state and the end of the feed, so it does not appear while more pages can
  // follow.
  return (
    <InViewAwareList
      ref={listRef}
      testID={`${testID}/topic-list`}
      data={items}
      renderItem={render}
      getItemType={getItemType}
      keyExtractor={keyExtractor}
      {...getRenderSettings(items.length)}
      scrollEventThrottle={200}
      paging={paging}
      refreshing={isRefreshing || state === FeedListStates.loading}
      onRefresh={() => refreshAll(() => isAtTop(listRef))}
      ListFooterComponent={
        state === FeedListStates.ready && isEndReached ? (
          <ListFooter
            buttonText={strings.footer.button}
            messageText={strings.footer.message}
            theme={theme.footer}
            onPress={() => refreshAll().then(() => showNewTop(listRef))}
          />
        ) : null
      }
    />
  )
}
