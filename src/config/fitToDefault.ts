import { weakMapMemoize } from '@reduxjs/toolkit'
import { isRecord, like, listOf, openRecordOf, type Kind } from '@/lib/kinds'

const records = listOf(openRecordOf({}))

function fit(served: unknown, byDefault: unknown): unknown {
  // The records of a list may differ from the default's: whoever shows them looks at what they hold.
  if (Array.isArray(byDefault) && isRecord(byDefault[0])) return records(served) ?? byDefault
  if (!isRecord(byDefault)) return like(byDefault)(served) ?? byDefault
  const fields = Object.entries(byDefault).map(([name, value]): [string, Kind<unknown>] => [
    name,
    (found) => (found === undefined ? undefined : fit(found, value)),
  ])
  return openRecordOf(Object.fromEntries(fields))(served) ?? byDefault
}

/** What can be served in place of a default: a list, or a record that lacks any of the default's fields. */
export type Served<Value> = Value extends readonly unknown[]
  ? Value
  : Value extends object
    ? { [Name in keyof Value]?: Served<Value[Name]> }
    : Value

/**
 * What is served in place of a default, the same object for the same served one: a value of another kind than the
 * default's counts as not served, also inside a record. In a list, what is of another kind than the default's is left
 * out.
 */
export const fitToDefault: <Value>(served: unknown, byDefault: Value) => Served<Value> = weakMapMemoize(
  fit,
) as never
