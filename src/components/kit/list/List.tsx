import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list'
import { useImperativeHandle, useRef, type Ref } from 'react'
import type { ColorValue } from 'react-native'
import { RefreshControl } from '../RefreshControl'
import { useFewerScrollEvents } from './useFewerScrollEvents'
import { usePaging, type Paging } from './usePaging'
import { useStayAtTop } from './useStayAtTop'

export type ListRef<Item> = FlashListRef<Item>

export type ListProps<Item> = Omit<
  FlashListProps<Item>,
  'refreshControl' | 'onEndReached' | 'onEndReachedThreshold'
> & {
  ref?: Ref<ListRef<Item>>
  paging?: Paging
  refreshIndicatorColor?: ColorValue
}

/**
 * Vertical list that only renders the items near the visible area. At the top of the list, new items appear in view.
 * With `onRefresh`, the list supports pull to refresh. With `paging`, it loads the next page near its end, and retries
 * after a failure.
 */
export function List<Item>({
  ref,
  paging,
  onScroll,
  onRefresh,
  refreshing,
  refreshIndicatorColor,
  ...listProps
}: ListProps<Item>) {
  const list = useRef<ListRef<Item>>(null)
  useImperativeHandle(ref, () => list.current!, [])
  useStayAtTop(list, listProps.data)
  const pageNearEnd = usePaging(list, paging)
  const scrollEventThrottle = useFewerScrollEvents(list, listProps.scrollEventThrottle)

  return (
    <FlashList
      {...listProps}
      scrollEventThrottle={scrollEventThrottle}
      ref={list}
      onScroll={(event) => {
        pageNearEnd()
        onScroll?.(event)
      }}
      refreshControl={
        onRefresh ? (
          <RefreshControl
            refreshing={refreshing ?? false}
            onRefresh={onRefresh}
            colors={refreshIndicatorColor ? [refreshIndicatorColor] : undefined}
          />
        ) : undefined
      }
    />
  )
}
