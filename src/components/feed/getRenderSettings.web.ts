import { FeedCell } from './FeedCell'

/**
 * If a list has more items than this, only the items near the visible area stay rendered. Otherwise browsers would take
 * too long to update the list or return to it.
 */
const MAX_RENDERED_ITEMS = 500

/**
 * Keeps all items of a list rendered, up to `MAX_RENDERED_ITEMS`. Browsers scroll quickly through rendered items.
 * Rendering the items again each time they come near would be slow.
 */
export const getRenderSettings = (itemCount: number) => ({
  drawDistance: itemCount > MAX_RENDERED_ITEMS ? 3000 : 1_000_000,
  // Limits the number of unused cells that the list keeps for later. By default, it would keep them all.
  maxItemsInRecyclePool: 20,
  CellRendererComponent: FeedCell,
})
