import type { ReactElement, ReactNode } from 'react'
import { View, type ViewProps } from 'react-native'
import { isTeaser, type FeedItem } from '@/data/feeds'

export const FEED_CELL = 'feed-cell'

type FeedCellProps = ViewProps & {
  /** The item, and what separates it from the next. */
  children: [ReactElement<{ itemData: FeedItem }>, ReactNode]
}

/**
 * A browser looks at the size of each watched element in every frame. That of a story never changes by itself,
 * so its cell is not watched.
 */
export const FeedCell = ({ onLayout, ...cell }: FeedCellProps) => (
  <View
    {...cell}
    testID={FEED_CELL}
    onLayout={isTeaser(cell.children[0].props.itemData) ? undefined : onLayout}
  />
)
