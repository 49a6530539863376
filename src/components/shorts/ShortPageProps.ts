import type { FeedItem } from '@/data/feeds'

/** Props of each page of the story shorts. Pages read all other data from the store. */
export type ShortPageProps<Item extends FeedItem = FeedItem> = {
  item: Item
  /** Index in the pager, starting at 0. */
  index: number
  height: number
  /** Whether the reader is looking at this page. The pages next to it are also rendered. */
  isPrimary: boolean
  /** Path of the pager's section on the website, for example "/news/local". */
  path: string
  /** Place of the pager in the app, for analytics. */
  clickSection?: string
}
