import type { RefObject } from 'react'
import type { ListRef } from '@/components/kit/list'

/** Brings a list's first item into view; without a list it does nothing. */
export function flashListScrollToTop<Item>(listRef: RefObject<ListRef<Item> | null>) {
  listRef.current?.scrollToOffset({ offset: 0, animated: true })
}

/** In milliseconds: the list needs a moment for its new items before it can move. */
const LAYOUT_PAUSE = 50

export const showNewTop = <Item>(listRef: RefObject<ListRef<Item> | null>) =>
  setTimeout(() => flashListScrollToTop(listRef), LAYOUT_PAUSE)
