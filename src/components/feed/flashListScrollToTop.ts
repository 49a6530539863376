import type { FlashListRef } from '@shopify/flash-list'
import type { RefObject } from 'react'

/** Brings a list's first item into view; without a list it does nothing. */
export function flashListScrollToTop<Item>(listRef: RefObject<FlashListRef<Item> | null>) {
  listRef.current?.scrollToOffset({ offset: 0, animated: true })
}

/** In milliseconds: the list needs a moment for its new items before it can move. */
const LAYOUT_PAUSE = 50

export const showNewTop = <Item>(listRef: RefObject<FlashListRef<Item> | null>) =>
  setTimeout(() => flashListScrollToTop(listRef), LAYOUT_PAUSE)
