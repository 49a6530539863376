type PlainRecord = Record<string, unknown>

const isRecord = (value: unknown): value is PlainRecord => typeof value === 'object' && value !== null

/**
 * Gives `next`, but with every record in it that equals its counterpart in `previous` replaced by that
 * counterpart, so that readers who compare by identity see only real changes.
 */
export function keepUnchanged<T>(previous: unknown, next: T): T {
  if (!isRecord(previous) || !isRecord(next)) return next
  const result: PlainRecord = {}
  const keys = Object.keys(next)
  let isSame = keys.length === Object.keys(previous).length
  for (const key of keys) {
    result[key] = keepUnchanged(previous[key], next[key])
    isSame &&= Object.is(previous[key], result[key])
  }
  return (isSame ? previous : result) as T
}
