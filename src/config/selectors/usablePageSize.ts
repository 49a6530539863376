/** The first one that is a size: a list would end with a page that holds nothing. */
export const usablePageSize = (...sizes: (number | undefined)[]): number =>
  sizes.find((size = 0) => size > 0)!
