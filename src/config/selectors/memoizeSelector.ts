import { ld } from '../flagClient'

/** Wraps a selector that creates an object or array. It then returns the same instance until a served value changes. */
export const memoizeSelector =
  <Value>(select: () => Value) =>
  (): Value =>
    ld.memoize(select, select)
