import type { FeedItem } from '@/data/feeds'

/** What each page of the story shorts is given; it reads the rest from the store itself. */
export type ShortPageProps<Item extends FeedItem = FeedItem> = {
  item: Item
  /** In the pager, from 0. */
  index: number
  /** Of the page. */
  height: number
  /** The reader has this page in front; its neighbours are drawn already. */
  isPrimary: boolean
  /** The pager's section on the site, as "/news/local". */
  path: string
  /** The pager's place in the app, for analytics. */
  clickSection?: string
}
