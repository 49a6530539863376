/**
 * So many pages in a row may hold only what is shown already: new entries push others down into the next page. After
 * these, a list has ended.
 */
export const MOST_REPEATED_PAGES = 3
