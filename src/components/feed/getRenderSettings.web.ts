import { FeedCell } from './FeedCell'

/**
 * Maximum number of items that all stay rendered. With more, browsers take too long to update the list or return to it.
 */
const MAX_RENDERED_ITEMS = 500

/**
 * A browser scrolls through rendered stories without the help of the list. Most of the work would be to render them
 * again each time they come near, so the list keeps up to a few hundred items rendered.
 */
export const getRenderSettings = (itemCount: number) => ({
  drawDistance: itemCount > MAX_RENDERED_ITEMS ? 3000 : 1_000_000,
  // Otherwise the list would keep all cells that it no longer needs, to reuse them later.
  maxItemsInRecyclePool: 20,
  CellRendererComponent: FeedCell,
})
