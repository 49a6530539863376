/*
 * Shows one section as an error screen, a large spinner or a list, checked in that order. Within
 * the list, an empty section gets a replacement for its content, and a filled one gets a footer:
 * the schedule for the live section, a paging spinner for the others. All hooks run before the
 * first return, which must remain so.
 */
import { useScrollToTop } from '@react-navigation/native'
import { useEffect, useMemo, useRef } from 'react'
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { ConnectedErrorScreen } from '@/components/kit/ErrorScreen'
import { List, type ListProps, type ListRef } from '@/components/kit/list'
import { NotificationsOptInCard } from '@/components/notifications'
import { LiveSchedule, NotLiveView } from '@/components/watch'
import type { selectWatchScreenStrings } from '@/data/strings'
import type { WatchShowtime, WatchTeaser } from '@/data/watch'
import type { ApplicationTheme } from '@/theme/ApplicationTheme'
import { ListItem } from './ListItem'

type WatchScreenProps = {
  items: WatchTeaser[]
  /** Whether the first page has loaded, even if it is empty. */
  hasLoaded: boolean
  isFetching: boolean
  isRefreshing: boolean
  hasFailed: boolean
  isGone?: boolean
  isEndReached: boolean
  isErrorSimulated: boolean
  refresh: () => void
  loadNext: () => void
  isLiveSection: boolean
  displayName: string
  showtimes: WatchShowtime[]
  nowPlayingUuid?: string
  upNextUuid?: string
  play: (video: WatchTeaser) => void
  strings: ReturnType<typeof selectWatchScreenStrings>
  theme: ApplicationTheme['watch']['screen']
}

/**
 * Videos without a uuid fall back to their position, so the fourth one gets
 * "watch-screen-teaser-3". Such a key changes its video if the list is reordered.
 */
const keyExtractor = ({ uuid }: WatchTeaser, index: number) => `watch-screen-teaser-${uuid || index}`

/** Video list of one section in the Watch tab. */
export function WatchScreen(props: WatchScreenProps) {
  const { items, isFetching, hasFailed, loadNext, refresh, isLiveSection } = props
  const { nowPlayingUuid, upNextUuid, play, strings, theme } = props
  const { refreshIndicatorColor, errorScreen, headerTextStyle } = theme.common
  const listRef = useRef<ListRef<WatchTeaser>>(null)
  useScrollToTop(listRef)
  // Changes only when the live list turns from empty to filled or back. Further videos in a filled
  // list therefore don't pull the reader to the top.
  const isOnAir = isLiveSection && items.length > 0
  useEffect(() => {
    // The reader may have scrolled down to the schedule. The broadcast's card appears above it.
    if (isOnAir) listRef.current?.scrollToOffset({ offset: 0 })
  }, [isOnAir])
  // Applied inside the scrolled content, so the list still extends to the bottom edge while its
  // last element can be scrolled clear of the inset.
  const { bottom: paddingBottom } = useSafeAreaInsets()

  // A new function is made only when one of these values changes. If another video starts,
  // `ListItem` can then skip the cards whose flags stay the same. The check for a uuid matters
  // when nothing is playing: an undefined uuid would otherwise equal the undefined
  // `nowPlayingUuid` and mark the card.
  const renderItem = useMemo<ListProps<WatchTeaser>['renderItem']>(
    () =>
      ({ item, index }) => (
        <ListItem
          item={item}
          index={index}
          isLiveSection={isLiveSection}
          isNowPlaying={Boolean(item.uuid) && item.uuid === nowPlayingUuid}
          isUpNext={Boolean(item.uuid) && item.uuid === upNextUuid}
          onPress={play}
          strings={strings}
          theme={theme}
        />
      ),
    [isLiveSection, nowPlayingUuid, upNextUuid, play, strings, theme],
  )

  // A failure replaces the screen only if there is nothing to show. With videos present, they
  // stay, and the list learns of the failure through `paging`. This comes before the loading
  // check, because a failed first load would otherwise leave the spinner on.
  if (props.isErrorSimulated || (hasFailed && items.length === 0))
    return (
      <ConnectedErrorScreen
        isGone={props.isGone}
        theme={errorScreen}
        testID="error-screen"
        retryFunction={refresh}
      />
    )
  if (!props.hasLoaded)
    return (
      <View style={styles.loading}>
        <ActivityIndicator size="large" color={refreshIndicatorColor} />
      </View>
    )

  const { showtimes, displayName, isEndReached } = props
  const spinner = <ActivityIndicator color={refreshIndicatorColor} style={styles.spinner} />
  // Outside the live section, the spinner means that more is on its way. It disappears at the end
  // of the feed and after a failed page, and returns once that page is being fetched again.
  const footer = isLiveSection ? (
    <>
      <LiveSchedule
        showtimes={showtimes}
        strings={strings.liveSection.schedule}
        theme={theme.liveSection.schedule}
      />
      <NotificationsOptInCard style={styles.optInCard} />
    </>
  ) : (
    !isEndReached && (isFetching || !hasFailed) && spinner
  )
  // The apology appears only when the feed has ended without videos. An empty page with more to
  // follow keeps the spinner.
  const noContent = isLiveSection ? (
    <NotLiveView
      showtimes={showtimes}
      strings={strings.liveSection}
      theme={theme.liveSection}
      testID="not-live-view"
    />
  ) : isFetching || !isEndReached ? (
    spinner
  ) : (
    <Text style={[styles.noContent, headerTextStyle]}>
      {`Sorry, there is currently no ${displayName} content.`}
    </Text>
  )

  // The footer is left out of an empty list, since `NotLiveView` already receives the same
  // showtimes and a section without videos has its own spinner.
  return (
    <View
      role="region"
      aria-label={displayName}
      style={styles.content}
      testID={isLiveSection ? 'live-section-content-container' : 'default-section-content-container'}
    >
      <List
        ref={listRef}
        testID={isLiveSection ? undefined : 'masonry-grid-list'}
        data={items}
        renderItem={renderItem}
        keyExtractor={keyExtractor}
        scrollEventThrottle={200}
        showsVerticalScrollIndicator={false}
        paging={{ isFetching, hasFailed, loadNext }}
        refreshing={props.isRefreshing}
        onRefresh={refresh}
        refreshIndicatorColor={refreshIndicatorColor}
        ListFooterComponent={items.length > 0 ? <>{footer}</> : null}
        ListEmptyComponent={noContent}
        contentContainerStyle={{ paddingBottom }}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  noContent: { fontSize: 16, textAlign: 'center', padding: 32 },
  spinner: { paddingVertical: 24 },
  optInCard: { marginBottom: 15 },
})
