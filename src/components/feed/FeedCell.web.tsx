import type { ReactElement, Ref } from 'react'
import { View, type ViewProps } from 'react-native'
import { isTeaser, type FeedItem } from '@/data/feeds'

type FeedCellProps = ViewProps & {
  ref: Ref<View>
  index: number
  /** The item, and what separates it from the next. */
  children: [ReactElement<{ itemData: FeedItem }>, unknown]
}

/**
 * A cell of the list. A browser looks at the size of each watched element in every frame; that of a story
 * never changes by itself, so its cell is not watched.
 */
export const FeedCell = ({ index: _, onLayout, ...view }: FeedCellProps) => (
  <View {...view} onLayout={isTeaser(view.children[0].props.itemData) ? undefined : onLayout} />
)
