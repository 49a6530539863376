import { ld } from '../flagClient'

/** Makes a selector return the same object or array until the flag service changes a value. */
export const memoizeSelector =
  <Value>(select: () => Value) =>
  (): Value =>
    ld.memoize(select, select)
