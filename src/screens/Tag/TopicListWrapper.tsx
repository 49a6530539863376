import type { FlashListRef } from '@shopify/flash-list'
import { useMemo, useRef } from 'react'
import { ListFooter, showNewTop } from '@/components/feed'
import { renderItem, type FeedListItemSettings } from '@/components/feed/FeedListItem'
import { usePaging } from '@/components/feed/usePaging'
import { ConnectedErrorScreen } from '@/components/kit/ErrorScreen'
import { InViewAwareList } from '@/components/kit/list'
import { isTeaser, selectFormattedTeasers, type FeedItem, type RebuildOptions } from '@/data/feeds'
import { useAppSelector } from '@/data/hooks'
import type { selectFeedScreenStrings } from '@/data/strings'
import type { selectFeedThemeConfig } from '@/data/theme'
import { useTopicFeed } from './useTopicFeed'

type TopicListWrapperProps = {
  feed: RebuildOptions
  /** What all items share. */
  itemSettings: FeedListItemSettings
  strings: ReturnType<typeof selectFeedScreenStrings>
  theme: ReturnType<typeof selectFeedThemeConfig>
  testID: string
}

const keyExtractor = (item: FeedItem, index: number) =>
  isTeaser(item) ? `topic-screen-teaser-${item.uuid}` : `topic-screen-teaser-ad-teaser-${index}`

/** A topic's stories: an empty list until they have come, an error screen if they do not. */
export function TopicListWrapper({ feed, itemSettings, strings, theme, testID }: TopicListWrapperProps) {
  const listRef = useRef<FlashListRef<FeedItem>>(null)
  const items = useAppSelector((state) => selectFormattedTeasers(state, feed.sectionConfig.section))
  const { isInError, hasLoaded, isEndReached, isRefreshing, retry, refresh, ...paging } = useTopicFeed(feed)
  const pageNearEnd = usePaging(listRef, paging)
  const render = useMemo(() => renderItem(itemSettings), [itemSettings])

  const refreshAndShowTop = async () => {
    await refresh()
    showNewTop(listRef)
  }

  return (
    <InViewAwareList
      aware
      forwardRef={listRef}
      testID={`${testID}/topic-list`}
      currentState={isInError ? 'error' : 'ready'}
      stateConfig={{ error: <ConnectedErrorScreen retryFunction={retry} /> }}
      data={items}
      renderItem={render}
      keyExtractor={keyExtractor}
      scrollEventThrottle={200}
      onScroll={pageNearEnd}
      refreshing={isRefreshing}
      onRefresh={refresh}
      ListFooterComponent={
        hasLoaded && isEndReached ? (
          <ListFooter
            buttonText={strings.footer.button}
            messageText={strings.footer.message}
            theme={theme.footer}
            onPress={refreshAndShowTop}
          />
        ) : null
      }
    />
  )
}
