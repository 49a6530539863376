import { weakMapMemoize } from '@reduxjs/toolkit'
import { isRecord, like, listOf, openRecordOf, type Parser } from '@/lib/parsers'

const records = listOf(openRecordOf({}))

function fit(served: unknown, byDefault: unknown): unknown {
  // Only check that the items are objects. Their fields can differ from the default's, so the code that uses the list
  // checks the fields.
  if (Array.isArray(byDefault) && isRecord(byDefault[0])) return records(served) ?? byDefault
  if (!isRecord(byDefault)) return like(byDefault)(served) ?? byDefault
  const fields = Object.entries(byDefault).map(([name, value]): [string, Parser<unknown>] => [
    name,
    (found) => (found === undefined ? undefined : fit(found, value)),
  ])
  return openRecordOf(Object.fromEntries(fields))(served) ?? byDefault
}

/** Type of a value from the flag service: like its default, but any field of an object may be missing. */
export type Served<Value> = Value extends readonly unknown[]
  ? Value
  : Value extends object
    ? { [Name in keyof Value]?: Served<Value[Name]> }
    : Value

/**
 * Replaces a value of the wrong type by the default, also inside objects. Removes list items of the wrong type. Returns
 * the same object for the same served value.
 */
export const fitToDefault: <Value>(served: unknown, byDefault: Value) => Served<Value> = weakMapMemoize(
  fit,
) as never
