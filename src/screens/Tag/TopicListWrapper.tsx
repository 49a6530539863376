import { useMemo, useRef } from 'react'
import { ListFooter, showNewTop } from '@/components/feed'
import { renderItem, type FeedListItemSettings } from '@/components/feed/FeedListItem'
import { ConnectedErrorScreen } from '@/components/kit/ErrorScreen'
import { InViewAwareList, type ListRef } from '@/components/kit/list'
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
  const listRef = useRef<ListRef<FeedItem>>(null)
  const items = useAppSelector((state) => selectFormattedTeasers(state, feed.sectionConfig.section))
  const { isInError, hasLoaded, isEndReached, isRefreshing, retry, refresh, ...paging } = useTopicFeed(feed)
  const render = useMemo(() => renderItem(itemSettings), [itemSettings])

  const refreshAndShowTop = async () => {
    await refresh()
    showNewTop(listRef)
  }

  if (isInError) return <ConnectedErrorScreen retryFunction={retry} />
  return (
    <InViewAwareList
      ref={listRef}
      testID={`${testID}/topic-list`}
      data={items}
      renderItem={render}
      keyExtractor={keyExtractor}
      scrollEventThrottle={200}
      paging={paging}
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
