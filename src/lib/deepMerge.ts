import { isRecord } from './kinds'

/**
 * Lays `over` on `base`: records key by key and lists position by position, at every depth. What is
 * undefined leaves what is there; null replaces it. Neither of the two is changed.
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
