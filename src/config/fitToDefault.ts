import { weakMapMemoize } from '@reduxjs/toolkit'
import { isRecord, like, listOf, openRecordOf, type Parser } from '@/lib/parsers'

const records = listOf(openRecordOf({}))

function fit(served: unknown, byDefault: unknown): unknown {
  // Objects in a list may have other fields than the default's objects, so this only checks that they are objects. The
  // code that uses the list checks their fields.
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
 * Gives a value from the flag service the type of its default. Replaces values of the wrong type by the default, also
 * inside objects, and removes list items of the wrong type. Always returns the same object for the same served value.
 */
export const fitToDefault: <Value>(served: unknown, byDefault: Value) => Served<Value> = weakMapMemoize(
  fit,
) as never
