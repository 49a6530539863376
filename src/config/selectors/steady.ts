import { ld } from '../flagClient'

/** Wraps a selector that creates an object or a list, so that it returns the same one until a served value changes. */
export const steady =
  <Value>(select: () => Value) =>
  (): Value =>
    ld.hold(select, select)
