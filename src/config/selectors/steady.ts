import { ld } from '../flagClient'

/** A selector that makes a record or a list gives the same one until a served value changes. */
export const steady =
  <Value>(select: () => Value) =>
  (): Value =>
    ld.hold(select, select)
