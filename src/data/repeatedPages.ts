/**
 * So many pages in a row may hold only what is shown already: new entries push others down into the next page. After
 * these, a list has ended.
 */
export const MOST_REPEATED_PAGES = 3

/**
 * A later page begins so many places early: each entry that is taken down meanwhile lets those below it move up. In a
 * feed, its first new story has a large card, as every fifth of an answer.
 */
export const PAGE_OVERLAP = 5

/** Where the next page begins when so many entries have come. Only the first page begins at 0. */
export const nextOffset = (count: number) => count && Math.max(count - PAGE_OVERLAP, 1)
