import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list'
import type { ReactElement, Ref } from 'react'
import { View } from 'react-native'
import { InViewContext, useInViewArea } from '../inView'
import { RefreshControl } from '../RefreshControl'
import { ListCell } from './ListCell'

type InViewAwareListProps<Item> = FlashListProps<Item> & {
  forwardRef?: Ref<FlashListRef<Item>>
  /** The element that takes the list's place, by state; in a state without one the list shows. */
  stateConfig?: Partial<Record<string, ReactElement>>
  currentState?: string
  /** Tells the items when they come into view and leave it (`useInView`). */
  aware?: boolean
}

/** A vertical list that can be refreshed, and whose items can know whether they are in view. */
export function InViewAwareList<Item>({
  forwardRef,
  stateConfig,
  currentState = '',
  aware = false,
  refreshControl,
  onRefresh,
  refreshing,
  onScroll,
  ...listProps
}: InViewAwareListProps<Item>) {
  const { area, observe, check } = useInViewArea()
  const state = stateConfig?.[currentState]
  if (state) return state

  return (
    <InViewContext value={aware ? observe : null}>
      <View ref={area} style={{ flex: 1 }} collapsable={false}>
        <FlashList
          CellRendererComponent={ListCell}
          {...listProps}
          ref={forwardRef}
          refreshControl={
            refreshControl ??
            (onRefresh ? (
              <RefreshControl refreshing={refreshing ?? false} onRefresh={onRefresh} />
            ) : undefined)
          }
          onScroll={(event) => {
            check()
            onScroll?.(event)
          }}
          // The last scroll event may be held back by the throttle.
          onMomentumScrollEnd={check}
          onScrollEndDrag={check}
          onContentSizeChange={check}
          onLayout={check}
        />
      </View>
    </InViewContext>
  )
}
