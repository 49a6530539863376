/**
 * A list has ended after this number of pages in a row without new entries. Fewer such pages are normal, because new
 * entries at the top move loaded entries to the next page.
 */
export const MAX_REPEATED_PAGES = 3

/**
 * Number of entries by which pages overlap. If an entry is removed between two requests, all later entries move up.
 * Without the overlap, the next page would then skip an entry.
 *
 * In most news sections, the stories with the indexes 0, 5, 10 and so on of each page get large cards. Because of the
 * overlap, the first new story of a later page normally has the index 5, and therefore gets a large card.
 */
export const PAGE_OVERLAP = 5

/** Offset of the next page after `count` loaded entries. Only an empty list gets 0, the offset of the first page. */
export const nextOffset = (count: number) => count && Math.max(count - PAGE_OVERLAP, 1)
