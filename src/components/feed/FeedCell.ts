/** The list's own cells serve on a phone. */
export const FeedCell = undefined
