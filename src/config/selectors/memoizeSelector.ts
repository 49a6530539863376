import { ld } from '../flagClient'

/** Wraps a selector that creates an object or a list, so that it returns the same one until a served value changes. */
export const memoizeSelector =
  <Value>(select: () => Value) =>
  (): Value =>
    ld.memoize(select, select)
