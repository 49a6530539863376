import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list'
import type { Ref } from 'react'
import { useWindowDimensions, type ColorValue } from 'react-native'
import { RefreshControl } from '../RefreshControl'

type MasonryGridListProps<Item> = Omit<FlashListProps<Item>, 'masonry' | 'numColumns'> & {
  listRef?: Ref<FlashListRef<Item>>
  numOfColumns?: number
  refreshIndicatorColor?: ColorValue
}

/**
 * A grid whose items keep their own heights. An end threshold above 1 is a distance in points;
 * up to 1 it is a share of the screen.
 */
export function MasonryGridList<Item>({
  listRef,
  numOfColumns = 1,
  refreshIndicatorColor,
  onRefresh,
  refreshing,
  onEndReachedThreshold,
  ...listProps
}: MasonryGridListProps<Item>) {
  const { height } = useWindowDimensions()
  const threshold = onEndReachedThreshold ?? 0.5
  const colors = refreshIndicatorColor ? [refreshIndicatorColor] : undefined

  return (
    <FlashList
      {...listProps}
      ref={listRef}
      masonry={numOfColumns > 1}
      numColumns={numOfColumns}
      onEndReachedThreshold={threshold > 1 ? threshold / height : threshold}
      refreshControl={
        onRefresh ? (
          <RefreshControl refreshing={refreshing ?? false} onRefresh={onRefresh} colors={colors} />
        ) : undefined
      }
    />
  )
}
