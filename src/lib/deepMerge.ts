import { isRecord } from './parsers'

/**
 * Merges `over` into a copy of `base`: objects by key and arrays by index, at every depth. An undefined
 * value keeps the value of `base`; null replaces it.
 */
export function deepMerge<T>(base: T, over: unknown): T {
  if (over === undefined) return base
  if (Array.isArray(base) && Array.isArray(over))
    return Array.from({ length: Math.max(base.length, over.length) }, (_, at) =>
      deepMerge(base[at], over[at]),
    ) as T
  if (!isRecord(base) || !isRecord(over)) return over as T
  const merged = Object.entries(over).map(([key, value]) => [key, deepMerge(base[key], value)])
  return { ...base, ...Object.fromEntries(merged) }
}
