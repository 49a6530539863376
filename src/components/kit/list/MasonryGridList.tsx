import { List, type ListProps } from './List'

type MasonryGridListProps<Item> = Omit<ListProps<Item>, 'masonry' | 'numColumns'> & { numOfColumns?: number }

/** A grid whose items keep their own heights. */
export const MasonryGridList = <Item,>({ numOfColumns = 1, ...listProps }: MasonryGridListProps<Item>) => (
  <List {...listProps} masonry={numOfColumns > 1} numColumns={numOfColumns} />
)
