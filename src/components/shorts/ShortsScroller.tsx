import { memo, useCallback, useEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { FlatList, horizontalListProps } from '@/components/kit/horizontalList'
import type { Teaser } from '@/data/feeds'
import { MiniStoryShort } from './MiniStoryShort'

const GAP = 12
/** Distance from the start of one card to the start of the next. */
const STEP = 240 + GAP

export type ShortsScrollerProps = {
  teasers: Teaser[]
  /** The strip returns to its start when this array is replaced. */
  firstPage?: Teaser[]
  /** Base URL of the image service. */
  media2Url: string
  onTeaserPress: (teaser: Teaser, position: number) => void
  fetchNext?: () => Promise<void>
  isLoading?: boolean
  testID?: string
}

const keyOf = ({ uuid }: Teaser) => `shorts-scroller-${uuid}`

const getItemLayout = (_: unknown, index: number) => ({ length: STEP, offset: STEP * index, index })

/** Horizontal strip of stories. Fetches more stories before the reader reaches the last one. */
export const ShortsScroller = memo(function ShortsScroller({
  teasers,
  firstPage,
  media2Url,
  onTeaserPress,
  fetchNext,
  isLoading = false,
  testID = 'shorts-scroller',
}: ShortsScrollerProps) {
  const listRef = useRef<FlatList<Teaser>>(null)
  // Browsers keep the first card in place when new cards appear before it.
  useEffect(() => listRef.current?.scrollToOffset({ offset: 0, animated: false }), [firstPage])

  const isFetching = useRef(false)
  const fetchMore = async () => {
    if (!fetchNext || isLoading || isFetching.current) return
    isFetching.current = true
    await fetchNext().finally(() => {
      isFetching.current = false
    })
  }

  const renderItem = useCallback(
    ({ item, index }: { item: Teaser; index: number }) => (
      <View style={styles.place}>
        <MiniStoryShort
          teaser={item}
          position={index}
          media2Url={media2Url}
          onPress={onTeaserPress}
          testID={`${testID}-item-${index}`}
        />
      </View>
    ),
    [media2Url, onTeaserPress, testID],
  )

  if (teasers.length === 0) return null
  return (
    <View testID={testID}>
      <FlatList
        {...horizontalListProps}
        ref={listRef}
        testID={`${testID}-list`}
        data={teasers}
        keyExtractor={keyOf}
        renderItem={renderItem}
        getItemLayout={getItemLayout}
        contentContainerStyle={styles.end}
        scrollEnabled={teasers.length > 1}
        // Browsers ignore `snapToInterval`. With `pagingEnabled`, they snap to each card.
        pagingEnabled
        snapToInterval={STEP}
        decelerationRate="normal"
        overScrollMode="always"
        initialNumToRender={5}
        maxToRenderPerBatch={5}
        windowSize={3}
        onEndReachedThreshold={0.5}
        onEndReached={fetchMore}
      />
    </View>
  )
})

const styles = StyleSheet.create({
  place: { width: STEP, paddingLeft: GAP },
  end: { paddingRight: GAP },
})
