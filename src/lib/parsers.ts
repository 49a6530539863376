/**
 * A function that checks a value from a response or from storage. It returns undefined when the value has another type,
 * so that values of the wrong type never reach the store. Objects keep only their declared fields.
 *
 * Declare each object once and infer its type:
 *
 *     const remoteTide = recordOf({ time: required(string), height: number, isHigh: withDefault(boolean, false) })
 *     type RemoteTide = Parsed<typeof remoteTide>
 *     const tides = listOf(remoteTide)(response) ?? []
 */
export type Parser<Value> = (found: unknown) => Value | undefined

export type Parsed<Any extends Parser<unknown>> = Exclude<ReturnType<Any>, undefined>

type RequiredParser<Value> = Parser<Value> & { isRequired: true }
type Fields = Record<string, Parser<unknown>>
type IsOptional<Field extends Parser<unknown>> = Field extends { isRequired: true }
  ? false
  : undefined extends ReturnType<Field>
    ? true
    : false
type Simplified<Value> = { [Name in keyof Value]: Value[Name] }
type RecordOf<All extends Fields> = Simplified<
  { [Name in keyof All as IsOptional<All[Name]> extends false ? Name : never]: Parsed<All[Name]> } & {
    [Name in keyof All as IsOptional<All[Name]> extends true ? Name : never]?: Parsed<All[Name]>
  }
>

export const isRecord = (found: unknown): found is Record<string, unknown> =>
  typeof found === 'object' && found !== null && !Array.isArray(found)

export const anything: Parser<unknown> = (found) => found
export const string: Parser<string> = (found) => (typeof found === 'string' ? found : undefined)
export const boolean: Parser<boolean> = (found) => (typeof found === 'boolean' ? found : undefined)
export const number: Parser<number> = (found) =>
  typeof found === 'number' && Number.isFinite(found) ? found : undefined
export const nonEmptyString: Parser<string> = (found) => string(found) || undefined

/** Accepts a number or a numeric string, and returns a number. */
export const numberInText: Parser<number> = (found) =>
  number(typeof found === 'string' && found.trim() !== '' ? Number(found) : found)

/** Accepts a number or a numeric string, and returns it unchanged. */
export const numeric: Parser<number | string> = (found) =>
  numberInText(found) === undefined ? undefined : (found as number | string)

export const oneOf =
  <Value extends string>(...values: Value[]): Parser<Value> =>
  (found) =>
    values.find((value) => value === found)

/** Returns `byDefault` when the value is missing or has another type. */
export const withDefault =
  <Value>(kind: Parser<Value>, byDefault: NoInfer<Value>) =>
  (found: unknown): Value =>
    kind(found) ?? byDefault

/** Also accepts null, which some services send for an empty field. */
export const nullable =
  <Value>(kind: Parser<Value>): Parser<Value | null> =>
  (found) =>
    found === null ? null : kind(found)

export const orNull =
  <Value>(kind: Parser<Value>) =>
  (found: unknown): Value | null =>
    kind(found) ?? null

/** Marks a required field. If the field is missing or invalid, `recordOf` returns undefined for the whole object. */
export const required = <Value>(kind: Parser<Value>): RequiredParser<Value> =>
  Object.assign((found: unknown) => kind(found), { isRequired: true as const })

/** Drops invalid items, but keeps the rest of the array. */
export const listOf =
  <Item>(kind: Parser<Item>): Parser<Item[]> =>
  (found) =>
    Array.isArray(found) ? found.map((item) => kind(item)).filter((item) => item !== undefined) : undefined

export function recordOf<All extends Fields>(fields: All): Parser<RecordOf<All>> {
  const kinds = Object.entries(fields)
  return (found) => {
    if (!isRecord(found)) return undefined
    const record: Record<string, unknown> = {}
    for (const [name, kind] of kinds) {
      const value = kind(found[name])
      if (value !== undefined) record[name] = value
      else if ('isRequired' in kind) return undefined
    }
    return record as RecordOf<All>
  }
}

/**
 * Like `recordOf`, but keeps undeclared fields. Use this for objects that the app later sends back or stores again, so
 * that no field is lost.
 */
export function openRecordOf<All extends Fields>(
  fields: All,
): Parser<RecordOf<All> & Record<string, unknown>> {
  const named = recordOf(fields)
  return (found) => {
    const record = named(found)
    if (!record || !isRecord(found)) return undefined
    const others = Object.entries(found).filter(([name]) => !Object.hasOwn(fields, name))
    return { ...Object.fromEntries(others), ...record }
  }
}

/** Accepts an object with any keys, whose values all have the same type. Drops invalid values. */
export const dictionaryOf =
  <Value>(kind: Parser<Value>): Parser<Record<string, Value>> =>
  (found) =>
    isRecord(found)
      ? Object.fromEntries(
          Object.entries(found).flatMap(([name, field]) => {
            const value = kind(field)
            return value === undefined ? [] : [[name, value]]
          }),
        )
      : undefined

/**
 * Creates a parser for values with the same structure as `example`, at every depth. If `example` contains an array of
 * objects, the fields of all these objects together describe an array item.
 */
export function like<Value>(example: Value): Parser<Value> {
  const kind = (): Parser<unknown> => {
    if (example === null || example === undefined) return anything
    if (Array.isArray(example)) {
      const item = example.every(isRecord) ? Object.assign({}, ...example) : example[0]
      return listOf(like(example.length > 0 ? item : undefined))
    }
    if (isRecord(example))
      return openRecordOf(
        Object.fromEntries(Object.entries(example).map(([name, value]) => [name, like(value)])),
      )
    return (found) => (typeof found === typeof example ? found : undefined)
  }
  return kind() as Parser<Value>
}
