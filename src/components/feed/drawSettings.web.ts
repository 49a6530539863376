import { FeedCell } from './FeedCell'

/** With more items, each change of the list and each return to it would take the browser too long. */
const MOST_KEPT = 500

/**
 * A browser scrolls by itself over stories that are drawn. To draw them anew each time that they come near would
 * be by far the greatest part of the work, so it keeps them all while they are a few hundred.
 */
export const drawSettings = (itemCount: number) => ({
  drawDistance: itemCount > MOST_KEPT ? 3000 : 1_000_000,
  // Else those that a longer list no longer needs would stay for later use.
  maxItemsInRecyclePool: 20,
  CellRendererComponent: FeedCell,
})
