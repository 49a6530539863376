/**
 * Reads what came as JSON, from a service or from the device, as one kind of value. What is of another kind counts as
 * absent, and what is not declared is left out: nothing else gets into the store.
 *
 * A domain declares its records once, and has their type from there:
 *
 *     const remoteTide = recordOf({ time: needed(text), feet: figure, isHigh: or(flag, false) })
 *     type RemoteTide = Of<typeof remoteTide>
 *     const tides = listOf(remoteTide)(answer) ?? []
 */
export type Kind<Value> = (found: unknown) => Value | undefined

/** The values of a kind, as a type. */
export type Of<Any extends Kind<unknown>> = Exclude<ReturnType<Any>, undefined>

type Needed<Value> = Kind<Value> & { isNeeded: true }
type Fields = Record<string, Kind<unknown>>
type CanLack<Field extends Kind<unknown>> = Field extends { isNeeded: true }
  ? false
  : undefined extends ReturnType<Field>
    ? true
    : false
type Simplified<Value> = { [Name in keyof Value]: Value[Name] }
type RecordOf<All extends Fields> = Simplified<
  { [Name in keyof All as CanLack<All[Name]> extends false ? Name : never]: Of<All[Name]> } & {
    [Name in keyof All as CanLack<All[Name]> extends true ? Name : never]?: Of<All[Name]>
  }
>

export const isRecord = (found: unknown): found is Record<string, unknown> =>
  typeof found === 'object' && found !== null && !Array.isArray(found)

export const anything: Kind<unknown> = (found) => found
export const text: Kind<string> = (found) => (typeof found === 'string' ? found : undefined)
export const flag: Kind<boolean> = (found) => (typeof found === 'boolean' ? found : undefined)
export const number: Kind<number> = (found) =>
  typeof found === 'number' && Number.isFinite(found) ? found : undefined
/** A text that is not empty. */
export const words: Kind<string> = (found) => text(found) || undefined

/** A number, also where it stands in a text. */
export const numberInText: Kind<number> = (found) =>
  number(typeof found === 'string' && found.trim() !== '' ? Number(found) : found)

/** A number that some services send as a text; it stays as it came. */
export const figure: Kind<number | string> = (found) =>
  numberInText(found) === undefined ? undefined : (found as number | string)

export const oneOf =
  <Value extends string>(...values: Value[]): Kind<Value> =>
  (found) =>
    values.find((value) => value === found)

/** With a value of its own where there is none of the kind. */
export const or =
  <Value>(kind: Kind<Value>, byDefault: NoInfer<Value>) =>
  (found: unknown): Value =>
    kind(found) ?? byDefault

/** Null is what some services send for nothing. */
export const nullable =
  <Value>(kind: Kind<Value>): Kind<Value | null> =>
  (found) =>
    found === null ? null : kind(found)

export const orNull =
  <Value>(kind: Kind<Value>) =>
  (found: unknown): Value | null =>
    kind(found) ?? null

/** For a field without which its record is worth nothing, and counts as absent. */
export const needed = <Value>(kind: Kind<Value>): Needed<Value> =>
  Object.assign((found: unknown) => kind(found), { isNeeded: true as const })

/** Items of another kind are left out. */
export const listOf =
  <Item>(kind: Kind<Item>): Kind<Item[]> =>
  (found) =>
    Array.isArray(found) ? found.map((item) => kind(item)).filter((item) => item !== undefined) : undefined

export function recordOf<All extends Fields>(fields: All): Kind<RecordOf<All>> {
  const kinds = Object.entries(fields)
  return (found) => {
    if (!isRecord(found)) return undefined
    const record: Record<string, unknown> = {}
    for (const [name, kind] of kinds) {
      const value = kind(found[name])
      if (value !== undefined) record[name] = value
      else if ('isNeeded' in kind) return undefined
    }
    return record as RecordOf<All>
  }
}

/** Other fields than these stay as they are: for a record that goes back to where it came from. */
export function openRecordOf<All extends Fields>(fields: All): Kind<RecordOf<All> & Record<string, unknown>> {
  const named = recordOf(fields)
  return (found) => {
    const record = named(found)
    if (!record || !isRecord(found)) return undefined
    const others = Object.entries(found).filter(([name]) => !Object.hasOwn(fields, name))
    return { ...Object.fromEntries(others), ...record }
  }
}

/** A record whose names are not known beforehand, all with values of one kind. */
export const tableOf =
  <Value>(kind: Kind<Value>): Kind<Record<string, Value>> =>
  (found) =>
    isRecord(found)
      ? Object.fromEntries(
          Object.entries(found).flatMap(([name, field]) => {
            const value = kind(field)
            return value === undefined ? [] : [[name, value]]
          }),
        )
      : undefined

/** As the example is, at every depth. Any item of a list may have what any item of the example's list has. */
export function like<Value>(example: Value): Kind<Value> {
  const kind = (): Kind<unknown> => {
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
  return kind() as Kind<Value>
}
