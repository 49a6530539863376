/** A phone's lists have their own cells. */
export const FeedCell = undefined
