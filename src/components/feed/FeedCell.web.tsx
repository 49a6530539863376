import type { ReactElement } from 'react'
import { ListCell, type ListCellProps } from '@/components/kit/list/ListCell.web'
import { isTeaser, type FeedItem } from '@/data/feeds'

type FeedCellProps = ListCellProps & {
  /** The item, and what separates it from the next. */
  children: [ReactElement<{ itemData: FeedItem }>, unknown]
}

/**
 * A browser looks at the size of each watched element in every frame. That of a story never changes by itself,
 * so its cell is not watched.
 */
export const FeedCell = ({ onLayout, ...cell }: FeedCellProps) => (
  <ListCell {...cell} onLayout={isTeaser(cell.children[0].props.itemData) ? undefined : onLayout} />
)
