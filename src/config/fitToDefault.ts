import { weakMapMemoize } from '@reduxjs/toolkit'
import { kindOf } from './kindOf'

type AnyRecord = Record<string, unknown>
const isRecord = (value: unknown): value is AnyRecord => kindOf(value) === 'object'

function fitRecord(served: AnyRecord, byDefault: AnyRecord): AnyRecord {
  const slips = Object.keys(served).filter(
    (name) => name in byDefault && fitToDefault(served[name], byDefault[name]) !== served[name],
  )
  if (slips.length === 0) return served
  return {
    ...served,
    ...Object.fromEntries(slips.map((name) => [name, fitToDefault(served[name], byDefault[name])])),
  }
}

function fitList(served: unknown[], byDefault: unknown[]): unknown[] {
  const fitting = served.filter((item) => byDefault.length === 0 || kindOf(item) === kindOf(byDefault[0]))
  return fitting.length === served.length ? served : fitting
}

/**
 * What is served in place of a default, itself wherever it can be: a value of another kind than the default's
 * counts as not served, also inside a record, and an item of another kind than a list's own is left out.
 */
export const fitToDefault: <Value>(served: unknown, byDefault: Value) => Value = weakMapMemoize(
  (served: unknown, byDefault: unknown) => {
    if (kindOf(served) !== kindOf(byDefault)) return byDefault
    if (isRecord(served)) return fitRecord(served, byDefault as AnyRecord)
    return Array.isArray(served) ? fitList(served, byDefault as unknown[]) : served
  },
) as never
