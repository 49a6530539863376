/** Returns the first size above 0. With a page size of 0, a list would stay empty. */
export const usablePageSize = (...sizes: (number | undefined)[]): number =>
  sizes.find((size = 0) => size > 0)!
