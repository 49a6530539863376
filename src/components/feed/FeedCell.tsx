import type { ReactElement, ReactNode } from 'react'
import { View, type ViewProps } from 'react-native'
import { isTeaser, type FeedItem } from '@/data/feeds'

export const FEED_CELL = 'feed-cell'

type FeedCellProps = ViewProps & {
  /** The list item and its separator. */
  children: [ReactElement<{ itemData: FeedItem }>, ReactNode]
}

/**
 * Cell of the feed's list in a browser. With `onLayout`, a browser checks the size of a cell in every frame. A story
 * never changes its size by itself, so its cell has no `onLayout`.
 */
export const FeedCell = ({ onLayout, ...cell }: FeedCellProps) => (
  <View
    {...cell}
    testID={FEED_CELL}
    onLayout={isTeaser(cell.children[0].props.itemData) ? undefined : onLayout}
  />
)
